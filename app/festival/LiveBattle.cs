namespace Lanterns.App;

/// <summary>A fight at a festival begins when its visitor says so. Whoever looks after the machine can end it for the next one.</summary>
public sealed class LiveBattle : BattlePart
{
    [Child("StartButton")] private readonly Node start = null!;

    public void LiveBattleStartClick() => Battle.WaitsForStart = start.Active = false;

    /// <summary>The server needs no word of it.</summary>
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
