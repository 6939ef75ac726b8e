using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Places;

/// <summary>Banners for news and offers: text on the evening sky, in a golden frame.</summary>
internal static class Banners
{
    /// <summary>The decoration of the right half is drawn for this size and scaled to the height.</summary>
    private const float Width = 900, Height = 160;

    /// <summary>For the shop while it has no offer. It needs no words, so all languages share it.</summary>
    public static FlatPicture WithoutOffer { get; } =
        new("banner-e_20140606_01", 1024, 190, static p => p.Banner(1024, 190, "evening", "", ""), 2);

    /// <param name="art">what decorates it, see <see cref="Decorate"/></param>
    public static void Banner(this Painter p, float width, float height, string art, string title, string line)
    {
        float scale = height / Height;
        p.EveningFrame(new(9, 4, width - 18, height - 20), () =>
        {
            using (p.At(width - Width * scale - 5, 0, scale))
            {
                p.Cloud(740, 180, 420, 120, 3, SkyColours.Dusk, .1f);
                p.Cloud(340, 190, 360, 80, 6, SkyColours.Dusk, .2f);
                Decorate(p, art);
            }
            using (p.At(0, 0, scale))
            {
                float room = width / scale - Width + 560;
                var feast = new Lettering(40, Rgb(0xFFF4D0)) { Serif = p.Language == Language.English, HanSize = 46 };
                p.Text(title, 36, 54, feast.Outlined(Rgb(0x2A1B50), 5), Align.Left, room);
                p.Text(line, 38, 104, Letters.OnSky with { Size = 27, Outline = 3.5f }, Align.Left, room - 20);
            }
        }, shadow: 4);
    }

    /// <summary>Two ships that have met, for invitations. The middle is left free.</summary>
    public static void TwoShips(this Painter p, float width, float height)
    {
        p.EveningFrame(new(0, 0, width, height), () =>
        {
            p.Cloud(width * .24f, height + 16, 420, 110, 3, SkyColours.Dusk, .2f);
            p.Cloud(width * .78f, height + 20, 460, 120, 6, SkyColours.Dusk, .1f);
            p.Ship(136, 132, 200, -4);
            using (p.At(width - 136, 0, mirrored: true))
            {
                p.Ship(0, 136, 200, -4);
            }
        }, shadow: 0);
    }

    private static void Decorate(Painter p, string art)
    {
        switch (art)
        {
            case "ship":
                p.Ship(730, 84, 190, -5);
                break;
            case "fire" or "water" or "wood" or "light" or "dark":
                p.Icon("candle", 612, 92, 84);
                p.Icon(art, 704, 80, 92);
                p.Icon("cake", 808, 76, 120);
                break;
            case "chest":
                p.Rays(743, 80, 272, 26, Rgb(0xFFE9B0), .3f);
                p.Icon("chest", 743, 72, 146);
                p.Icon("stone", 655, 97, 77);
                p.Icon("stone", 625, 116, 53);
                p.Icon("bell-gold", 830, 46, 59);
                using (p.At(833, 104, turn: 10))
                {
                    p.Icon("ticket", 0, 0, 80);
                }
                break;
            case "bells":
                p.Icon("bell-copper", 567, 92, 80);
                p.Icon("bell-silver", 664, 78, 98);
                p.Icon("bell-gold", 783, 68, 126);
                break;
            case "treats":
                p.Icon("cherries", 600, 96, 78);
                p.Icon("flowers", 690, 76, 104);
                p.Icon("cake", 800, 76, 120);
                break;
            case "whale":
                using (p.At(690, -5, .152f))
                {
                    Figures.SleepyWhale.Draw(p, Figures.SleepyWhale.Sleep.Light);
                }
                p.Icon("ticket-raid", 640, 100, 84);
                break;
            case "evening":
                Lanterns(p, 96, 11);
                p.Ship(730, 84, 190, -5);
                break;
            default:
                Lanterns(p, 600, 7);
                break;
        }
    }

    private static void Lanterns(Painter p, float left, int count)
    {
        for (int i = 0; i < count; i++)
        {
            p.HangingLantern(left + i * 44, 32 + i * 53 % 76, 34 + i * 17 % 34, i * 7 % 13 - 6, i % 2 == 0 ? null : Rgb(0xF2B24A));
        }
    }
}
