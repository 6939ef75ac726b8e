/*
 * Draws progress bars in layers: a trough, the pale remains of the previous level, the current
 * level and a gold surplus. Bar combines BarTrough and BarFill, and StaminaBar adds numbers and an
 * icon to Bar. Room gives the trough and its fillings the same inner box, so they stay aligned.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Progress bars and the like.</summary>
internal static class BarParts
{
    public static readonly SKColor Health = Rgb(0xE85A4A);
    public static readonly SKColor Skill = Rgb(0x4AA8F0);
    public static readonly SKColor Stamina = Rgb(0x7CC544);
    public static readonly SKColor JustLost = Rgb(0xFFE9D0);
    private static readonly SKColor Trough = Rgb(0x2A1B3C);

    /// <param name="level">0 to 1.</param>
    /// <param name="before">The previous level, which stays visible in a pale colour.</param>
    /// <param name="over">The part beyond a full bar: it starts again from the left, in gold.</param>
    public static void Bar(this Painter p, Box box, float level, SKColor colour, bool onPaper = false, float before = 0,
        float over = 0)
    {
        p.BarTrough(box, onPaper);
        var room = Room(box);
        using var inside = p.Inside(room.Rounded(room.Height / 2));
        // The pale piece goes under the current level, so only the difference between the two
        // remains visible. A rise shows nothing.
        if (before > level)
        {
            p.Fill((room with { Width = room.Width * before }).Rounded(room.Height / 2), JustLost);
        }
        p.BarFill(room, level, colour);
        p.BarFill(room, over, Gold);
    }

    public static void BarTrough(this Painter p, Box box, bool onPaper)
    {
        p.Fill(box.Rounded(box.Height / 2), onPaper ? Rgb(0x8A6448) : Trough);
        var room = Room(box);
        p.Fill(room.Rounded(room.Height / 2), onPaper ? Rgb(0xC9A87C) : Rgb(0x4A3A66));
        using (p.Inside(room.Rounded(room.Height / 2)))
        {
            p.Fill(box.Rounded(), Gradient.Down(box.Y, box.Y + box.Height * .4f, Rgb(0x1A1030).Fade(.5f), Rgb(0x1A1030).Fade(0)));
        }
    }

    /// <summary>
    /// Expects the inner box, not the outer one that Bar takes. Levels above 1 fill it exactly, and
    /// 0 or less draws nothing.
    /// </summary>
    public static void BarFill(this Painter p, Box room, float level, SKColor colour)
    {
        if (level <= 0)
        {
            return;
        }
        float thick = room.Height;
        // The fill is at least as wide as it is high, so its round ends keep their shape: in a
        // room of 200 by 20, a level of .05 gives 20 instead of 10.
        var fill = room with { Width = Math.Max(thick, room.Width * Math.Min(1, level)) };
        p.Fill(fill.Rounded(thick / 2),
            Gradient.Down(fill.Y, fill.Bottom, (.05f, colour.Light(.35f)), (.5f, colour), (1, colour.Shade(.3f))));
        p.Fill(fill.Inset(thick * .25f, thick * .1f, thick * .25f, thick * .65f).Rounded(thick * .12f),
            SKColors.White.Fade(.55f));
        // The curved line marks where the level ends, which a full bar doesn't need.
        if (level < 1)
        {
            p.Stroke($"""
                M{fill.Right - thick * .46f} {fill.Y} q{thick * .46f} {thick / 2} 0 {thick}
                """, SKColors.White.Fade(.35f), 3);
        }
    }

    /// <summary>Stamina can exceed its limit; the surplus is shown in gold.</summary>
    public static void StaminaBar(this Painter p, Box box, int now, int limit)
    {
        // The limit must be above 0, since both shares divide by it. 150 of 120 gives a surplus of
        // .25, while the level of 1.25 is cut to a full bar.
        float over = now > limit ? (now - limit) / (float)limit : 0;
        p.Bar(box, now / (float)limit, Stamina, over: over);
        var look = new Lettering(30, over > 0 ? Rgb(0xFFF2B8) : SKColors.White).Outlined(Trough, 4);
        p.Text($"{now}/{limit}", box.MidX + 10, box.MidY - 1, look);
        if (over > 0)
        {
            p.Fill(Spark(box.X + box.Width * over, box.Y + 2, 13), SKColors.White);
        }
        p.Icon("stamina", box.X + 2, box.MidY - 2, box.Height + 26);
    }

    /// <summary>
    /// The margin is a tenth of the height but at least 2.5: a bar 40 high loses 4 on each side,
    /// one 20 high loses 2.5.
    /// </summary>
    private static Box Room(Box box) => box.Inset(Math.Max(2.5f, box.Height * .1f));
}
