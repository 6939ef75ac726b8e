using System.Globalization;
using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>
/// Named clips that move the children of an object. Each line is a track: what changes, whose path, and keys of a time and a
/// value. Triggers tell others when to do something, such as playing a sound.
/// <code>
/// &lt;clips&gt;
///   &lt;clip name="Open" seconds="0.6" loops="false"&gt;
///     &lt;move path="Lid" keys="0 0,0; 0.4 0,120" ease="sineOut" /&gt;
///     &lt;show path="Light" keys="0 false; 0.4 true" /&gt;
///     &lt;trigger keys="0.4 Sparkle" /&gt;
///   &lt;/clip&gt;
/// &lt;/clips&gt;
/// </code>
/// </summary>
public sealed class ClipFile
{
    private ClipFile(IReadOnlyList<Clip> clips) => Clips = clips;

    public IReadOnlyList<Clip> Clips { get; }

    /// <exception cref="FormatException">Something in it is wrong; the message says what.</exception>
    public static ClipFile Read(XElement xml) => new([.. xml.Elements().Select(ReadClip)]);

    private static Clip ReadClip(XElement xml)
    {
        Trigger[] triggers = [.. xml.Elements("trigger").SelectMany(static line => ReadKeys(line, TrackKind.Picture))
            .Select(static key => new Trigger(key.Time, key.Name!))];
        Track[] tracks = [.. xml.Elements().Where(static line => line.Name != "trigger").Select(ReadTrack)];
        float seconds = xml.Attribute("seconds") is { } written
            ? float.Parse(written.Value, CultureInfo.InvariantCulture)
            : tracks.Length == 0 ? 0 : tracks.Max(track => track.Keys[^1].Time);
        return new((string?)xml.Attribute("name") ?? "", seconds, (bool?)xml.Attribute("loops") ?? false, tracks, triggers);
    }

    private static Track ReadTrack(XElement xml)
    {
        if (!Enum.TryParse(xml.Name.LocalName, ignoreCase: true, out TrackKind kind))
        {
            string kinds = string.Join(", ", Enum.GetNames<TrackKind>()).ToLowerInvariant();
            throw new FormatException($"a clip has no <{xml.Name.LocalName}>, only {kinds}");
        }
        Ease ease = xml.Attribute("ease") is { } written ? Enum.Parse<Ease>(written.Value, ignoreCase: true)
            : kind is TrackKind.Show or TrackKind.Picture ? Ease.Step : Ease.SineInOut;
        return new(kind, (string?)xml.Attribute("path") ?? "", ease, [.. ReadKeys(xml, kind)]);
    }

    private static IEnumerable<Key> ReadKeys(XElement xml, TrackKind kind) =>
        ((string?)xml.Attribute("keys") ?? "").Split(';', StringSplitOptions.TrimEntries).Select(key => ReadKey(kind, key));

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
                return new(time, n.Length switch
                {
                    1 when kind == TrackKind.Turn => new(0, 0, n[0], 0),
                    1 => new(n[0]),
                    2 => new(n[0], n[1], 0, 0),
                    _ => new(n[0], n[1], n[2], 0),
                });
        }
    }
}
