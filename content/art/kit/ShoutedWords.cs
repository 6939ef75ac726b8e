using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Kit;

/// <summary>Words that are shouted in fights. Their texts are in <c>words.tsv</c>, in every language.</summary>
internal static class ShoutedWords
{
    /// <param name="Arc">how much lower the ends are than the middle</param>
    /// <param name="Sheen">the letters' colours from top to bottom</param>
    private readonly record struct Look(float Size, float Arc, SKColor[] Sheen, SKColor Rim, SKColor Night, bool Serif = false);

    private static readonly SKColor[] Golden = [Rgb(0xFFFDF0), Rgb(0xFFE79C), Rgb(0xF5B244)];

    private static readonly Dictionary<string, Look> Looks = new()
    {
        ["word-victory"] = new(190, 30, Golden, Rgb(0xC9702E), Rgb(0x3A1E58), Serif: true),
        ["word-defeat"] = new(160, 10, White(0xC9D4F4, 0x7E8CC8), Rgb(0x4A5698), Rgb(0x1C1A44), Serif: true),
        ["word-time"] = new(160, 14, White(0xFFD9C8, 0xF08A6A), Rgb(0xB8434E), Rgb(0x3A1030), Serif: true),
        ["word-start"] = new(132, 16, Golden, Rgb(0xC9702E), Rgb(0x3A1E58), Serif: true),
        ["word-boss"] = new(132, 0, White(0xFFE0B0, 0xFF9A5A), Rgb(0xB8323A), Rgb(0x2E0C28), Serif: true),
        ["word-last"] = new(132, 0, White(0xFFE0B0, 0xFF9A5A), Rgb(0xB8323A), Rgb(0x2E0C28), Serif: true),
        ["word-critical"] = new(84, 10, White(0xFFF0A0, 0xFFB52E), Rgb(0xD8382E), Rgb(0x4A1030)),
        ["word-overkill"] = new(84, 10, White(0xFFD0F0, 0xF07AD0), Rgb(0x8A38B8), Rgb(0x2E1050)),
        ["word-spark"] = new(70, 8, White(0xD8F4FF, 0x6AC8F8), Rgb(0x2A6AC0), Rgb(0x14205A)),
        ["word-charged"] = new(64, 6, White(0xDCE8FF, 0x9AB8F0), Rgb(0x4A68B8), Rgb(0x1C2658)),
        ["word-resisted"] = new(60, 6, White(0xF0E8DC, 0xC8B8A8), Rgb(0x7A6A68), Rgb(0x3A2A38)),
    };

    private static SKColor[] White(uint middle, uint foot) => [SKColors.White, Rgb(middle), Rgb(foot)];

    public static Part Make(string name, string text, Language language)
    {
        Look look = Looks[name];
        return new(name, text.Length * look.Size * (language == Language.English ? .62f : 1), look.Size * 1.5f, default, (p, box) =>
        {
            using SKAutoCanvasRestore placed = p.At(box.MidX, box.MidY - look.Arc / 2);
            Draw(p, text, look);
        })
        { Language = language };
    }

    private static void Draw(Painter p, string text, Look look)
    {
        float rim = look.Size / 180;
        var plain = new Lettering(look.Size, look.Rim) { Serif = look.Serif, Roundness = p.Language == Language.English ? 1 : .25f };
        (Lettering Look, float Lower)[] coats =
        [
            (plain.Outlined(ShadowColour.Fade(.35f), 15 * rim), 13 * rim), (plain.Outlined(look.Night, 19 * rim), 8 * rim),
            (plain.Outlined(look.Rim, 8 * rim), 0), (plain with { Sheen = look.Sheen }, -3 * rim),
        ];
        p.OnArc(text, plain, look.Size * .015f, look.Arc, coats.Length, (letter, coat) =>
        {
            if (text[letter] != ' ')
            {
                p.Text(text[letter].ToString(), 0, coats[coat].Lower, coats[coat].Look);
            }
        });
    }
}
