namespace Lanterns.App;

/// <summary>
/// Somebody's life, with the barrier behind it. It slides to what is left; what a blow took stays pale for a while and then
/// follows. A scale of "-1,1" lets it grow to the left.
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
    [Child("More")] private readonly Sprite moreBar = null!;

    private float from = 1, to = 1, time, lost, barrierRatio, whole = 1, more, moreGoal;

    /// <summary>Of a full one, in units.</summary>
    public float Length { get; set; } = 292;

    /// <summary>In which it slides to what is left.</summary>
    public float Seconds { get; set; } = 0.5f;

    /// <summary>Until what was lost follows.</summary>
    public float Waits { get; set; } = 0.5f;

    /// <summary>In which the loss of a whole bar would follow.</summary>
    public float LostSeconds { get; set; } = 0.8f;

    /// <summary>Its colour tells from far away how much is left.</summary>
    public bool Warns { get; set; }

    /// <summary>There is life, or what was just lost.</summary>
    public bool IsSeen => lost > 0;

    /// <summary>What it shows now.</summary>
    private float Ratio => float.Lerp(from, to, Math.Min(1, time / Seconds));

    /// <summary>
    /// A barrier makes the whole longer, once life and barrier together are more than fits. Life beyond the most is golden.
    /// </summary>
    public void SetHP(int HP, int MaxHP, int barrier = 0)
    {
        float total = Math.Max(Math.Max(0, HP) + Math.Max(0, barrier), MaxHP), before = to;
        float now = Ratio;
        (to, barrierRatio) = total < 1 ? default : (Math.Max(0, HP) / total, Math.Max(0, barrier) / total);
        whole = MaxHP < 1 ? 0 : total / MaxHP;
        if (to != before)
        {
            // The next of several blows doesn't wait for the last one's way.
            (from, time, lost) = (Math.Min(now, before), 0, Math.Max(lost, now));
        }
        moreGoal = MaxHP < 1 ? 0 : Math.Clamp(((float)HP / MaxHP) - 1, 0, 1);
    }

    /// <summary>What goes beyond the end grows golden over the bar, once that has arrived at it.</summary>
    /// <param name="before">how much there was, as a share of the bar</param>
    public void ShowMore(float before, float now) => (more, moreGoal) = (before, now);

    /// <summary>Shows it without the way there.</summary>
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
        Fit(moreBar, ratio is 0 or 1 ? more : 0);
    }

    /// <summary>As long as there is any, it can be seen.</summary>
    /// <returns>how long it is</returns>
    private float Fit(Sprite bar, float ratio)
    {
        float length = ratio > 0 ? Math.Max(Least, Length * ratio) : 0;
        bar.Enabled = ratio > 0;
        bar.Size = bar.Size with { X = length };
        return length;
    }
}
