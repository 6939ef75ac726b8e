namespace Lanterns.Platform;

/// <summary>Pictures by name: cut from one texture, or labels of one language.</summary>
public sealed class SpriteCollection(IReadOnlyDictionary<string, Picture> pictures)
{
    /// <summary>The picture that all of them are cut from.</summary>
    internal Texture? Texture => pictures.Values.FirstOrDefault()?.Texture;

    /// <summary>Null when there is none of this name.</summary>
    public Picture? this[string name] => pictures.GetValueOrDefault(name);

    internal static SpriteCollection Cut(SpriteSheet sheet, Texture texture)
    {
        var pictures = new Dictionary<string, Picture>();
        foreach ((string name, SpriteCut cut) in sheet.Sprites)
        {
            Vector4 margin = Units(cut.Margin, sheet.Scale);
            Vector2 size = new Vector2(cut.W, cut.H) / sheet.Scale;
            pictures.Add(name, new(name, texture)
            {
                Piece = new Vector4(cut.X, cut.Y, cut.X + cut.W, cut.Y + cut.H) /
                    new Vector4(texture.PixelWidth, texture.PixelHeight, texture.PixelWidth, texture.PixelHeight),
                Size = size - new Vector2(margin.X + margin.Z, margin.Y + margin.W),
                Border = Units(cut.Border, sheet.Scale),
                Margin = margin,
            });
        }
        foreach (string name in sheet.Sprites.Keys)
        {
            if (pictures.TryGetValue(name + "-pressed", out Picture? pressed) ||
                pictures.TryGetValue(name + "-focus", out pressed))
            {
                pictures[name] = pictures[name] with { Pressed = pressed };
            }
        }
        var collection = new SpriteCollection(pictures);
        texture.CutBy = collection;
        return collection;
    }

    private static Vector4 Units(int[]? edges, float scale) =>
        edges is [int left, int top, int right, int bottom] ? new Vector4(left, top, right, bottom) / scale : default;
}
