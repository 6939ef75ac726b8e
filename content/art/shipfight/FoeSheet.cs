/*
 * Saves overview sheets on which the art of ship fights can be looked at side by side. Save first
 * lets Lights lay out the fight pictures in a grid, then makes one sheet for the small foes and
 * one for the great beasts. The loops work out a place from the index, and Show paints a foe there
 * with its element and name. The first 180 units of each sheet are kept free above the rows.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;

namespace Lanterns.Content.ShipFight;

/// <summary>All enemies of the player's ship, and the parts of a fight.</summary>
public sealed class FoeSheet : ISheet
{
    private const float Cell = (SheetParts.Width - SheetParts.Side * 2) / 4, RowHeight = 400, GreatHeight = 620;

    public string Name => "foes";

    public void Save(Larder larder, string folder)
    {
        Lights(folder);
        Foe[] small = [.. Foes.Ships, .. Foes.Beasts];
        SheetParts.Save(folder, "foes", (SheetParts.Width, 180 + RowHeight * 3), p =>
        {
            p.SheetGround(180 + RowHeight * 3, "Who comes the other way");
            foreach ((int i, Foe foe) in small.Index())
            {
                // The integer division comes before the multiplication and gives whole rows: foe 5
                // lands in the second column of the second row, with y at 580. The sheet's height
                // allows for three rows, which the 8 ships and 4 beasts fill exactly.
                Show(p, foe, SheetParts.Side + (i % 4 + .5f) * Cell, 180 + i / 4 * RowHeight, 176, 366);
            }
        });
        SheetParts.Save(folder, "great", (SheetParts.Width, 180 + GreatHeight * 2), p =>
        {
            p.SheetGround(180 + GreatHeight * 2, "The great beasts");
            foreach ((int i, Foe foe) in Foes.Great.Index())
            {
                Show(p, foe, i == 2 ? SheetParts.Width / 2 : SheetParts.Width * (.26f + i * .48f), 180 + i / 2 * GreatHeight, 270, 588);
            }
        });
    }

    private static void Lights(string folder)
    {
        const int Columns = 6;
        const float Room = (SheetParts.Width - SheetParts.Side * 2) / Columns, High = 300;
        FlatPicture[] pictures = [.. new ShipFightArt().Pictures.Where(static picture => picture.Name.Contains("/Fight/"))];
        // Adding Columns - 1 rounds the rows up: 13 pictures give 18 / 6 = 3 rows, 12 give 17 / 6
        // = 2.
        float height = 180 + (pictures.Length + Columns - 1) / Columns * High;
        SheetParts.Save(folder, "fight-lights", (SheetParts.Width, height), p =>
        {
            p.SheetGround(height, "What ships fight with");
            foreach ((int i, FlatPicture picture) in pictures.Index())
            {
                Box room = new Box(SheetParts.Side + i % Columns * Room, 180 + i / Columns * High, Room, High - 10).Inset(10, 4, 10, 40);
                // The tighter side decides, and the 1 prevents enlarging. In a room of 200 x 246,
                // a picture of 400 x 246 gets .5, while one of 100 x 100 keeps its size.
                float scale = Math.Min(1, Math.Min(room.Width / picture.Width, room.Height / picture.Height));
                using (p.At(room.MidX - picture.Width * scale / 2, room.MidY - picture.Height * scale / 2, scale))
                using (p.Inside(new Box(0, 0, picture.Width, picture.Height).Rounded()))
                {
                    picture.Draw(p);
                }
                p.Label(Path.GetFileName(picture.Name), room.MidX, room.Bottom + 18);
            }
        });
    }

    private static void Show(Painter p, Foe foe, float x, float y, float middle, float words)
    {
        using (p.At(x, y + middle, .5f))
        {
            foe.Draw(p);
        }
        // The name is measured in the style it is drawn in, so the icon stays just left of it
        // whatever its length: a width of 120 puts the icon at x - 88. Change both styles
        // together.
        float width = p.Measure(foe.Name, new(30, Kit.Palette.Cream));
        p.Icon(foe.Element.Name, x - width / 2 - 28, y + words, 44);
        p.Text(foe.Name, x + 6, y + words, new(30, Kit.Palette.Cream));
    }
}
