namespace Lanterns.Platform;

/// <summary>A background made of layers.</summary>
/// <param name="Textures">one for each layer of the sheet</param>
public sealed record Place(PlaceSheet Sheet, IReadOnlyList<Texture?> Textures)
{
    internal static Place? Read(Bundle bundle, string path)
    {
        if (bundle.Read(PlaceSheet.FileName) is not { } list)
        {
            return null;
        }
        PlaceSheet sheet = PlaceSheet.Read(list);
        return new(sheet, [.. sheet.Layers.Select(layer => AssetFolder.Texture(bundle, path, layer.Picture))]);
    }
}
