namespace Lanterns.Platform;

/// <summary>A figure in parts, with the picture that they are cut from.</summary>
public sealed record Figure(FigureSheet Sheet, Texture Texture)
{
    internal static Figure? Read(Bundle bundle, string path) =>
        bundle.Read(FigureSheet.FileName) is { } list && AssetFolder.Texture(bundle, path, FigureSheet.PictureFile) is { } texture
            ? new(FigureSheet.Read(list), texture)
            : null;
}
