using System.Globalization;
using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>
/// Named clips that move the children of an object. Each line is a track: what changes, whose path, and keys of a time and a
/// value.
/// <code>
/// &lt;clips&gt;
///   &lt;clip name="Open" seconds="0.6" loops="false"&gt;
///     &lt;move path="Lid" keys="0 0,0; 0.4 0,120" ease="sineOut" /&gt;
///     &lt;show path="Light" keys="0 false; 0.4 true" /&gt;
///   &lt;/clip&gt;
/// &lt;/clips&gt;
/// </code>
/// </summary>
public sealed class ClipFile
{
    private ClipFile(IReadOnlyList<Clip> clips) => Clips = clips;

    public IReadOnlyList<Clip> Clips { get; }

    /// <exception cref="FormatException">Something in it makes no sense; the message says what.</exception>
    public static ClipFile Read(XElement xml) => new([.. xml.Elements().Select(ReadClip)]);

    private static Clip ReadClip(XElement xml)
    {
        Track[] tracks = [.. xml.Elements().Select(ReadTrack)];
        float seconds = xml.Attribute("seconds") is { } written
            ? float.Parse(written.Value, CultureInfo.InvariantCulture)
            : tracks.Length == 0 ? 0 : tracks.Max(track => track.Keys[^1].Time);
        return new((string?)xml.Attribute("name") ?? "", seconds, (bool?)xml.Attribute("loops") ?? false, tracks);
    }

    private static Track ReadTrack(XElement xml)
    {
        if (!Enum.TryParse(xml.Name.LocalName, ignoreCase: true, out TrackKind kind))
        {
            throw new FormatException($"a clip has no <{xml.Name.LocalName}>, only {string.Join(", ", Enum.GetNames<TrackKind>()).ToLowerInvariant()}");
        }
        Ease ease = xml.Attribute("ease") is { } written ? Enum.Parse<Ease>(written.Value, ignoreCase: true)
            : kind is TrackKind.Show or TrackKind.Picture ? Ease.Step : Ease.SineInOut;
        Key[] keys = [.. ((string?)xml.Attribute("keys") ?? "").Split(';', StringSplitOptions.TrimEntries)
            .Select(key => ReadKey(kind, key))];
        return new(kind, (string?)xml.Attribute("path") ?? "", ease, keys);
    }

    private static Key ReadKey(TrackKind kind, string text)
    {
        string[] parts = text.Split(' ', 2, StringSplitOptions.TrimEntries);
        if (parts.Length != 2 || !float.TryParse(parts[0], CultureInfo.InvariantCulture, out float time))
        {
            throw new FormatException($"the key \"{text}\" should read like \"0.5 VALUE\"");
        }
        string value = parts[1];
        switch (kind)
        {
            case TrackKind.Picture:
                return new(time, default, value);
            case TrackKind.Show:
                return new(time, new(bool.Parse(value) ? 1 : 0));
            case TrackKind.Color:
                Color color = Color.Parse(value);
                return new(time, new(color.R, color.G, color.B, color.A));
            default:
                float[] n = [.. value.Split(',').Select(part => float.Parse(part, CultureInfo.InvariantCulture))];
                return new(time, n.Length switch { 1 => kind == TrackKind.Turn ? new(0, 0, n[0], 0) : new(n[0]), 2 => new(n[0], n[1], 0, 0), _ => new(n[0], n[1], n[2], 0) });
        }
    }
}

/// <param name="Seconds">its length</param>
public sealed record Clip(string Name, float Seconds, bool Loops, IReadOnlyList<Track> Tracks);

public enum TrackKind
{
    /// <summary>x,y or x,y,z, from where the object stood.</summary>
    Move,

    /// <summary>Degrees, from how it stood.</summary>
    Turn,

    /// <summary>A factor, or one for each direction.</summary>
    Scale,
    Color,

    /// <summary>From 0, unseen, to 1.</summary>
    Fade,

    /// <summary>true or false: its switch.</summary>
    Show,

    /// <summary>The name of a sprite.</summary>
    Picture,
}

/// <param name="Path">whose; empty for the object that plays</param>
public sealed record Track(TrackKind Kind, string Path, Ease Ease, IReadOnlyList<Key> Keys)
{
    /// <summary>Its value at a time.</summary>
    public Vector4 At(float time)
    {
        int next = Next(time);
        if (next == 0 || next == Keys.Count)
        {
            return Keys[next == 0 ? 0 : next - 1].Value;
        }
        Key a = Keys[next - 1], b = Keys[next];
        return Vector4.Lerp(a.Value, b.Value, Ease.Of((time - a.Time) / (b.Time - a.Time)));
    }

    public string? NameAt(float time) => Keys[Math.Max(0, Next(time) - 1)].Name;

    private int Next(float time)
    {
        int next = 0;
        while (next < Keys.Count && Keys[next].Time <= time)
        {
            next++;
        }
        return next;
    }
}

public readonly record struct Key(float Time, Vector4 Value, string? Name = null);
