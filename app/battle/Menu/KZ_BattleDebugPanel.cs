namespace Lanterns.App;

/// <summary>For testing fights: changes the game's speed, heals, charges skills, ends a wave. Only some accounts see it.</summary>
public sealed class KZ_BattleDebugPanel : BattlePart
{
    private const float Fastest = 10;

    [Child("Speed")] private readonly Slider speed = null!;
    [Child("Life")] private readonly Slider life = null!;
    [Child("Percent")] private readonly Text percent = null!;

    /// <summary>From 1 to 100.</summary>
    private int EnemyHPPercent => 1 + (int)(life.Value * 99);

    protected override void OnStart()
    {
        // It is also visible when its layout is opened alone.
        Node.Active = KZ_GlobalData.instance is not { isShowBattleDebugPanel: false };
        speed.Value = (Game.Clock.Scale - 1) / (Fastest - 1);
        life.Value = 1;
        ChangeLife();
    }

    /// <summary>Other scenes run at normal speed.</summary>
    protected override void OnDestroyed() => Game.Clock.Scale = 1;

    private void ChangeSpeed() => Game.Clock.Scale = 1 + (speed.Value * (Fastest - 1));

    private void PlayerHPFull() => Battle.DebugSetHPFull();

    private void PlayerSPFull() => Battle.DebugSetSPFull();

    private void PlayerCharge() => Battle.DebugSetPlayerCharge();

    private void PlayerDying() => Battle.DebugSetPlayerDying();

    private void EnemyDead() => Battle.DebugSetEnemyDead();

    private void EnemyHPFull() => Battle.DebugSetEnemyHPPercentage(100);

    private void EnemyHP() => Battle.DebugSetEnemyHPPercentage(EnemyHPPercent);

    private void ReadEffects() => Battle.EditorClearEffect();

    private void ChangeLife() => percent.Write($"HP {EnemyHPPercent}%");
}
