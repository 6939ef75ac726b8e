namespace Lanterns.App;

/// <summary>
/// A fighter's life, followed by their barrier. The bar slides to its new length; the part that was lost stays visible in a pale
/// colour for a moment. A scale of "-1,1" mirrors it.
/// </summary>
public sealed class LifeBar : Component
{
    public const float BARRIER_BAR_X_OFFSET = 1;

    private const float Least = 8;

    private static readonly Color
        Green = Color.Parse("#82F269"), Yellow = Color.Parse("#FFE329"),
        Orange = Color.Parse("#FF9629"), Red = Color.Parse("#E42C18");

    [Child("HP color")] private readonly Sprite hpBar = null!;
    [Child("HP shine")] private readonly Sprite shine = null!;
    [Child("HP lost")] private readonly Sprite lostBar = null!;
    [Child("HP color barrier")] private readonly Sprite barrierBar = null!;
    [Child("More")] private readonly Sprite overkillBar = null!;

    private float from = 1, to = 1, time, lost, barrierRatio, whole = 1, more, moreGoal;

    /// <summary>The length of a full bar, in units.</summary>
    public float Length { get; set; } = 292;

    /// <summary>How long it takes to slide to its new length.</summary>
    public float Seconds { get; set; } = 0.5f;

    /// <summary>How long the lost part stays before it shrinks.</summary>
    public float Waits { get; set; } = 0.5f;

    /// <summary>How long the lost part would take to shrink if it were the whole bar.</summary>
    public float LostSeconds { get; set; } = 0.8f;

    /// <summary>The colour goes from green to red as life gets low.</summary>
    public bool Warns { get; set; }

    /// <summary>Something is visible: life, or the part that was just lost.</summary>
    public bool IsSeen => lost > 0;

    /// <summary>The share that it shows at this moment, on its way to the new one.</summary>
    private float Ratio => float.Lerp(from, to, Math.Min(1, time / Seconds));

    /// <summary>
    /// If life and barrier together are more than MaxHP, both are drawn at a smaller scale. Life beyond MaxHP is golden.
    /// </summary>
    public void SetHP(int HP, int MaxHP, int barrier = 0)
    {
        float total = Math.Max(Math.Max(0, HP) + Math.Max(0, barrier), MaxHP), before = to;
        float now = Ratio;
        (to, barrierRatio) = total < 1 ? default : (Math.Max(0, HP) / total, Math.Max(0, barrier) / total);
        whole = MaxHP < 1 ? 0 : total / MaxHP;
        if (to != before)
        {
            // With several hits in a row, each starts from what is visible now.
            (from, time, lost) = (Math.Min(now, before), 0, Math.Max(lost, now));
        }
        moreGoal = MaxHP < 1 ? 0 : Math.Clamp(((float)HP / MaxHP) - 1, 0, 1);
    }

    /// <summary>Fills a golden bar over the normal one, once that has become empty or full.</summary>
    /// <param name="before">the golden share that it starts from</param>
    public void ShowMore(float before, float now) => (more, moreGoal) = (before, now);

    /// <summary>Skips the animation.</summary>
    public void Arrive()
    {
        (from, lost, more) = (to, to, moreGoal);
        Show();
    }

    protected override void OnFrame()
    {
        time += Delta;
        lost = Math.Max(Ratio, time < Waits ? lost : lost - (Delta / LostSeconds));
        Show();
    }

    private void Show()
    {
        float ratio = Ratio, life = Fit(hpBar, ratio);
        Fit(lostBar, lost > ratio ? lost : 0);
        Fit(barrierBar, barrierRatio);
        barrierBar.Node.X = hpBar.Node.X + life + BARRIER_BAR_X_OFFSET;
        if (Warns)
        {
            float left = ratio * whole;
            hpBar.Color = left >= 1 ? Green : left > 0.6f ? Yellow : left > 0.3f ? Orange : Red;
            shine.Size = shine.Size with { X = life - 12 };
        }
        shine.Enabled = Warns && ratio > 0.1f;
        if (ratio is 0 or 1)
        {
            float step = Delta / Seconds;
            more += Math.Clamp(moreGoal - more, -step, step);
        }
        Fit(overkillBar, ratio is 0 or 1 ? more : 0);
    }

    /// <summary>Sets a bar's length. If there is anything left, it is long enough to be seen.</summary>
    /// <returns>its length in units</returns>
    private float Fit(Sprite bar, float ratio)
    {
        float length = ratio > 0 ? Math.Max(Least, Length * ratio) : 0;
        bar.Enabled = ratio > 0;
        bar.Size = bar.Size with { X = length };
        return length;
    }
}
