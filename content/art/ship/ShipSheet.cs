/*
 * Saves two pictures: the opened ship on its own, and a table of the ship with one row for each
 * element and one column for each rank from 1 to 4.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;

namespace Lanterns.Content.Ships;

/// <summary>The player's ship in each element (rows) and rank (columns).</summary>
public sealed class ShipSheet : ISheet
{
    private const float Cell = (SheetParts.Width - SheetParts.Side * 2) / 4, RowHeight = 400;

    public string Name => "ship";

    public void Save(Larder larder, string folder)
    {
        SheetParts.Save(folder, "ship-open", (1080, 1260), p =>
        {
            p.Fill(Shapes.Block(0, 0, 1080, 1260), Gradient.Down(0, 1260, Colour.Rgb(0x333F8E), Colour.Rgb(0xC97FA6)));
            using SKAutoCanvasRestore placed = p.At(540, 660);
            using (p.At(0, -24, 1.7f))
            {
                new OwnShip(null, 1).Behind(p);
            }
            OpenShip.Draw(p, gilded: false);
            OpenShip.Belly(p, new OwnShip(null, 1).Flame);
        });
        Ships(folder);
    }

    private static void Ships(string folder) => SheetParts.Save(folder, "ship", (SheetParts.Width, 180 + RowHeight * 6), p =>
    {
        p.SheetGround(180 + RowHeight * 6, "The ship");
        // The null in front gives row 0, the ship without an element. The sheet's height holds six
        // rows, so five elements fit below it.
        foreach ((int row, Element? element) in Element.All.Cast<Element?>().Prepend(null).Index())
        {
            for (int rank = 1; rank <= 4; rank++)
            {
                using SKAutoCanvasRestore placed = p.At(SheetParts.Side + (rank - .5f) * Cell, 180 + (row + .62f) * RowHeight, .58f);
                new OwnShip(element, rank).Draw(p);
                using SKAutoCanvasRestore shaft = p.At(-262, 98);
                // Narrows the propeller to about a third, as if seen from the side. Its place
                // (-262, 98) counts in the ship's own scaled units.
                p.Canvas.Scale(.34f, 1);
                OwnShip.Propeller(p);
            }
        }
    });
}
