using System.Text.RegularExpressions;

namespace Lanterns.App;

/// <summary>A text that appears letter by letter, at most one a frame. After a very large time step all of it appears.</summary>
internal sealed partial class DramaLine
{
    private const float Flood = 500;

    private int letters;
    private float time;

    public string Words { get; private set; } = "";

    /// <summary>The number of visible letters, without tags.</summary>
    public int Shown { get; private set; }

    public bool IsWhole => Shown >= letters;

    public void Begin(string words)
    {
        (Words, Shown, time) = (words, 0, 0);
        letters = Tag().Replace(words, "").EnumerateRunes().Count();
    }

    /// <param name="speed">seconds a letter</param>
    /// <returns>whether a letter has appeared</returns>
    public bool Step(float seconds, float speed)
    {
        if (IsWhole)
        {
            return false;
        }
        time += seconds;
        if (speed <= 0 || time / speed >= Flood)
        {
            Shown = letters;
            return true;
        }
        // The sum of the frames' times isn't exact.
        if (time < speed - 1e-4f)
        {
            return false;
        }
        time -= speed;
        Shown++;
        return true;
    }

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex Tag();
}
