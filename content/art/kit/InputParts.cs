using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Slider, switch, check box, text field and scroll bar.</summary>
internal static class InputParts
{
    private static readonly SKColor Sign = Rgb(0xF4FFF2);

    public static void Slider(this Painter p, Box track, float value)
    {
        p.Bar(track, value, Teal, onPaper: true);
        p.Knob(track.X + 20 + (track.Width - 40) * value, track.MidY);
    }

    public static void Knob(this Painter p, float x, float y)
    {
        p.Shadow(Circle(x, y, 30), 6, 5, .35f);
        p.Solid(Circle(x, y, 28), Gold, 4, 5);
        p.Fill(Spark(x, y, 15, .4f), Rgb(0xFFF6D8));
    }

    public static void Switch(this Painter p, float x, float y, bool on)
    {
        var box = new Box(x, y, 136, 68);
        p.Fill(box.Rounded(34).Moved(0, 3), SKColors.White.Fade(.6f));
        p.Fill(box.Rounded(34), on ? Teal.Line() : Rgb(0x7A6658));
        p.Fill(box.Inset(4).Rounded(30),
            Gradient.Down(box.Y, box.Bottom, on ? Teal.Shade(.3f) : Rgb(0xA8957F), on ? Teal : Rgb(0xC4B39B)));
        p.Stroke(on ? $"M{x + 26} {box.MidY + 1} l9 10 l17 -20" : $"M{x + 92} {box.MidY} h20", Sign, 7.5f);
        var knob = Circle(on ? x + 100 : x + 36, box.MidY - 1, 28);
        p.Shadow(knob, 4, 3, .35f);
        p.Solid(knob, Rgb(0xFFF3D8), 4, 5);
    }

    /// <summary>The tick is larger than its box: if it fitted, it would look like a letter.</summary>
    public static void CheckBox(this Painter p, float x, float y, bool ticked)
    {
        var box = new Box(x, y, 64, 64);
        p.Well(box, 16, Rgb(0xFFF9EA));
        p.Stroke(box.Rounded(16), Rgb(0xB08A60), 4);
        if (!ticked)
        {
            return;
        }
        var tick = Shape($"M{x + 13} {y + 31} L{x + 28} {y + 47} L{x + 60} {y + 4}");
        p.Rod(tick, Teal, 10, 4);
        p.Stroke(tick.Moved(-1, -2), SKColors.White.Fade(.35f), 3);
    }

    public static void Field(this Painter p, string text, Box box, bool focused = true, string? count = null)
    {
        p.FieldBox(box, focused);
        float width = p.Text(text, box.X + 28, box.MidY, Letters.Heading, Align.Left, box.Width - 150);
        if (focused)
        {
            p.Fill(Block(box.X + 34 + width, box.Y + 22, 4, box.Height - 44), Teal);
        }
        if (count != null)
        {
            p.Text(count, box.Right - 22, box.MidY, Letters.Note, Align.Right);
        }
    }

    public static void FieldBox(this Painter p, Box box, bool focused)
    {
        p.Well(box, 20, Rgb(0xFFFAEE));
        p.Stroke(box.Rounded(20), focused ? Gold : Rgb(0xC3A274), focused ? 5 : 4);
    }

    /// <param name="from">where the visible part starts, 0 to 1</param>
    public static void ScrollBar(this Painter p, float x, float y, float height, float from, float to)
    {
        p.ScrollGroove(new(x, y, 24, height));
        p.ScrollThumb(new Box(x, y + height * from, 24, height * (to - from)));
    }

    public static void ScrollGroove(this Painter p, Box box)
    {
        var groove = box.Inset(7, 0, 7, 0).Rounded(5);
        p.Fill(groove, DeepNight.Fade(.55f));
        p.Stroke(groove, Rgb(0x8A94D8).Fade(.35f), 2);
    }

    public static void ScrollThumb(this Painter p, Box box) => p.Solid(box.Rounded(12), Gold, 3.5f, 3);
}
