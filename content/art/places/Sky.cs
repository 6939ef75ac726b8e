using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Skies, stars, the moon, haze and lanterns.</summary>
internal static class Sky
{
    private const float StarField = .62f;

    /// <summary>A sky with stars that fade towards the horizon.</summary>
    /// <param name="below">how far it continues below that height, where nothing else covers it</param>
    public static void SkyGround(this Painter p, float height, SkyColours colours, int seed = 3, float below = 0)
    {
        // One more unit at each side, so that no line shows where the sky is repeated.
        p.Fill(Block(-1, -Layer.Beyond, Layer.FullWidth + 2, Layer.Beyond + height + below), Gradient.Down(0, height, colours.Sky));
        if (colours.Stars <= 0)
        {
            return;
        }
        MilkyWay(p, height, colours.Stars);
        var dice = new Dice(seed);
        for (int i = 0; i < 510; i++)
        {
            float x = Scatter(dice, i, 340), y = MathF.Pow(dice.Next(), 1.4f) * height * StarField;
            DrawStar(p, x, y, Math.Clamp(1.15f - y / (height * .6f), 0, 1), i, dice);
        }
        for (int i = 0; i < 120; i++)
        {
            DrawStar(p, dice.Between(0, Layer.FullWidth), dice.Between(-Layer.Beyond, 0), 1, i, dice);
        }
    }

    /// <summary>
    /// Places the first ones on the screen and the one beside it, and half as many more on the third. So they don't move when the
    /// place gets wider.
    /// </summary>
    private static float Scatter(Dice dice, int number, int first) => number < first
        ? dice.Next() * Layer.ScreenWidth * 2
        : Layer.ScreenWidth * (2 + dice.Next());

    private static void DrawStar(Painter p, float x, float y, float fade, int number, Dice dice)
    {
        float size = dice.Next();
        if (size > .93f)
        {
            GuidingStar(p, x, y, dice.Between(9, 18), fade);
            return;
        }
        SKColor light = number % 5 == 0 ? Rgb(0xFFE6B8) : Rgb(0xE8ECFF);
        p.Fill(Circle(x, y, .9f + size * 1.9f), light.Fade((.25f + size * .7f) * fade));
    }

    private static void GuidingStar(Painter p, float x, float y, float size, float fade)
    {
        p.Blurred(Circle(x, y, size), Rgb(0xC9CCFF).Fade(.22f * fade), size * .5f);
        p.Fill(Spark(x, y, size, .22f), Rgb(0xFFFBE8).Fade(.95f * fade));
    }

    private static void MilkyWay(Painter p, float height, float strength)
    {
        using SKAutoCanvasRestore placed = p.At(600, height * .2f, turn: -32);
        p.Canvas.Scale(1, .22f);
        foreach (var (radius, light, alpha) in new[] { (1000, Rgb(0xA9A0F0), .13f), (540, Rgb(0xE8D8FF), .07f) })
        {
            p.Fill(Circle(0, 0, radius), Gradient.Round(0, 0, radius, (0, light.Fade(alpha * strength)),
                (.4f, light.Fade(alpha * .75f * strength)), (.75f, light.Fade(alpha * .2f * strength)), (1, light.Fade(0))));
        }
    }

    /// <param name="horizon">where a low moon fades into the haze</param>
    public static void Moon(this Painter p, float x, float y, float radius, float horizon = float.MaxValue)
    {
        using var layer = p.Layer(Box.Around(x, y, radius * 5.2f, radius * 5.2f));
        DrawMoon(p, x, y, radius);
        if (horizon < y + radius)
        {
            p.Fill(Block(x - radius * 3, horizon - radius, radius * 6, radius * 4),
                Gradient.Down(horizon - radius, horizon, SKColors.White, SKColors.Transparent), SKBlendMode.DstIn);
        }
    }

    private static void DrawMoon(Painter p, float x, float y, float radius)
    {
        var halo = Rgb(0xFFD9C0);
        p.Fill(Circle(x, y, radius * 2.6f),
            Gradient.Round(x, y, radius * 2.6f, (.3f, Rgb(0xFFE9C0).Fade(.5f)), (.55f, halo.Fade(.18f)), (1, halo.Fade(0))));
        var disc = Circle(x, y, radius);
        p.Fill(disc, Gradient.Round(x - radius * .35f, y - radius * .35f, radius * 1.6f,
            Rgb(0xFFFCEA), Rgb(0xFFF0C8), Rgb(0xF6CFA0)));
        using var inside = p.Inside(disc);
        (float X, float Y, float Size)[] craters =
            [(.25f, -.1f, .22f), (-.2f, .35f, .15f), (.45f, .4f, .18f), (-.45f, -.2f, .1f), (.05f, .7f, .12f)];
        foreach (var (dx, dy, size) in craters)
        {
            p.Fill(Circle(x + dx * radius, y + dy * radius, size * radius), Rgb(0xE9B98A).Fade(.35f));
            p.Fill(Circle(x + (dx + .02f) * radius, y + (dy + .03f) * radius, size * radius * .88f), Rgb(0xFBE0B0).Fade(.5f));
        }
    }

    /// <summary>Haze between two layers, or at the foot of one.</summary>
    /// <param name="below">how far it continues at full strength</param>
    public static void Haze(this Painter p, float top, float bottom, SKColor colour, float strength = 1, float below = 0) =>
        p.Fill(Block(0, top, Layer.FullWidth, bottom - top + below),
            Gradient.Down(top, bottom, colour.Fade(0), colour.Fade(strength)));

    /// <summary>Mist that is thickest at the foot of what it covers.</summary>
    public static void Mist(this Painter p, float foot, float height, SKColor colour, float strength) =>
        p.Fill(Block(0, foot - height / 3, Layer.FullWidth, height), Gradient.Down(foot - height / 3, foot + height * 2 / 3,
            (0, colour.Fade(0)), (.3f, colour.Fade(strength)), (.5f, colour.Fade(strength * .6f)), (1, colour.Fade(0))));

    /// <summary>
    /// Tints whatever is drawn until the result is disposed: distant things get the colour of the sky without becoming
    /// transparent.
    /// </summary>
    public static IDisposable Veiled(this Painter p, Box room, SKColor air, float haze) => new Veil(p, room, air.Fade(haze));

    private sealed class Veil(Painter p, Box room, SKColor air) : IDisposable
    {
        private readonly SKAutoCanvasRestore layer = p.Layer(room);

        public void Dispose()
        {
            using var paint = new SKPaint { Color = air, BlendMode = SKBlendMode.SrcATop };
            p.Canvas.DrawRect(room, paint);
            layer.Dispose();
        }
    }

    public static void Sparks(this Painter p, float top, float bottom, int count, SKColor colour, int seed = 4)
    {
        var dice = new Dice(seed);
        for (int i = 0; i < count * 3 / 2; i++)
        {
            float x = Scatter(dice, i, count), y = dice.Between(top, bottom), size = dice.Next();
            p.Glow(x, y, 5 + size * 9, colour, .5f, .5f);
            p.Fill(Circle(x, y, 1.6f + size * 2.2f), Rgb(0xFFF6D0).Fade(.9f));
        }
    }

    /// <param name="shine">how far its light reaches, as a share of its size</param>
    public static void HangingLantern(this Painter p, float x, float y, float size, float tilt = 0, SKColor? paper = null,
        float shine = 1.5f)
    {
        float radius = size * shine;
        p.Fill(Circle(x, y, radius),
            Gradient.Round(x, y, radius,
                (0, Rgb(0xFFC46A).Fade(.75f)), (.4f, Rgb(0xFF9A5A).Fade(.28f)), (1, Rgb(0xFF9A5A).Fade(0))),
            SKBlendMode.Screen);
        using var placed = p.At(x, y, size / 100, tilt);
        p.Canvas.Translate(-50, -50);
        Lantern.Draw(p, paper ?? Rgb(0xF0764E));
    }

    /// <summary>Every second ray is narrower, since equal ones would look like a wheel.</summary>
    public static void Rays(this Painter p, float x, float y, float length, int count, SKColor colour, float strength)
    {
        const float turn = 5;
        var rays = Shape(b =>
        {
            for (int i = 0; i < count; i++)
            {
                float angle = turn + i * 360f / count, half = 360f / count * (i % 2 == 0 ? .22f : .16f);
                b.MoveTo(x, y);
                b.LineTo(Around(x, y, length, angle - half));
                b.LineTo(Around(x, y, length, angle + half));
                b.Close();
            }
        });
        p.Fill(rays, Gradient.Round(x, y, length,
            (.1f, colour.Fade(strength)), (.5f, colour.Fade(strength * .5f)), (1, colour.Fade(0))), SKBlendMode.Screen);
    }
}
