namespace Lanterns.Platform;

/// <summary>
/// Shows a figure that moves; its object's place is the ground between the feet. A negative x scale turns it round.
/// </summary>
public sealed class FigureView : Visual, IClips
{
    private PlacedPart[] placed = [];
    private FigureClip? clip;
    private Playhead head;

    public Figure? Figure
    {
        get;
        set
        {
            string? last = clip?.Name;
            field = value;
            clip = null;
            placed = new PlacedPart[value?.Sheet.Parts.Length ?? 0];
            Play(last ?? Start);
        }
    }

    /// <summary>The clip that plays whenever the object is enabled.</summary>
    public string Start { get; set; } = "Stand";

    public float Speed { get; set; } = 1;

    /// <summary>How much light is added to it, from 0 to 1, as when it is hit.</summary>
    public float Flash { get; set; }

    /// <summary>Loops clips that usually stop at their end, too.</summary>
    public bool Repeats { get; set; }

    public IReadOnlyList<string> Names => [.. Figure?.Sheet.Clips.Select(static clip => clip.Name) ?? []];

    public string? Playing => head.IsMoving ? clip?.Name : null;

    public Action<string>? Triggered { get; set; }

    public float Time { get => head.Time; set => head.Time = value; }

    public bool Play(string name)
    {
        if (Figure?.Sheet.Find(name) is not { } found)
        {
            return false;
        }
        clip = found;
        head.Start();
        return true;
    }

    public void Stop() => head.Stop();

    public float Length(string name) => Figure?.Sheet.Find(name)?.Seconds ?? 0;

    public bool Loops(string name) => Figure?.Sheet.Find(name)?.Loops ?? false;

    protected internal override void OnEnabled() => Play(Start);

    protected internal override void OnFrame()
    {
        if (clip != null && head.IsMoving)
        {
            head.Advance(Delta * Speed, clip.Seconds, clip.Loops || Repeats);
            head.Report(clip.Triggers, Triggered);
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (Figure is not { } figure || clip == null)
        {
            return;
        }
        ReadOnlySpan<PlacedPart> parts = placed.AsSpan(0, figure.Sheet.Place(clip, head.Time, placed));
        uint packed = DrawList.Pack(Color);
        Vector4 whole = Vector4.One / new Vector4(
            figure.Texture.PixelWidth, figure.Texture.PixelHeight, figure.Texture.PixelWidth, figure.Texture.PixelHeight);
        foreach (ref readonly PlacedPart part in parts)
        {
            FigurePicture cut = figure.Sheet.Parts[part.Part].Pictures[part.Picture];
            Matrix3x2 place = part.ToFigure;
            ref Quad quad = ref painter.AddUnplaced(
                figure.Texture, new Vector4(cut.X, cut.Y, cut.X + cut.W, cut.Y + cut.H) * whole,
                part.Alpha == 1 ? packed : DrawList.Pack(Color.Fade(part.Alpha)));
            // In the figure's sheet, y points down.
            painter.Lay(
                ref quad, new(place.M31, -place.M32),
                new Vector2(place.M11, -place.M12) * cut.W, new Vector2(place.M21, -place.M22) * cut.H);
        }
        if (Flash > 0)
        {
            painter.Light(parts.Length, Flash);
        }
    }
}
