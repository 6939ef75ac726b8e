namespace Lanterns.Platform;

/// <summary>One layer of a place. It is wider and higher than a screen, and cut into pieces: only those in sight are unpacked.</summary>
/// <param name="Wrap">it repeats after this many units, to both sides</param>
/// <param name="Drift">units a second that it moves by itself, to the left</param>
/// <param name="Depth">how much of the camera's movement it follows: 0 for the sky, 1 for the ground</param>
/// <param name="Bob">rises and falls by this many units</param>
/// <param name="InFront">is drawn in front of the figures, not behind them</param>
/// <param name="Stay">
/// A lower screen cuts off the upper part of a place. This is how much of its distance from the upper edge the layer
/// keeps: with 0 it moves up with the ground, with 1 it stays, as the moon does.
/// </param>
public sealed record PlaceLayer(string Name, IReadOnlyList<PlacePiece> Pieces, float Wrap, float Drift = 0, float Depth = 0,
    float Bob = 0, bool InFront = false, float Stay = 0)
{
    /// <summary>The bundle's entry is "sky-0.png", or "sky-0@0.5x.png" with half a pixel a unit.</summary>
    public string PictureOf(int piece) => $"{Name}-{piece}";

    /// <summary>
    /// The left edge of a piece once the layer has moved to the left: of its repetitions, the first one at or after
    /// <paramref name="from"/>.
    /// </summary>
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
