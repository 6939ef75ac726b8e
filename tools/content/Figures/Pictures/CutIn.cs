/*
 * Paints the strip in layers inside a slanted outline: colour, speed lines, glow, signs, the
 * figure and a few more lines in front of it. The borders follow last, outside the clipping, so
 * nothing covers them. Positions, lengths and sizes come from the figure's dice, each under a key
 * of its own, so a new value needs a new key.
 */
namespace Lanterns.Content.Figures;

/// <summary>
/// The strip that crosses the screen when a skill is used: 960 x 240, with slanted ends and speed lines everywhere except over
/// the eyes.
/// </summary>
public static class CutIn
{
    public const float Width = 960, Height = 240;
    private const string Strip = "30,0! 960,0! 930,240! 0,240!";

    /// <param name="faceX">the x of the face's middle</param>
    public static void Paint(SKCanvas canvas, Figure figure, float faceX)
    {
        var ink = new Ink(canvas);
        Tones element = figure.Element.Tones();
        ink.Inside(Shape.Closed(Strip), () =>
        {
            using (SKShader run = SKShader.CreateLinearGradient(
                new(0, 0), new(Width, 90), [element.Deep, element.Shade, element.Base, element.Light.Mix(SKColors.White, .3f)],
                [0, .3f, .62f, 1], SKShaderTileMode.Clamp))
            using (SKPaint paint = Ink.Paint(element.Base))
            {
                paint.Shader = run;
                canvas.DrawPaint(paint);
            }
            SpeedBehind(ink, element, figure.Dice);
            ink.Glow(faceX - 10, 110, 330, element.Light.Mix(SKColors.White, .6f), .85f);
            Signs(ink, figure);
            // The figure paints around 0,0, so this moves it to the face's place. It uses the same
            // canvas and therefore stays within the slanted outline.
            ink.At(faceX, 86, () => figure.PaintRushing(canvas));
            SpeedInFront(ink, figure.Dice, faceX);
        });
        // The ends move 30 sideways over the height of 240, or 1 for every 8 down, so the border's
        // lower corners are 1 further left than its upper ones.
        ink.Flat("30,0! 960,0! 959,8! 29,8!", SKColors.White);
        ink.Flat("1,232! 931,232! 930,240! 0,240!", SKColors.White);
        ink.Flat("28,12! 958,12! 957.6,15! 27.6,15!", element.Light);
        ink.Flat("2.4,225! 932,225! 931.6,228! 2,228!", element.Light);
    }

    private static void SpeedBehind(Ink ink, Tones element, Dice dice)
    {
        for (int i = 0; i < 46; i++)
        {
            // Every sixth line may be up to 15 thick, the others up to 5.
            float thickness = dice.Between($"speed width {i}", 1, i % 6 == 0 ? 15 : 5);
            // Of every four lines one is dark, one light and two white; the fade of .42 applies to
            // both the light and the white ones.
            SKColor colour = i % 4 == 0 ? element.Deep.Fade(.5f) : (
                i % 4 == 1 ? element.Light : SKColors.White).Fade(.42f);
            Line(
                ink, dice.Between($"speed x {i}", -300, 800), dice.Between($"speed y {i}", -20, 260),
                dice.Between($"speed length {i}", 240, 720),
                thickness, colour);
        }
    }

    private static void SpeedInFront(Ink ink, Dice dice, float faceX)
    {
        const float aboveEyes = 20, belowEyes = 222;
        for (int i = 0; i < 9; i++)
        {
            float x = dice.Between($"front x {i}", -100, 700), y = dice.Between($"front y {i}", 0, 240),
            length = dice.Between($"front length {i}", 200, 560);
            // A line at the height of the face that reaches to within 170 of its middle, or
            // beyond, is moved away. With faceX 600, a line from 100 with length 400 ends at 500,
            // past 430, so at y 100 it goes up to 20.
            bool crossesFace = y is > 60 and < 170 && x + length > faceX - 170;
            Line(ink, x, crossesFace ? y < 115 ? aboveEyes : belowEyes : y, length, 4.4f, SKColors.White.Fade(.8f));
        }
    }

    /// <summary>
    /// Lines rise by 8% of their length. The longest in front, 560, rises by 45, so one moved to
    /// 222 ends near 177, still below the band that is kept free.
    /// </summary>
    private static void Line(Ink ink, float x, float y, float length, float thickness, SKColor colour) =>
        ink.Flat(new Curve(new(x, y), new(x + length, y - length * .08f)).Band([.2f, thickness, .2f]), colour);

    private static void Signs(Ink ink, Figure figure)
    {
        Dice dice = figure.Dice;
        for (int i = 0; i < 7; i++)
        {
            ink.Print(
                figure.Motif, dice.Between($"sign x {i}", 60, 420), dice.Between($"sign y {i}", 20, 220),
                dice.Between($"sign size {i}", 16, 56),
                SKColors.White.Fade(.25f), dice.Between($"sign turn {i}", -40, 40));
        }
    }
}
