namespace Lanterns.App;

/// <summary>
/// What the party carries: the deck slides up to show it, the player touches a thing, and then whom it is for. What the leader's
/// abilities bring stands in a second row above the bag.
/// </summary>
public sealed class ItemsPanel : BattlePart
{
    public const float PANEL_OPEN_Y = 210, PANEL_OPEN_Y_2 = 390, ITEM_PANEL_SPEED = 1000;

    /// <summary>How high the lower row stands, and how far above it the wood begins where there is no other.</summary>
    private const float RowY = 105, WoodY = 98;

    [Child("Edge/Bag")] private readonly Node itemBG = null!;
    [Child("Edge/Bag")] private readonly KZ_BackButtonClass back = null!;
    [Child("Edge/Bag/Wood")] private readonly Node wood = null!;
    [Child("Edge/Bag/Item{0}")] private readonly KZ_BattleItemClass[] itemButton = null!;
    [Child("Top/InfoLayer")] private readonly ItemNote note = null!;

    private int selected = -1;
    private float openY;

    /// <summary>Open, or on its way.</summary>
    public bool isItemPanelOpened { get; private set; }

    /// <summary>The button: opens it, or closes it.</summary>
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
                // The bag's empty places are seen, the leader's aren't.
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

    /// <summary>The player touched one of the things.</summary>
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

    /// <summary>Nobody answers as long as no thing is chosen, then those whom it helps.</summary>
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
