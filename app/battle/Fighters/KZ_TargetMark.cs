namespace Lanterns.App;

/// <summary>
/// The ring that closes round the chosen target. For large enemies it lies on the ground, so as not to cover their faces for the
/// whole fight.
/// </summary>
public sealed class KZ_TargetMark : Component
{
    public const float MIN_SCALE = 1, MAX_SCALE = 12, SPEED = 50;

    [Child("In")] private readonly Sprite inCircle = null!;
    [Child("Out")] private readonly Sprite outCircle = null!;

    /// <summary>The scale of the ring for large enemies.</summary>
    private const float Large = 1.7f;

    private const int Ground = 2, Signs = 12;

    private const float Opening = 0.5f;

    private float circleScale = MAX_SCALE, size = 1;
    private bool isShow;

    public void Show(Vector3 pos, bool isLarge = false)
    {
        size = isLarge ? Large : 1;
        Node.Angles = new(isLarge ? 90 : FieldView.Pitch, 0, 0);
        inCircle.Node.Layer = outCircle.Node.Layer = isLarge ? Ground : Signs;
        Node.Active = true;
        Move(pos);
        (isShow, circleScale) = (true, MAX_SCALE);
        Fit();
    }

    public void Move(Vector3 pos) => Node.Position = pos;

    public void Hide() => isShow = false;

    protected override void OnFrame()
    {
        float step = SPEED * Delta, turn = 90 * Delta;
        circleScale = Math.Clamp(circleScale + (isShow ? -step : step), MIN_SCALE, MAX_SCALE);
        inCircle.Node.Angles += new Vector3(0, 0, turn);
        outCircle.Node.Angles -= new Vector3(0, 0, turn);
        Fit();
        Node.Active = isShow || circleScale < MAX_SCALE;
    }

    private void Fit()
    {
        float wide = (circleScale - MIN_SCALE) / (MAX_SCALE - MIN_SCALE), clear = 1 - wide;
        inCircle.Color = outCircle.Color = Color.White.Fade(clear * clear);
        // It closes from far outside, but opens only a little when the target is dropped.
        float seen = (isShow ? circleScale : 1 + (Opening * wide)) * size;
        Node.Scale = new(seen, seen, 1);
    }
}
