namespace Lanterns.App;

/// <content>Requests to the server.</content>
public sealed partial class JX_SmeltingClass
{
    public void SmeltWeaponButtonClick()
    {
        if (isBusy || InputItemList.Count != MAX_INPUT)
        {
            return;
        }
        if (Data.weaponData.Count >= Data.playerData.weaponLimit)
        {
            KZ_MessageClass.Show(Say(NoRoom));
        }
        else if (Currency.Money.Suffices(Cost))
        {
            StartTask(Alone(Smelt()));
        }
    }

    public void WeaponLimitButtonClick()
    {
        int cost = JX_WeaponLevelTable.Instance.WeaponLimitPrice;
        if (!isBusy && Currency.Stones.Suffices(cost))
        {
            TradeDialog.Ask(Say(MoreRoom), "Common/YES", () => StartTask(Alone(MakeRoom())))?.Shows("weapon").Costs(Currency.Stones, cost);
        }
    }

    /// <summary>Ignores other buttons until the action is finished.</summary>
    private IEnumerator Alone(IEnumerator action)
    {
        isBusy = true;
        yield return action;
        isBusy = false;
    }

    private IEnumerator Smelt()
    {
        int[] meal = [.. InputItemList];
        int heat = FurnaceHeat.Level + 1;
        var ask = new Ask<JX_ClientSmeltWeapon>(request => request.Execute(meal));
        yield return ask.Run();
        if (!ask.IsAnswered)
        {
            yield break;
        }
        ClearSlotButtonClick();
        if (ask.Reply?.weapon is not { } made)
        {
            yield break;
        }
        KZ_BackBarClass.Hide();
        KZ_MainButtonBarClass.instance?.Hide();
        yield return film.Play(heat, meal, made);
        UpdateSmeltingInfo();
        JX_WeaponInfoClass.Open(made.UID, RefreshCallback);
        yield return JX_WeaponInfoClass.IsGone;
        KZ_MainButtonBarClass.instance?.ShowfromHide();
        KZ_BackBarClass.Show(OnBackButtonClick, TitleLayer!);
        Game.Stage.FadeOut(film.Node);
        film.Node.Active = false;
        ClearSlotButtonClick();
    }

    private IEnumerator MakeRoom()
    {
        var ask = new Ask<JX_ClientAddWeaponLimit>(static request => request.Execute());
        yield return ask.Run();
        if (ask.Reply != null)
        {
            UpdateSmeltingInfo();
            KZ_MessageClass.Show(Say(HasRoom));
        }
    }
}
