/*
 * Builds the ticket icons by drawing one shared paper outline in different colours, each with its
 * own sign on top.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>Tickets: they share their paper and differ in colour and sign.</summary>
internal static class TicketIcons
{
    public static readonly IconSet Set = new("tickets", "Tickets",
        Ticket("ticket", Rgb(0xF09A4A), Emblems.PaperLantern, "draw ticket"),
        Ticket("ticket-light", Rgb(0xF2C13E), Emblems.Sun),
        Ticket("ticket-quest", Rgb(0x3FA893), Emblems.GuidingStar),
        Ticket("ticket-friend", Rgb(0xF08AA4), Emblems.Heart),
        Ticket("ticket-raid", Rgb(0x8A62C0), Emblems.Skull),
        Ticket("ticket-airship", Rgb(0x5A9CE0), Emblems.Anchor));

    /// <summary>
    /// The outline is centred on 0,0 and measures 88 by 60. The two arcs of radius 9 bend inwards
    /// and cut the notches halfway up the sides.
    /// </summary>
    private const string Paper = """
        M-44 -26 Q-44 -30 -40 -30 H40 Q44 -30 44 -26 V-9 A9 9 0 0 0 44 9 V26 Q44 30 40 30 H-40 Q-44 30 -44 26
        V9 A9 9 0 0 0 -44 -9 Z
        """;

    private static Icon Ticket(string name, SKColor colour, SKPath sign, string? label = null) => new(name, p =>
    {
        using var tilted = p.At(50, 50, .95f, -14);
        p.Solid(Paper, colour);
        p.Dashes(Shape("M22 -25 V25"), colour.Line().Fade(.7f), 3.5f, 4, 7);
        // The dashes at x 22 divide the paper, and -11 is the middle of the larger piece, which
        // runs from -44 to 22.
        p.Solid(sign.Placed(-11, 0, .55f), Rgb(0xFFF0C4), 3, 0, line: colour.Shade(.75f));
    }, label);
}
