namespace Lanterns.Platform;

/// <summary>A background made of layers.</summary>
/// <param name="Textures">for each layer of the sheet, one for each of its pieces</param>
public sealed record Place(PlaceSheet Sheet, IReadOnlyList<IReadOnlyList<Texture?>> Textures)
{
    /// <summary>
    /// The pictures in view on a phone at this time, before the camera has moved. The others may never be seen.
    /// </summary>
    internal IEnumerable<Texture> InSight(double time)
    {
        foreach ((PlaceLayer layer, IReadOnlyList<Texture?> textures) in Sheet.Layers.Zip(Textures))
        {
            foreach ((PlacePiece piece, Texture? texture) in layer.Pieces.Zip(textures))
            {
                float left = layer.LeftEdge(piece, (float)time * layer.Drift, 1 - piece.Width);
                if (texture != null && left < Screen.UnitsWide && piece.Y < Sheet.Height && piece.Y + piece.Height > 0)
                {
                    yield return texture;
                }
            }
        }
    }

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
