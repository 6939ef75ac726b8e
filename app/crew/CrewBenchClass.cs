namespace Lanterns.App;

/// <summary>A page of the workbench: 200 characters to sort, filter, choose and hold.</summary>
public sealed class CrewBenchClass : Component, ISortedList
{
    [Child("List")] private readonly ListView list = null!;
    [Child("SortTitle")] private readonly KZ_CharSortTitleClass title = null!;
    [Child("SortTitle/TitleButton")] private readonly Button sort = null!;
    [Child("SortTitle/OrderButton")] private readonly Button order = null!;
    [Child("CountBox")] private readonly CountBox box = null!;

    private readonly Choice<int> chosen = new(KZ_Define.MAX_SELL_CHAR);

    private List<KZ_CharData> crew = [], shown = [];
    private bool isReversed;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void UpdateCharListBySort()
    {
        title.Show(Data.charSortType);
        Data.CharSorting(crew, Data.charSortType);
        shown = crew.FindAll(IsShown);
        if (isReversed)
        {
            shown.Reverse();
        }
        list.GroupOf = Data.charSortType == KZ_Define.SORT_TYPE ? i => (int)DesignOf(shown[i]).type1 : null;
        list.Show(shown, Fill);
        box.Show(shown.Count, 300);
    }

    protected override void OnStart()
    {
        int[] known = [.. KZ_CharacterTable.Instance.characterTable.Keys];
        crew = [.. Enumerable.Range(1, 200).Select(uid => new KZ_CharData
        {
            UID = uid,
            ID = known[uid * 7 % known.Length],
            level = 1 + uid * 13 % 60,
        })];
        list.FillHeading = (heading, first) => heading.Draw("", $"Icon_Type{(int)DesignOf(shown[first]).type1}");
        list.Tapped = i =>
        {
            chosen.Toggle(shown[i].UID);
            list.Refresh();
        };
        sort.Clicked += () => KZ_SortMenuClass.CreateUI()?.Show(this);
        order.Clicked += () =>
        {
            isReversed = !isReversed;
            UpdateCharListBySort();
        };
        UpdateCharListBySort();
    }

    private static KZ_CharacterDefine DesignOf(KZ_CharData character) => KZ_CharacterTable.Instance.GetCharDefine(character.ID);

    private static bool IsShown(KZ_CharData character)
    {
        KZ_CharacterDefine design = DesignOf(character);
        return Data.charFilterType[(int)design.type1] && Data.charFilterElement[(int)design.element1] &&
            (Data.charFilterRace[design.race] || design.race2 > 0 && Data.charFilterRace[design.race2]);
    }

    private void Fill(Cell cell, KZ_CharData character)
    {
        KZ_CharacterBoxButtonClass face = cell.Get<KZ_CharacterBoxButtonClass>()!;
        face.SetInfo(character, Node, null);
        face.PartyNSelMarkEnable(character.UID < 6);
        face.CanSelectEnable(character.UID >= 6);
        int place = chosen.PlaceOf(character.UID);
        face.SelectMarkEnable(place > 0, place);
    }
}
