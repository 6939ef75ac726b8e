namespace Lanterns.App;

/// <summary>What <see cref="KZ_MainButtonBarClass"/> has to know of one screen.</summary>
internal abstract class HomeScreen
{
    /// <summary>The button of the lower bar that it belongs to.</summary>
    public BarButton Button { get; init; } = BarButton.Home;

    /// <summary>The music that plays there.</summary>
    public string Music { get; init; } = JX_BGMClass.Home;

    /// <summary>It shows much the same icons as the screen before it, so the icon cache is kept.</summary>
    public bool KeepsIcons { get; init; }

    /// <summary>It belongs to a chosen quest: the quests around it, or the steps before it begins.</summary>
    public bool ShowsQuest { get; init; }

    /// <summary>
    /// What its button does, if it can't simply open the screen. Must end by calling <see cref="KZ_MainButtonBarClass.Open"/>.
    /// </summary>
    public Action? Opener { get; init; }

    /// <summary>Asks for large pictures that its layout doesn't name: they are unpacked while the last screen leaves.</summary>
    public Action? ExpectMore { get; init; }

    /// <summary>Whether its button shows a dot for something new. Asked again and again while the button is visible.</summary>
    public Func<bool>? HasNews { get; init; }

    /// <summary>Prepares what the usual way there would have prepared, for <c>./play --screen</c>.</summary>
    public Func<IEnumerator>? Prepare { get; init; }

    /// <summary>The sample account with which <c>./play --screen</c> opens it: a file in "content/samples".</summary>
    public string Account { get; init; } = "crew";

    public abstract bool IsOpen { get; }

    /// <summary>Unpacks its pictures, as it will soon be needed.</summary>
    public abstract void Expect();

    public abstract void Create();

    public abstract void Show();

    public abstract void Hide();

    public abstract void Destroy();
}

/// <param name="show">how to show it; <c>Show()</c> when left out</param>
internal sealed class HomeScreen<T>(Action<T>? show = null) : HomeScreen
    where T : FeatureScreen<T>, IWindow
{
    public override bool IsOpen => FeatureScreen<T>.instance != null;

    public override void Expect()
    {
        FeatureScreen<T>.Expect();
        ExpectMore?.Invoke();
    }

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
