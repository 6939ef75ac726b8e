using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using Lanterns.Content.ShipFight;
using Lanterns.Content.Ships;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Voyages;

/// <summary>The pictures of a voyage's stations. The middle of each is at 0,0; the ship stops above it.</summary>
internal static class SkyStations
{
    private const float Size = 400, Middle = 190;

    private static readonly Action<Painter>[] Kinds =
    [
        Harbour, LampRock, Fair, Mist, Raiders, Storm,
        Wreck, Lighthouse, Keep, Garden,
    ];

    /// <summary>
    /// Stations at a fork show from afar what they offer: QuestIcon_115 and on. (A heart would look like repairs.)
    /// </summary>
    private static readonly (string Brings, Growth Growth)[] Offers =
        [("cake", Growth.Village), ("anvil", Growth.Volcano), ("present", Growth.Lake)];

    /// <summary>QuestIcon_101 and on in colour, QuestIcon_101Ink and on as the chart draws them.</summary>
    public static IEnumerable<FlatPicture> Sights =>
        Kinds.Index().SelectMany(kind => Both($"QuestIcon/QuestIcon_{101 + kind.Index}", Size, p =>
        {
            using SKAutoCanvasRestore placed = p.At(Size / 2, Middle);
            kind.Item(p);
        }, 1.25f));

    public static IEnumerable<FlatPicture> Shops => Offers.Index().SelectMany(offer => Both($"QuestIcon/QuestIcon_{115 + offer.Index}", Size, p =>
    {
        using SKAutoCanvasRestore placed = p.At(Size / 2, Middle);
        p.Island(0, 44, 250, offer.Item.Growth);
        p.Icon(offer.Item.Brings, 0, -54, 150);
    }, 1.25f));

    /// <summary>The enemies at stations, by their numbers: QuestIcon_131 and on, also with Ink.</summary>
    public static IEnumerable<FlatPicture> Enemies => Foes.Ships.Concat(Foes.Beasts).SelectMany(foe =>
        Both($"QuestIcon/QuestIcon_{Tables.EnemyShips.FirstIcon + foe.Number}", Size, p =>
        {
            using SKAutoCanvasRestore placed = p.At(Size / 2, Size / 2, .4f);
            foe.Draw(p);
        }, 1.25f));

    /// <summary>The pictures of the chapters in lists: QuestIcon_121 and on.</summary>
    public static IEnumerable<FlatPicture> Windows =>
    [
        Banner(121, SkyChart.All[0], p =>
        {
            p.Moon(760, 52, 30);
            p.Cloud(1000, 262, 460, 110, 7, Mooring.Gloaming, .1f);
            p.Island(690, 124, 130, Growth.Autumn, .25f, Rgb(0x4E4598));
            p.Island(850, 118, 250, Growth.Village);
            p.Cloud(560, 262, 480, 110, 4, Mooring.Gloaming, .1f);
        }),
        Banner(122, SkyChart.All[1], p =>
        {
            p.Cloud(920, 190, 420, 190, 21, SkyColours.Gloom);
            using (p.At(726, 116, .58f))
            {
                Raiders(p);
            }
            using (p.At(920, 120, .74f))
            {
                Storm(p);
            }
            p.Cloud(520, 262, 520, 100, 14, SkyColours.Gloom);
        }),
        Banner(123, SkyChart.All[2], p =>
        {
            p.Moon(890, 74, 40);
            using (p.At(690, 130, .74f))
            {
                Lighthouse(p);
            }
            p.Island(890, 170, 130, Growth.Castle, .3f, Rgb(0x5E68B8));
            p.Cloud(820, 262, 620, 90, 9, SkyColours.Night);
        }),
        Banner(124, SkyChart.All[0], p =>
        {
            p.Island(860, 120, 230, Growth.Fair);
            p.Icon("mail", 600, 90, 84);
            p.Icon("mail", 690, 150, 60);
            p.Icon("clock", 510, 160, 62);
            p.Cloud(760, 262, 640, 90, 9, Mooring.Gloaming);
        }),
    ];

    public static IEnumerable<FlatPicture> Weather =>
    [
        Drift("Cloud1", Mooring.Gloaming, 31), Drift("Cloud2", Mooring.Gloaming, 44), Drift("Cloud3", SkyColours.Gloom, 52),
        new("Airship/Route/Shade", 640, 300, p => p.Blurred(Oval(320, 150, 220, 62), Rgb(0x0A0C34).Fade(.75f), 34), .5f),
    ];

    /// <summary>The picture of a chapter: a piece of its chart. The left third is for its name.</summary>
    private static FlatPicture Banner(int number, SkyChart chart, Action<Painter> scene) => new($"QuestIcon/QuestIcon_{number}", 980, 240, p =>
    {
        using (p.At(-480, -880))
        {
            chart.Draw(p);
        }
        using (p.At(-76, 0))
        {
            scene(p);
        }
        p.Fill(Block(0, 0, 980, 240), Gradient.Along(0, 0, 560, 0, Rgb(0x141A46).Fade(.7f), Rgb(0x141A46).Fade(0)));
    }, 1.25f);

    /// <summary>A cloud above the chart. Its shadow is a separate picture, further down.</summary>
    private static FlatPicture Drift(string name, SkyColours colours, int seed) =>
        new("Airship/Route/" + name, 640, 300, p => p.Cloud(320, 250, 520, 190, seed, colours));

    private static FlatPicture[] Both(string name, float size, Action<Painter> draw, float scale = 1) =>
    [
        new(name, size, size, draw, scale), new(name + "Ink", size, size, p => p.InkDrawing(new(0, 0, size, size), () => draw(p)), scale),
    ];

    private static void Harbour(Painter p)
    {
        p.Island(0, 10, 270, Growth.Village);
        p.HangingLantern(-118, -44, 34, -6);
        p.HangingLantern(122, -58, 30, 6, Rgb(0xF2B24A));
    }

    private static void LampRock(Painter p)
    {
        p.Island(0, 40, 190, Growth.Autumn);
        p.Rod("M-8 36 V-92 C-8 -128 44 -128 44 -98", Gold, 8);
        p.HangingLantern(44, -62, 72);
    }

    private static void Fair(Painter p) => p.Island(0, 14, 280, Growth.Fair);

    private static void Garden(Painter p) => p.Island(0, 14, 260, Growth.Lake);

    private static void Keep(Painter p)
    {
        p.Glow(0, -40, 160, Rgb(0xFF7A5A), .4f);
        p.Island(0, 24, 290, Growth.Castle, 0, null, Rgb(0x8A78B8));
        p.HangingLantern(-112, -60, 40, -5, Rgb(0xE0483E));
        p.HangingLantern(116, -66, 40, 5, Rgb(0xE0483E));
    }

    private static void Lighthouse(Painter p)
    {
        p.Fill(Shape("M0 -92 L-170 -140 V-60 Z"), Gradient.Along(0, 0, -170, 0, Rgb(0xFFE9A8).Fade(.7f), Rgb(0xFFE9A8).Fade(0)));
        p.Fill(Shape("M0 -92 L170 -140 V-60 Z"), Gradient.Along(0, 0, 170, 0, Rgb(0xFFE9A8).Fade(.7f), Rgb(0xFFE9A8).Fade(0)));
        using (p.At(0, 78, 1.5f))
        {
            p.Lighthouse(0, 0);
        }
        p.Glow(0, -50, 70, Rgb(0xFFD98A), .9f);
        p.Cloud(0, 112, 240, 60, 5, Mooring.Gloaming);
    }

    /// <summary>An unknown station.</summary>
    private static void Mist(Painter p)
    {
        p.Cloud(-10, 70, 280, 150, 12, SkyColours.Night);
        p.HangingLantern(0, -10, 116, paper: Rgb(0x6A78D8));
        p.Text("?", 0, -6, new Lettering(62, Cream).Outlined(Rgb(0x2A2F78), 5));
        p.Cloud(20, 96, 250, 74, 3, SkyColours.Night);
    }

    private static void Storm(Painter p)
    {
        foreach (int i in Enumerable.Range(0, 9))
        {
            float x = -96 + i * 24, y = 34 + i * 37 % 30;
            p.Stroke($"M{x} {y} l-12 34", Rgb(0x9AB8FF).Fade(.8f), 5);
        }
        p.Solid(Shape("M-24 10 L-50 74 L-20 70 L-38 128 L30 52 L-2 56 L22 10 Z").Softened(4), Rgb(0xFFD95A), 5, 4);
        p.Solid(Shape("M62 20 L48 58 L66 56 L56 90 L94 42 L76 44 L90 20 Z").Softened(3), Rgb(0xFFD95A), 4, 3);
        p.Cloud(0, 44, 290, 150, 21, SkyColours.Gloom);
        p.Cloud(10, 50, 240, 90, 33, SkyColours.Gloom);
    }

    private static void Wreck(Painter p)
    {
        p.Cloud(10, 104, 280, 90, 8, Mooring.Gloaming, .2f);
        using (p.At(-6, 40, 1, -14))
        {
            p.Rod("M-30 0 V-104", Rgb(0xB47848), 11, 4);
            p.Solid(Shape("M-24 -98 C10 -92 36 -78 44 -50 L20 -58 L12 -34 L-8 -50 L-24 -26 Z"), Cream, 4, 4);
            p.Solid("M-110 -6 C-96 50 -60 66 0 66 H44 L34 40 L56 30 L40 8 L52 -8 C0 2 -60 2 -110 -6 Z", Rgb(0xA86A42), 5, 6);
            p.Stroke("M-98 22 C-60 32 -10 34 36 30 M-80 44 C-50 52 -10 52 30 48", Rgb(0x6A3C34).Fade(.7f), 4);
        }
        p.Icon("chest", 78, 34, 96);
        p.Cloud(0, 116, 300, 60, 14, Mooring.Gloaming);
    }

    /// <summary>Pirates: red light and dark sails.</summary>
    private static void Raiders(Painter p)
    {
        p.Glow(0, 0, 165, Rgb(0xFF4A3A), .55f);
        SKColor cloth = Rgb(0x8A3A5A), wood = Rgb(0x5A3F6A);
        p.Rod("M6 40 V-132", wood, 9, 4);
        p.Rod("M-74 40 V-66", wood, 8, 4);
        p.Solid("M-2 -124 C-52 -104 -66 -50 -58 8 C-30 -4 40 -8 92 6 C84 -50 56 -104 12 -124 Z", cloth, 5, 6);
        p.Stroke("M-48 -76 C-10 -88 34 -86 66 -72 M-60 -36 C-20 -48 46 -48 84 -34", cloth.Shade(.7f), 5);
        p.Solid("M-80 -60 C-116 -44 -126 -10 -120 22 C-104 12 -84 10 -70 14 Z", cloth.Light(.06f), 4.5f, 5);
        p.Icon("skull", 14, -46, 66);
        p.Solid("M-138 26 C-124 84 -76 108 -10 108 C62 108 104 84 136 12 C80 34 -70 40 -138 26 Z", wood, 5.5f, 7);
        p.Stroke("M-124 54 C-60 70 50 68 112 44 M-104 78 C-50 90 40 88 88 70", wood.Shade(.7f), 4);
        p.HangingLantern(132, 46, 46, 6, Rgb(0xE0383E), 2);
        p.HangingLantern(-136, 56, 36, -6, Rgb(0xE0383E), 2);
        p.Cloud(0, 140, 270, 56, 9, SkyColours.Gloom);
    }
}
