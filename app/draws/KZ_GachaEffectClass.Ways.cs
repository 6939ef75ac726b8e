namespace Lanterns.App;

/// <content>Lighting the same lanterns again, and leaving.</content>
public sealed partial class KZ_GachaEffectClass
{
    /// <summary>By the older rules, stones and tickets always light this type when the player goes on.</summary>
    private const int UsualLanterns = 1;

    /// <summary>Lights as many lanterns as before, or as many as the player can still pay for.</summary>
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
