namespace Lanterns.App;

/// <summary>How the switcher handles one screen.</summary>
internal abstract class HomeScreen
{
    /// <summary>The button of the lower bar that it belongs to.</summary>
    public HomeRoom Room { get; init; } = HomeRoom.Home;

    /// <summary>What is heard there.</summary>
    public string Music { get; init; } = JX_BGMClass.Home;

    /// <summary>It shows the same icons as the screen before, so they are kept.</summary>
    public bool KeepsIcons { get; init; }

    /// <summary>It shows the quests around the one that the player has chosen, or the way into it.</summary>
    public bool ShowsQuest { get; init; }

    /// <summary>What a button to it does, if something comes first; it then leads on by <see cref="KZ_MainButtonBarClass.Open"/>.</summary>
    public Action? Way { get; init; }

    /// <summary>There is something new behind its button, which shows a dot then. Asked all the time while the button is seen.</summary>
    public Func<bool>? HasNews { get; init; }

    /// <summary>For whoever goes the short way there: makes what the way through the game would have brought.</summary>
    public Func<IEnumerator>? Prepare { get; init; }

    /// <summary>The sample account with which <c>./play --screen</c> opens it: a file in "content/samples".</summary>
    public string Account { get; init; } = "crew";

    public abstract bool IsOpen { get; }

    /// <summary>It will soon be made.</summary>
    public abstract void Expect();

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

    public override void Expect() => FeatureScreen<T>.Expect();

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
