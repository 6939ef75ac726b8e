namespace Lanterns.App;

/// <summary>The window that sorts and filters characters. The choices take effect when it is closed, for all lists.</summary>
public sealed class KZ_SortMenuClass : Window<KZ_SortMenuClass>, IWindow
{
    private const float RaceWide = 0.3f, RaceHigh = 0.1f;
    private const int RacesInRow = 3;

    /// <summary>The order for each button, and its label.</summary>
    private static readonly IReadOnlyList<(int Type, string Label)> SortMap =
    [
        (KZ_Define.SORT_DEFAULT, "Filter_GetOrder"), (KZ_Define.SORT_LV, "Filter_Level"), (KZ_Define.SORT_RARE, "Filter_Rare"),
        (KZ_Define.SORT_COST, "Filter_Cost"), (KZ_Define.SORT_ELE, "Filter_Element"), (KZ_Define.SORT_HP, "Filter_HP"),
        (KZ_Define.SORT_ATK, "Filter_Atk"), (KZ_Define.SORT_DEF, "Filter_Def"), (KZ_Define.SORT_HEL, "Filter_Hea"),
        (KZ_Define.SORT_TYPE, "Filter_Type"), (KZ_Define.SORT_RACE, "Filter_race"),
    ];

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("ScrollableArea")] private readonly ScrollArea scrollAreaClass = null!;
    [Child("ScrollableArea/Content/Button{0:00}")] private readonly Button[] orders = null!;
    [Child("ScrollableArea/Content/ButtonType{0}")] private readonly ButtonBaseClass[] types = null!;
    [Child("ScrollableArea/Content/ButtonElement{0}")] private readonly ButtonBaseClass[] elements = null!;
    [Child("ScrollableArea/Content/DummyRace")] private readonly Node DummyRace = null!;
    [Child("ScrollableArea/Content/ButtonRaceAll")] private readonly Node ButtonRaceAll = null!;
    [Child("ScrollableArea/Content/ButtonRaceClear")] private readonly Node ButtonRaceClear = null!;
    [Child("ScrollableArea/Content/ButtonTypeAll")] private readonly Node ButtonTypeAll = null!;
    [Child("ScrollableArea/Content/ButtonTypeClear")] private readonly Node ButtonTypeClear = null!;
    [Child("ScrollableArea/Content/ButtonElementAll")] private readonly Node ButtonElementAll = null!;
    [Child("ScrollableArea/Content/ButtonElementClear")] private readonly Node ButtonElementClear = null!;

    private readonly FilterGroup selectType = new(), selectElement = new(), selectRace = new();

    private ButtonBaseClass[] races = [];
    private ISortedList? owner;
    private int selectSort;

    public static string Layout => "SortLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The label of an order. Orders without a button have that of the default order.</summary>
    public static string GetSortSpriteName(int sortType) =>
        SortMap.FirstOrDefault(sort => sort.Type == sortType, SortMap[0]).Label;

    public void Show(ISortedList list)
    {
        owner = list;
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        scrollAreaClass.Value = 0;
        ShowOrder(Data.charSortType);
        races = races.Length == 0 ? MakeRaces() : races;
        Data.charFilterRace = WithRoomFor(races.Length + 1, Data.charFilterRace);
        selectType.Show(types, ButtonTypeAll, ButtonTypeClear, Data.charFilterType);
        selectElement.Show(elements, ButtonElementAll, ButtonElementClear, Data.charFilterElement);
        selectRace.Show(races, ButtonRaceAll, ButtonRaceClear, Data.charFilterRace);
    }

    public void CloseButtonClick()
    {
        fade.ScaleHideEffect(10, false);
        bool hasChanged = selectSort != Data.charSortType;
        Data.charSortType = selectSort;
        hasChanged |= selectType.Store() | selectElement.Store() | selectRace.Store();
        if (hasChanged)
        {
            owner?.UpdateCharListBySort();
        }
    }

    public void SortButtonClick(int button) => ShowOrder(SortMap[button].Type);

    public void FilterTypeButtonClick(int type) => selectType.Toggle(type);

    public void FilterTypeAllButtonClick() => selectType.SetAll(true);

    public void FilterTypeClearButtonClick() => selectType.SetAll(false);

    public void FilterElementButtonClick(int element) => selectElement.Toggle(element);

    public void FilterElementAllButtonClick() => selectElement.SetAll(true);

    public void FilterElementClearButtonClick() => selectElement.SetAll(false);

    public void FilterRaceButtonClick(int race) => selectRace.Toggle(race);

    public void FilterRaceAllButtonClick() => selectRace.SetAll(true);

    public void FilterRaceClearButtonClick() => selectRace.SetAll(false);

    public void FilterAllButtonClick()
    {
        FilterTypeAllButtonClick();
        FilterElementAllButtonClick();
        FilterRaceAllButtonClick();
    }

    private static bool[] WithRoomFor(int count, bool[] flags) =>
        [.. flags, .. Enumerable.Repeat(true, Math.Max(0, count - flags.Length))];

    private void ShowOrder(int sortType)
    {
        selectSort = sortType;
        for (int i = 0; i < orders.Length; i++)
        {
            orders[i].Graphic!.Get<Sprite>()!.Picture =
                Game.Layouts.PictureOf(SortMap[i].Type == sortType ? "bu_raregacha_blue" : "bu_shop-ye");
        }
    }

    /// <summary>Makes a button for each race that has a name.</summary>
    private ButtonBaseClass[] MakeRaces()
    {
        var made = new List<ButtonBaseClass>();
        for (int race = 1; ST.Has(ST.RACE + race); race++)
        {
            made.Add(CreateRaceButton(race, ST.s(ST.RACE + race)));
        }
        float last = DummyRace.Y - (made.Count - 1) / RacesInRow * RaceHigh;
        scrollAreaClass.ContentLength = RaceHigh - last;
        return [.. made];
    }

    private ButtonBaseClass CreateRaceButton(int race, string name)
    {
        Node button = DummyRace.Copy(DummyRace.Parent);
        button.Name = $"ButtonRace{race}";
        (int row, int column) = Math.DivRem(race - 1, RacesInRow);
        button.Position += new Vector3(column * RaceWide, -row * RaceHigh, 0);
        foreach (Text words in button.GetAll<Text>())
        {
            words.Words = name;
        }
        foreach (Sprite icon in button.GetAll<Sprite>().Where(static sprite => sprite.Node.Name == "Icon"))
        {
            icon.Picture = Races.SignOf(race);
        }
        button.Get<Button>()!.Clicked += () => FilterRaceButtonClick(race);
        button.Active = true;
        return button.Get<ButtonBaseClass>()!;
    }
}
