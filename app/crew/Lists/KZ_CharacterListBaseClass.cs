namespace Lanterns.App;

/// <summary>
/// A screen with a list of characters, which the player can sort, filter, choose and look at. Each list has a class of its own,
/// which says which characters it shows, who can be chosen and what happens then:
/// <code>
/// PopUp(callback, Data.charData.Where(character => character.level > 1), entry => entry.CanSelect = entry.Party == PartyMark.None);
/// </code>
/// and a layout that includes "UIPrefabs/CharListBaseLayer".
/// </summary>
public abstract partial class KZ_CharacterListBaseClass<TSelf> : FeatureScreen<TSelf>, ISortedList
    where TSelf : KZ_CharacterListBaseClass<TSelf>, IWindow
{
    private const int Ashore = 1320102, Awaited = 1303390, OnDuty = 1303395;

    /// <summary>Seconds before the list slides in, which give its pictures time to load.</summary>
    private const float SecondsBefore = 0.3f;

    /// <summary>How much higher the list ends while the lower bar is up, so that the box above that covers nobody.</summary>
    private const float BarRoom = 90;

    [Child] private readonly UIFadeInOut CharListFadeInOut = null!;
    [Child("Paper/CharListScrollableArea")] private readonly ListView list = null!;
    [Child("SortTitle")] private readonly KZ_CharSortTitleClass SortTitle = null!;
    [Child("SortTitle/TitleButton")] private readonly Button TitleButton = null!;
    [Child("SortTitle/OrderButton")] private readonly Button OrderButton = null!;
    [Child("CharListBottomBar/CountBox")] private readonly CountBox CountBox = null!;

    /// <summary>All characters of the list.</summary>
    private List<CharacterEntry> charButtonList = [];

    /// <summary>The characters that pass the filters, in the order on the screen.</summary>
    private readonly List<CharacterEntry> charDisplayList = [];

    /// <summary>Made only once, as cells are filled again and again while the list scrolls.</summary>
    private KZ_LockCharCallback? lockChanged;

    /// <summary>The order is reversed.</summary>
    private bool SortOrder;

    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The number of characters in the list, including those that the filters hide.</summary>
    protected int Count => charButtonList.Count;

    /// <summary>The UID of the character to be replaced, who is always shown first.</summary>
    protected int MemberSelect { get; set; }

    /// <summary>The chosen characters will be gone, so those that others need to evolve have a tag.</summary>
    protected bool GivesAway { get; set; }

    /// <summary>The list uses the order and the filters that all lists share.</summary>
    protected bool IsSorted { get; set; } = true;

    public void UpdateCharListBySort()
    {
        SortTitle.Show(Data.charSortType);
        Data.CharSorting(Data.charSortType, true);
        var known = charButtonList.ToDictionary(static entry => entry.UID);
        charButtonList = [.. Data.charData.Select(character => known.GetValueOrDefault(character.UID)).OfType<CharacterEntry>()];
        UpdateCharListPos();
    }

    /// <summary>Removes a character who is gone. Call <see cref="UpdateCharListPos"/> afterwards to close the gap.</summary>
    public void RemoveButton(int uid) => charButtonList.RemoveAll(entry => entry.UID == uid);

    /// <summary>Called when the affection of these characters has changed.</summary>
    public void Refresh(int syncGroup) => list.Refresh();

    /// <summary>A character's cell; null if it is scrolled out of sight.</summary>
    public Node? CellOf(int uid) =>
        list.Cells.FirstOrDefault(cell => charDisplayList.ElementAtOrDefault(cell.Index)?.UID == uid)?.Node;

    /// <summary>Lets the list leave together with the screen that has opened it.</summary>
    public IEnumerator FlyOut()
    {
        Node.Speed = Haste;
        return Leave();
    }

    public void SortTitleButtonClick()
    {
        if (!CharListFadeInOut.IsMove)
        {
            KZ_SortMenuClass.CreateUI()?.Show(this);
        }
    }

    public void OrderButtonClick()
    {
        SortOrder = !SortOrder;
        OrderButton.Graphic!.Find("Sprite0")!.Scale = new(1, SortOrder ? -1 : 1, 1);
        UpdateCharListPos();
    }

    /// <summary>Updates the list on the screen.</summary>
    public void UpdateCharListPos()
    {
        charDisplayList.Clear();
        charDisplayList.AddRange(IsSorted && Data.IsCharFiltered ? charButtonList.Where(IsShown) : charButtonList);
        if (SortOrder)
        {
            charDisplayList.Reverse();
        }
        bool isGrouped = IsSorted && Data.charSortType == KZ_Define.SORT_TYPE;
        if (!isGrouped && charDisplayList.FindIndex(IsMember) is > 0 and int place)
        {
            charDisplayList.Insert(0, charDisplayList[place]);
            charDisplayList.RemoveAt(place + 1);
        }
        list.GroupOf = isGrouped ? i => (int)charDisplayList[i].Design.type1 : null;
        list.Show(charDisplayList, (cell, entry) => Fill(cell.Get<KZ_CharacterBoxButtonClass>()!, entry), stays: true);
        list.Area.Position = Math.Min(list.Area.Position, list.Area.End);
        // The limit is for all characters, including those who are exploring or not in this list.
        int limit = Data.playerData.characterListLimit;
        CountBox.Show(charDisplayList.Count, limit, Data.charData.Count > limit);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        list.Tapped = i => Selected(charDisplayList[i]);
        list.FillHeading = (heading, first) => heading.Draw("", $"Icon_Type{(int)charDisplayList[first].Design.type1}");
        TitleButton.Clicked += SortTitleButtonClick;
        OrderButton.Clicked += OrderButtonClick;
    }

    /// <summary>Opens the list.</summary>
    /// <param name="callback">runs when the player has chosen or gone back; if null, going back leads home</param>
    /// <param name="mark">sets for each character whether they can be chosen, and the marks on their cell</param>
    protected void PopUp(Action? callback, IEnumerable<KZ_CharData> listed, Action<CharacterEntry>? mark = null)
    {
        SelectCallBack = callback;
        (charUIDSelected, CancelSelect, charUIDMultiSelected) = (0, false, new int[SelectMax]);
        if (Data.charSortType == KZ_Define.SORT_ID)
        {
            Data.CharSorting(KZ_Define.SORT_DEFAULT, true);
        }
        else if (Data.FindHimts(KZ_Define.UI_HIMTS_CHAR))
        {
            Data.CharSorting(Data.charSortType, true);
        }
        Data.ClearHimts(KZ_Define.UI_HIMTS_CHAR);
        SortTitle.Node.Active = IsSorted;
        SortTitle.Show(Data.charSortType);

        BuildCharList(listed, mark);
        list.Covered = MultiSelect && CharSelectConfirm.Node.Active ? BarRoom : 0;
        list.Area.Value = 0;
        UpdateCharListPos();
        if (!Node.Active)
        {
            Node.Active = true;
            Enter();
        }
    }

    /// <summary>Fills a cell, which may have shown another character before.</summary>
    protected virtual void Fill(KZ_CharacterBoxButtonClass face, CharacterEntry entry)
    {
        face.SetInfo(entry.Character, Node, lockChanged ??= LockCharCallback);
        face.PartyNSelMarkEnable(entry.Party != PartyMark.None, entry.Party > PartyMark.Party, entry.Party == PartyMark.TakeOut);
        face.CanSelectEnable(entry.CanSelect);
        face.Lock(entry.IsKept);
        face.ShowTag(entry.Note, entry.Tag);
        int number = NumberOf(entry.UID);
        face.SelectMarkEnable(number > 0, number);
    }

    protected override void Enter() => StartTask(StartFadeIn());

    private bool IsMember(CharacterEntry entry) => MemberSelect > 0 && entry.UID == MemberSelect;

    private bool IsShown(CharacterEntry entry) => Data.IsCharShown(entry.Design) || IsMember(entry);

    private void BuildCharList(IEnumerable<KZ_CharData> listed, Action<CharacterEntry>? mark)
    {
        var inParty = Data.partyData.SelectMany(static party => party.charUID).ToHashSet();
        var locked = Data.charLockData.ToHashSet();
        HashSet<int> awaited = GivesAway ? Data.FindAwaitedHelp() : [];
        HashSet<int> onDuty = GivesAway ? [.. Data.airshipData.party.Values.SelectMany(static crew => crew)] : [];
        charButtonList.Clear();
        foreach (KZ_CharData character in listed)
        {
            var entry = new CharacterEntry(character)
            {
                Party = inParty.Contains(character.UID) ? PartyMark.Party : PartyMark.None,
                IsKept = ChangeLockState && locked.Contains(character.UID),
            };
            if (Data.CheckExploreCharUID(character.UID))
            {
                (entry.Note, entry.Tag) = (ST.s(Ashore), "tag-teal");
            }
            else if (awaited.Contains(character.UID))
            {
                (entry.Note, entry.Tag) = (ST.s(Awaited), "tag-red");
            }
            else if (onDuty.Contains(character.UID))
            {
                entry.Note = ST.s(OnDuty);
            }
            mark?.Invoke(entry);
            charButtonList.Add(entry);
        }
    }

    private IEnumerator StartFadeIn()
    {
        Node.X = Away;
        yield return SecondsBefore;
        base.Enter();
    }
}
