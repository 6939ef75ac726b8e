/*
 * Paints the layers behind a person from back to front: a glow, rays, scenery, rings and the
 * shadow on the ground. The rarity decides which layers appear and how rich they are, while the
 * look decides the colours, the scenery and the signs. Rays and Rings lay out their shapes by
 * angle around a centre behind the upper part of the picture.
 */
namespace Lanterns.Content.Figures;

/// <summary>What is behind a person: a place of their element, then rays and rings, which show the rarity.</summary>
public sealed class Backdrop(Ink ink, Look look)
{
    private readonly Air air = Air.For(look);
    private readonly int rarity = look.Record.Rarity;

    public void Paint()
    {
        using (SKShader glow = SKShader.CreateRadialGradient(
            new(353, 348), 840, [air.Glow, air.Glow.Mix(air.Middle, .55f), air.Middle, air.At(.8f)], [0, .3f, .58f, 1],
            SKShaderTileMode.Clamp))
        using (SKPaint paint = Ink.Paint(air.Middle))
        {
            paint.Shader = glow;
            ink.Canvas.DrawRect(0, 0, Scene.Width, Scene.Height, paint);
        }
        // Rays come before the scenery, which covers them; the rings come after it and lie on top.
        if (rarity >= 3)
        {
            Rays();
        }
        Scenery.Behind(look, ink).Paint();
        if (rarity >= 2)
        {
            Rings();
        }
        using SKMaskFilter soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        using SKPaint shadow = Ink.Paint(air.Deep.Fade(.5f));
        shadow.MaskFilter = soft;
        ink.Canvas.DrawOval(384, 968, 210, 26, shadow);
    }

    private void Rays()
    {
        const int count = 14;
        var middle = new Vector2(360, 330);
        using SKShader fading = Gradient.Radial(
            middle, 820, SKColors.White.Fade(rarity >= 5 ? .55f : .35f), SKColors.White.Fade(0));
        using SKPaint light = Ink.Paint(SKColors.White);
        light.Shader = fading;
        for (int i = 0; i < count; i++)
        {
            // Rays start every 25.7 degrees and are wide and narrow in turn: 12.9 degrees for even
            // ones, 7.2 for odd ones.
            float from = i * 360f / count + 8, to = from + 360f / count * (i % 2 == 0 ? .5f : .28f);
            // The corners lie 1300 away, but the light has faded out at 820, so the straight outer
            // edges don't show.
            ink.Canvas.DrawPath(
                Shape.Polygon([middle, middle + Angle.Towards(from) * 1300, middle + Angle.Towards(to) * 1300]), light);
        }
    }

    /// <summary>Rarity 2: two thin rings. 3: signs between them. 4: gold, with ticks. 5: sparks outside.</summary>
    private void Rings() => ink.At(372, 372, () =>
    {
        // The other rings, signs, ticks and sparks are measured from this radius. At 280 the inner
        // lines are at 266 and 218, with the signs midway at 242; the ticks begin at 288.
        float radius = rarity >= 5 ? 318 : 280;
        SKColor colour = rarity >= 4 ? Materials.Gold.Base.Mix(SKColors.White, .25f).Fade(.85f) : SKColors.White.Fade(.5f);
        Ring(radius, 7, colour);
        Ring(radius - 14, 2.6f, colour);
        if (rarity >= 3)
        {
            Ring(radius - 62, 2.6f, colour);
            Around(
                rarity >= 5 ? 16 : 12, -90, radius - 38,
                (at, angle) => ink.Print(look.Motif, at.X, at.Y, 14, colour, angle + 90));
        }
        if (rarity >= 4)
        {
            Around(48, 0, radius + 8, (at, angle) =>
            {
                // The 48 ticks are 7.5 degrees apart, which a float holds exactly, so the
                // comparison is reliable. Every fourth tick is long, which makes twelve.
                bool quarter = angle % 30 == 0;
                ink.Cord(new Curve(at, at + Angle.Towards(angle) * (quarter ? 18 : 8)), quarter ? 4 : 2, colour);
            });
        }
        if (rarity >= 5)
        {
            // Starting at 22.5 puts the eight sparks between the horizontal, vertical and diagonal
            // directions.
            Around(8, 22.5f, radius + 34, (at, _) => ink.Sign(Motif.Spark, at.X, at.Y, 22, Materials.Gold));
        }
    });

    private void Ring(float radius, float width, SKColor colour) => ink.Stroke(Shape.Oval(0, 0, radius, radius), width, colour);

    private static void Around(int count, float start, float radius, Action<Vector2, float> draw)
    {
        for (int i = 0; i < count; i++)
        {
            float angle = start + i * 360f / count;
            draw(Angle.Towards(angle) * radius, angle);
        }
    }
}
