namespace Lanterns.Content.Painting;

/// <summary>Every part of the interface in use and in all its states.</summary>
public sealed class KitSheets : ISheet
{
    public string Name => "kit";

    public void Save(Larder larder, string folder) => SheetParts.Save(folder, "kit", KitSheet.Size, KitSheet.Draw);
}

/// <summary>All icons with their names.</summary>
public sealed class IconSheets : ISheet
{
    public string Name => "icons";

    public void Save(Larder larder, string folder) => SheetParts.Save(folder, "icons", IconSheet.Size, IconSheet.Draw);
}

/// <summary>All places, as a phone shows them and as other windows do, and single pictures.</summary>
public sealed class PlaceSheets : ISheet
{
    public string Name => "places";

    public void Save(Larder larder, string folder)
    {
        foreach (var (name, wall) in new[]
        {
            ("places", PlaceWall.Tall), ("fields", PlaceWall.Fields), ("places-wide", PlaceWall.Wide),
            ("fields-wide", PlaceWall.WideFields), ("places-high", PlaceWall.Highest),
        })
        {
            SheetParts.Save(folder, name, wall.Size, wall.Draw);
        }
        SheetParts.Save(folder, "pictures", PictureWall.Size, PictureWall.Draw);
    }
}
