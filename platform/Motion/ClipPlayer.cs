using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>
/// Plays the clips of a <see cref="ClipFile"/> on its object's children. The clips stand in the layout, inside this component,
/// or in a file below "layouts".
/// </summary>
public sealed class ClipPlayer : Component, IClips, ILayoutContent
{
    private ClipFile? file;
    private Clip? clip;
    private (Node? Node, Vector4 Start)[] targets = [];
    private float time;
    private bool isPlaying;

    /// <summary>Where the clips are: "Effects/Coin" for layouts/Effects/Coin.xml.</summary>
    public string File { get; set; } = "";

    /// <summary>The clip that starts whenever the object comes into use.</summary>
    public string Start { get; set; } = "";

    public float Speed { get; set; } = 1;

    public IReadOnlyList<string> Names => [.. Clips.Select(clip => clip.Name)];

    public string? Playing => isPlaying ? clip?.Name : null;

    public float Time
    {
        get => time;
        set
        {
            time = value;
            Show();
        }
    }

    private IReadOnlyList<Clip> Clips => (file ??= Open())?.Clips ?? [];

    public void Read(XElement content) => file = ClipFile.Read(content);

    public bool Play(string name)
    {
        if (Find(name) is not { } found)
        {
            return false;
        }
        if (clip != found)
        {
            PutBack();
            clip = found;
            targets = [.. found.Tracks.Select(track => Node.Find(track.Path)).Zip(found.Tracks, (node, track) => (node, RestOf(node, track.Kind)))];
        }
        isPlaying = true;
        Time = 0;
        return true;
    }

    public void Stop() => isPlaying = false;

    public float Length(string name) => Find(name)?.Seconds ?? 0;

    public bool Loops(string name) => Find(name)?.Loops ?? false;

    protected internal override void OnEnabled()
    {
        if (Start.Length > 0)
        {
            Play(Start);
        }
    }

    protected internal override void OnFrame()
    {
        if (!isPlaying)
        {
            return;
        }
        float next = time + Game.Clock.Delta * Speed;
        if (next >= clip!.Seconds)
        {
            isPlaying = clip.Loops && clip.Seconds > 0;
            next = isPlaying ? next % clip.Seconds : clip.Seconds;
        }
        Time = next;
    }

    protected internal override void OnCopied()
    {
        // The copy's children stand where the original's were moved to; it starts anew from there.
        (clip, targets, isPlaying) = (null, [], false);
    }

    private static Vector4 RestOf(Node? node, TrackKind kind) => node == null ? default : kind switch
    {
        TrackKind.Move => new(node.Position, 0),
        TrackKind.Turn => new(node.Angles, 0),
        TrackKind.Scale => new(node.Scale, 0),
        _ => default,
    };

    private ClipFile? Open()
    {
        if (File.Length > 0 && Game.Layouts.Open(Layouts.FileOf(File)) is { } text)
        {
            try
            {
                return ClipFile.Read(XDocument.Parse(text).Root!);
            }
            catch (Exception error) when (error is FormatException or System.Xml.XmlException or ArgumentException)
            {
                Game.Log.Error($"{Layouts.FileOf(File)}: {error.Message}");
            }
        }
        return null;
    }

    private Clip? Find(string name)
    {
        foreach (Clip one in Clips)
        {
            if (one.Name == name)
            {
                return one;
            }
        }
        return null;
    }

    /// <summary>Another clip starts from where everything stood before this one.</summary>
    private void PutBack()
    {
        for (int i = 0; i < targets.Length; i++)
        {
            if (targets[i].Node is { IsDestroyed: false } node)
            {
                Apply(node, clip!.Tracks[i].Kind, default, targets[i].Start, isRest: true);
            }
        }
    }

    private void Show()
    {
        for (int i = 0; i < targets.Length; i++)
        {
            if (targets[i].Node is not { IsDestroyed: false } node)
            {
                continue;
            }
            Track track = clip!.Tracks[i];
            if (track.Kind == TrackKind.Picture)
            {
                if (node.Get<Sprite>() is { } sprite && track.NameAt(time) is { } name && sprite.Picture?.Name != name)
                {
                    sprite.Picture = Game.Layouts.PictureOf(name);
                }
                continue;
            }
            Apply(node, track.Kind, track.At(time), targets[i].Start, isRest: false);
        }
    }

    private static void Apply(Node node, TrackKind kind, Vector4 value, Vector4 rest, bool isRest)
    {
        var (now, before) = (new Vector3(value.X, value.Y, value.Z), new Vector3(rest.X, rest.Y, rest.Z));
        switch (kind)
        {
            case TrackKind.Move:
                node.Position = before + now;
                break;
            case TrackKind.Turn:
                node.Angles = before + now;
                break;
            case TrackKind.Scale:
                node.Scale = isRest ? before : before * new Vector3(now.X, now.Y, 1);
                break;
            case TrackKind.Show when !isRest:
                node.Active = now.X > 0.5f;
                break;
            case TrackKind.Color when !isRest && node.Get<Visual>() is { } visual:
                visual.Color = new(value.X, value.Y, value.Z, value.W);
                break;
            case TrackKind.Fade when !isRest && node.Get<Visual>() is { } visual:
                visual.Color = visual.Color with { A = value.X };
                break;
        }
    }
}
