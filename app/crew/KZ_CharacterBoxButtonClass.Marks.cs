namespace Lanterns.App;

/// <content>The marks on a cell: chosen, in a party, locked, not available.</content>
public sealed partial class KZ_CharacterBoxButtonClass
{
    private static readonly Color OnGold = new(0.42f, 0.24f, 0.08f);

    public bool IsSelectMarked { get; private set; }

    public int SelectMarkCount { get; private set; }

    /// <param name="Count">its number among the chosen characters; 0 if only one can be chosen</param>
    public void SelectMarkEnable(bool Enable, int Count)
    {
        IsSelectMarked = chosen.Active = Enable;
        Show(INFO.SELECT, Enable && Count > 0);
        if (Enable && Count > 0)
        {
            SelectMarkCount = Count;
            InfoLayer[(int)INFO.SELECT]!.Find<Text>("Count")!.Write($"{Count}");
        }
    }

    /// <param name="Self">it is the one to be replaced or, with <paramref name="Unequip"/>, to be taken out</param>
    public void PartyNSelMarkEnable(bool Enable, bool Self = false, bool Unequip = false)
    {
        Show(INFO.PARTY, Enable && !Self);
        Show(INFO.USE, Enable && Self);
        if (Enable && Self)
        {
            Node use = InfoLayer[(int)INFO.USE]!;
            use.Find("TextUnEq")!.Active = Unequip;
            use.Find("TextSel")!.Active = !Unequip;
        }
    }

    /// <param name="words">a remark, such as where the character is; null for none</param>
    /// <param name="look">the tag's sprite</param>
    public void ShowTag(string? words, string look = "tag-indigo")
    {
        Show(INFO.TAG, words != null);
        if (words != null)
        {
            Node tag = InfoLayer[(int)INFO.TAG]!;
            tag.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(look);
            tag.Find<Text>("Text")!.Words = words;
            tag.Find<Text>("Text")!.Color = look == "tag-gold" ? OnGold : Color.White;
        }
    }

    public void LockIcon(bool isLocked) => Show(INFO.LOCK, isLocked);

    public bool GetLockIcon() => InfoLayer[(int)INFO.LOCK] is { Active: true };

    /// <summary>Turns the cell dark if it can't be chosen. Then it takes no taps.</summary>
    public void CanSelectEnable(bool canSelect) => Shade(canSelect, LockChar);

    /// <summary>Does the same for a locked character.</summary>
    public void Lock(bool LockClick) => Shade(CanSelect, LockClick);

    private void Shade(bool canSelect, bool isLocked)
    {
        (CanSelect, LockChar) = (canSelect, isLocked);
        bool takesTaps = canSelect && !isLocked;
        veil.Active = !takesTaps;
        Get<Cell>()?.CanTap = takesTaps;
    }
}
