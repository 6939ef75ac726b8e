namespace Lanterns.App;

/// <summary>The strip with the player's figures. Screens that need the whole height hide it and bring it back.</summary>
public sealed class KZ_TopBarClass : Single<KZ_TopBarClass>
{
    /// <summary>Far enough up to be out of sight.</summary>
    private const float Outside = 190;

    private const float Seconds = 0.2f;

    private float up;

    /// <summary>Slides it in from above, unless it is shown already.</summary>
    public void Show()
    {
        if (!Node.Active)
        {
            Node.Active = true;
            MoveUp(Outside);
            Game.Tweens.Add(this, Seconds, done => MoveUp(Outside * (1 - done)));
        }
    }

    public void Hide()
    {
        Game.Stage.SlideOut(Node, new(0, Outside));
        Game.Tweens.Stop(this);
        MoveUp(0);
        Node.Active = false;
    }

    /// <summary>Opens the quests, from any screen.</summary>
    public static void ToTown() => instance?.TownButtonClick();

    public void TownButtonClick() => KZ_MainButtonBarClass.To(HomeTarget.Quest);

    public void MenuButtonClick() => KZ_MainButtonBarClass.instance?.OtherButtonClick();

    /// <summary>Moves it relative to its place, which changes when the window is resized meanwhile.</summary>
    private void MoveUp(float way)
    {
        Node.Y += way - up;
        up = way;
    }
}
