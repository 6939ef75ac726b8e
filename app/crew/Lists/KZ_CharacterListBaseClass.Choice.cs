namespace Lanterns.App;

/// <content>Lets the player choose one character, or several in an order.</content>
public abstract partial class KZ_CharacterListBaseClass<TSelf>
{
    [Child("CharListBottomBar")] protected readonly KZ_CharSelectConfirm CharSelectConfirm = null!;

    private Action? SelectCallBack;

    /// <summary>The player went back without choosing.</summary>
    public bool CancelSelect { get; private set; }

    /// <summary>The UID of the chosen character; 0 for none.</summary>
    public int charUIDSelected { get; private set; }

    /// <summary>The UIDs of several chosen characters; 0 for an empty place.</summary>
    public int[] charUIDMultiSelected { get; private set; } = [];

    /// <summary>Several characters can be chosen. <see cref="CharSelectConfirm"/> then ends the choice.</summary>
    protected bool MultiSelect { get; set; }

    protected int SelectMax { get; set; } = KZ_Define.MAX_SELECT;

    /// <summary>Locked characters can't be chosen.</summary>
    protected bool ChangeLockState { get; set; }

    /// <summary>The chosen characters, in their order.</summary>
    protected IEnumerable<KZ_CharData> Chosen => charUIDMultiSelected.Select(Data.FindCharByUID).OfType<KZ_CharData>();

    /// <summary>Leaves the list without choosing.</summary>
    public void ButtonBack()
    {
        (charUIDSelected, CancelSelect, charUIDMultiSelected) = (0, true, new int[SelectMax]);
        if (SelectCallBack == null)
        {
            KZ_MainButtonBarClass.ToHome();
            return;
        }
        Answer();
    }

    /// <summary>Ends the choice of several characters.</summary>
    protected void ConfirmCallBack()
    {
        KZ_BackBarClass.Hide();
        Answer();
    }

    /// <summary>Called when a cell is tapped.</summary>
    protected virtual void Selected(CharacterEntry entry)
    {
        if (MultiSelect)
        {
            MultiSelected(entry.UID);
        }
        else
        {
            charUIDSelected = entry.UID;
            Answer();
        }
    }

    /// <summary>Called when the choice has changed.</summary>
    protected virtual void SelectComplete()
    {
    }

    /// <summary>A character's number among the chosen ones, from 1 on; 0 if they aren't chosen.</summary>
    protected virtual int NumberOf(int UID)
    {
        int place = Array.IndexOf(charUIDMultiSelected, UID);
        return place < 0 ? 0 : place + 1 - charUIDMultiSelected.AsSpan(0, place).Count(0);
    }

    /// <summary>Clears the choice.</summary>
    protected void ChooseNobody()
    {
        Array.Clear(charUIDMultiSelected);
        ShowChoice();
    }

    /// <summary>Shows which characters are chosen, and how many.</summary>
    protected void ShowChoice()
    {
        CharSelectConfirm.SetSelect(charUIDMultiSelected.Count(static uid => uid != 0), SelectMax);
        SelectComplete();
        list.Refresh();
    }

    private void MultiSelected(int UID)
    {
        if (charUIDMultiSelected.Contains(UID))
        {
            int[] others = [.. charUIDMultiSelected.Where(uid => uid != UID && uid != 0)];
            Array.Clear(charUIDMultiSelected);
            others.CopyTo(charUIDMultiSelected, 0);
            ShowChoice();
        }
        else if (!(ChangeLockState && Data.GetLockChar(UID)) && Array.IndexOf(charUIDMultiSelected, 0) is >= 0 and int free)
        {
            charUIDMultiSelected[free] = UID;
            ShowChoice();
        }
    }

    /// <summary>
    /// Called when the player has locked or unlocked a character. A locked one is no longer chosen, which leaves an empty place.
    /// </summary>
    protected void LockCharCallback(int UID)
    {
        if (charButtonList.Find(entry => entry.UID == UID) is not { } entry)
        {
            return;
        }
        bool isLocked = Data.GetLockChar(UID);
        entry.IsKept = isLocked && ChangeLockState;
        if (entry.IsKept && Array.IndexOf(charUIDMultiSelected, UID) is >= 0 and int place)
        {
            charUIDMultiSelected[place] = 0;
        }
        ShowChoice();
    }

    /// <summary>Closes the list, then calls back. The callback may open it again at once.</summary>
    private void Answer()
    {
        Game.Stage.SlideOut(Node, new(Away, 0));
        Node.Active = false;
        SelectCallBack?.Invoke();
    }
}
