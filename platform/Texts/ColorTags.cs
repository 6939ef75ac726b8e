using System.Text;

namespace Lanterns.Platform;

/// <summary>Reads the colour tags in a text: <c>&lt;color=#RRGGBBAA&gt;like these&lt;/color&gt;</c>.</summary>
internal static class ColorTags
{
    /// <summary>
    /// Makes typed words safe to show: an invisible return is put inside everything that would be read as a tag or an
    /// escape.
    /// </summary>
    public static string Hide(string typed) => typed.Replace("\r", "").Replace("<color", "<\rcolor").Replace("</color", "<\r/color")
        .Replace("\\n", "\\\rn").Replace("\\\"", "\\\r\"");

    /// <param name="letters">gets the letters that are shown</param>
    /// <param name="colors">gets the colour of each; null for the text's own</param>
    public static void Read(ReadOnlySpan<char> text, List<Rune> letters, List<Color?> colors)
    {
        letters.Clear();
        colors.Clear();
        var open = default(Stack<Color?>);
        Color? color = null;
        while (!text.IsEmpty)
        {
            if (text[0] == '<' && text.IndexOf('>') is > 0 and int end)
            {
                ReadOnlySpan<char> tag = text[1..end];
                if (tag.SequenceEqual("/color"))
                {
                    color = open is { Count: > 0 } ? open.Pop() : null;
                    text = text[(end + 1)..];
                    continue;
                }
                if (tag.StartsWith("color=") && Color.TryParse(tag[6..].Trim('"'), out Color named))
                {
                    (open ??= []).Push(color);
                    color = named;
                    text = text[(end + 1)..];
                    continue;
                }
            }
            // Half a surrogate pair becomes the replacement character.
            Rune.DecodeFromUtf16(text, out Rune rune, out int length);
            if (rune.Value != '\r')
            {
                letters.Add(rune);
                colors.Add(color);
            }
            text = text[length..];
        }
    }
}
