namespace Lanterns.App;

/// <content>Taps and holds.</content>
public sealed partial class KZ_CharacterBoxButtonClass
{
    /// <summary>The screen that shows the cell: a tap goes to its <see cref="ICharacterOwner"/>.</summary>
    public Node? MainObject { get; private set; }

    public KZ_LockCharCallback? MainLockCallBack { get; set; }

    /// <summary>Hears of a tap, with UID and ID, where the screen has no owner for it.</summary>
    public Action<int, int>? onClickCallBack { get; set; }

    /// <summary>Shows somebody who isn't the player's: held, the face tells about them.</summary>
    /// <param name="who">whom it shows right now</param>
    public void BelongsToAnother(Func<KZ_CharData> who, Action tapped)
    {
        Button button = Get<Button>()!;
        button.HoldHandler = "";
        button.Held = () => KZ_CharStatusClass.ShowOtherPlayer(who());
        onClickCallBack = (_, _) => tapped();
    }

    /// <summary>For cells that stand alone; in a list <see cref="ListView.Tapped"/> tells the same.</summary>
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

    /// <summary>Also for one that takes no taps.</summary>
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
