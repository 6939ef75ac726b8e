using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>
/// Clouds are heaps of lit balls: many small ones in the back form the outline, a few big ones in front the body.
/// </summary>
internal static class Clouds
{
    /// <param name="Lift">how high the balls of this row are, as a share of the outline's height</param>
    /// <param name="Least">the radius where the cloud is low</param>
    private readonly record struct BallRow(float Count, float Lift, float Least, float More);

    private static readonly BallRow[] rows =
        [new(1.9f, 1, .045f, .075f), new(1.2f, .8f, .07f, .12f), new(.7f, .52f, .11f, .18f), new(.55f, .22f, .16f, .2f)];

    private readonly record struct Tower(float Middle, float Height, float Width);

    private readonly record struct Ball(float X, float Y, float Radius);

    /// <param name="x">the middle; at <paramref name="foot"/> the cloud fades into the haze below</param>
    /// <param name="haze">0 for near clouds, 1 for the palest in the distance</param>
    public static void Cloud(this Painter p, float x, float foot, float width, float height, int seed, SkyColours colours,
        float haze = 0)
    {
        using var layer = p.Layer(new(x - width * .8f, foot - height * 1.5f, width * 1.6f, height * 2));
        foreach (var ball in Heap(width, height, new Dice(seed)))
        {
            DrawBall(p, x + ball.X, foot + ball.Y, ball.Radius, Math.Clamp(-ball.Y / height, 0, 1), colours, haze);
        }
        p.Fill(Block(x - width, foot - height * .32f, width * 2, height),
            Gradient.Down(foot - height * .32f, foot + height * .1f, SKColors.White, SKColors.Transparent), SKBlendMode.DstIn);
    }

    /// <summary>
    /// A row of clouds across the whole place. They fade into mist at the bottom, since a cloud bank has no lower edge.
    /// </summary>
    public static void CloudBank(this Painter p, float foot, float height, int seed, SkyColours colours, float haze = 0,
        float step = .9f)
    {
        var dice = new Dice(seed);
        for (float x = 0; x < Layer.FullWidth; x += height * step * dice.Between(1.1f, 1.8f))
        {
            float size = dice.Between(.65f, 1.2f);
            p.Cloud(x, foot + dice.Between(0, .12f) * height, height * 2.5f * size, height * size, dice.Below(9999), colours,
                haze);
        }
        p.Mist(foot, height * 2.4f, colours.Haze, .55f);
    }

    /// <summary>
    /// The outline follows the highest of two or three towers. The balls are placed below it, with smaller ones at the ends.
    /// </summary>
    private static IEnumerable<Ball> Heap(float width, float height, Dice dice)
    {
        int count = 2 + dice.Below(2);
        var towers = Enumerable.Range(0, count).Select(i =>
            new Tower(-.62f + 1.24f * (i + dice.Between(.2f, .8f)) / count, dice.Between(.62f, 1),
                dice.Between(.2f, .34f))).ToArray();
        float balls = Math.Clamp(width / height * 9, 12, 46);

        foreach (var row in rows)
        {
            for (int i = 0, last = (int)(balls * row.Count); i < last; i++)
            {
                float t = -1 + 2 * (i + dice.Next()) / last, top = Outline(towers, t), edge = 1 - MathF.Pow(Math.Abs(t), 4);
                float radius = height * (row.Least + row.More * top) * dice.Between(.75f, 1.25f) * (.42f + .58f * edge);
                yield return new(t * width / 2, radius * .7f - height * top * row.Lift * dice.Between(.92f, 1.04f), radius);
            }
        }
    }

    private static float Outline(Tower[] towers, float t)
    {
        float ground = .2f * (1 - MathF.Pow(Math.Abs(t), 3));
        float bell(Tower tower) => tower.Height * MathF.Exp(-MathF.Pow(t - tower.Middle, 2) / (2 * tower.Width * tower.Width));
        return Math.Max(ground, towers.Max(bell)) * (1 - MathF.Pow(Math.Abs(t), 5));
    }

    /// <summary>Balls near the bottom have little contrast, so that they blend.</summary>
    private static void DrawBall(Painter p, float x, float y, float radius, float level, SkyColours colours, float haze)
    {
        float contrast = .35f + .65f * level;
        SKColor Far(SKColor colour) => colour.Mix(colours.Haze, haze);
        var mid = Far(colours.Shade.Mix(colours.Mid, .55f + .45f * level));
        var light = mid.Mix(Far(colours.Mid.Mix(colours.Light, .15f + .85f * level)), .35f + .65f * contrast);
        var shade = mid.Mix(Far(colours.Deep.Mix(colours.Shade, .35f + .65f * level)), contrast);
        p.Fill(Circle(x, y, radius), Gradient.Round(x - radius * .42f, y - radius * .5f, radius * 1.55f,
            (0, light), (.24f, light), (.66f, mid), (1, shade)));
    }
}
