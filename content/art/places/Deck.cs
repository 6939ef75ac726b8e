using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The deck of the player's ship: planks in perspective, a railing, and lanterns on a cord.</summary>
internal static class Deck
{
    private const float Middle = Layer.ScreenWidth / 2;
    private const float PlankWidth = 96;

    /// <summary>The distance between two posts of the railing.</summary>
    private const float Span = 664;

    private static readonly SKColor Gap = Rgb(0x5A3428);
    private static readonly SKColor Sheen = Rgb(0xFFD9A0);

    /// <summary>
    /// The y of the deck's far edge. It keeps its distance from the lower bar: a lower window shows less sky, not less deck.
    /// </summary>
    public static float LineAt(float height) => height - 592 - Math.Clamp((height - 1440) * .17f, 0, 80);

    public static void ShipsDeck(this Painter p, float line, float height)
    {
        Railing(p, line + 16);
        p.DeckFloor(line + 12, height);
    }

    /// <summary>Planks in perspective, with the vanishing point in the middle.</summary>
    public static void DeckFloor(this Painter p, float top, float height)
    {
        float far = top - 620, bottom = height + Layer.Beyond, spread = (bottom - far) / (top - far);
        var floor = Block(-Layer.ScreenWidth, top, Layer.FullWidth, bottom - top);
        using var inside = p.Inside(floor);
        p.Fill(floor, Gradient.Down(top, height, Rgb(0xC98E60), Rgb(0xA06A48), Rgb(0x8A5A40), Rgb(0x8A5A40)));
        for (int i = -18; i <= 18; i++)
        {
            float near = i * PlankWidth, next = near + PlankWidth;
            if (i % 2 == 0)
            {
                p.Fill($"""
                    M{Middle + near} {top} H{Middle + next} L{Middle + next * spread} {bottom}
                    H{Middle + near * spread} Z
                    """, Sheen.Fade(.09f));
            }
            p.Stroke($"M{Middle + near} {top} L{Middle + near * spread} {bottom}", Gap.Fade(.55f), 4);
            p.Stroke($"M{Middle + near + 4} {top} L{Middle + near * spread + 5} {bottom}", Sheen.Fade(.25f), 2.5f);
            float joint = top + 60 + (i * 137 % 5 + 5) % 5 * 70, wide = (joint - far) / (top - far);
            p.Stroke($"M{Middle + near * wide} {joint} H{Middle + next * wide}", Gap.Fade(.5f), 3.5f);
        }
        p.Wash(new(-Layer.ScreenWidth, top, Layer.FullWidth, 60), Rgb(0x3A1E48).Fade(.55f), Rgb(0x3A1E48).Fade(0));
        PoolOfLight(p, top + 190);
    }

    private static void PoolOfLight(Painter p, float y)
    {
        using var placed = p.At(Middle, y);
        p.Canvas.Scale(1, .27f);
        p.Glow(0, 0, 470, LampLight, .5f, .5f);
    }

    private static void Railing(Painter p, float line)
    {
        const float left = -Layer.ScreenWidth, end = Layer.FullWidth - Layer.ScreenWidth;
        for (float x = left + 46; x < end; x += 90)
        {
            p.Solid(Shape("""
                M-8 0 V-24 C-20 -48 -20 -66 -7 -88 V-122 H7 V-88 C20 -66 20 -48 8 -24 V0 Z
                """).Moved(x, line), Rgb(0xC58A58), 4, 3, .35f);
        }
        p.Solid(Block(left - 30, line - 10, Layer.FullWidth + 60, 24, 6), Rgb(0xA9704A), 4, 3);
        p.Solid(Block(left - 30, line - 142, Layer.FullWidth + 60, 30, 12), Rgb(0xD2965F));
        p.Fill(Block(left, line - 137, Layer.FullWidth, 5), Rgb(0xFFE0B0).Fade(.6f));
        for (float x = 208 - Span; x < end; x += Span)
        {
            p.Solid(Block(x - 17, line - 250, 34, 262, 8), Rgb(0xB57C50));
            p.Solid(Block(x - 24, line - 160, 48, 18, 6), Gold, 4, 3);
            p.Solid(Block(x - 24, line - 30, 48, 18, 6), Gold, 4, 3);
            p.Solid(Circle(x, line - 258, 15), Gold, 4, 3);
        }
        for (float x = 208 - Span * 2; x < end; x += Span)
        {
            LanternCord(p, x, line);
        }
    }

    /// <summary>A cord with lanterns between two posts.</summary>
    private static void LanternCord(Painter p, float x, float line)
    {
        string cord = $"M{x} {line - 246} Q{x + Span / 2} {line - 130} {x + Span} {line - 246}";
        p.Stroke(cord, Rgb(0x5A3A2E), 7);
        p.Stroke(cord, Rgb(0xD9A86A), 3);
        foreach (var (i, (along, y)) in new[] { (122, -154), (232, -136), (432, -136), (542, -154) }.Index())
        {
            p.HangingLantern(x + along, line + y, 66, paper: i % 2 == 0 ? Rgb(0xF2B24A) : Rgb(0xF0764E));
        }
    }
}
