using System.Globalization;

namespace Lanterns.Platform;

/// <summary>Numbers as texts, each made once: a list that scrolls writes the same ones again and again.</summary>
public sealed class NumberWords
{
    private readonly Dictionary<(int Number, string Form), string> known = [];

    public string this[int number] => In("{0}", number);

    /// <param name="form">such as "x{0:#,0}"</param>
    public string In(string form, int number)
    {
        if (!known.TryGetValue((number, form), out string? words))
        {
            known.Add((number, form), words = string.Format(CultureInfo.InvariantCulture, form, number));
        }
        return words;
    }
}
