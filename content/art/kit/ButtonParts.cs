/*
 * Draws text, price and round buttons on the enamel plate. Each of them calls Plate first and
 * places its contents by the y that it returns, because a pressed face sits lower. The press state
 * also reaches the lettering, the stars and the price well, so that a disabled button is grey
 * throughout.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>
/// Buttons. Teal leads on, brown is the second choice, red refuses, and gold is the most important action: at most one per
/// screen.
/// </summary>
internal static class ButtonParts
{
    private static readonly SKColor DisabledLine = Rgb(0x8C7F70);

    public static void Button(this Painter p, string words, Box box, SKColor? colour = null, Press press = Press.Up,
        string? icon = null, float size = 44)
    {
        var enamel = colour ?? Teal;
        // An icon takes its own width plus a gap of 14: on a button 100 high that is 56 + 14 = 70.
        float y = p.Plate(box, enamel, press), iconSize = box.Height * .56f, iconRoom = icon == null ? 0 : iconSize + 14;
        bool ornamented = enamel == Teal && icon == null && box.Width > 260;
        if (ornamented)
        {
            Stars(p, box, y, enamel, press);
        }
        var look = Words(enamel, press) with { Size = size };
        // Icon and words are centred as one group. On a button 300 wide and 100 high, with an
        // icon, 174 remain for the words; words 100 wide make a group of 170 that starts 85 left
        // of the middle.
        float room = box.Width - (ornamented ? 116 : 56) - iconRoom, width = Math.Min(p.Measure(words, look), room);
        float left = box.MidX - (width + iconRoom) / 2;
        if (icon != null)
        {
            p.Icon(icon, left + iconSize / 2, y, iconSize);
        }
        p.Text(words, left + iconRoom, y, look, Align.Left, room);
    }

    /// <summary>
    /// A button with its price in a dark well. Players who can't afford it can still press it: a dialog explains.
    /// </summary>
    public static void PriceButton(this Painter p, string words, string icon, string price, Box box, SKColor? colour = null,
        Press press = Press.Up, bool affordable = true)
    {
        var enamel = colour ?? Gold;
        float y = p.Plate(box, enamel, press, 32);
        // Only the price changes colour when it can't be paid; the plate keeps its press state.
        var look = new Lettering(42, affordable ? Rgb(0xFFF6DC) : Rgb(0xFF9A86));
        // The 96 holds the icon and the margins: the price starts at 70, which leaves 26 after it.
        // The x of 0 is replaced in the next step, once the width is known.
        var hollow = Box.Around(0, y, p.Measure(price, look) + 96, box.Height - 52);
        hollow = hollow with { X = box.Right - hollow.Width - 20 };
        p.PriceWell(hollow, press == Press.Disabled);
        p.Icon(icon, hollow.X + 34, y, Math.Min(62, box.Height * .5f));
        p.Text(price, hollow.X + 70, y, look, Align.Left);
        // 62 is the sum of 24 before the words, 18 between words and well, and 20 after the well.
        float room = box.Width - hollow.Width - 62;
        p.Text(words, box.X + 24 + room / 2, y, Words(enamel, press), room: room);
    }

    public static void PriceWell(this Painter p, Box box, bool disabled)
    {
        // The pale copy lies 3 lower, so only a light edge shows beneath the well.
        p.Fill(box.Rounded(box.Height / 2).Moved(0, 3), SKColors.White.Fade(.4f));
        p.Fill(box.Rounded(box.Height / 2), disabled ? Rgb(0x8C8070) : Rgb(0x5C3040));
    }

    /// <summary>Back, close, plus: small signs that are the same on every screen.</summary>
    public static void RoundButton(this Painter p, string icon, float x, float y, float size, SKColor colour,
        Press press = Press.Up)
    {
        float middle = p.Plate(Box.Around(x, y, size, size), colour, press, size / 2, 8);
        p.Icon(icon, x, middle, size * .58f);
    }

    private static Lettering Words(SKColor enamel, Press press) => press == Press.Disabled
        ? new Lettering(44, Rgb(0xF0E8DA)).Outlined(DisabledLine, 3.5f, 3)
        : Letters.Button(enamel);

    private static void Stars(Painter p, Box box, float y, SKColor enamel, Press press)
    {
        foreach (float x in new[] { box.X + 34, box.Right - 34 })
        {
            p.Fill(Spark(x, y + 2, 13), enamel.Shade(.8f).Fade(.6f));
            p.Fill(Spark(x, y, 13), press == Press.Disabled ? Rgb(0xD9CFBF) : Rgb(0xFFE9A8));
        }
    }
}
