namespace Lanterns.Platform;

/// <summary>
/// Brings a character's picture to life: small pictures that cover eyes and mouth for a moment. They are in the same
/// bundle; <c>portrait.json</c> says where they lie: <c>{"blink":[0.4,0.2,0.6,0.3],"speak":[...]}</c>, that is left,
/// top, right and bottom as shares of the picture.
/// </summary>
/// <param name="Shadow">the figure as a soft patch, for its shadow on the ground</param>
/// <param name="Own">a delay in seconds, so that not everybody breathes in step</param>
public sealed record Portrait(Portrait.Patch? Blink, Portrait.Patch? Speak, Texture? Shadow, float Own)
{
    public const string FileName = "portrait.json", BlinkName = "blink", SpeakName = "speak", ShadowName = "shadow";

    /// <summary>
    /// Two rhythms in seconds: together they look irregular. The last value is how long the eyes are shut.
    /// </summary>
    private const double OftenBlinks = 4.3, SeldomBlinks = 7.1, Shut = 0.13;

    internal static Portrait? Read(Bundle bundle, string path)
    {
        if (bundle.Read(FileName) is not { } list)
        {
            return null;
        }
        Json places = Json.Parse(list);
        float own = path.Aggregate(0, static (sum, letter) => (sum * 31 + letter) % 9973) / 100f;
        return new(
            Patch.Read(bundle, path, BlinkName, places), Patch.Read(bundle, path, SpeakName, places),
            AssetFolder.Texture(bundle, path, ShadowName), own);
    }

    /// <summary>By which share the figure is taller than usual, as it breathes.</summary>
    internal float RiseAt(double time) => 0.006f * MathF.Sin((float)((time + Own) % 3.2) * MathF.Tau / 3.2f);

    internal Patch? EyesAt(double time) =>
        (time + Own) % OftenBlinks < Shut || (time + Own * 2) % SeldomBlinks < Shut ? Blink : null;

    /// <summary>For characters who are speaking: the mouth opens and shuts, with short pauses.</summary>
    internal Patch? MouthAt(double time) => time % 0.26 < 0.14 && time % 1.9 < 1.6 ? Speak : null;

    /// <param name="Place">left, top, right and bottom as shares of the picture</param>
    public sealed record Patch(Texture Texture, Vector4 Place)
    {
        internal static Patch? Read(Bundle bundle, string path, string name, Json places)
        {
            float[] sides = places[name].IsArray ? [.. places[name].Items.Select(static side => side.Float)] : [];
            return sides.Length == 4 && AssetFolder.Texture(bundle, path, name) is { } texture ? new(texture, new(sides)) : null;
        }
    }
}
