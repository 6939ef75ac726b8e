namespace Lanterns.App;

/// <summary>A number that rises from a fighter who was hit or healed, and fades.</summary>
public sealed class KZ_HitNumber : Component, IReadable
{
    public const float LIFE_TIME = 1, SCALE_TIME = 0.8f, FADEOUT_TIME = 0.2f, Y_MOVE = 2;

    private const float StartScale = 0.2f;

    /// <summary>The width of digits in numbers with more than four.</summary>
    private const float Narrow = 0.85f;

    [Child("Text")] private readonly Text text = null!;

    /// <summary>
    /// Seconds for which simultaneous hits are added to it, and the longest time between two hits of the same attack.
    /// </summary>
    private const float Young = 0.3f, Follows = 0.5f;

    /// <summary>How much and how long it swells when something is added, and how long it stays visible after that.</summary>
    private const float Jump = 0.25f, JumpSeconds = 0.15f, ReadFor = 0.7f;

    private NumberStyle style;
    private Vector3 originalPos;
    private Vector2 end;
    private float curTime, ends = LIFE_TIME, added, width, units;
    private int number;

    /// <summary>It is in use.</summary>
    public bool isActive => Node.Active;

    /// <summary>The fighter it belongs to.</summary>
    public FighterLook? Look { get; private set; }

    /// <summary>The attacker whose hits it adds up.</summary>
    public object? By { get; set; }

    /// <param name="place">where it starts to rise</param>
    public void Show(int number, Vector3 place, in NumberStyle style, FighterLook? look)
    {
        (originalPos, this.style, curTime, Look, this.number) = (place, style, 0, look, 0);
        (By, ends) = (null, LIFE_TIME);
        Add(number);
        added = JumpSeconds;
        (text.Outline, text.OutlineColor) = (style.RimWidth, style.Rim);
        (text.Shadow, text.ShadowColor) = (style.Shadow.A > 0 ? new(0, -6) : default, style.Shadow);
        Fit();
    }

    /// <param name="end">its final position in the interface</param>
    /// <param name="units">how many units a metre has there</param>
    public void Arrives(Vector2 end, float units) => (this.end, this.units) = (end, units);

    /// <summary>Whether a number of this style can be added: it has only just appeared.</summary>
    public bool TakesMore(in NumberStyle style, FighterLook? look) =>
        isActive && curTime < Young && style == this.style && look != null && look == Look;

    /// <summary>Whether the next hit of this attack can be added.</summary>
    public bool IsOf(object by, FighterLook look, in NumberStyle style) =>
        isActive && By == by && Look == look && added < Follows && style == this.style;

    public void Add(int more)
    {
        number += more;
        (added, ends) = (0, Math.Max(ends, curTime + ReadFor));
        width = number > 9999 ? Narrow : 1;
        text.Write($"{number}");
    }

    Patch IReadable.SeenIn(float seconds) =>
        curTime + seconds > ends - (FADEOUT_TIME / 2)
            ? default
            : new Rising(new(end, units * style.HalfOf(number)), units * Y_MOVE).At(curTime + seconds);

    protected override void OnFrame()
    {
        curTime += Delta;
        added += Delta;
        Fit();
        Node.Active = curTime < ends;
    }

    private void Fit()
    {
        float grown = Rising.Done(curTime);
        float left = Math.Clamp((ends - curTime) / FADEOUT_TIME, 0, 1);
        float jump = 1 + (Jump * MathF.Sin(MathF.PI * Math.Min(added / JumpSeconds, 1)));
        float size = jump * float.Lerp(StartScale, style.EndScale, grown);
        Node.WorldPosition = originalPos + new Vector3(0, grown * Y_MOVE, 0);
        Node.Scale = new(size * width, size, 1);
        text.Color = style.Ink.Fade(MathF.Sin(left * MathF.PI / 2));
    }
}
