namespace Lanterns.App;

/// <content>Once more, or back.</content>
public sealed partial class KZ_GachaEffectClass
{
    /// <summary>The same again; fewer, if the player can't pay for so many.</summary>
    public void GachaContinueClick()
    {
        KZ_GachaInfo info = order.Info;
        if (info.type == 0)
        {
            KZ_Log.Error("no lanterns to light again");
            return;
        }
        int count = order.Count == 1 ? 1 : Math.Min(order.Count, LanternPrice.ManyOf(info));
        if (LanternPrice.CurrencyOf(info, order.UseTicket).Suffices(LanternPrice.Of(info, count, order.UseTicket)))
        {
            StartTask(Again(new(info.type, count, order.UseTicket)));
        }
    }

    public void GachaExitClick()
    {
        ContinueButton.Active = ExitButton.Active = false;
        StartTask(ExitGacha());
    }

    private IEnumerator Again(LanternOrder next)
    {
        yield return next.Run(Node, static () => { });
        if (next.People.Count > 0)
        {
            Show(next);
        }
    }

    private IEnumerator ExitGacha()
    {
        StopInput();
        using (KZ_MainButtonBarClass.instance?.FullScreenBlackBG(this))
        {
            yield return Step1BlackScreen;
            ShowBars();
            KZ_GachaMainExClass.instance?.ShowFromEffect();
            DestroyUI();
        }
    }
}
