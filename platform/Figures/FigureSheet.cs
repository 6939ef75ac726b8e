using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// How a figure in many parts moves. Lengths are units, angles degrees; y runs down, and 0,0 is the ground between its
/// feet. All figures look to the right; draw one mirrored to turn it round.
/// </summary>
/// <param name="Scale">pixels of <see cref="PictureFile"/> for a unit</param>
/// <param name="Height">from the ground to the top of the head or hat</param>
/// <param name="LitFor">"right" or "left": where it usually looks in the game, as the light is painted in</param>
/// <param name="FrameRate">frames a second; numbers are interpolated between two frames</param>
/// <param name="Parts">from back to front</param>
public sealed record FigureSheet(
    float Scale, float Height, string LitFor, int FrameRate, FigurePart[] Parts, FigureClip[] Clips)
{
    public const string FileName = "figure.json", PictureFile = "figure";

    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        DefaultIgnoreCondition = System.Text.Json.Serialization.JsonIgnoreCondition.WhenWritingDefault,
    };

    public static FigureSheet Read(byte[] json) =>
        JsonSerializer.Deserialize<FigureSheet>(json, Format) ?? throw new InvalidDataException("An empty figure.");

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, Format);

    /// <summary>
    /// By its name in the file ("stand", "run", "attack", "hit", "win", "die") or as the tables call it: "Attack1", "GetHit".
    /// </summary>
    public FigureClip? Find(ReadOnlySpan<char> name)
    {
        ReadOnlySpan<char> wanted = name.TrimEnd("0123456789");
        if (wanted.StartsWith("Get", StringComparison.OrdinalIgnoreCase))
        {
            wanted = wanted[3..];
        }
        foreach (FigureClip clip in Clips)
        {
            if (wanted.Equals(clip.Name, StringComparison.OrdinalIgnoreCase))
            {
                return clip;
            }
        }
        return null;
    }
}
