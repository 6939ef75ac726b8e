namespace Lanterns.App;

/// <summary>The shortcut to the routes. It hangs at home while one of them is open, with a dot while a cover waits to be lifted.</summary>
public sealed class RoutesCharm : ShownBy
{
    public override bool IsShown => KZ_TicTacToaClass.HasPage;

    protected override void OnCreated() => Get<Button>()!.Clicked = static () => KZ_TicTacToaClass.CreateUI()?.Show();

    protected override void OnEnabled() => StartTask(LeadsTo.Follow(static () => KZ_TicTacToaClass.HasNews, Node.Find(LeadsTo.Dot)!));
}
