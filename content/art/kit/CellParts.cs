using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>What a cell shows about a character.</summary>
/// <param name="Face">an icon in place of the character's picture, which the game draws into the frame</param>
internal sealed record Card(Element Element, int Level, int Stars, string Face);

[Flags]
internal enum CellMark { None = 0, Locked = 1, New = 2, Chosen = 4, Unavailable = 8 }

/// <summary>Cells for characters and things.</summary>
internal static class CellParts
{
    public const float CharacterSize = 192;
    public const float ItemSize = 144;
    public static readonly SKColor Glowing = Rgb(0xFFE38A);
    private static readonly SKColor[] Grades = [Rgb(0xB7A48C), Rgb(0x6FAF72), Rgb(0x5A96D8), Rgb(0xA06AD0), Gold];

    public static void CharacterCell(this Painter p, float x, float y, Card card, CellMark marks = CellMark.None,
        string? tag = null, float size = CharacterSize)
    {
        using var scaled = p.At(x, y, size / CharacterSize);
        var box = new Box(0, 0, CharacterSize, CharacterSize);
        if (marks.HasFlag(CellMark.Chosen))
        {
            p.Fill(box.Inset(-7).Rounded(34), Glowing);
        }
        p.CellFrame(box, card.Element.Colour);
        using (p.Inside(box.Inset(13).Rounded(17)))
        {
            var colour = card.Element.Colour;
            p.Fill(box.Rounded(), Gradient.Round(70, 50, 170, colour.Light(.78f), colour.Light(.3f), colour.Shade(.3f)));
            p.Icon(card.Face, 96, 84, 150);
            p.CellFoot(new(0, 128, 192, 64));
        }
        p.Stars(96, 182, card.Stars, 31);
        p.Text("Lv " + card.Level, 96, 156, new Lettering(28, SKColors.White).Outlined(Rgb(0x2A1838), 4));
        p.Icon(card.Element.Name, 27, 27, 54);
        if (marks.HasFlag(CellMark.Locked))
        {
            p.Icon("lock", 166, 29, 44);
        }
        if (marks.HasFlag(CellMark.New))
        {
            p.Tag("NEW", 152, 22, Red, 8);
        }
        if (tag != null)
        {
            p.Tag(tag, 104, 4, Gold);
        }
        if (marks.HasFlag(CellMark.Unavailable))
        {
            p.Fill(box.Rounded(28), DeepNight.Fade(.62f));
        }
    }

    /// <summary>Darkens the lower part of the picture, so that level and stars are readable.</summary>
    public static void CellFoot(this Painter p, Box box) => p.Wash(box, ShadowColour.Fade(0), ShadowColour.Fade(.72f));

    /// <summary>Only the frame, in the element's colour, with room for a picture inside.</summary>
    public static void CellFrame(this Painter p, Box box, SKColor colour, float radius = 28)
    {
        p.Shadow(box.Rounded(radius), 6, 5, .4f);
        p.Fill(box.Rounded(radius), colour.Line());
        p.Fill(box.Inset(4).Rounded(radius - 4),
            Gradient.Along(box.X, box.Y, box.X + box.Width * .62f, box.Bottom, colour.Light(.5f), colour, colour.Shade(.2f)));
        p.Fill(box.Inset(10).Rounded(radius - 9), colour.Shade(.8f));
    }

    /// <param name="grade">0 to 4: tan, green, blue, violet, gold.</param>
    public static void ItemCell(this Painter p, float x, float y, string icon, string count, int grade, float size = ItemSize)
    {
        using var scaled = p.At(x, y, size / ItemSize);
        p.ItemFrame(new(0, 0, ItemSize, ItemSize), grade);
        p.Icon(icon, 72, 66, 98);
        p.Text(count, 132, 121, new Lettering(32, SKColors.White).Outlined(Rgb(0x3A2238), 4.5f), Align.Right);
    }

    public static void ItemFrame(this Painter p, Box box, int grade)
    {
        var colour = Grades[grade];
        p.Shadow(box.Rounded(24), 5, 4, .35f);
        p.Fill(box.Rounded(24), colour.Line());
        p.Fill(box.Inset(4).Rounded(20),
            Gradient.Along(box.X, box.Y, box.Right, box.Bottom, colour.Light(.45f), colour, colour.Shade(.2f)));
        p.Fill(box.Inset(11).Rounded(15),
            Gradient.Round(box.X + 58, box.Y + 50, 115, PaperRim, Rgb(0xF4E2BC).Mix(colour, .3f)));
    }

    /// <summary>A picture of the evening sky in a gold frame, for news and events.</summary>
    /// <param name="picture">draws the contents; 0,0 is the frame's corner</param>
    public static void EveningFrame(this Painter p, Box box, Action picture, float shadow = 10)
    {
        p.GoldFrame(box, shadow);
        using (p.Inside(box.Inset(13).Rounded(18)))
        using (p.At(box.X, box.Y))
        {
            p.Fill(Block(0, 0, box.Width, box.Height),
                Gradient.Along(0, 0, box.Width, box.Height, Rgb(0x2A2F78), Rgb(0x6A4FA8), Rgb(0xE07F8A)));
            picture();
        }
    }

    /// <param name="shadow">
    /// how far the shadow falls; it needs four times as much room below, and three times at the sides
    /// </param>
    public static void GoldFrame(this Painter p, Box box, float shadow = 10)
    {
        p.Shadow(box.Rounded(30), shadow, shadow, .45f);
        p.Fill(box.Rounded(30), Rgb(0x7A4420));
        p.Fill(box.Inset(4).Rounded(26), Gradient.Down(box.Y, box.Bottom, Rgb(0xFFE29A), Rgb(0xE0A03A)));
        p.Fill(box.Inset(10).Rounded(21), Rgb(0x7A4420));
    }

    public static void EmptyCell(this Painter p, float x, float y, float size = ItemSize)
    {
        var box = new Box(x, y, size, size);
        p.Well(box, 24, Rgb(0xDCC69C));
        p.Fill(Spark(box.MidX, box.MidY, 22), Rgb(0xC4A878));
    }
}
