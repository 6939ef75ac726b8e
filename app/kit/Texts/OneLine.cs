namespace Lanterns.App;

/// <summary>Shortens a text to one line of a certain width.</summary>
public static class OneLine
{
    private const string Cut = "…";

    /// <summary>Writes as much as fits. A shortened text ends with "…".</summary>
    public static void WriteLine(this Text text, string words, float room)
    {
        text.Words = words;
        int fits = 0, tooMuch = words.Length;
        if (text.Extent.X <= room)
        {
            return;
        }
        while (tooMuch - fits > 1)
        {
            int half = (fits + tooMuch) / 2;
            text.Words = words[..half].TrimEnd() + Cut;
            (fits, tooMuch) = text.Extent.X <= room ? (half, tooMuch) : (fits, half);
        }
        text.Words = words[..fits].TrimEnd() + Cut;
    }
}
