namespace Lanterns.App;

/// <summary>A short demonstration of a fight, with paper ships on sticks. It plays and closes by itself.</summary>
public sealed class KZ_AirshipWarClass : Window<KZ_AirshipWarClass>, IWindow
{
    /// <summary>The life of a ship, and how much a shot of either takes.</summary>
    private const int Whole = 100, OurBlow = -30, TheirBlow = -10;

    private const float ChangeSeconds = 0.5f;

    /// <summary>The life of both ships after each exchange, and the seconds until the next. -1: unchanged.</summary>
    private static readonly (int Enemy, int Airship, float Then)[] Exchanges =
        [(80, 90, 2), (60, -1, 1), (-1, 80, 1), (40, -1, 2), (20, 70, 2), (0, -1, 1)];

    [Child("PanelStart")] private readonly KZ_BossPanel PanelStart = null!;
    [Child("PanelClear")] private readonly KZ_ClearPanel PanelClear = null!;
    [Child("Stage/Airship")] private readonly UIFadeInOut Airship = null!;
    [Child("Stage/Enemy")] private readonly UIFadeInOut Enemy = null!;
    [Child("Stage/AirshipAttack2")] private readonly Node AirshipAttack2 = null!;
    [Child("Stage/EnemyAttack1")] private readonly Node EnemyAttack1 = null!;
    [Child("Stage/AirshipHit")] private readonly Node AirshipHit = null!;
    [Child("Stage/EnemyHit")] private readonly Node EnemyHit = null!;
    [Child("Ours/HPCover")] private readonly Node AirshipHPCover = null!;
    [Child("Ours/HP")] private readonly Text AirshipHP = null!;
    [Child("Theirs/HPCover")] private readonly Node EnemyHPCover = null!;
    [Child("Theirs/HP")] private readonly Text EnemyHP = null!;
    [Child("AirshipHPAdd")] private readonly Text AirshipHPAdd = null!;
    [Child("EnemyHPAdd")] private readonly Text EnemyHPAdd = null!;

    public static string Layout => "AirshipWarLayer";

    protected override bool KeepsBackKey => true;

    public void Show()
    {
        Node.Active = true;
        SetAirshipHp(Whole);
        SetEnemyHp(Whole);
        StartTask(Play());
    }

    public void SetAirshipHp(int hp) => SetHp(AirshipHP, AirshipHPCover, hp);

    public void SetEnemyHp(int hp) => SetHp(EnemyHP, EnemyHPCover, hp);

    /// <summary>Briefly shows lost or regained life.</summary>
    public void AddHp(Text text, int hp)
    {
        text.Color = hp > 0 ? new(0.25f, 1, 0.25f) : hp < 0 ? new(1, 0.25f, 0.25f) : new(1, 0, 1);
        text.Write($"{hp}%");
        text.Node.Active = true;
        StartTask(Hide(text.Node));
    }

    public void SkillButtonClick() => Refuse();

    public void UBAttackButtonClick() => Refuse();

    public void BarrierButtonClick() => Refuse();

    private static void Refuse() => KZ_MessageClass.Show(Game.Current.Texts.Labels["ShipFight/NoPower"]!.In(Game.Current.Texts.Language));

    private static void SetHp(Text text, Node cover, int hp)
    {
        text.Write($"{hp}%");
        cover.Scale = cover.Scale with { X = 1 - (hp / (float)Whole) };
    }

    private static IEnumerator Hide(Node change)
    {
        yield return ChangeSeconds;
        change.Active = false;
    }

    private static void Replay(Node effect)
    {
        effect.Active = false;
        effect.Active = true;
    }

    private IEnumerator Play()
    {
        yield return 0.5f;
        Airship.MoveEffect(-850, -550, 1000, false);
        Enemy.MoveEffect(850, 550, 1000, false);
        yield return 0.5f;
        PanelStart.Show();
        yield return 1.5f;
        foreach ((int enemy, int airship, float then) in Exchanges)
        {
            if (enemy >= 0)
            {
                SetEnemyHp(enemy);
                AddHp(EnemyHPAdd, OurBlow);
                Replay(AirshipAttack2);
                Replay(EnemyHit);
            }
            if (airship >= 0)
            {
                SetAirshipHp(airship);
                AddHp(AirshipHPAdd, TheirBlow);
                Replay(EnemyAttack1);
                Replay(AirshipHit);
            }
            yield return then;
        }
        PanelClear.Show();
        yield return 2f;
        DestroyUI();
    }
}
