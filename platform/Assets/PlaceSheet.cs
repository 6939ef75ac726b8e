using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// What lies beside the pictures of a place: its layers, from the back to the front. Written as <c>place.json</c>:
/// <c>{"height":1920,"layers":[{"picture":"sky","y":0,"width":2160,"height":1240,"wrap":2160,"drift":4,"depth":0.1}]}</c>.
/// All lengths are units of the screen, which is 1080 wide; y runs down from the upper edge of a screen as high as the place.
/// </summary>
/// <param name="Height">the screen that it was painted for</param>
/// <param name="Points">places on it that mean something: the stops of a map, in their order</param>
public sealed record PlaceSheet(float Height, IReadOnlyList<PlaceLayer> Layers, IReadOnlyList<Vector2>? Points = null)
{
    public const string FileName = "place.json";

    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        DefaultIgnoreCondition = System.Text.Json.Serialization.JsonIgnoreCondition.WhenWritingDefault,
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

/// <summary>One picture of a place.</summary>
/// <param name="Picture">the bundle's entry is "PICTURE.png", or "PICTURE@0.5x.png" with half a pixel a unit</param>
/// <param name="Wrap">the picture comes again after so many units, to both sides; 0 for what stands still</param>
/// <param name="Drift">units a second that it moves by itself, to the left</param>
/// <param name="Depth">its share of the camera's way: 0 the sky, 1 the ground</param>
/// <param name="Bob">rises and falls by so many units</param>
/// <param name="InFront">lies before the figures, not behind them</param>
/// <param name="Stay">
/// A lower screen loses the upper part of a place. This layer keeps so much of its distance from the upper edge: 0 moves up
/// with the ground, 1 stays, as the moon does.
/// </param>
public sealed record PlaceLayer(string Picture, float X, float Y, float Width, float Height, float Wrap = 0, float Drift = 0,
    float Depth = 0, float Bob = 0, bool InFront = false, float Stay = 0)
{
    internal static PlaceLayer Read(Json layer) => new(
        layer["picture"].Word, layer["x"].Float, layer["y"].Float, layer["width"].Float, layer["height"].Float,
        layer["wrap"].Float, layer["drift"].Float, layer["depth"].Float, layer["bob"].Float, layer["inFront"].IsTrue,
        layer["stay"].Float);
}
