using Lanterns.Content.Kit;
using Lanterns.Content.Places;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Painting;

/// <summary>What the event server hands out: its lists as they are written, and banners in each language.</summary>
public sealed class NewsBook : Cookbook
{
    private const float Width = 900, Height = 160;

    /// <summary>By the columns of their words. The first one's pictures are for all who have none of their own.</summary>
    private static readonly (Language Language, string Ending)[] Editions =
        [(Language.English, "-en"), (Language.TraditionalChinese, ""), (Language.Japanese, "-jp")];

    public override IReadOnlyList<string> Sources =>
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places"];

    public override IEnumerable<PlainFile> PlainFiles(Larder larder) =>
    [
        .. larder.Files("event", "*.json").Select(file => new PlainFile(
            "event/Data/" + Path.GetFileName(file), larder.Text(file), () => File.ReadAllBytes(larder.PathOf(file)))),
        .. larder.Text("event/banners.tsv").Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).SelectMany(Pictures),
    ];

    private static IEnumerable<PlainFile> Pictures(string row)
    {
        string[] cells = row.TrimEnd('\r').Split('\t');
        return Editions.Select((edition, i) => new PlainFile($"event/Image/{cells[0]}{edition.Ending}.png", row,
            () => Draw(cells[1], cells[2 + 2 * i], cells[3 + 2 * i], edition.Language)));
    }

    private static byte[] Draw(string art, string title, string line, Language language)
    {
        using SKImage picture = Picture.Draw(Width, Height, p => p.EveningFrame(new(4, 2, Width - 8, Height - 12), () =>
        {
            p.Cloud(740, 180, 420, 120, 3, SkyColours.Dusk, .1f);
            p.Cloud(340, 190, 360, 80, 6, SkyColours.Dusk, .2f);
            Decorate(p, art);
            var feast = new Lettering(40, Rgb(0xFFF4D0)) { Serif = language == Language.English, HanSize = 46 };
            p.Text(title, 38, 56, feast.Outlined(Rgb(0x2A1B50), 5), Align.Left, 560);
            p.Text(line, 40, 106, Letters.OnSky with { Size = 27, Outline = 3.5f }, Align.Left, 540);
        }), 2, language);
        using SKData png = picture.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    private static void Decorate(Painter p, string art)
    {
        switch (art)
        {
            case "ship":
                p.Ship(730, 84, 190, -5);
                break;
            case "islands":
                p.Island(690, 78, 150, Growth.Castle, 0, null, Rgb(0x8CBF5A));
                p.Island(820, 96, 110, Growth.Autumn, 0, null, Rgb(0xD8A45A));
                break;
            default:
                for (int i = 0; i < 7; i++)
                {
                    p.HangingLantern(600 + i * 44, 32 + i * 53 % 76, 34 + i * 17 % 34, i * 7 % 13 - 6,
                        i % 2 == 0 ? null : Rgb(0xF2B24A));
                }
                break;
        }
    }
}
