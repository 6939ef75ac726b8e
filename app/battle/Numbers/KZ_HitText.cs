namespace Lanterns.App;

/// <summary>A word over a fighter's head that says what was special about a hit.</summary>
public sealed class KZ_HitText : Component, IReadable
{
    public const float FADEOUT_TIME = 0.3f, hideScale = 0.5f;

    public static readonly IReadOnlyList<string> spriteName =
        ["word-spark", "word-critical", "word-overkill", "word-charged", "word-resisted"];

    private static readonly IReadOnlyList<float> Hold = [1.3f, 0.3f, 1.3f, 0.8f, 1];

    [Child("Word")] private readonly Sprite sprite = null!;

    private Patch seen;
    private float curTime, totalTime;

    public KZ_HitTextType Type { get; private set; }

    /// <summary>The fighter it belongs to.</summary>
    public FighterLook? Look { get; private set; }

    public bool isActive => Node.Active;

    /// <summary>Half of its greatest width and height, in metres.</summary>
    public Vector2 Half =>
        (sprite.Picture?.Size ?? default) / 2 * sprite.Node.Scale.X * (Type == KZ_HitTextType.CRITICAL ? 1.5f : 1);

    public void Show(KZ_HitTextType type, Picture? picture, FighterLook? look)
    {
        (Type, Look, curTime, totalTime) = (type, look, 0, FADEOUT_TIME + Hold[(int)type]);
        sprite.Picture = picture;
        Fit();
    }

    internal void Stand(Vector3 place, in Patch seen) => (Node.WorldPosition, this.seen) = (place, seen);

    /// <summary>It counts at its full time even if it will be gone soon: it is what players read first.</summary>
    Patch IReadable.SeenIn(float seconds) => curTime > totalTime - FADEOUT_TIME ? default : seen;

    protected override void OnFrame()
    {
        curTime += Delta;
        if (Type == KZ_HitTextType.CHARGE && curTime < totalTime - FADEOUT_TIME)
        {
            Node.Y += 2 * Delta;
        }
        Fit();
        Node.Active = curTime < totalTime;
    }

    private void Fit()
    {
        float left = Math.Clamp((totalTime - curTime) / FADEOUT_TIME, 0, 1), alpha = MathF.Sin(left * MathF.PI / 2);
        float full = Type == KZ_HitTextType.CRITICAL ? 0.5f + MathF.Sin(Math.Min(1, curTime / totalTime) * MathF.PI / 2) : 1;
        float size = left < 1 ? float.Lerp(hideScale, full, alpha) : full;
        Node.Scale = new(size, size, 1);
        sprite.Color = Color.White.Fade(alpha);
    }
}
