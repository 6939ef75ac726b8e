namespace Lanterns.Platform;

/// <summary>A background made of layers.</summary>
/// <param name="Textures">for each layer of the sheet, one for each of its pieces</param>
public sealed record Place(PlaceSheet Sheet, IReadOnlyList<IReadOnlyList<Texture?>> Textures)
{
    internal static Place? Read(Bundle bundle, string path)
    {
        if (bundle.Read(PlaceSheet.FileName) is not { } list)
        {
            return null;
        }
        PlaceSheet sheet = PlaceSheet.Read(list);
        return new(sheet, [.. sheet.Layers.Select(layer => (IReadOnlyList<Texture?>)
            [.. layer.Pieces.Select((_, i) => AssetFolder.Texture(bundle, path, layer.PictureOf(i)))])]);
    }
}
