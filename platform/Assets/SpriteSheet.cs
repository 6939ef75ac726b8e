using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// The list beside the picture of a sprite collection. Written as
/// <c>{"scale":2,"sprites":{"panel":{"x":0,"y":0,"w":96,"h":96,"border":[40,40,40,60],"margin":[12,6,12,18]}}}</c>.
/// </summary>
/// <param name="Scale">pixels a unit</param>
/// <param name="Sprites">by name</param>
public sealed record SpriteSheet(float Scale, IReadOnlyDictionary<string, SpriteCut> Sprites)
{
    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        DefaultIgnoreCondition = System.Text.Json.Serialization.JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>
    /// Read by hand, as are all files that the first screen needs: a serializer takes longer to warm up.
    /// </summary>
    public static SpriteSheet Read(byte[] json)
    {
        Json sheet = Json.Parse(json);
        return sheet["sprites"].IsObject
            ? new(sheet["scale"].Float, sheet["sprites"].Members.ToDictionary(
                static sprite => sprite.Name, static sprite => SpriteCut.Read(sprite.Value)))
            : throw new InvalidDataException("An empty sprite list.");
    }

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, Format);
}

/// <summary>Where one sprite lies in its collection's picture. All lengths are pixels.</summary>
/// <param name="Border">
/// what stays unstretched when the sprite is sliced, measured from this piece's edges: left, top, right, bottom
/// </param>
/// <param name="Margin">
/// the part that lies outside the sprite's size, such as its shadow: left, top, right, bottom
/// </param>
public sealed record SpriteCut(int X, int Y, int W, int H, int[]? Border = null, int[]? Margin = null)
{
    internal static SpriteCut Read(Json cut) => new(
        cut["x"].Int, cut["y"].Int, cut["w"].Int, cut["h"].Int, Edges(cut["border"]), Edges(cut["margin"]));

    private static int[]? Edges(Json edges) => edges.IsArray ? [.. edges.Ints()] : null;
}
