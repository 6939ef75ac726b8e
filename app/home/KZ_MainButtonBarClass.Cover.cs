namespace Lanterns.App;

/// <content>Black layers over the whole screen or a part of it, from which screens fade in.</content>
public sealed partial class KZ_MainButtonBarClass
{
    public void FullScreenBlackBG() => StartTask(BlackScreen("FullScreen"));

    public void FullScreenBlackBGHide() => StartTask(BlackScreenHide("FullScreen"));

    /// <summary>Home is the one screen that always has the top bar, whoever has taken it away.</summary>
    internal void ShowHome(KZ_MainInfoClass screen)
    {
        if (KZ_TopBarClass.instance is { Node.Active: false } bar)
        {
            bar.Show();
        }
        screen.Show();
        StartTask(BlackScreenHide("ContentArea"));
    }

    private IEnumerator BlackScreen(string layer)
    {
        UIEffectColor fader = Fader(layer);
        fader.FadeIn(0.2f);
        yield return fader.LifeTime;
    }

    private IEnumerator BlackScreenHide(string layer)
    {
        UIEffectColor fader = Fader(layer);
        fader.FadeOut(0.5f);
        yield return fader.LifeTime;
        fader.Node.Parent!.Active = false;
    }

    private UIEffectColor Fader(string layer)
    {
        Node node = Game.World.Find("FullScreenOverLay")!.Find(layer)!;
        node.Active = true;
        return node.Find<UIEffectColor>("ButtonGraphic")!;
    }
}
