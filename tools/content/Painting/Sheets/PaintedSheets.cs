namespace Lanterns.Content.Painting;

/// <summary>Every part of the interface at work and in its states.</summary>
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

/// <summary>All places, each as one screen shows it.</summary>
public sealed class PlaceSheets : ISheet
{
    public string Name => "places";

    public void Save(Larder larder, string folder)
    {
        SheetParts.Save(folder, "places", PlaceWall.Tall.Size, PlaceWall.Tall.Draw);
        SheetParts.Save(folder, "fields", PlaceWall.Fields.Size, PlaceWall.Fields.Draw);
        SheetParts.Save(folder, "pictures", PictureWall.Size, PictureWall.Draw);
    }
}
