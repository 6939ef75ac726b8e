namespace Lanterns.App;

/// <content>Once more, or back.</content>
public sealed partial class KZ_GachaEffectClass
{
    /// <summary>What magic stones and tickets light once more by the older rules, whichever they were before.</summary>
    private const int UsualLanterns = 1;

    /// <summary>The same again; fewer, if the player can't pay for so many.</summary>
    public void GachaContinueClick()
    {
        KZ_GachaInfo info = order.Info;
        bool useTicket = order.UseTicket;
        if (!KZ_GlobalData.Instance.newGachaEnabled && !info.useFriendPoint)
        {
            useTicket |= info.exTicketID > 0;
            info = KZ_GachaList.Instance.Find(UsualLanterns);
        }
        if (info.type == 0)
        {
            KZ_Log.Error("no lanterns to light again");
            return;
        }
        int count = order.Count == 1 ? 1 : Math.Min(order.Count, LanternPrice.ManyOf(info));
        if (LanternPrice.CurrencyOf(info, useTicket).Suffices(LanternPrice.Of(info, count, useTicket)))
        {
            StartTask(Again(new(info.type, count, useTicket)));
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
        if (KZ_TutorialClass.IsTutorial())
        {
            KZ_MainButtonBarClass.ToHome();
        }
    }
}
