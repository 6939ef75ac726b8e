using System.Text.RegularExpressions;

namespace Lanterns.App;

/// <summary>Words that come letter by letter: one a frame at most, until so much time has gathered that the rest may come.</summary>
internal sealed partial class DramaLine
{
    private const float Flood = 500;

    private int letters;
    private float time;

    public string Words { get; private set; } = "";

    /// <summary>Colours don't count.</summary>
    public int Shown { get; private set; }

    public bool IsWhole => Shown >= letters;

    public void Begin(string words)
    {
        (Words, Shown, time) = (words, 0, 0);
        letters = Tag().Replace(words, "").EnumerateRunes().Count();
    }

    /// <param name="speed">seconds a letter</param>
    /// <returns>whether a letter has come</returns>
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
        // Frames don't add up to whole letters exactly.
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
