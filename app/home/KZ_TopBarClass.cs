namespace Lanterns.App;

/// <summary>The strip with the player's figures. Screens that want the whole height take it away and bring it back.</summary>
public sealed class KZ_TopBarClass : Single<KZ_TopBarClass>
{
    /// <summary>How far up nothing of it is seen.</summary>
    private const float Outside = 190;

    private const float Seconds = 0.2f;

    private float up;

    /// <summary>It comes down from above, unless it is there.</summary>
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

    /// <summary>From wherever the player is to the quests, which stamina is for.</summary>
    public static void ToTown() => instance?.TownButtonClick();

    public void TownButtonClick() => KZ_MainButtonBarClass.To(HomeTarget.Quest);

    public void MenuButtonClick() => KZ_MainButtonBarClass.instance?.OtherButtonClick();

    /// <summary>Its place belongs to the edge of the window, which may be pulled meanwhile.</summary>
    private void MoveUp(float way)
    {
        Node.Y += way - up;
        up = way;
    }
}
