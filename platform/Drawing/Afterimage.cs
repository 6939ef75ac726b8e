namespace Lanterns.Platform;

/// <summary>
/// The picture of something that has just closed, while it fades: see <see cref="Stage.ShrinkOut(Node)"/>.
/// </summary>
public sealed class Afterimage : Visual
{
    /// <summary>
    /// Longer frames count as this long: otherwise a new screen's first frames, which are slow, would swallow the
    /// fading.
    /// </summary>
    private const float LongestFrame = 1 / 30f;

    /// <summary>After a longer wait the player would think that nothing happens.</summary>
    private const float LongestHold = 0.5f;

    private readonly Vector4[] clips;
    private readonly Vector2 middle;
    private readonly (int, int, int) seen;
    private readonly float seconds, size;
    private readonly bool holds;
    private Quad[] quads;
    private float done, held;

    /// <param name="middle">the pixel that it shrinks towards</param>
    /// <param name="size">its final size, as a factor</param>
    /// <param name="holds">it begins to fade only when the pictures of what comes next can be drawn</param>
    internal Afterimage(DrawList list, Vector2 middle, float seconds, float size, bool holds = false)
    {
        (quads, clips) = (list.Quads.ToArray(), [.. list.Clips]);
        (this.middle, this.seconds, this.size, this.holds) = (middle, seconds, size, holds);
        seen = Window;
    }

    /// <summary>The window that it was taken from: in another one its letters and places would be wrong.</summary>
    private static (int, int, int) Window => (Game.Current.Screen.Width, Game.Current.Screen.Height, Game.Current.Fonts.Version);

    /// <summary>How far it slides, in pixels. What slides doesn't fade.</summary>
    internal Vector2 Way { get; init; }

    /// <summary>Nothing of it has faded yet.</summary>
    internal bool IsWhole => done == 0;

    protected internal override void OnLateFrame()
    {
        float frame = Math.Min(Game.Clock.RealDelta, LongestFrame);
        if (holds && IsWhole && held < LongestHold && Game.Assets.AwaitsPictures)
        {
            held += frame;
        }
        else
        {
            done += frame / seconds;
        }
        if (done >= 1 || seen != Window)
        {
            Node.Destroy();
        }
    }

    /// <summary>Somebody may still hold this: that mustn't keep the last screen's pictures in memory.</summary>
    protected internal override void OnDestroyed() => quads = [];

    protected internal override void Paint(Painter painter)
    {
        float scale = float.Lerp(1, size, done * done);
        Vector2 start = middle * (1 - scale) + Way * (done * done * done);
        int last = 0;
        foreach (Vector4 clip in clips)
        {
            last = painter.Clip(new Vector4(start, start.X, start.Y) + clip * scale);
        }
        foreach (ref readonly Quad quad in quads.AsSpan())
        {
            ref Quad copy = ref painter.AddUnplaced(quad.Texture, quad.Piece, Pale(quad.Top));
            (copy.Bottom, copy.Glows) = (Pale(quad.Bottom), quad.Glows);
            (copy.A, copy.B) = (start + quad.A * scale, start + quad.B * scale);
            (copy.C, copy.D) = (start + quad.C * scale, start + quad.D * scale);
            copy.Clip = quad.Clip == 0 ? copy.Clip : last + 1 - clips.Length + quad.Clip;
        }
    }

    private uint Pale(uint color) => Way == default ? DrawList.Fade(color, 1 - done) : color;
}
