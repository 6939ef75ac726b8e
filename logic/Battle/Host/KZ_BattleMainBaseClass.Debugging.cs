namespace Lanterns.Logic;

/// <content>
/// Cheats for testing. The parameter "targetMap" has a bit for each slot. Most of them only work while the debug panel is
/// enabled.
/// </content>
public abstract partial class KZ_BattleMainBaseClass
{
    private const int AllSlots = (1 << KZ_BattleDefine.MAX_BATTLE_SLOT) - 1;

    /// <summary>The HP of nearly dead characters, in percent.</summary>
    private const float Dying = 10;

    /// <summary>The tutorial uses this too, so it always works.</summary>
    public void DebugSetSPFull(int targetMap = AllSlots) =>
        Chosen(KZ_Side.PLAYER_SIDE, targetMap).FindAll(static one => one.CanAddSP()).ForEach(static one => one.FillSP());

    public void DebugSetHPFull(int targetMap = AllSlots)
    {
        if (KZ_GlobalData.Instance.isShowBattleDebugPanel)
        {
            Chosen(KZ_Side.PLAYER_SIDE, targetMap).ForEach(static one => one.AddHP(9999));
        }
    }

    public void DebugSetEnemyDead(int targetMap = AllSlots)
    {
        if (KZ_GlobalData.Instance.isShowBattleDebugPanel)
        {
            Chosen(KZ_Side.ENEMY_SIDE, targetMap).ForEach(static one =>
                one.Damage(one, 9999999, isCritical: false, isKiller: false, isDestroyBarrier: false, one.originalPos));
        }
    }

    public void DebugSetPlayerCharge(int targetMap = AllSlots)
    {
        if (KZ_GlobalData.Instance.isShowBattleDebugPanel)
        {
            Chosen(KZ_Side.PLAYER_SIDE, targetMap).FindAll(static one => one.CanInputAction()).ForEach(static one => one.Charge());
        }
    }

    public void DebugSetPlayerDying(int targetMap = AllSlots) => SetPercentage(KZ_Side.PLAYER_SIDE, Dying, targetMap);

    public void DebugSetEnemyHPPercentage(float percentage, int targetMap = AllSlots) =>
        SetPercentage(KZ_Side.ENEMY_SIDE, percentage, targetMap);

    private void SetPercentage(KZ_Side side, float percentage, int targetMap)
    {
        if (KZ_GlobalData.Instance.isShowBattleDebugPanel)
        {
            Chosen(side, targetMap).FindAll(static one => one.NotDead()).ForEach(one => one.SetHPPercentage(percentage));
        }
    }

    private List<KZ_BattleCharacterClass> Chosen(KZ_Side side, int targetMap) =>
        [.. Enumerable.Range(0, KZ_BattleDefine.MAX_BATTLE_SLOT)
            .Where(slot => (targetMap >> slot & 1) != 0)
            .Select(slot => GetCharObject((int)side, slot)?.Get<KZ_BattleCharacterClass>())
            .OfType<KZ_BattleCharacterClass>()];
}
