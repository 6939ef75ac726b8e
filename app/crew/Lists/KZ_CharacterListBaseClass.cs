namespace Lanterns.App;

/// <summary>
/// A screen full of characters, whom the player can order, filter, choose and look at. Each list has a class of its own that says
/// whom it shows, who can be chosen and what comes of it:
/// <code>
/// PopUp(callback, Data.charData.Where(character => character.level > 1), entry => entry.CanSelect = entry.Party == PartyMark.None);
/// </code>
/// and a layout that includes "UIPrefabs/CharListBaseLayer".
/// </summary>
public abstract partial class KZ_CharacterListBaseClass<TSelf> : FeatureScreen<TSelf>, ISortedList
    where TSelf : KZ_CharacterListBaseClass<TSelf>, IWindow
{
    private const int Ashore = 1320102, Awaited = 1303390;

    /// <summary>The pictures get a start.</summary>
    private const float SecondsBefore = 0.3f;

    [Child] private readonly UIFadeInOut CharListFadeInOut = null!;
    [Child("Paper/CharListScrollableArea")] private readonly ListView list = null!;
    [Child("SortTitle")] private readonly KZ_CharSortTitleClass SortTitle = null!;
    [Child("SortTitle/TitleButton")] private readonly Button TitleButton = null!;
    [Child("SortTitle/OrderButton")] private readonly Button OrderButton = null!;
    [Child("CharListBottomBar/CountBox")] private readonly CountBox CountBox = null!;

    /// <summary>Everybody in the list.</summary>
    private List<CharacterEntry> charButtonList = [];

    /// <summary>Whom the filters let through, as they stand on the screen.</summary>
    private readonly List<CharacterEntry> charDisplayList = [];

    /// <summary>Made once: cells are filled all the time while they scroll.</summary>
    private KZ_LockCharCallback? lockChanged;

    /// <summary>The list begins with its last.</summary>
    private bool SortOrder;

    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>How many are in the list, whatever the filters hide.</summary>
    protected int Count => charButtonList.Count;

    /// <summary>Stands first, whatever the order and the filters: whom the player wants to replace.</summary>
    protected int MemberSelect { get; set; }

    /// <summary>Whoever is chosen leaves for good, so those whom somebody needs to evolve soon have a tag.</summary>
    protected bool GivesAway { get; set; }

    /// <summary>The order and the filters that the player has chosen in any list hold in this one too.</summary>
    protected bool IsSorted { get; set; } = true;

    public void UpdateCharListBySort()
    {
        SortTitle.Show(Data.charSortType);
        Data.CharSorting(Data.charSortType, true);
        var known = charButtonList.ToDictionary(static entry => entry.UID);
        charButtonList = [.. Data.charData.Select(character => known.GetValueOrDefault(character.UID)).OfType<CharacterEntry>()];
        UpdateCharListPos();
    }

    /// <summary>Somebody has gone: sold, fed or evolved. <see cref="UpdateCharListPos"/> then closes the gaps.</summary>
    public void RemoveButton(int uid) => charButtonList.RemoveAll(entry => entry.UID == uid);

    /// <summary>They have become fonder of the player.</summary>
    public void Refresh(int syncGroup) => list.Refresh();

    /// <summary>Where somebody stands now; null while the list is scrolled away from them.</summary>
    public Node? CellOf(int uid) =>
        list.Cells.FirstOrDefault(cell => charDisplayList.ElementAtOrDefault(cell.Index)?.UID == uid)?.Node;

    /// <summary>For the screen that has opened the list, when it leaves itself.</summary>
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

    /// <summary>Shows who is in the list now.</summary>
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
        // Who is ashore needs a bunk as well, whether this list shows them or not.
        (int aboard, int limit) = (Data.charData.Count, Data.playerData.characterListLimit);
        CountBox.Show(aboard, limit, aboard > limit);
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
    /// <param name="callback">the player has chosen, or has gone back; without it the way back leads home</param>
    /// <param name="mark">says for each one whether they can be chosen, and what stands on their cell</param>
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
        list.Area.Value = 0;
        UpdateCharListPos();
        if (!Node.Active)
        {
            Node.Active = true;
            Enter();
        }
    }

    /// <summary>Writes somebody onto a cell that has shown somebody else.</summary>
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
            mark?.Invoke(entry);
            charButtonList.Add(entry);
        }
    }

    private IEnumerator StartFadeIn()
    {
        Node.X = ScreenCmd.Outside(1100);
        yield return SecondsBefore;
        base.Enter();
    }
}
