namespace Lanterns.App;

/// <summary>The scene after a fight. What the fight alone needed is given back before the first page opens.</summary>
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
