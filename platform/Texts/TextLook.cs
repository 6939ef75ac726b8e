namespace Lanterns.Platform;

/// <summary>How a text looks; see <see cref="Text"/> for what each part means. Lengths are units.</summary>
internal struct TextLook()
{
    public float Size = 36;
    public float LineSpacing = 1.4f;
    public float Width;
    public float Outline;
    public bool Bold;
    public bool Serif;
    public bool Wraps;
    public bool OneLine;
    public Align Align = Align.Center;
    public Rise Rise = Rise.Middle;
    public Vector2 Shadow;
    public Color OutlineColor = Color.Black;
    public Color ShadowColor = new(0.08f, 0.05f, 0.19f, 0.5f);
}
