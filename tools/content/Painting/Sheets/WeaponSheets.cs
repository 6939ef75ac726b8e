using Lanterns.Content.Forge;
using Lanterns.Content.Icons;
using static Lanterns.Content.Kit.Palette;

namespace Lanterns.Content.Painting;

/// <summary>Every kind of weapon in several ranks, and the materials for the furnace.</summary>
public sealed class WeaponSheets : ISheet
{
    private const float Cell = 190, Left = 40;
    private static readonly int[] grades = [1, 3, 6, 9];
    private static readonly Lettering name = new(24, Cream);

    public string Name => "weapons";

    public void Save(Larder larder, string folder) => SheetParts.Save(folder, "weapons", (Left * 2 + Cell * 8, 370 + Cell * 10), Draw);

    private static void Draw(Painter p)
    {
        p.SheetGround(370 + Cell * 10, "Weapons");
        foreach ((int i, string kind) in WeaponKinds.All.Keys.Index())
        {
            for (int step = 0; step < 4; step++)
            {
                float x = Left + (i % 2 * 4 + step) * Cell, y = 160 + i / 2 * Cell;
                Element? element = step == 0 ? null : Element.All[(i + step) % 5];
                using SKAutoCanvasRestore placed = p.At(x + 14, y, .8f);
                new Weapon(kind, grades[step], element, i + step * 3).Draw(p);
            }
            p.Text(kind, Left + (i % 2 * 4 + 2) * Cell, 332 + i / 2 * Cell, name);
        }
        foreach ((int i, (_, Action<Painter> draw)) in Materials.All.Index())
        {
            using SKAutoCanvasRestore placed = p.At(Left + 4 + i * 101.5f, 210 + Cell * 10, .94f);
            draw(p);
        }
    }
}
