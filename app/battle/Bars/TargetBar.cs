namespace Lanterns.App;

/// <summary>The life of one enemy: the chosen target, or else the last one that was hit.</summary>
public sealed class TargetBar : BattlePart
{
    public const float HP_BAR_SIZE = 742;

    /// <summary>Seconds until the bar has reached its new length, and until the lost part shrinks.</summary>
    private const float HP_UPDATE_TOTAL_TIME = 0.5f, HP_WAIT_TOTAL_TIME_2 = 1.5f;

    /// <summary>Seconds until a defeated enemy's bar is empty, and how long it then shows the overkill.</summary>
    private const float HP_UPDATE_SPEED_UP_TIME = 0.3f, OverkillSeconds = 1.5f;

    /// <summary>
    /// The least time between two enemies. When many are hit at once, it stays with the first, or no name could be read.
    /// </summary>
    private const float Steady = 0.4f;

    [Child("Life")] private readonly LifeBar life = null!;
    [Child("Name")] private readonly Text enemyName = null!;
    [Child("Element")] private readonly Sprite element = null!;
    [Child("Treasure")] private readonly Node treasure = null!;
    [Child("Strike")] private readonly Node strike = null!;

    private KZ_BattleCharacterClass? watched;
    private bool isGolden;
    private float unchanged = Steady, overkillTime = OverkillSeconds;

    /// <summary>Hides it while something else needs its place.</summary>
    public bool ShrinksWhenPressed { set => Node.Scale = value ? Vector3.Zero : Vector3.One; }

    /// <summary>Shows that an enemy's life has changed.</summary>
    /// <param name="lastOverkill">the overkill damage before this hit</param>
    /// <param name="maxOverkill">the overkill damage that opens its chest</param>
    public void SetTargetHPBar(KZ_BattleCharacterClass enemy, int lastHP, int maxHP, int lastOverkill, int maxOverkill)
    {
        if (enemy != watched && unchanged < Steady)
        {
            return;
        }
        if (enemy != watched)
        {
            // Starts from this enemy's life, not from what the bar showed of another.
            life.SetHP(lastHP, maxHP);
            life.Arrive();
            isGolden = false;
        }
        (watched, unchanged) = (enemy, 0);
        bool lives = enemy.HP > 0;
        (life.Seconds, life.Waits) = lives ? (HP_UPDATE_TOTAL_TIME, HP_WAIT_TOTAL_TIME_2) : (HP_UPDATE_SPEED_UP_TIME, 0);
        life.SetHP(enemy.HP, enemy.MaxHP, enemy.barrier);
        UpdateHPBarTarget(enemy);
        strike.Active = !lives && enemy.HaveOverkillDrop();
        if (strike.Active || (!lives && isGolden))
        {
            // Even the hit that opens the chest fills the golden bar visibly.
            (isGolden, overkillTime) = (true, 0);
            life.ShowMore(ShareOf(lastOverkill, maxOverkill), ShareOf(enemy.curOverkill, maxOverkill));
        }
    }

    /// <summary>Shows an enemy at once, without an animation; null hides the bar.</summary>
    public void SetHPBarDirectly(KZ_BattleCharacterClass? enemy)
    {
        (watched, unchanged, overkillTime) = (enemy, Steady, OverkillSeconds);
        life.SetHP(enemy?.HP ?? 0, enemy?.MaxHP ?? 0, enemy?.barrier ?? 0);
        life.Arrive();
        isGolden = strike.Active = false;
        UpdateHPBarTarget(enemy);
    }

    protected override void OnFrame()
    {
        overkillTime += Delta;
        unchanged += Delta;
        // After that, a fallen enemy's bar disappears.
        isGolden &= overkillTime < OverkillSeconds;
        strike.Active &= isGolden;
        Node.Active = life.IsSeen || isGolden;
    }

    private static float ShareOf(int overkill, int max) => max < 1 ? 1 : Math.Min(1, (float)overkill / max);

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
