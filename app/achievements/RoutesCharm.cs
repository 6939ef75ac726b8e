namespace Lanterns.App;

/// <summary>The shortcut to the routes. It hangs at home while one of them is open.</summary>
public sealed class RoutesCharm : ShownBy
{
    public override bool IsShown => KZ_TicTacToaClass.HasPage;

    protected override void OnCreated() => Get<Button>()!.Clicked = static () => KZ_TicTacToaClass.CreateUI()?.Show();
}
