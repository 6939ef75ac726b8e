using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Everything that hangs in the air behind the clouds.</summary>
internal static class Sky
{
    private const float StarField = .62f;

    /// <summary>The gradient, and stars that fade towards the horizon.</summary>
    public static void SkyGround(this Painter p, float height, SkyColours colours, int seed = 3)
    {
        p.Fill(Block(0, 0, Layer.FullWidth, height), Gradient.Down(0, height, colours.Sky));
        if (colours.Stars <= 0)
        {
            return;
        }
        MilkyWay(p, height, colours.Stars);
        var dice = new Dice(seed);
        for (int i = 0; i < 340; i++)
        {
            float x = dice.Next() * Layer.FullWidth, y = MathF.Pow(dice.Next(), 1.4f) * height * StarField, size = dice.Next();
            float fade = Math.Clamp(1.15f - y / (height * .6f), 0, 1);
            if (size > .93f)
            {
                GuidingStar(p, x, y, dice.Between(9, 18), fade);
            }
            else
            {
                p.Fill(Circle(x, y, .9f + size * 1.9f),
                (i % 5 == 0 ? Rgb(0xFFE6B8) : Rgb(0xE8ECFF)).Fade((.25f + size * .7f) * fade));
            }
        }
    }

    private static void GuidingStar(Painter p, float x, float y, float size, float fade)
    {
        p.Blurred(Circle(x, y, size), Rgb(0xC9CCFF).Fade(.22f * fade), size * .5f);
        p.Fill(Spark(x, y, size, .22f), Rgb(0xFFFBE8).Fade(.95f * fade));
    }

    private static void MilkyWay(Painter p, float height, float strength)
    {
        for (int i = 0; i < 2; i++)
        {
            using (p.At(600 + i * Layer.FullWidth / 2, height * .2f, turn: -32))
            {
                p.Blurred(Oval(0, 0, 860, height * .05f), Rgb(0xA9A0F0).Fade(.13f * strength), 70);
                p.Blurred(Oval(40, -6, 430, height * .016f), Rgb(0xE8D8FF).Fade(.09f * strength), 34);
            }
        }
    }

    /// <param name="horizon">Where a low moon sinks into the haze.</param>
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

    /// <summary>Lies between two layers, or melts the foot of one into the next.</summary>
    public static void Haze(this Painter p, float top, float bottom, SKColor colour, float strength = 1) =>
        p.Wash(new(0, top, Layer.FullWidth, bottom - top), colour.Fade(0), colour.Fade(strength));

    /// <summary>
    /// Air lies before what is drawn until the veil is disposed: distant things take on the colour of the sky, and stay solid.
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
        for (int i = 0; i < count; i++)
        {
            float x = dice.Between(0, Layer.FullWidth), y = dice.Between(top, bottom), size = dice.Next();
            p.Glow(x, y, 5 + size * 9, colour, .5f, .5f);
            p.Fill(Circle(x, y, 1.6f + size * 2.2f), Rgb(0xFFF6D0).Fade(.9f));
        }
    }

    public static void HangingLantern(this Painter p, float x, float y, float size, float tilt = 0, SKColor? paper = null)
    {
        float radius = size * 1.5f;
        p.Fill(Circle(x, y, radius),
            Gradient.Round(x, y, radius,
                (0, Rgb(0xFFC46A).Fade(.75f)), (.4f, Rgb(0xFF9A5A).Fade(.28f)), (1, Rgb(0xFF9A5A).Fade(0))),
            SKBlendMode.Screen);
        using var placed = p.At(x, y, size / 100, tilt);
        p.Canvas.Translate(-50, -50);
        Lantern.Draw(p, paper ?? Rgb(0xF0764E));
    }

    /// <summary>Every second ray is narrower: even ones look like a wheel.</summary>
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
