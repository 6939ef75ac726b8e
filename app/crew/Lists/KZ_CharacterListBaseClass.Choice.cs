namespace Lanterns.App;

/// <content>Choosing one character, or several in an order.</content>
public abstract partial class KZ_CharacterListBaseClass<TSelf>
{
    [Child("CharListBottomBar")] protected readonly KZ_CharSelectConfirm CharSelectConfirm = null!;

    private Action? SelectCallBack;

    /// <summary>The player has gone back instead of choosing.</summary>
    public bool CancelSelect { get; private set; }

    /// <summary>Who was chosen, by UID; 0 for nobody.</summary>
    public int charUIDSelected { get; private set; }

    /// <summary>The same for several; 0 is an empty place.</summary>
    public int[] charUIDMultiSelected { get; private set; } = [];

    /// <summary>A tap chooses one more, and <see cref="CharSelectConfirm"/> goes on.</summary>
    protected bool MultiSelect { get; set; }

    protected int SelectMax { get; set; } = KZ_Define.MAX_SELECT;

    /// <summary>Locked characters can't be chosen.</summary>
    protected bool ChangeLockState { get; set; }

    /// <summary>The chosen ones, in their order.</summary>
    protected IEnumerable<KZ_CharData> Chosen => charUIDMultiSelected.Select(Data.FindCharByUID).OfType<KZ_CharData>();

    /// <summary>The way back from the list.</summary>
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

    /// <summary>The player is content with those who are chosen.</summary>
    protected void ConfirmCallBack()
    {
        KZ_BackBarClass.Hide();
        Answer();
    }

    /// <summary>A cell was tapped.</summary>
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

    /// <summary>Others are chosen than before.</summary>
    protected virtual void SelectComplete()
    {
    }

    /// <summary>Which of the chosen ones it is, from 1 on; 0 for none of them.</summary>
    protected virtual int NumberOf(int UID)
    {
        int place = Array.IndexOf(charUIDMultiSelected, UID);
        return place < 0 ? 0 : place + 1 - charUIDMultiSelected.AsSpan(0, place).Count(0);
    }

    /// <summary>Nobody is chosen any more.</summary>
    protected void ChooseNobody()
    {
        Array.Clear(charUIDMultiSelected);
        ShowChoice();
    }

    /// <summary>Tells how many are chosen, and which.</summary>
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

    /// <summary>The player has locked or unlocked somebody. Whoever is locked is no longer chosen, and leaves an empty place.</summary>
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

    /// <summary>Goes, and tells whoever has opened the list. They may open it again at once.</summary>
    private void Answer()
    {
        Game.Stage.SlideOut(Node, new(ScreenCmd.Outside(1100), 0));
        Node.Active = false;
        SelectCallBack?.Invoke();
    }
}
