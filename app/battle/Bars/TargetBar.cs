namespace Lanterns.App;

/// <summary>The life of one enemy: whom the player has chosen, or who was struck last.</summary>
public sealed class TargetBar : BattlePart
{
    public const float HP_BAR_SIZE = 742, BARRIER_BAR_X_OFFSET = 1;

    /// <summary>Seconds until the bar has followed a blow, until the part that was lost follows it, and in which that goes.</summary>
    private const float HP_UPDATE_TOTAL_TIME = 0.5f, HP_WAIT_TOTAL_TIME_2 = 1.5f, LostSeconds = 0.3f;

    /// <summary>Seconds in which the bar of somebody defeated empties, and how long it shows then how much more they took.</summary>
    private const float HP_UPDATE_SPEED_UP_TIME = 0.3f, OverkillSeconds = 1.5f;

    /// <summary>A blow on many leaves it with the first of them: names that change faster than this can't be read.</summary>
    private const float Steady = 0.4f;

    [Child("HP color")] private readonly Sprite bar = null!;
    [Child("HP color2")] private readonly Sprite lost = null!;
    [Child("HP barrier")] private readonly Sprite barrierBar = null!;
    [Child("Overkill")] private readonly Sprite overkillBar = null!;
    [Child("Name")] private readonly Text enemyName = null!;
    [Child("Element")] private readonly Sprite element = null!;
    [Child("Treasure")] private readonly Node treasure = null!;

    private KZ_BattleCharacterClass? watched;
    private float unchanged = Steady;
    private float from, to, time = HP_UPDATE_TOTAL_TIME, lostRatio, waited, barrierRatio;
    private float overkillFrom, overkillTo, overkillTime = OverkillSeconds;

    /// <summary>Something else needs its place for a moment.</summary>
    public bool GivesWay { set => Node.Scale = value ? Vector3.Zero : Vector3.One; }

    /// <summary>An enemy's life has changed.</summary>
    /// <param name="lastOverkill">what it had taken beyond its death before</param>
    /// <param name="maxOverkill">what opens its chest</param>
    public void SetTargetHPBar(KZ_BattleCharacterClass enemy, int lastHP, int maxHP, int lastOverkill, int maxOverkill)
    {
        if (enemy != watched && unchanged < Steady)
        {
            return;
        }
        (float ratio, float barrier) = RatiosOf(enemy);
        float before = maxHP > 0 ? (float)lastHP / maxHP : 0;
        if (enemy != watched)
        {
            // What another has lost isn't this one's loss.
            from = to = lostRatio = before;
        }
        (watched, unchanged) = (enemy, 0);
        if (ratio != to)
        {
            from = Math.Max(to, before);
            (to, time, waited) = (ratio, 0, 0);
            lostRatio = Math.Max(lostRatio, from);
        }
        barrierRatio = barrier;
        UpdateHPBarTarget(enemy);
        overkillTime = OverkillSeconds;
        if (ratio <= 0)
        {
            (overkillFrom, overkillTo) = (ShareOf(lastOverkill, maxOverkill), ShareOf(enemy.curOverkill, maxOverkill));
            (overkillTime, waited) = (0, HP_WAIT_TOTAL_TIME_2);
        }
    }

    /// <summary>Turns to an enemy at once; null for none.</summary>
    public void SetHPBarDirectly(KZ_BattleCharacterClass? enemy)
    {
        (float ratio, barrierRatio) = enemy == null ? default : RatiosOf(enemy);
        (from, to, lostRatio, time, waited) = (ratio, ratio, ratio, HP_UPDATE_TOTAL_TIME, 0);
        (watched, unchanged) = (enemy, Steady);
        overkillTime = OverkillSeconds;
        UpdateHPBarTarget(enemy);
    }

    protected override void OnFrame()
    {
        time = Math.Min(time + Delta, HP_UPDATE_TOTAL_TIME);
        waited += Delta;
        overkillTime += Delta;
        unchanged += Delta;
        if (waited >= HP_WAIT_TOTAL_TIME_2)
        {
            lostRatio = Math.Max(to, lostRatio - (Delta / LostSeconds));
            // Nothing is left to tell about who has fallen.
            Node.Active = lostRatio > 0 || overkillTime < OverkillSeconds;
        }
        float ratio = float.Lerp(from, to, Math.Min(1, time / (to > 0 ? HP_UPDATE_TOTAL_TIME : HP_UPDATE_SPEED_UP_TIME)));
        Show(overkillBar, ratio > 0 || overkillTime >= OverkillSeconds ? 0
            : float.Lerp(overkillFrom, overkillTo, Math.Min(1, overkillTime / HP_UPDATE_TOTAL_TIME)));
        Show(bar, ratio);
        Show(lost, lostRatio);
        Show(barrierBar, barrierRatio);
        barrierBar.Node.X = bar.Node.X + (ratio * HP_BAR_SIZE) + BARRIER_BAR_X_OFFSET;
    }

    private static (float Life, float Barrier) RatiosOf(KZ_BattleCharacterClass one)
    {
        float total = Math.Max(one.HP + Math.Max(0, one.barrier), one.MaxHP);
        return total < 1 ? default : (one.HP / total, Math.Max(0, one.barrier) / total);
    }

    private static float ShareOf(int overkill, int max) => max < 1 ? 1 : Math.Min(1, (float)overkill / max);

    private static void Show(Sprite bar, float ratio)
    {
        bar.Enabled = ratio > 0;
        bar.Size = bar.Size with { X = HP_BAR_SIZE * ratio };
    }

    private void UpdateHPBarTarget(KZ_BattleCharacterClass? enemy)
    {
        Node.Active = enemy != null;
        if (enemy != null)
        {
            enemyName.Id = ST.CHAR_NAME + enemy.charID;
            element.Picture = Game.Layouts.PictureOf(KZ_Define.ElementSpriteName[(int)enemy.element1]);
            treasure.Active = enemy.HaveOverkillDrop();
        }
    }
}
