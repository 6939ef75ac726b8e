namespace Lanterns.Tests.App;

public sealed class CharacterCellTests : IDisposable
{
    private readonly Port port = new();
    private readonly KZ_CharacterBoxButtonClass cell;
    private readonly List<string> calls = [];

    public CharacterCellTests()
    {
        KZ_CharacterTable.Instance.SetCharacterDefine(7, new() { ID = 7, rare = 3, cost = 12, maxLevel = 99, race = 1, element1 = KZ_Element.ELE_FIRE });
        KZ_LevelTable.Instance.levelTable[7] = new();
        KZ_LevelTable.Instance.levelTable[7].stat[98].HP = 2345;
        new Node("Camera", port.Game.World.SceneRoot).Add<Camera>();
        cell = port.Game.Layouts.Make("CharBox/Cell", port.Game.World.SceneRoot)!.Get<KZ_CharacterBoxButtonClass>()!;
        cell.onClickCallBack = (uid, id) => calls.Add($"tap {uid} {id}");
    }

    private string Line => string.Join(' ', cell.Node.Find("ButtonGraphic")!.Children
        .Where(static layer => layer.Active).SelectMany(static layer => layer.GetAll<Text>())
        .Where(static text => text.Node.Active && text.Words.Length > 0).Select(static text => text.Words));

    public void Dispose() => port.Dispose();

    [Theory]
    [InlineData(99, KZ_Define.SORT_LV, "MAX")]
    [InlineData(98, KZ_Define.SORT_TYPE, "Lv 98")]
    [InlineData(98, KZ_Define.SORT_HP, "2345")]
    [InlineData(98, KZ_Define.SORT_RARE, "3")]
    [InlineData(98, KZ_Define.SORT_COST, "12")]
    public void The_line_below_the_face_tells_what_the_list_is_sorted_by(int level, int order, string expected)
    {
        port.Data.charSortType = order;
        cell.SetInfo(new KZ_CharData { UID = 1, ID = 7, level = level }, port.Game.World.SceneRoot, null);
        Assert.Equal(expected, Line);
    }

    [Fact]
    public void A_short_touch_chooses_a_long_one_tells_more_and_who_is_locked_only_tells_more()
    {
        port.Data.charData.Add(new() { UID = 5, ID = 7, level = 20 });
        cell.SetInfo(port.Data.charData[0], port.Game.World.SceneRoot, static _ => { });
        Touch(0.4f);
        Touch(0.6f);
        cell.Lock(true);
        Touch(0.1f);
        Touch(0.6f);
        Assert.Equal(["tap 5 7", "tell 5 7", "tell 5 7"], calls);
    }

    [Fact]
    public void A_cell_that_is_used_again_keeps_nothing_of_the_last_one()
    {
        port.Data.LockChar(5);
        cell.SetInfo(new KZ_CharData { UID = 5, ID = 7, level = 20 }, port.Game.World.SceneRoot, static _ => { });
        cell.SelectMarkEnable(true, 3);
        cell.PartyNSelMarkEnable(true);
        cell.CanSelectEnable(false);
        Assert.True(cell.GetLockIcon());

        cell.SetInfo(7, port.Game.World.SceneRoot);
        Assert.Equal((false, false, true, ""), (cell.GetLockIcon(), cell.IsSelectMarked, cell.CanSelect, Line));
        Touch(0.1f);
        port.Data.AddCharGain(7);
        cell.SetInfo(7, port.Game.World.SceneRoot);
        Assert.Equal("007", Line);
        Touch(0.1f);
        Assert.Equal(["tap 0 7"], calls);
    }

    [Fact]
    public void A_choice_of_order_and_filters_holds_once_the_window_is_closed()
    {
        KZ_StringTable.Instance.stringMap[ST.RACE + 1] = "Human";
        KZ_StringTable.Instance.stringMap[ST.RACE + 2] = "Elf";
        var list = new Sorted(calls);
        KZ_SortMenuClass menu = KZ_SortMenuClass.CreateUI()!;
        menu.Show(list);
        menu.SortButtonClick(1);
        menu.FilterElementButtonClick(2);
        menu.FilterRaceClearButtonClick();
        menu.FilterRaceButtonClick(2);
        Assert.Equal((KZ_Define.SORT_DEFAULT, true), (port.Data.charSortType, port.Data.charFilterElement[2]));
        menu.CloseButtonClick();
        Assert.Equal((KZ_Define.SORT_LV, false), (port.Data.charSortType, port.Data.charFilterElement[2]));
        Assert.Equal([true, false, true, true], port.Data.charFilterRace[..4]);

        menu.Show(list);
        menu.SortButtonClick(4);
        menu.SortButtonClick(1);
        menu.FilterTypeButtonClick(3);
        menu.FilterTypeButtonClick(3);
        menu.CloseButtonClick();
        Assert.Equal(["sorted"], calls);
    }

    private void Touch(float seconds)
    {
        port.Game.Input.Post(new(InputKind.Down, new(port.Game.Screen.Width / 2f, port.Game.Screen.Height / 2f)));
        port.Game.Step(0.001f);
        port.Game.Step(seconds);
        port.Game.Input.Post(new(InputKind.Up, port.Game.Input.Pointer));
        port.Game.Step(0.001f);
        if (KZ_CharStatusClass.instance is { } all)
        {
            calls.Add($"tell {all.charUID} {all.charID}");
            KZ_CharStatusClass.DestroyUI();
        }
    }

    private sealed class Sorted(List<string> calls) : ISortedList
    {
        public void UpdateCharListBySort() => calls.Add("sorted");
    }
}
