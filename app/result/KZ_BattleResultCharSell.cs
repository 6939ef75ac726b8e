namespace Lanterns.App;

/// <summary>
/// Lets the player sell new characters at once. Until that mode is on, touching a face shows the character's page.
/// </summary>
public sealed class KZ_BattleResultCharSell : Component
{
    private const int WhoMayLeave = 206, Welcome = 207;

    /// <summary>The bar's height when it is hidden below the window, and when it is visible.</summary>
    private const float Hidden = -330, Shown = 2;

    [Child("SellInfoBar")] private readonly KZ_CharSelectConfirm sellInfoBar = null!;
    [Child("SellInfoBar/CountBox")] private readonly Node countBox = null!;
    [Child("Foot")] private readonly Node otherButtons = null!;
    [Child("SelectHint")] private readonly Node selectHint = null!;
    [Child("SelectHint/TextArea/Text")] private readonly Text hint = null!;
    [Child("SelectHint/SelectAllButton/ButtonGraphic")] private readonly Sprite selectAllButton = null!;
    [Child("SelectHint/CancelButton")] private readonly Node cancelButton = null!;
    [Child] private readonly KZ_SoundPlayer sound = null!;

    /// <summary>In the order in which they were chosen.</summary>
    private readonly List<KZ_CharacterBoxButtonClass> selectedList = [];
    private readonly List<KZ_CharacterBoxButtonClass> unsold = [];
    private bool isSellMode;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private bool IsAllSelected => selectedList.Count > 0 && selectedList.Count == unsold.Count;

    private int[] Chosen => [.. selectedList.Select(static cell => cell.charUID)];

    public void SetCharButtonList(IEnumerable<KZ_CharacterBoxButtonClass> cells)
    {
        unsold.AddRange(cells);
        unsold.ForEach(cell => (cell.onClickCallBack, cell.MainLockCallBack) =
            ((_, _) => OnCharButtonClick(cell), _ => OnLockChange(cell)));
    }

    public void ShowSelectHint() => selectHint.Active = true;

    public void ForceSellModeStart() => UpdateSellInterface();

    public void ForceSellModeEnd()
    {
        UnselectAll();
        sellInfoBar.HideImmid();
        (isSellMode, otherButtons.Active, cancelButton.Active) = (false, true, false);
        hint.Words = ST.sys(Welcome);
        selectHint.Active = unsold.Count > 0;
    }

    public void ToggleSelectAll()
    {
        if (IsAllSelected)
        {
            UnselectAll();
        }
        else
        {
            selectedList.AddRange(unsold.Except(selectedList).ToList());
        }
        UpdateSellInterface();
    }

    public void OnSellButtonClick() => CharacterSale.Ask(Chosen, ClientSellChar);

    protected override void OnStart()
    {
        countBox.Active = false;
        sellInfoBar.SetPosition(Hidden, Shown);
        sellInfoBar.HideImmid();
    }

    private void OnCharButtonClick(KZ_CharacterBoxButtonClass cell)
    {
        if (!isSellMode)
        {
            cell.ButtonHold();
            return;
        }
        if (selectedList.Remove(cell))
        {
            cell.SelectMarkEnable(false, 0);
        }
        else if (unsold.Contains(cell))
        {
            selectedList.Add(cell);
        }
        UpdateSellInterface();
    }

    /// <summary>
    /// Takes locked characters out of the selection. The server wouldn't refuse to sell them, since it learns about locks only at
    /// home.
    /// </summary>
    private void OnLockChange(KZ_CharacterBoxButtonClass cell)
    {
        bool isLocked = Data.GetLockChar(cell.charUID);
        cell.LockIcon(isLocked);
        if (!isLocked)
        {
            unsold.Add(cell);
        }
        else if (unsold.Remove(cell) && selectedList.Remove(cell))
        {
            cell.SelectMarkEnable(false, 0);
        }
        if (isSellMode)
        {
            UpdateSellInterface();
        }
    }

    private void UnselectAll()
    {
        selectedList.ForEach(static cell => cell.SelectMarkEnable(false, 0));
        selectedList.Clear();
        UpdateSelectAllButton();
    }

    private void UpdateSelectAllButton() =>
        selectAllButton.Picture = Game.Layouts.PictureOf(IsAllSelected ? "bu_norgacha_gr" : "bu_raregacha_blue");

    private void UpdateSellInterface()
    {
        for (int i = 0; i < selectedList.Count; i++)
        {
            selectedList[i].SelectMarkEnable(true, i + 1);
        }
        if (!isSellMode)
        {
            (isSellMode, otherButtons.Active, cancelButton.Active) = (true, false, true);
            hint.Words = ST.sys(WhoMayLeave);
            sellInfoBar.ShowSell(OnSellButtonClick);
        }
        KZ_CharData[] chosen = [.. Chosen.Select(Data.FindCharByUID).OfType<KZ_CharData>()];
        sellInfoBar.SetSelect(selectedList.Count, unsold.Count);
        sellInfoBar.SetMoney(chosen.Sum(KZ_Calculations.CharToMoney));
        sellInfoBar.SetExchangePoint(chosen.Sum(KZ_Calculations.CharToExchangePoint));
        UpdateSelectAllButton();
    }

    private void ClientSellChar() => StartTask(CharacterSale.SendClientSellChar(Chosen, () =>
    {
        sound.Play("se_cashier");
        foreach (KZ_CharacterBoxButtonClass gone in unsold.Where(static cell => Data.FindCharByUID(cell.charUID) == null).ToArray())
        {
            gone.CanSelectEnable(false);
            unsold.Remove(gone);
        }
        ForceSellModeEnd();
    }));
}
