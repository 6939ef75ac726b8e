namespace Lanterns.App;

/// <content>Lighting lanterns: the question, the checks, the request.</content>
public sealed partial class KZ_GachaMainExClass
{
    public void OneGachaClick()
    {
        DrawDialog.Ask(Info, 1, Light);
        KZ_TutorialClass.Gacha(1);
    }

    public void NineGachaClick() => DrawDialog.Ask(Info, LanternPrice.ManyOf(Info), Light);

    private void Light(int count, bool useTicket)
    {
        if (KZ_MessageDialog2Class.Stops())
        {
            return;
        }
        if (LanternPrice.CurrencyOf(Info, useTicket).Suffices(LanternPrice.Today(Info, count, useTicket)))
        {
            if (KZ_TutorialClass.Gacha())
            {
                KZ_TutorialClass.GachaEnd(() => Light(count, useTicket));
            }
            else
            {
                StartTask(Send(new(GachaType, count, useTicket)));
            }
        }
    }

    private IEnumerator Send(LanternOrder order)
    {
        // After a refusal the offer may have ended, so the list is loaded again.
        yield return order.Run(Node, () => StartTask(LoadList()));
        SelectGacha(GachaType, false);
        if (order.People.Count > 0)
        {
            KZ_GachaEffectClass.CreateUI()?.Show(order);
        }
    }
}
