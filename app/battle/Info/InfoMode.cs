namespace Lanterns.App;

/// <summary>While it is on, a tap on a card tells about whom it stands for instead of giving an order.</summary>
public sealed class InfoMode : BattlePart
{
    [Child("Detail")] private readonly KZ_DetailCharInfo detailCharInfo = null!;

    public bool isInfoMode { get; private set; }

    /// <summary>The button: on and off.</summary>
    public void OnClickInfoModeButton()
    {
        if (isInfoMode)
        {
            EndInfoMode();
        }
        else if (Battle.CanOpenMenu())
        {
            isInfoMode = true;
            Battle.Deck.LetChoose(static _ => true, Tell);
        }
        Battle.Deck.ShowInfo(isInfoMode);
    }

    public void EndInfoMode()
    {
        if (isInfoMode)
        {
            isInfoMode = false;
            detailCharInfo.Hide();
            Battle.Deck.EndChoice();
        }
    }

    private void Tell(KZ_BattleButtonClass card)
    {
        detailCharInfo.SetCharInfo(card.battleChar);
        detailCharInfo.Show();
    }
}
