namespace Lanterns.App;

/// <summary>Sells up to 30 characters at once. Those who are locked, exploring or in a party can't be chosen.</summary>
public sealed class KZ_CharacterListSellClass : KZ_CharacterListBaseClass<KZ_CharacterListSellClass>, IWindow
{
    private const int SomebodyStays = 101;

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
        else
        {
            CharacterSale.Ask(charUIDMultiSelected, ClientSellChar);
        }
    }

    private void ClientSellChar() => StartTask(CharacterSale.SendClientSellChar(charUIDMultiSelected, () =>
    {
        sound.Play("se_cashier");
        UpdateCharListBySort();
        ChooseNobody();
    }));
}
