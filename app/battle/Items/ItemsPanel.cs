namespace Lanterns.App;

/// <summary>
/// The party's items. The deck slides up to show them; the player touches an item, and then the character who gets it. Items from
/// the leader's abilities are in a second row above the bag.
/// </summary>
public sealed class ItemsPanel : BattlePart
{
    public const float PANEL_OPEN_Y = 210, PANEL_OPEN_Y_2 = 390, ITEM_PANEL_SPEED = 1000;

    /// <summary>The height of the lower row, and where the panel's upper edge is above it if there is no second row.</summary>
    private const float RowY = 105, WoodY = 98;

    [Child("Edge/Bag")] private readonly Node itemBG = null!;
    [Child("Edge/Bag")] private readonly KZ_BackButtonClass back = null!;
    [Child("Edge/Bag/Wood")] private readonly Node wood = null!;
    [Child("Edge/Bag/Item{0}")] private readonly KZ_BattleItemClass[] itemButton = null!;
    [Child("Top/InfoLayer")] private readonly ItemNote note = null!;

    private int selected = -1;
    private float openY;

    /// <summary>It is open or opening.</summary>
    public bool isItemPanelOpened { get; private set; }

    /// <summary>Opens or closes it.</summary>
    public void OnClickItemPanel()
    {
        if (isItemPanelOpened)
        {
            CheckCloseItemPanel();
        }
        else if (Battle.CanOpenMenu() && !KZ_QuestPrediction.Instance.noItem && !Battle.Info.isInfoMode)
        {
            isItemPanelOpened = true;
            openY = Battle.itemCharCarry.Any(static item => item is { itemID: > 0, count: > 0 }) ? PANEL_OPEN_Y_2 : PANEL_OPEN_Y;
            wood.Y = WoodY + openY - PANEL_OPEN_Y;
            for (int i = 0; i < itemButton.Length; i++)
            {
                itemButton[i].SetInfo(Battle.ItemAt(i));
                // Empty places are visible in the bag, but not in the leader's row.
                itemButton[i].Node.Active = i < Battle.itemCarry.Length || Battle.ItemAt(i).count > 0;
            }
            Battle.StartOverlay();
            EnableItemTargetButton();
        }
    }

    public void CheckCloseItemPanel()
    {
        if (isItemPanelOpened)
        {
            isItemPanelOpened = false;
            Select(-1);
            Battle.EndOverlay();
            Battle.Deck.EndChoice();
        }
    }

    /// <summary>Called when the player touches an item.</summary>
    public void Choose(int place)
    {
        if (isItemPanelOpened && selected != place && Battle.ItemAt(place).count > 0)
        {
            Select(place);
            EnableItemTargetButton();
        }
    }

    protected override void OnFrame()
    {
        if (Battle == null)
        {
            return;
        }
        float to = isItemPanelOpened ? openY : 0, step = ITEM_PANEL_SPEED * Delta;
        Node deck = Battle.Deck.Node;
        deck.Y += Math.Clamp(to - deck.Y, -step, step);
        itemBG.Active = deck.Y > 0;
        itemBG.Y = RowY + deck.Y - openY;
        if (isItemPanelOpened && back.IsBackButtonClick(selfOnly: true))
        {
            CheckCloseItemPanel();
        }
    }

    /// <summary>Turns on the cards of those who need the chosen item; none while no item is chosen.</summary>
    private void EnableItemTargetButton()
    {
        Battle.Deck.LetChoose(Needs, Use);
        note.TellWhetherNeeded(selected < 0 || Battle.Deck.All.Any(Needs));

        bool Needs(KZ_BattleButtonClass card) => selected >= 0 && Battle.IsOfUse(selected, card.battleChar);
    }

    private void Use(KZ_BattleButtonClass card)
    {
        Battle.UseItem(selected, card.battleChar);
        KZ_ItemData left = Battle.ItemAt(selected);
        itemButton[selected].SetCount(left.count);
        note.SetCount(left.count);
        if (left.count < 1)
        {
            Select(-1);
        }
        EnableItemTargetButton();
    }

    private void Select(int place)
    {
        selected = place;
        for (int i = 0; i < itemButton.Length; i++)
        {
            itemButton[i].Select(i == place);
        }
        if (place < 0)
        {
            note.Hide();
        }
        else
        {
            note.Show(Battle.ItemAt(place));
        }
    }
}
