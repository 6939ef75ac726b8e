namespace Lanterns.App;

/// <content>Dark layers over the whole screen or a part of it, from which screens come.</content>
public sealed partial class KZ_MainButtonBarClass
{
    /// <summary>Covers everything until the last of those has let go who want it dark.</summary>
    public Hold FullScreenBlackBG(object owner) => CurtainOf("FullScreen").Close(owner);

    /// <summary>Home is the one screen that always has the top bar, whoever has taken it away.</summary>
    internal void ShowHome(KZ_MainInfoClass screen)
    {
        if (KZ_TopBarClass.instance is { Node.Active: false } bar)
        {
            bar.Show();
        }
        screen.Show();
        CurtainOf("ContentArea").Reveal();
    }

    private Curtain CurtainOf(string layer) => Game.World.Find("FullScreenOverLay")!.Find<Curtain>(layer)!;
}
