namespace Lanterns.App;

/// <content>The dark layer over the whole screen, and how home comes.</content>
public sealed partial class KZ_MainButtonBarClass
{
    /// <summary>Covers everything until the last of those has let go who want it dark.</summary>
    public Hold FullScreenBlackBG(object owner) =>
        Game.World.Find("FullScreenOverLay")!.Find<Curtain>("FullScreen")!.Close(owner);

    /// <summary>Home is the one screen that always has the top bar, whoever has taken it away.</summary>
    internal void ShowHome(KZ_MainInfoClass screen)
    {
        if (KZ_TopBarClass.instance is { Node.Active: false } bar)
        {
            bar.Show();
        }
        screen.Show();
    }
}
