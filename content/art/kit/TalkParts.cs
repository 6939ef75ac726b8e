using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Speech bubbles and dialogs.</summary>
internal static class TalkParts
{
    private const float Padding = 36;

    /// <param name="tail">where the tail is, from 0 (left) to 1 (right); it points at the speaker</param>
    public static void Bubble(this Painter p, string words, float x, float y, float width, Lettering? look = null,
        string? speaker = null, float tail = .3f, bool tailUp = false)
    {
        var letters = look ?? Letters.Text with { Size = 32 };
        float step = letters.SizeIn(p.Language) * 1.38f;
        int lines = p.Break(words, width - Padding * 2, letters).Count;
        var box = new Box(x, y, width, lines * step + 56);
        p.BubblePaper(box, tail, tailUp);
        p.Lines(words, x + Padding, y + 28 + step / 2, width - Padding * 2, step, letters);
        if (speaker != null)
        {
            p.NameTag(speaker, x + 28, y - 3);
        }
    }

    public static void BubblePaper(this Painter p, Box box, float tail, bool tailUp)
    {
        float foot = Math.Clamp(box.X + box.Width * tail, box.X + 64, box.Right - 68);
        var point = Shape("M-26 -6 Q-4 12 4 38 Q22 16 30 -6 Z");
        if (tailUp)
        {
            point.Transform(SKMatrix.CreateScale(1, -1));
        }
        p.PlainBubble(box.Rounded(34).Plus(point.Moved(foot, tailUp ? box.Y : box.Bottom)));
    }

    public static void PlainBubble(this Painter p, SKPath paper)
    {
        p.Shadow(paper, 8, 8, .35f);
        p.Bubble(paper);
    }

    /// <summary>
    /// Only the tail, to be drawn anywhere over the edge of a plain bubble. That edge is the upper or lower one of this box.
    /// </summary>
    public static void BubbleTail(this Painter p, Box box, bool up)
    {
        const float seam = 7, wide = 220, high = 120;
        SKPath point = Shape("M-28 -6 Q-8 14 0 38 Q8 14 28 -6 Z");
        if (up)
        {
            point.Transform(SKMatrix.CreateScale(1, -1));
        }
        var paper = new Box(box.MidX - wide / 2, up ? box.Bottom : box.Y - high, wide, high);
        using var clipped = new SKAutoCanvasRestore(p.Canvas);
        p.Canvas.ClipRect(SKRect.Create(box.X, box.Y - seam, box.Width, box.Height + seam * 2));
        p.Bubble(paper.Rounded(34).Plus(point.Moved(box.MidX, up ? paper.Y : paper.Bottom)));
    }

    private static void Bubble(this Painter p, SKPath paper)
    {
        p.Stroke(paper, PaperOutline, 8);
        p.Fill(paper, PaperRim);
        p.Fill(paper.Minus(paper.Moved(-4, -6)), Rgb(0xE8D2A4).Fade(.8f));
    }

    /// <summary>The speaker's name on enamel; x is its left end.</summary>
    public static void NameTag(this Painter p, string name, float x, float y, float size = 28)
    {
        var look = new Lettering(size, Cream).Outlined(Teal.Line(), 2.5f);
        var box = new Box(x, y - size * .82f, p.Measure(name, look) + size * 1.7f, size * 1.64f);
        p.Solid(box.Rounded(box.Height / 2), Teal, 4, 2.5f);
        p.Text(name, box.MidX, y, look);
    }

    /// <summary>The refusing button is on the left; the other is on the right, and wider.</summary>
    public static void Dialog(this Painter p, string title, string question, Box box, string yes, string no)
    {
        p.Panel(box);
        p.Ribbon(title, box.MidX, box.Y + 8, 48, 300);
        p.Lines(question, box.MidX, box.Y + 120, box.Width - 130, 54, Letters.Text, Align.Middle);
        float side = 56, gap = 24, room = box.Width - side * 2 - gap, y = box.Bottom - 170;
        p.Button(no, new(box.X + side, y, room * .42f, 112), Brown);
        p.Button(yes, new(box.X + side + gap + room * .42f, y, room * .58f, 112), Teal);
    }
}
