namespace Lanterns.App;

/// <summary>Lets characters go, up to 30 at once. Whoever is locked, on the way or in a party stays.</summary>
public sealed class KZ_CharacterListSellClass : KZ_CharacterListBaseClass<KZ_CharacterListSellClass>, IWindow
{
    private const int SomebodyStays = 101, AreYouSure = 914;

    [Child] private readonly KZ_SoundPlayer sound = null!;

    public static string Layout => "CharListSell";

    public override void Show()
    {
        base.Show();
        (MultiSelect, SelectMax, ChangeLockState, GivesAway) = (true, KZ_Define.MAX_SELL_CHAR, true, true);
        PopUp(
            null, Data.charData.Where(static character => !Data.CheckExploreCharUID(character.UID)),
            static entry => entry.CanSelect = entry.Party == PartyMark.None);
        CharSelectConfirm.ShowSell(SellChar);
        ChooseNobody();
    }

    protected override void SelectComplete()
    {
        CharSelectConfirm.SetMoney(Chosen.Sum(KZ_Calculations.CharToMoney));
        CharSelectConfirm.SetExchangePoint(Chosen.Sum(KZ_Calculations.CharToExchangePoint));
    }

    private void SellChar()
    {
        if (Chosen.Count() == Count)
        {
            KZ_MessageClass.Show(ST.sys(SomebodyStays));
        }
        else if (Chosen.Any(KZ_CharSellDialogClass.IsRare))
        {
            KZ_CharSellDialogClass.CreateUI()?.Show(ClientSellChar, charUIDMultiSelected);
        }
        else
        {
            KZ_MessageDialogClass.AskLoss(ST.sys(AreYouSure), ClientSellChar);
        }
    }

    private void ClientSellChar() => StartTask(SendClientSellChar());

    private IEnumerator SendClientSellChar()
    {
        var ask = new Ask<KZ_ClientCharSell>(request => request.Execute(charUIDMultiSelected))
        {
            Once = $"farewell {string.Join(' ', charUIDMultiSelected)}",
        };
        yield return ask.Run();
        if (ask.Reply is not { } sold)
        {
            yield break;
        }
        sound.Play("se_cashier");
        sold.deletedCharUID.ForEach(RemoveButton);
        UpdateCharListPos();
        ChooseNobody();
        yield return new KZ_AchievementState().Report(
            group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.SELL_CHAR, sold.deletedCharUID.Count));
    }
}
