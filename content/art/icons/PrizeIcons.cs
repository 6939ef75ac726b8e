using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>What is won: ranks, presents, and lanterns that hide somebody new.</summary>
internal static class PrizeIcons
{
    /// <summary>The colour of a lantern's paper shows how rare the character inside is.</summary>
    private static readonly SKColor[] Papers =
        [Rgb(0xC2AE94), Rgb(0x6FBF72), Rgb(0x5A9CE0), Rgb(0xF0764E), Rgb(0xF7BC3C)];

    public static readonly IconSet Set = new("prizes", "Prizes",
        new("crown-1", RankCrowns.First, "first"), new("crown-2", RankCrowns.Second, "second"), new("crown-3", RankCrowns.Third, "third"),
        new("present-1", p => ScreenIcons.Present(p, Rgb(0xE8594A), Gold, Gold), "best present"),
        new("present-2", p => ScreenIcons.Present(p, Violet, Cream, Pink), "rank present"),
        new("present-3", p => ScreenIcons.Present(p, Rgb(0x5FA86A), Parchment, Coral), "group present"),
        new("friend-point", FriendPoint, "friend point"), new("star-copper", p => GoodsIcons.FullStar(p, Copper)),
        new("star-silver", p => GoodsIcons.FullStar(p, Silver)), new("star-gold", p => GoodsIcons.FullStar(p, Gold)),
        new("star-royal", RoyalStar),
        Egg(1), Egg(2), Egg(3), Egg(4), Egg(5), Egg(4, royal: true), Egg(5, royal: true));

    private static void FriendPoint(Painter p)
    {
        p.Solid(Circle(50, 50, 42), Pink, relief: 6);
        p.Fill(Circle(50, 50, 31), Pink.Shade(.35f));
        p.Fill(Circle(51, 51.5f, 29), Rgb(0xFFB4C4));
        p.Solid(Emblems.Heart.Placed(50, 52, .56f), Rgb(0xFFF3EC), 3.5f, 0, line: Rgb(0xB03A5E));
    }

    /// <summary>The best one isn't only gold: it shines.</summary>
    private static void RoyalStar(Painter p)
    {
        p.Glow(50, 52, 50, Rgb(0xFF8AC8), .9f);
        GoodsIcons.FullStar(p, Rgb(0xFF9A5A));
        p.Fill(Star(50, 54, 30).Softened(6), Rgb(0xFFF0A8));
        p.Fill(Spark(76, 22, 16), SKColors.White);
    }

    private static Icon Egg(int grade, bool royal = false) => new($"lantern-{grade}{(royal ? "-royal" : "")}", p =>
    {
        if (grade > 3 || royal)
        {
            p.Glow(50, 50, 50, royal ? Rgb(0xD08AFF) : Rgb(0xFFC860), .8f);
        }
        Lantern.Draw(p, royal ? Violet : Papers[grade - 1]);
        if (royal)
        {
            p.Solid(Emblems.FiveStar.Placed(50, 48, .42f), Gold, 3, 2);
        }
    }, royal ? $"royal {grade}" : $"lantern {grade}");
}
