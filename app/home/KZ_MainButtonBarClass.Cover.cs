namespace Lanterns.App;

/// <content>The dark layer over the whole screen, and how home comes.</content>
public sealed partial class KZ_MainButtonBarClass
{
    /// <summary>Keeps everything covered until the last holder lets go.</summary>
    public Hold FullScreenBlackBG(object owner) =>
        Game.World.Find("FullScreenOverLay")!.Find<Curtain>("FullScreen")!.Close(owner);

    /// <summary>Home always has the top bar, even if the last screen had hidden it.</summary>
    internal void ShowHome(KZ_MainInfoClass screen)
    {
        if (KZ_TopBarClass.instance is { Node.Active: false } bar)
        {
            bar.Show();
        }
        screen.Show();
    }
}
