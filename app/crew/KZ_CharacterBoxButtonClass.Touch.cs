namespace Lanterns.App;

/// <content>Taps and holds.</content>
public sealed partial class KZ_CharacterBoxButtonClass
{
    /// <summary>The screen that shows the cell. Its <see cref="ICharacterOwner"/> gets the taps.</summary>
    public Node? MainObject { get; private set; }

    public KZ_LockCharCallback? MainLockCallBack { get; set; }

    /// <summary>Gets the taps, with UID and ID, if the screen has no <see cref="ICharacterOwner"/>.</summary>
    public Action<int, int>? onClickCallBack { get; set; }

    /// <summary>For another player's character: holding the cell opens the page about them.</summary>
    /// <param name="who">returns the character that the cell shows at that moment</param>
    public void BelongsToAnother(Func<KZ_CharData> who, Action tapped)
    {
        Button button = Get<Button>()!;
        button.HoldHandler = "";
        button.Held = () => KZ_CharStatusClass.ShowOtherPlayer(who());
        onClickCallBack = (_, _) => tapped();
    }

    /// <summary>For single cells. Lists use <see cref="ListView.Tapped"/> instead.</summary>
    public void ButtonClick()
    {
        if (!CanSelect || LockChar)
        {
            return;
        }
        if (MainObject?.Get<ICharacterOwner>() is { } owner)
        {
            owner.Selected(this);
        }
        else
        {
            onClickCallBack?.Invoke(charUID, charID);
        }
    }

    /// <summary>Works even if the cell takes no taps.</summary>
    public void ButtonHold()
    {
        if (charUID > 0)
        {
            KZ_CharStatusClass.Show(charUID, MainLockCallBack);
        }
        else if (charID > 0 && !isDrama)
        {
            KZ_CharStatusClass.Introduce(charID);
        }
    }
}
