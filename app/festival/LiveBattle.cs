namespace Lanterns.App;

/// <summary>At a festival, a fight starts when the visitor presses a button. The staff can end it for the next visitor.</summary>
public sealed class LiveBattle : BattlePart
{
    [Child("StartButton")] private readonly Node start = null!;

    public void LiveBattleStartClick() => Battle.WaitsForStart = start.Active = false;

    /// <summary>Ends the fight without telling the server.</summary>
    public void HandleKZProjectLiveBattleFail()
    {
        Game.Input.Lock(this);
        BattleField.DeleteSnapshot();
        Game.World.LoadScene(KZ_MessageDialogClass.TitleScene);
    }

    protected override void OnStart()
    {
        if (Node.GetAbove<KZ_BattleMainClass>() is { } battle)
        {
            battle.WaitsForStart = true;
        }
    }
}
