namespace Lanterns.App;

/// <summary>One of two screens, depending on the server's switches.</summary>
internal sealed class EitherScreen(Func<bool> isFirst, HomeScreen first, HomeScreen second) : HomeScreen
{
    public override bool IsOpen => Chosen.IsOpen;

    private HomeScreen Chosen => isFirst() ? first : second;

    public override void Expect() => Chosen.Expect();

    public override void Create() => Chosen.Create();

    public override void Show() => Chosen.Show();

    public override void Hide() => Chosen.Hide();

    public override void Destroy() => Chosen.Destroy();
}
