namespace Lanterns.App;

/// <summary>The life of one enemy: whom the player has chosen, or who was struck last.</summary>
public sealed class TargetBar : BattlePart
{
    public const float HP_BAR_SIZE = 742;

    /// <summary>Seconds until the bar has followed a blow, and until the part that was lost follows it.</summary>
    private const float HP_UPDATE_TOTAL_TIME = 0.5f, HP_WAIT_TOTAL_TIME_2 = 1.5f;

    /// <summary>Seconds in which the bar of somebody defeated empties, and how long it shows then how much more they took.</summary>
    private const float HP_UPDATE_SPEED_UP_TIME = 0.3f, OverkillSeconds = 1.5f;

    /// <summary>A blow on many leaves it with the first of them: names that change faster than this can't be read.</summary>
    private const float Steady = 0.4f;

    [Child("Life")] private readonly LifeBar life = null!;
    [Child("Name")] private readonly Text enemyName = null!;
    [Child("Element")] private readonly Sprite element = null!;
    [Child("Treasure")] private readonly Node treasure = null!;
    [Child("Strike")] private readonly Node strike = null!;

    private KZ_BattleCharacterClass? watched;
    private bool isGolden;
    private float unchanged = Steady, overkillTime = OverkillSeconds;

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
        if (enemy != watched)
        {
            // What another has lost isn't this one's loss.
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
            // The blow that opens the chest is still seen to fill it.
            (isGolden, overkillTime) = (true, 0);
            life.ShowMore(ShareOf(lastOverkill, maxOverkill), ShareOf(enemy.curOverkill, maxOverkill));
        }
    }

    /// <summary>Turns to an enemy at once; null for none.</summary>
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
        // Nothing is left to tell about who has fallen.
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
