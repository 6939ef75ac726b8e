namespace Lanterns.App;

internal sealed class BattleFeature : Feature
{
    public override IEnumerable<IGameTable> BattleTables =>
    [
        KZ_ActionTable.Instance, KZ_EnemyTable.Instance, KZ_AbilityTable.Instance, KZ_BattleBodyEffectTable.Instance,
        KZ_RaidEventTableClass.Instance,
    ];
}
