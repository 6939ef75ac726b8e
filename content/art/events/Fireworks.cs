using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Events;

/// <summary>
/// One great firework in six rings, starting with its heart. Each ring is a picture of its own, added to the sky when its reward
/// is reached.
/// </summary>
internal static class Fireworks
{
    public const int Rings = 6;
    public const float Size = 1100;

    private const float Middle = Size / 2;

    private static readonly SKColor Gold = Rgb(0xFFC85A), Red = Rgb(0xF8392C), Coral = Rgb(0xFF7A4A), Deep = Rgb(0xC81E3A), Heart = Rgb(0x4A1048), Teal = Rgb(0x4FE0C8), Violet = Rgb(0xC08AFF), Rose = Rgb(0xFF8AB8);

    public static void Draw(Painter p, int ring)
    {
        var dice = new Dice(40 + ring);
        switch (ring)
        {
            case 1:
                p.Glow(Middle, Middle, 170, Gold, .75f, .3f);
                Trails(p, dice, 18, 22, 96, 6, Rgb(0xFFF6D8), Gold, 8);
                Trails(p, dice, 11, 10, 52, 6, Rgb(0xFFF6D8), Gold, 7);
                p.Fill(Spark(Middle, Middle, 30), Rgb(0xFFFDF0));
                break;
            case 2:
                Petals(p, dice, 4, 214, 45);
                break;
            case 3:
                Petals(p, dice, 4, 300, 0);
                Dots(p, dice, 26, 170, Gold, 7);
                break;
            case 4:
                Trails(p, dice, 32, 226, 372, 8, Rgb(0xE0FFF8), Teal, 10);
                break;
            case 5:
                Trails(p, dice, 44, 330, 448, 7, Rgb(0xFFE8FA), Violet, 9);
                Dots(p, dice, 44, 470, Rose, 8);
                break;
            default:
                Willow(p, dice);
                break;
        }
    }

    private static void Trails(Painter p, Dice dice, int count, float from, float to, float width, SKColor tip, SKColor colour, float star)
    {
        for (int i = 0; i < count; i++)
        {
            float turn = (i + dice.Between(-.16f, .16f)) * 360 / count, end = to * dice.Between(.93f, 1.05f);
            SKPoint start = Around(Middle, Middle, from, turn), head = Around(Middle, Middle, end, turn), sunk = new(head.X, head.Y + end * .035f);
            SKPoint bend = Around(Middle, Middle, (from + end) * .55f, turn);
            Trail(p, start, bend, sunk, width, colour);
            Head(p, sunk, star * dice.Between(.8f, 1.25f), tip, colour);
        }
    }

    /// <summary>A line of light that gets brighter towards its head.</summary>
    private static void Trail(Painter p, SKPoint from, SKPoint bend, SKPoint to, float width, SKColor colour)
    {
        SKPath line = Shape(b => { b.MoveTo(from); b.QuadTo(bend, to); });
        foreach ((float wide, float strength) in new[] { (width * 2.4f, .22f), (width, .9f), (width * .4f, 1f) })
        {
            SKColor light = wide < width ? colour.Mix(SKColors.White, .6f) : colour;
            p.Stroke(line, Gradient.Along(from.X, from.Y, to.X, to.Y, (0, light.Fade(0)), (.5f, light.Fade(strength * .5f)), (1, light.Fade(strength))), wide, SKBlendMode.Screen);
        }
    }

    private static void Head(Painter p, SKPoint at, float size, SKColor tip, SKColor colour)
    {
        p.Glow(at.X, at.Y, size * 3.6f, colour, .85f);
        p.Fill(Spark(at.X, at.Y, size * 1.5f, .3f), tip);
    }

    private static void Dots(Painter p, Dice dice, int count, float radius, SKColor colour, float size)
    {
        for (int i = 0; i < count; i++)
        {
            SKPoint at = Around(Middle, Middle, radius * dice.Between(.97f, 1.03f), (i + .5f) * 360 / count);
            Head(p, at, size * dice.Between(.7f, 1.2f), colour.Mix(SKColors.White, .7f), colour);
        }
    }

    /// <summary>The petals of a poppy in glitter: bright at the edge, with a red that fades towards the heart.</summary>
    private static void Petals(Painter p, Dice dice, int count, float length, float turn)
    {
        for (int i = 0; i < count; i++)
        {
            using SKAutoCanvasRestore placed = p.At(Middle, Middle, length / 100, turn + i * 360f / count);
            SKPath petal = Shape("M0 -14 C-30 -30 -66 -62 -54 -88 C-44 -108 -18 -96 -8 -100 C0 -104 14 -100 22 -104 C46 -108 66 -84 54 -60 C42 -38 22 -24 0 -14 Z");
            p.Blurred(petal, Red.Fade(.5f), 5, lineWidth: 7);
            p.Fill(petal, Gradient.Round(0, 0, 108, (0, Heart.Fade(.9f)), (.24f, Heart.Fade(.7f)), (.5f, Deep.Fade(.62f)), (.85f, Red.Fade(.72f)), (1, Coral.Fade(.8f))));
            p.Stroke(petal, Rgb(0xFFB48A).Fade(.9f), 1.5f);
            using SKPathMeasure edge = new(petal);
            for (int star = 0; star < 22; star++)
            {
                edge.GetPosition(edge.Length * (star + dice.Between(-.2f, .2f) + .5f) / 22, out SKPoint at);
                Head(p, at, 1.9f * dice.Between(.6f, 1.5f), Rgb(0xFFF4E0), Coral);
            }
            for (int grain = 0; grain < 34; grain++)
            {
                SKPoint at = Around(0, 0, dice.Between(34, 92), -90 + dice.Between(-34, 34));
                p.Fill(Circle(at.X, at.Y, dice.Between(.5f, 1.3f)), Rgb(0xFFE6C8).Fade(dice.Between(.3f, .9f)));
            }
        }
    }

    /// <summary>Golden trails that have flown the farthest and now sink.</summary>
    private static void Willow(Painter p, Dice dice)
    {
        for (int i = 0; i < 40; i++)
        {
            float turn = (i + dice.Between(-.25f, .25f)) * 9, reach = dice.Between(440, 500);
            SKPoint from = Around(Middle, Middle, 400, turn), top = Around(Middle, Middle, reach + 26, turn);
            SKPoint to = new(Middle + (top.X - Middle) * 1.03f, Math.Min(Size - 12, top.Y + dice.Between(44, 110)));
            Trail(p, from, top, to, 6, Gold);
            Head(p, to, dice.Between(5, 9), Rgb(0xFFF8E0), Gold);
        }
    }
}
