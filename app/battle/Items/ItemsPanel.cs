namespace Lanterns.App;

/// <summary>What the party carries: the deck slides up to show it, the player taps a thing, and then whom it is for.</summary>
public sealed class ItemsPanel : BattlePart
{
    public const float PANEL_OPEN_Y = 210, ITEM_PANEL_SPEED = 1000;

    [Child("Item{0}")] private readonly KZ_BattleItemClass[] itemButton = null!;

    private int selected = -1;

    /// <summary>Open, or on its way.</summary>
    public bool isItemPanelOpened { get; private set; }

    /// <summary>The button: opens it, or closes it.</summary>
    public void OnClickItemPanel()
    {
        if (isItemPanelOpened)
        {
            CheckCloseItemPanel();
        }
        else if (Battle.CanOpenMenu() && !KZ_QuestPrediction.Instance.noItem)
        {
            isItemPanelOpened = true;
            Refresh();
            Battle.Deck.EnablePlayerInput(false);
        }
    }

    public void CheckCloseItemPanel()
    {
        if (isItemPanelOpened)
        {
            isItemPanelOpened = false;
            Select(-1);
            Battle.Deck.EndChoice();
        }
    }

    /// <summary>The player tapped one of the things.</summary>
    public void Choose(int place)
    {
        if (isItemPanelOpened && Battle.itemCarry[place].count > 0)
        {
            Select(place);
            Battle.Deck.LetChoose(card => Battle.IsOfUse(selected, card.battleChar), Use);
        }
    }

    protected override void OnFrame()
    {
        float to = isItemPanelOpened ? PANEL_OPEN_Y : 0, step = ITEM_PANEL_SPEED * Delta;
        Node deck = Battle.Deck.Node;
        deck.Y += Math.Clamp(to - deck.Y, -step, step);
    }

    private void Use(KZ_BattleButtonClass card)
    {
        Battle.UseItem(selected, card.battleChar);
        Refresh();
        if (Battle.itemCarry[selected].count > 0)
        {
            Choose(selected);
        }
        else
        {
            Select(-1);
            Battle.Deck.EnablePlayerInput(false);
        }
    }

    private void Select(int place)
    {
        selected = place;
        for (int i = 0; i < itemButton.Length; i++)
        {
            itemButton[i].Select(i == place);
        }
    }

    private void Refresh()
    {
        for (int i = 0; i < itemButton.Length; i++)
        {
            itemButton[i].SetInfo(Battle.itemCarry[i]);
        }
    }
}
