namespace Lanterns.App;

/// <summary>The scene after a fight. It first releases what only the fight needed.</summary>
public sealed class KZ_BattleResultMainClass : Component
{
    [Child("Result")] private readonly KZ_BattleResultClass battleResultUI = null!;

    protected override void OnStart()
    {
        Game.Assets.ReleaseUnused();
        KZ_ConnectingMsgClass.CreateUI();
        battleResultUI.Show();
    }
}
