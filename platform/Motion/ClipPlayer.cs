using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>
/// Plays the clips of a <see cref="ClipFile"/> on its object's children. The clips are written inside this component's
/// element, or in their own file.
/// </summary>
public sealed class ClipPlayer : Component, IClips, ILayoutContent
{
    private ClipFile? file;
    private Clip? clip;
    private (Node? Node, Visual? Visual, Vector4 Start)[] targets = [];
    private Playhead head;

    /// <summary>Where the clips are: "Effects/Coin" for clips/Effects/Coin.xml.</summary>
    public string File { get; set; } = "";

    /// <summary>The clip that starts whenever the object is enabled.</summary>
    public string Start { get; set; } = "";

    public float Speed { get; set; } = 1;

    public IReadOnlyList<string> Names => [.. Clips.Select(clip => clip.Name)];

    public string? Playing => head.IsMoving ? clip?.Name : null;

    public Action<string>? Triggered { get; set; }

    public float Time
    {
        get => head.Time;
        set
        {
            head.Time = value;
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
            targets = [.. found.Tracks.Select(track =>
            {
                Node? node = Node.Find(track.Path);
                return (node, node?.Get<Visual>(), RestOf(node, track.Kind));
            })];
        }
        head.Start();
        Show();
        return true;
    }

    public void Stop() => head.Stop();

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
        if (head.IsMoving)
        {
            head.Advance(Delta * Speed, clip!.Seconds, clip.Loops);
            Show();
            head.Report(clip.Triggers, Triggered);
        }
    }

    /// <summary>
    /// Its fields refer to the original's children. The copy starts again, from where those had been moved to.
    /// </summary>
    protected internal override void OnCopied() => (clip, targets, head) = (null, [], default);

    private static Vector4 RestOf(Node? node, TrackKind kind) => node == null ? default : kind switch
    {
        TrackKind.Move => new(node.Position, 0),
        TrackKind.Turn => new(node.Angles, 0),
        TrackKind.Scale => new(node.Scale, 0),
        _ => default,
    };

    private ClipFile? Open()
    {
        if (File.Length > 0 && Game.Folders.BuiltIn.ReadText($"clips/{File}.xml") is { } text)
        {
            try
            {
                return ClipFile.Read(XDocument.Parse(text).Root!);
            }
            catch (Exception error) when (error is FormatException or System.Xml.XmlException or ArgumentException)
            {
                Game.Log.Error($"clips/{File}.xml: {error.Message}");
            }
        }
        return null;
    }

    private Clip? Find(string name)
    {
        IReadOnlyList<Clip> all = Clips;
        for (int i = 0; i < all.Count; i++)
        {
            if (all[i].Name == name)
            {
                return all[i];
            }
        }
        return null;
    }

    /// <summary>Puts everything back to where it stood before this clip: the next one starts from there.</summary>
    private void PutBack()
    {
        for (int i = 0; i < targets.Length; i++)
        {
            if (targets[i].Node is { IsDestroyed: false } node)
            {
                Apply(node, targets[i].Visual, clip!.Tracks[i].Kind, default, targets[i].Start, isRest: true);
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
                if (targets[i].Visual is Sprite sprite && track.NameAt(head.Time) is { } name && sprite.Picture?.Name != name)
                {
                    sprite.Picture = Game.Layouts.PictureOf(name);
                }
                continue;
            }
            Apply(node, targets[i].Visual, track.Kind, track.At(head.Time), targets[i].Start, isRest: false);
        }
    }

    private static void Apply(Node node, Visual? visual, TrackKind kind, Vector4 value, Vector4 rest, bool isRest)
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
            case TrackKind.Color when !isRest && visual != null:
                visual.Color = new(value.X, value.Y, value.Z, value.W);
                break;
            case TrackKind.Fade when !isRest && visual != null:
                visual.Color = visual.Color with { A = value.X };
                break;
        }
    }
}
