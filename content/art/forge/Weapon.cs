using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Forge;

/// <summary>
/// A weapon: its kind, grade and element. The seed decides the rest, so that two of a kind look similar, but not the same. Better
/// ones have more: first plain wood and iron, then silver and a cord, then lacquer, gold and a stone, and finally a light of
/// their own.
/// </summary>
/// <param name="Grade">1 to 9, as in the tables; 98 and 99 are unique weapons</param>
internal sealed record Weapon(string Kind, int Grade, Element? Element = null, int Seed = 1)
{
    /// <summary>Draws it on a grid of 200 x 200, slanted, with its head to the upper right.</summary>
    public void Draw(Painter p)
    {
        SKRectI used = Covered();
        float scale = Math.Min(1.2f, 182f / Math.Max(used.Width, used.Height));
        var finish = new Finish(p, this);
        using (p.At(100, 100))
        {
            finish.Aura();
        }
        using (p.At(100 - used.MidX * scale, 100 - used.MidY * scale, scale))
        {
            Slanting(p, finish);
        }
        using (p.At(100, 100))
        {
            finish.Sparks();
        }
    }

    private void Slanting(Painter p, Finish finish)
    {
        using SKAutoCanvasRestore turned = p.At(0, 0, .83f, 42);
        WeaponKinds.All[Kind](p, finish);
    }

    /// <summary>The area that it covers around 0,0. Fans are wide and needles long, but all should fill their cell.</summary>
    private SKRectI Covered()
    {
        using SKImage rough = Picture.Draw(400, 400, p =>
        {
            using SKAutoCanvasRestore placed = p.At(200, 200);
            Slanting(p, new Finish(p, this));
        });
        using SKPixmap pixels = rough.PeekPixels();
        SKRectI used = PixelBox.Of(pixels, 200);
        used.Offset(-200, -200);
        return used;
    }

    /// <summary>0 plain, 1 fine, 2 precious, 3 famous. The colours of a weapon's cell change at the same grades.</summary>
    public int Rank => Grade switch { <= 2 => 0, <= 4 => 1, <= 7 => 2, _ => 3 };
}

/// <summary>The materials of a weapon, and decorations that all kinds share.</summary>
internal sealed class Finish
{
    private readonly Painter p;

    public Finish(Painter painter, Weapon weapon)
    {
        p = painter;
        Rank = weapon.Rank;
        Dice = new Dice(weapon.Seed * 7919 + weapon.Kind.Sum(letter => letter * 31));
        SKColor free = Dice.Pick(Rgb(0xE8614A), Rgb(0x2FA093), Rgb(0x4A8FE0), Rgb(0x8F63CC), Rgb(0xE58AA8), Rgb(0x7CB648));
        Cloth = weapon.Element?.Colour ?? free;
        Stone = weapon.Element?.Colour ?? Dice.Pick(Rgb(0x57C7E8), Rgb(0xF0708A), Rgb(0x8FE07A), Rgb(0xB48CF0));
        Wood = Rank switch
        {
            0 => Dice.Pick(Rgb(0xC08A58), Rgb(0xA8744C), Rgb(0xD09C68)),
            1 => Dice.Pick(Rgb(0x8C5640), Rgb(0xA0623F), Rgb(0x75506A)),
            2 => Dice.Pick(Rgb(0x4450A0), Rgb(0xB23F4C), Rgb(0x26756F), Rgb(0x6A3F8E)),
            _ => Dice.Pick(Rgb(0xF6ECFA), Rgb(0x3A2F78), Rgb(0xFFF0D2)),
        };
        Metal = Rank switch
        {
            0 => Dice.Pick(Rgb(0xAEB2C0), Rgb(0xD09468), Rgb(0xBDB3A8)),
            1 => Rgb(0xC9D6EC),
            2 => Rgb(0xDCE8FF).Mix(Stone, .16f),
            _ => Rgb(0xF4F2FF).Mix(Stone, .34f),
        };
        Trim = Rank switch { 0 => Dice.Pick(Rgb(0xC9A06E), Rgb(0xB98A62)), 1 => Rgb(0xB9C6E2), _ => Rgb(0xF3BC45) };
    }

    public int Rank { get; }
    public Dice Dice { get; }
    public SKColor Cloth { get; }
    public SKColor Stone { get; }
    public SKColor Wood { get; }
    public SKColor Metal { get; }
    public SKColor Trim { get; }

    /// <summary>Light behind precious weapons; famous ones also have a ring of rays.</summary>
    public void Aura()
    {
        if (Rank < 2)
        {
            return;
        }
        p.Glow(0, 0, 98, Stone.Light(.35f), Rank == 2 ? .5f : .85f, .55f);
        if (Rank == 3)
        {
            for (int i = 0; i < 16; i++)
            {
                SKPoint from = Around(0, 0, 44, i * 22.5f + 8), to = Around(0, 0, i % 2 == 0 ? 96 : 78, i * 22.5f + 8);
                p.Stroke($"M{from.X} {from.Y} L{to.X} {to.Y}", Stone.Light(.6f).Fade(.34f), 5);
            }
        }
    }

    public void Sparks()
    {
        for (int i = 0; i < (Rank == 3 ? 5 : Rank == 2 ? 2 : 0); i++)
        {
            SKPoint at = Around(0, 0, Dice.Between(62, 84), i * 131 + 150 + Dice.Between(0, 40));
            float size = Dice.Between(7, 13);
            p.Fill(Spark(at.X, at.Y, size + 3, .34f), Stone.Shade(.7f).Fade(.55f));
            p.Fill(Spark(at.X, at.Y, size, .34f), Rgb(0xFFF8DC));
        }
    }

    /// <summary>A pole with the decorations of its rank.</summary>
    public void Shaft(float top, float bottom, float width = 11)
    {
        p.Rod($"M0 {top} V{bottom}", Wood, width, 6);
        p.Stroke($"M{-width * .2f} {top} V{bottom}", Wood.Light(.7f).Fade(.55f), width * .22f);
        if (Rank == 0)
        {
            for (int i = 0; i < 4; i++)
            {
                p.Stroke($"M{-width * .5f} {bottom - 12 - i * 9} l{width} -5", Cloth.Mix(Rgb(0xD8B68A), .55f), 5);
            }
            return;
        }
        if (Rank >= 2)
        {
            for (float y = top + 14; y < bottom - 34; y += 15)
            {
                p.Stroke($"M{-width * .45f} {y + 5} L{width * .45f} {y - 4}", Trim, 4);
            }
        }
        Grip(bottom - 46, bottom - 8, width);
        Ball(0, bottom, width * (Rank == 1 ? .75f : .95f));
        Tassel(0, bottom);
    }

    /// <summary>Cloth that is wound around the grip.</summary>
    public void Grip(float top, float bottom, float width)
    {
        p.Solid(Block(-width * .72f, top, width * 1.44f, bottom - top, 4), Cloth, 5.5f, 2);
        for (float y = top + 8; y < bottom - 2; y += 9)
        {
            p.Stroke($"M{-width * .6f} {y + 3} L{width * .6f} {y - 3}", Cloth.Shade(.6f).Fade(.7f), 3);
        }
        Ring(top, width + 7);
    }

    public void Ring(float y, float width, float high = 9) =>
        p.Solid(Block(-width / 2 - 1, y - high / 2, width + 2, high, 3.5f), Trim, 5, 2);

    private void Ball(float x, float y, float radius) => p.Solid(Circle(x, y, radius), Trim, 5, 2.4f);

    /// <summary>Hangs from the end of the pole: a cord, a tassel or two ribbons, depending on the rank.</summary>
    public void Tassel(float x, float y)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, 1, -98);
        if (Rank == 1)
        {
            p.Rod("M0 4 C8 14 -4 22 6 32", Cloth, 4, 4);
            return;
        }
        if (Rank == 3)
        {
            p.Solid("M0 2 C26 4 32 24 54 20 C48 30 52 36 44 44 C34 32 12 34 -2 12 Z", Cloth.Light(.3f), 5, 2);
        }
        p.Solid("M-4 4 C-2 18 10 24 4 46 L-6 40 L-14 48 L-16 36 L-26 38 C-16 26 -14 14 -6 2 Z", Cloth, 5, 2);
    }

    /// <summary>The centrepiece: a rivet, a stud, a stone or a glowing stone.</summary>
    public void Jewel(float x, float y, float size = 10)
    {
        if (Rank < 2)
        {
            p.Solid(Circle(x, y, size * .62f), Rank == 0 ? Trim.Shade(.2f) : Trim, 4.5f, 2);
            return;
        }
        float r = size * (Rank == 3 ? 1.25f : 1);
        p.Solid(Circle(x, y, r + 4.5f), Trim, 5, 2.4f);
        p.Solid(Circle(x, y, r), Stone, 3, r * .3f);
        p.Fill(Oval(x - r * .3f, y - r * .38f, r * .34f, r * .24f), SKColors.White.Fade(.95f));
        if (Rank == 3)
        {
            p.Glow(x, y, r * 2.8f, Stone.Light(.5f), .8f);
        }
    }

    /// <summary>Famous weapons have wings where head and shaft meet.</summary>
    public void Wings(float y, float size = 1)
    {
        if (Rank < 3)
        {
            return;
        }
        foreach (bool mirrored in new[] { false, true })
        {
            using SKAutoCanvasRestore placed = p.At(0, y, size, 0, mirrored);
            p.Solid("M6 4 C16 -22 42 -32 58 -26 C54 -18 52 -12 44 -8 C48 -4 44 4 36 4 C36 10 28 14 20 12 C16 16 8 14 6 4 Z", Rgb(0xFFFAEE), 5.5f, 3);
            p.Stroke("M14 2 C24 -10 36 -16 46 -18 M18 8 C26 2 32 0 38 -2", Stone.Mix(Rgb(0xFFFAEE), .35f), 3);
        }
    }

    /// <summary>A blade with a light along one side.</summary>
    public void Blade(SKPath shape, SKPath? shade = null)
    {
        p.Solid(shape, Metal, 6.5f, 0);
        using SKAutoCanvasRestore inside = p.Inside(shape);
        if (shade is not null)
        {
            p.Fill(shade, Metal.Shade(.45f).Fade(.55f));
        }
        p.Fill(shape.Minus(shape.Moved(4, 4)), SKColors.White.Fade(.75f));
        if (Rank == 0)
        {
            p.Stroke("M-9 -60 l8 5 M6 -34 l7 -6 M-10 -12 l6 6", Metal.Shade(.6f).Fade(.6f), 3);
        }
    }
}
