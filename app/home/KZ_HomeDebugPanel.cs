namespace Lanterns.App;

/// <summary>For testers: sets how fast time goes. Only shown to accounts that may see it.</summary>
public sealed class KZ_HomeDebugPanel : Component
{
    private const float Fastest = 10;

    [Child("Speed")] private readonly Slider speed = null!;

    protected override void OnStart()
    {
        Node.Active = KZ_GlobalData.Instance.isShowBattleDebugPanel;
        speed.Value = (Game.Clock.Scale - 1) / (Fastest - 1);
    }

    private void ChangeSpeed() => Game.Clock.Scale = 1 + speed.Value * (Fastest - 1);
}
