namespace Lanterns.App;

/// <summary>How the switcher handles one screen.</summary>
internal abstract class HomeScreen
{
    /// <summary>The button of the lower bar that it belongs to.</summary>
    public HomeRoom Room { get; init; } = HomeRoom.Home;

    /// <summary>It shows the same icons as the screen before, so they are kept.</summary>
    public bool KeepsIcons { get; init; }

    public abstract bool IsOpen { get; }

    public abstract void Create();

    public abstract void Show();

    public abstract void Hide();

    public abstract void Destroy();
}

/// <param name="show">how it is shown, where that isn't plainly its <c>Show()</c></param>
internal sealed class HomeScreen<T>(Action<T>? show = null) : HomeScreen
    where T : FeatureScreen<T>, IWindow
{
    public override bool IsOpen => FeatureScreen<T>.instance != null;

    public override void Create() => FeatureScreen<T>.CreateUI();

    public override void Show()
    {
        if (FeatureScreen<T>.instance is not { } screen)
        {
            return;
        }
        if (show == null)
        {
            screen.Show();
        }
        else
        {
            show(screen);
        }
    }

    public override void Hide() => FeatureScreen<T>.instance?.Hide();

    public override void Destroy() => FeatureScreen<T>.DestroyUI();
}
