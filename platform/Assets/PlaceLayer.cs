namespace Lanterns.Platform;

/// <summary>One layer of a place. It is wider and higher than a screen, and cut into pieces: only those in sight are unpacked.</summary>
/// <param name="Wrap">it comes again after this many units, to both sides</param>
/// <param name="Drift">units a second that it moves by itself, to the left</param>
/// <param name="Depth">its share of the camera's way: 0 the sky, 1 the ground</param>
/// <param name="Bob">rises and falls by this many units</param>
/// <param name="InFront">lies before the figures, not behind them</param>
/// <param name="Stay">
/// A lower screen loses the upper part of a place. This layer keeps this much of its distance from the upper edge: 0 moves up
/// with the ground, 1 stays, as the moon does.
/// </param>
public sealed record PlaceLayer(string Name, IReadOnlyList<PlacePiece> Pieces, float Wrap, float Drift = 0, float Depth = 0,
    float Bob = 0, bool InFront = false, float Stay = 0)
{
    /// <summary>The bundle's entry is "sky-0.png", or "sky-0@0.5x.png" with half a pixel a unit.</summary>
    public string PictureOf(int piece) => $"{Name}-{piece}";

    /// <summary>The first place, from some edge on, where a piece lies when the layer has moved to the left.</summary>
    internal float LeftEdge(PlacePiece piece, float moved, float from)
    {
        float way = piece.X - moved - from;
        return from + way - MathF.Floor(way / Wrap) * Wrap;
    }

    internal static PlaceLayer Read(Json layer) => new(
        layer["name"].Word, [.. layer["pieces"].Items.Select(PlacePiece.Read)],
        Math.Max(Screen.UnitsWide, layer["wrap"].Float), layer["drift"].Float, layer["depth"].Float, layer["bob"].Float,
        layer["inFront"].IsTrue, layer["stay"].Float);
}

/// <summary>Where one picture of a layer lies.</summary>
public readonly record struct PlacePiece(float X, float Y, float Width, float Height)
{
    internal static PlacePiece Read(Json piece) =>
        new(piece["x"].Float, piece["y"].Float, piece["width"].Float, piece["height"].Float);
}
