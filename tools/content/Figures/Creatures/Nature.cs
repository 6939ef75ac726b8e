/*
 * Draws flames, plants, legs, scales and boss trimmings as extension methods on Ink. Pictures are
 * layered from back to front, so the order of the calls decides what covers what. Nothing is kept
 * between calls; the colours are shared, read-only values or come from the caller.
 */
namespace Lanterns.Content.Figures;

/// <summary>Things that many creatures have or wear.</summary>
public static class Nature
{
    public static readonly Tones Moss = "#7FB85A", Bark = "#8A6148", Bone = "#F6EAD6", Night = "#3A3350", Hoof = "#4B3540";
    private static readonly Tones Fire = "#F4702E";
    private static readonly SKColor FireGlow = SKColor.Parse("#FFB050"), Ember = SKColor.Parse("#FFC94A");
    private static readonly SKColor Heart = SKColor.Parse("#FFF3C4");

    public static void Flame(this Ink ink, float x, float y, float size, float turn = 0)
    {
        // Three shapes follow the glow, each smaller and lower than the last: at size 100 they are
        // 100, 60 and 30, the inner two shifted down by 24 and 42.
        ink.Glow(x, y, size * 1.7f, FireGlow, .5f);
        ink.Sign(Motif.Flame, x, y, size, Fire, turn);
        ink.Print(Motif.Flame, x, y + size * .24f, size * .6f, Ember, turn);
        ink.Print(Motif.Drop, x, y + size * .42f, size * .3f, Heart, turn);
    }

    public static void Leaf(this Ink ink, float x, float y, float size, float turn, Tones? tones = null)
    {
        tones ??= Moss;
        ink.Sign(Motif.Leaf, x, y, size, tones, turn);
        // Angle 0 points right, so 90 is taken off to make a turn of 0 point up. The vein then
        // runs from .8 of the size below the middle to .6 above it.
        Vector2 middle = new(x, y), up = Angle.Towards(turn - 90) * size;
        ink.Crease(new Curve(middle - up * .8f, middle + up * .6f), 3, tones.Deep, fromEdge: true);
    }

    public static void Flower(this Ink ink, float x, float y, float size, Tones petals)
    {
        ink.Sign(Motif.Flower, x, y, size, petals);
        ink.Spot(x, y, size * .28f, size * .28f, Materials.Gold.Base);
    }

    /// <summary>A leg from the hip down to the ground, with three toes if they have a colour of their own.</summary>
    public static void Leg(this Ink ink, float x, float height, float width, Tones fur, Tones? toes = null)
    {
        ink.Band(
            new Curve(new(x, -height), new(x + 2, -height * .5f), new(x - 3, -width * .55f)), fur, width * 1.1f, width,
            width * 1.02f);
        // Without toes the condition fails at once and none is drawn; otherwise they sit at -.62,
        // 0 and .62 of the width around x - 4.
        for (int toe = -1; toes != null && toe <= 1; toe++)
        {
            ink.Solid(Shape.Oval(x - 4 + toe * width * .62f, -width * .2f, width * .34f, width * .28f), toes);
        }
    }

    /// <summary>Scales in rows, inside a shape.</summary>
    public static void Scales(this Ink ink, SKPath inside, float size, SKColor colour) => ink.Inside(inside, () =>
    {
        SKRect box = inside.Bounds;
        // Size must be above 0, or the loops would not advance. At size 10 the rows lie 9 apart
        // and the scales 16 apart, and odd rows start 8 further right, so that their scales sit
        // between those of the row above.
        for (int row = 0; row * size * .9f < box.Height; row++)
        {
            for (float x = box.Left + row % 2 * size * .8f; x < box.Right; x += size * 1.6f)
            {
                float y = box.Top + row * size * .9f;
                ink.Crease(new Curve(new(x - size * .5f, y), new(x, y + size * .42f), new(x + size * .5f, y)), 4.4f, colour);
            }
        }
    });

    /// <summary>The glow behind a boss.</summary>
    public static void Aura(this Ink ink, Element element, float x, float y, float radius) => ink.At(x, y, () =>
    {
        Tones colour = element.Tones();
        ink.Glow(0, 0, radius, colour.Light, .6f);
        // Sixteen rays, 22.5 degrees apart, close the circle. Long, thick ones alternate with
        // short, thin ones: at radius 100 they reach out to 100 and 86.
        for (int i = 0; i < 16; i++)
        {
            Vector2 way = Angle.Towards(i * 22.5f + 6) * radius;
            ink.Flat(
                new Curve(way * .62f, way * (i % 2 == 0 ? 1 : .86f)).Band([i % 2 == 0 ? 9 : 5, .3f]), colour.Light.Fade(.45f));
        }
    });

    /// <summary>
    /// Size is a scale factor here, not a measure in units: at size 1 the outline is 124 units
    /// wide.
    /// </summary>
    public static void Crown(this Ink ink, float x, float y, float size, float turn, Tones gem) =>
        ink.At(x, y, turn, size, size, () =>
    {
        ink.Solid("-50,16! -62,-28! -30,-8! -15,-46! 0,-12! 17,-46! 32,-8! 62,-28! 52,16! 0,27", Materials.Gold);
        ink.Gem(0, 6, 9, gem);
        ink.Gem(-30, 3, 6, gem);
        ink.Gem(31, 3, 6, gem);
    });
}
