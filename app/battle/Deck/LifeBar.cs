namespace Lanterns.App;

/// <summary>
/// Somebody's life, with the barrier behind it. It slides to what is left, and what a blow took stays pale until it has arrived.
/// </summary>
public sealed class LifeBar : Component
{
    public const float HP_UPDATE_TOTAL_TIME = 0.5f, BARRIER_BAR_X_OFFSET = 1;

    /// <summary>In which a whole bar would go pale and vanish.</summary>
    private const float LostSeconds = 0.8f;

    private static readonly Color
        Green = Color.Parse("#82F269"), Yellow = Color.Parse("#FFE329"),
        Orange = Color.Parse("#FF9629"), Red = Color.Parse("#E42C18");

    [Child("HP color")] private readonly Sprite hpBar = null!;
    [Child("HP shine")] private readonly Sprite shine = null!;
    [Child("HP lost")] private readonly Sprite lostBar = null!;
    [Child("HP color barrier")] private readonly Sprite barrierBar = null!;

    private float from = 1, to = 1, time = HP_UPDATE_TOTAL_TIME, lost, whole = 1, barrierRatio;

    /// <summary>Of a full one, in units.</summary>
    public float Length { get; set; } = 292;

    /// <summary>What it shows now.</summary>
    private float Ratio => barrierRatio > 0 ? to : float.Lerp(from, to, time / HP_UPDATE_TOTAL_TIME);

    /// <summary>A barrier makes the whole longer, once life and barrier together are more than fits.</summary>
    public void SetHP(int HP, int MaxHP, int barrier)
    {
        float total = Math.Max(HP + Math.Max(0, barrier), MaxHP);
        (from, time) = (Ratio, 0);
        (to, barrierRatio) = total < 1 ? default : (Math.Max(0, HP) / total, Math.Max(0, barrier) / total);
        whole = MaxHP < 1 ? 0 : (float)HP / MaxHP;
    }

    /// <summary>Shows it without the way there.</summary>
    public void Arrive()
    {
        (from, time, lost) = (to, HP_UPDATE_TOTAL_TIME, 0);
        Show();
    }

    protected override void OnFrame()
    {
        time = Math.Min(time + Delta, HP_UPDATE_TOTAL_TIME);
        Show();
    }

    private void Show()
    {
        float ratio = Ratio;
        lost = Math.Max(ratio, time < HP_UPDATE_TOTAL_TIME ? Math.Max(lost, from) : lost - (Delta / LostSeconds));
        float shown = barrierRatio > 0 ? whole : ratio;
        hpBar.Color = shown >= 1 ? Green : shown > 0.6f ? Yellow : shown > KZ_BattleButtonClass.DYING_HP ? Orange : Red;
        Fit(hpBar, ratio);
        Fit(lostBar, lost > ratio ? lost : 0);
        Fit(barrierBar, barrierRatio);
        barrierBar.Node.X = hpBar.Node.X + (Length * ratio) + BARRIER_BAR_X_OFFSET;
        shine.Enabled = ratio > 0.1f;
        shine.Size = shine.Size with { X = (Length * ratio) - 12 };
    }

    private void Fit(Sprite bar, float ratio)
    {
        bar.Enabled = ratio > 0;
        bar.Size = bar.Size with { X = Length * ratio };
    }
}
