/*
 * Paints a volcano with its glow, lava and smoke, then two rows of houses and scattered lanterns
 * in front. Houses builds a row from dice until it passes the right edge; Lantern draws one light
 * at a place Scatter hands it.
 */
namespace Lanterns.Content.Figures;

/// <summary>A smith's town under a volcano, with a river of fire and paper lanterns.</summary>
public sealed class ForgeTown(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    private static readonly SKColor Lava = SKColor.Parse("#FFD27A"), Window = SKColor.Parse("#FFDF94");

    public override void Paint()
    {
        Ink.Glow(430, 470, 300, Lava, .7f);
        Ink.Flat(
            "-60,1100! -60,800 170,720 330,520! 386,548 430,536 500,516! 640,720 830,790! 830,1100!", Air.At(.42f).Fade(.85f));
        Ink.Flat("386,546! 420,556 474,522! 452,620 500,690 440,760 470,860 400,860 392,760 436,690 396,620", Lava.Fade(.85f));
        // The smoke starts and ends on the crater's corners, 330,520 and 500,516, so it must move
        // with the mountain.
        Ink.Flat(
            "330,520! 300,430 360,400 340,330 420,340 440,280 500,330 560,330 530,400 580,440 500,516! 430,540",
            Air.At(.15f).Fade(.5f));
        // The paler row goes first, because the darker one stands 80 lower and has to cover it.
        Houses(820, .62f);
        Houses(900, .92f);
        Scatter(9, 560, 11, 22, (_, at, size) => Lantern(at, size));
    }

    private void Houses(float y, float depth)
    {
        SKColor wall = Air.At(depth);
        // The row starts left of the picture and ends beyond its right edge. Widths of at least 66
        // make sure that the loop ends.
        float x = -30;
        for (int i = 0; x < Width + 20; i++)
        {
            // The keys hold y and i, so each house in both rows has its own rolls.
            float width = Dice.Between($"house{y}{i}", 66, 120), top = y - Dice.Between($"height{y}{i}", 0, 60);
            SKPath house = Shape.Polygon([
                new(x, 1100), new(x, top), new(x - 9, top), new(x + width / 2, top - 46), new(x + width + 9, top),
                new(x + width, top),
                new(x + width, 1100)]);
            Ink.Flat(house, wall);
            // Houses 1, 4, 7 and so on get a chimney, in the wall's colour so that it merges with
            // the roof.
            if (i % 3 == 1)
            {
                Ink.Flat(Shape.Box(x + width * .68f, top - 76, x + width * .84f, top, 3), wall);
            }
            Ink.Flat(Shape.Box(x + width * .3f, top + 16, x + width * .3f + 15, top + 38, 7), Window.Fade(.8f));
            x += width;
        }
    }

    private void Lantern(Vector2 at, float size)
    {
        Ink.Glow(at.X, at.Y, size * 2.6f, Lava, .7f);
        Ink.Spot(at.X, at.Y, size * .8f, size, Window.Mix(White, .3f));
        Ink.Flat(Shape.Box(at.X - size * .45f, at.Y - size * 1.1f, at.X + size * .45f, at.Y - size * .85f, 2), Air.At(.8f));
        Ink.Flat(Shape.Box(at.X - size * .4f, at.Y + size * .85f, at.X + size * .4f, at.Y + size * 1.08f, 2), Air.At(.8f));
    }
}
