namespace Lanterns.App;

/// <summary>The information mode: a touch on a card or an enemy explains them instead of giving an order.</summary>
public sealed class InfoMode : BattlePart
{
    [Child("Way")] private readonly KZ_BackButtonClass back = null!;
    [Child("BattleFieldMask")] private readonly Node mask = null!;
    [Child("Hint")] private readonly Node hint = null!;
    [Child("Detail")] private readonly KZ_DetailCharInfo detailCharInfo = null!;
    [Child("Top/Quick")] private readonly KZ_QuickCharInfo quickCharInfo = null!;

    private KZ_BattleCharacterClass? current;

    public bool isInfoMode { get; private set; }

    /// <summary>Turns the mode on or off.</summary>
    public void OnClickInfoModeButton()
    {
        if (isInfoMode)
        {
            EndInfoMode();
        }
        else if (Battle.CanOpenMenu() && !Battle.Items.isItemPanelOpened)
        {
            Look(true);
            Battle.Deck.LetChoose(static _ => true, card => ShowDetailCharInfo(card.battleChar));
        }
    }

    public void EndInfoMode()
    {
        if (isInfoMode)
        {
            Look(false);
            detailCharInfo.Hide();
            Battle.Deck.EndChoice();
        }
    }

    public void ShowDetailCharInfo(KZ_BattleCharacterClass one)
    {
        current = one;
        detailCharInfo.SetCharInfo(one, Neighbour(1) != one);
        detailCharInfo.Show();
    }

    /// <param name="way">1 for the next character of the same side, -1 for the previous one</param>
    public void ShowNeighbour(int way) => ShowDetailCharInfo(Neighbour(way));

    /// <inheritdoc cref="KZ_QuickCharInfo.Show"/>
    public void ShowQuickInfo(KZ_BattleCharacterClass one, int slot) => quickCharInfo.Show(one, slot);

    public void HideQuickInfo() => quickCharInfo.Hide();

    protected override void OnFrame()
    {
        if (isInfoMode && back.IsBackButtonClick(selfOnly: true))
        {
            EndInfoMode();
        }
    }

    /// <summary>Turns the mode on or off. Its hint replaces the target's bar.</summary>
    private void Look(bool on)
    {
        Game.Stage.FadeOut(mask);
        isInfoMode = mask.Active = hint.Active = back.Node.Active = Battle.TargetBar.ShrinksWhenPressed = on;
    }

    /// <summary>After the last character comes the first.</summary>
    private KZ_BattleCharacterClass Neighbour(int way)
    {
        KZ_BattleCharacterClass[] side =
            [.. Battle.All(current!.selfSide).Where(static one => one.selfSide == KZ_Side.PLAYER_SIDE || !one.IsDisappear())];
        return side[(Array.IndexOf(side, current) + way + side.Length) % side.Length];
    }
}
