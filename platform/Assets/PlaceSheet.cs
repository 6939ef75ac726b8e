using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanterns.Platform;

/// <summary>
/// Describes a place beside its pictures: its layers, from the back to the front. Written as <c>place.json</c>:
/// <c>{"height":1920,"layers":[{"name":"sky","wrap":3240,"drift":4,"pieces":[{"x":0,"y":0,"width":1080,"height":1240}]}]}</c>.
/// All lengths are units of the screen, which is 1080 wide; y runs down from the upper edge of a screen as high as the
/// place.
/// </summary>
/// <param name="Height">the height of the screen that it was painted for</param>
/// <param name="Points">places with a meaning, such as the stops of a map in their order</param>
public sealed record PlaceSheet(float Height, IReadOnlyList<PlaceLayer> Layers, IReadOnlyList<Vector2>? Points = null)
{
    public const string FileName = "place.json";

    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        IncludeFields = true,
    };

    public static PlaceSheet Read(byte[] json)
    {
        Json sheet = Json.Parse(json);
        return sheet["layers"].IsArray
            ? new(
                sheet["height"].Float,
                [.. sheet["layers"].Items.Select(PlaceLayer.Read)],
                sheet["points"].IsArray ? [.. sheet["points"].Items.Select(PointOf)] : null)
            : throw new InvalidDataException("An empty place.");
    }

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, Format);

    private static Vector2 PointOf(Json point) => new(point["x"].Float, point["y"].Float);
}
