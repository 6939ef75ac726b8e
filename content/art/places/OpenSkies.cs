using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The skies behind most screens.</summary>
internal static class OpenSkies
{
    private static readonly SKColor VioletAir = Rgb(0xA98BC0);
    private static readonly SKColor RoseAir = Rgb(0xE8A0A8);
    private static readonly SkyColours dusk = SkyColours.Dusk;

    /// <summary>The sky behind lists: dark and calm, to keep text readable.</summary>
    public static Place Night(float height) => new(height,
        new("sky", 0, 0, p => p.SkyGround(height, SkyColours.Night, 5, Layer.Beyond), Stay: 1),
        new("bank", 6, .1f, p => p.CloudBank(470, 170, 8, SkyColours.Night, .1f, 1.1f), Stay: 1),
        new("low-bank", 4, .1f, p => p.CloudBank(height * .9f, 190, 12, SkyColours.Night, .45f)),
        new("lanterns", 0, .2f, p =>
        {
            p.HangingLantern(250, 250, 34);
            p.HangingLantern(846, 226, 26);
            p.HangingLantern(1500, 320, 40, 6);
            p.HangingLantern(-380, 300, 38, -4);
        }, Bob: 14, Stay: 1));

    /// <summary>The sky behind draws: stars above, clouds below, nothing in the middle.</summary>
    public static Place Quiet(float height) => new(height,
        new("sky", 0, 0, p =>
        {
            p.SkyGround(height, SkyColours.Night, 17);
            p.Fill(Block(0, -Layer.Beyond, Layer.FullWidth, height + Layer.Beyond), Gradient.Down(0, height,
                Rgb(0x0C0E34).Fade(.5f), Rgb(0x1A1650).Fade(.25f), Rgb(0x3A2A70).Fade(.1f)));
        }),
        new("far-bank", 0, 0, p => p.CloudBank(height * .86f, 230, 12, SkyColours.Night, .55f, 1)),
        new("near-bank", 0, 0, p =>
        {
            p.CloudBank(height * .985f, 290, 5, SkyColours.Night, .2f, .9f);
            p.Haze(height * .9f, height, Rgb(0x3A3A8C), below: Layer.Beyond);
        }));

    /// <summary>The loading screen: lanterns high above the clouds.</summary>
    public static Place Loading(float height) => new(height,
        new("sky", 0, 0, p => p.SkyGround(height, SkyColours.Night, 8), Stay: .8f),
        new("far-bank", 10, .1f, p => p.CloudBank(height * .7f, 220, 12, SkyColours.Night, .4f, 1)),
        new("near-bank", 30, .4f, p =>
        {
            p.CloudBank(height * .9f, 320, 5, SkyColours.Night, 0, .8f);
            p.Haze(height * .84f, height, SkyColours.Night.Haze, below: Layer.Beyond);
        }),
        new("lanterns", 18, .4f, p =>
        {
            (float X, float Y, float Size, float Tilt)[] lanterns =
            [
                (160, .3f, 46, -6), (820, .2f, 34, 5), (930, .46f, 74, 6), (250, .6f, 92, -5), (1300, .36f, 60, 4),
                (1560, .22f, 36, -4), (1720, .55f, 84, 6), (2040, .42f, 44, 0),
                (-180, .52f, 64, 5), (-420, .3f, 40, -6), (-640, .6f, 88, 4), (-900, .38f, 52, 0),
            ];
            foreach (var (x, y, size, tilt) in lanterns)
            {
                p.HangingLantern(x, height * y, size, tilt);
            }
            p.Sparks(height * .15f, height * .85f, 80, LampLight);
        }, Bob: 18));

    /// <summary>The evening of a feast, with lanterns everywhere.</summary>
    public static Place Festival(float height) => new(height,
        new("sky", 0, 0, p => p.SkyGround(height, dusk, 14), Stay: .8f),
        new("far-bank", 8, .1f, p => p.CloudBank(height * .7f, 240, 3, dusk, .3f, 1)),
        new("near-bank", 20, .4f, p =>
        {
            p.CloudBank(height * .92f, 320, 9, dusk, 0, .8f);
            p.Haze(height * .85f, height, dusk.Haze, below: Layer.Beyond);
        }),
        new("lanterns", 6, .4f, p =>
        {
            var dice = new Dice(21);
            for (int i = 0; i < 51; i++)
            {
                p.HangingLantern(i * 64 + dice.Between(-30, 30), height * dice.Between(.12f, .8f), dice.Between(26, 84),
                    dice.Between(-8, 8), i % 3 == 0 ? Rgb(0xF2B24A) : null);
            }
        }, Bob: 14));

    /// <summary>The view from the player's own deck.</summary>
    public static Place Home(float height) => Home(height, dusk, VioletAir, RoseAir);

    public static Place HomeMorning(float height) => Home(height, SkyColours.Morning, Rgb(0xC4B8E8), Rgb(0xF0CCD8));

    public static Place HomeDay(float height) => Home(height, SkyColours.Day, Rgb(0xA8D0EC), Rgb(0xC8E4F2));

    public static Place HomeNight(float height) => Home(height, SkyColours.Night, Rgb(0x5A62B0), Rgb(0x6A6CBC));

    /// <param name="far">the air before islands that are far away</param>
    /// <param name="near">the air before the near one</param>
    private static Place Home(float height, SkyColours sky, SKColor far, SKColor near)
    {
        float deck = Deck.LineAt(height);
        bool dark = sky.Stars > 0;
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(deck + 30, sky);
                if (dark)
                {
                    p.Moon(330, 330, 84);
                }
                else
                {
                    p.Glow(330, 330, 420, Rgb(0xFFF3C0), .9f, .3f);
                }
            }, Stay: .8f),
            new("far-bank", 4, .1f, p => p.CloudBank(deck - 190, 170, 11, sky, .6f, 1.1f)),
            new("far-islands", 6, .15f, p =>
            {
                p.Island(800, deck - 610, 190, Growth.Castle, .42f, far);
                p.Island(1500, deck - 560, 160, Growth.Forest, .46f, far);
                p.Island(-330, deck - 640, 170, Growth.Lake, .46f, far);
            }, Bob: 6),
            new("cloud-towers", 10, .2f, p =>
            {
                p.Cloud(870, deck - 60, 700, 400, 21, sky, .2f);
                p.Cloud(150, deck - 30, 620, 330, 8, sky, .2f);
                p.Cloud(1560, deck - 50, 720, 360, 3, sky, .2f);
                p.Cloud(-560, deck - 40, 700, 420, 13, sky, .2f);
            }),
            new("near-island", 0, .3f, p =>
            {
                p.Island(250, deck - 380, 250, Growth.Village, .12f, near);
                p.Island(1510, deck - 330, 210, Growth.Autumn, .16f, near);
                p.Island(-480, deck - 300, 230, Growth.Ruin, .16f, near);
            }, Bob: 10),
            new("near-bank", 20, .4f, p => p.CloudBank(deck + 70, 230, 5, sky)),
            new("lanterns", 0, .4f, p =>
            {
                p.HangingLantern(470, 250, 36, 8);
                p.HangingLantern(420, deck - 640, 34);
                p.HangingLantern(930, deck - 470, 52, -6);
                p.HangingLantern(1620, deck - 520, 60, 5);
                p.HangingLantern(1240, deck - 400, 40, -4);
                p.HangingLantern(-130, deck - 520, 46, 6);
                p.HangingLantern(-620, deck - 470, 62, -5);
                p.Sparks(300, deck, 60, LampLight);
            }, Bob: 16),
            new("deck", 0, 1, p => p.ShipsDeck(deck, height)));
    }

    /// <summary>The title screen. The ship flies in front of the moon, between the layers behind and in front of it.</summary>
    public static Place Title(float height)
    {
        var warm = dusk with { Light = Rgb(0xFFF3E0) };
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(height, dusk);
                p.Moon(590, height * .505f, 336, horizon: height * .62f);
            }, Stay: .2f),
            new("far-bank", 4, .1f, p => p.CloudBank(height * .62f, 200, 11, dusk, .6f, 1.1f)),
            new("far-islands", 6, .15f, p =>
            {
                p.Island(958, height * .405f, 170, Growth.Castle, .42f, VioletAir);
                p.Island(130, height * .56f, 170, Growth.Forest, .45f, Rgb(0xC893B4));
                p.Island(1580, height * .46f, 220, Growth.Lake, .45f, VioletAir);
                p.Island(-520, height * .44f, 200, Growth.Ruin, .45f, VioletAir);
            }, Bob: 6),
            new("cloud-towers", 10, .2f, p =>
            {
                p.Cloud(900, height * .75f, 760, 430, 21, dusk, .2f);
                p.Cloud(80, height * .77f, 640, 360, 8, dusk, .2f);
                p.Cloud(1520, height * .76f, 700, 400, 4, dusk, .2f);
                p.Cloud(-600, height * .75f, 740, 440, 17, dusk, .2f);
            }),
            new("near-island", 14, .5f, p =>
            {
                p.Haze(height * .74f, height * .9f, Rgb(0xF7B9A6), .8f);
                p.Island(190, height * .8f, 330, Growth.Village);
                p.Island(1460, height * .84f, 300, Growth.Autumn);
                p.Island(-430, height * .86f, 280, Growth.Lake);
            }, InFront: true),
            new("near-bank", 24, .7f, p =>
            {
                p.CloudBank(height * .94f, 320, 5, dusk, 0, .8f);
                p.Haze(height * .86f, height, Rgb(0xF6B7A8), below: Layer.Beyond);
                p.CloudBank(height + 90, 340, 7, warm, 0, .7f);
            }, InFront: true),
            new("lanterns", 0, .7f, p => TitleLanterns(p, height), InFront: true, Bob: 18));
    }

    private static void TitleLanterns(Painter p, float height)
    {
        (float X, float Y, float Size, float Tilt)[] lanterns =
        [
            (90, .36f, 60, -8), (840, .345f, 40, 8), (930, .72f, 92, 6), (620, .82f, 60, -5), (60, .66f, 40, 0),
            (300, .33f, 30, 4), (1260, .5f, 70, 5), (1700, .38f, 44, -6), (1980, .7f, 84, 4),
            (-240, .46f, 64, -5), (-520, .68f, 88, 6), (-700, .36f, 42, 0),
        ];
        foreach (var (x, y, size, tilt) in lanterns)
        {
            p.HangingLantern(x, height * y, size, tilt);
        }
        p.Sparks(height * .3f, height * .95f, 80, LampLight);
    }
}
