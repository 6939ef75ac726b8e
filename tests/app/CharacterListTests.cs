namespace Lanterns.Tests.App;

public class CharacterListTests
{
    /// <summary>Character IDs. The first two have rarity 3 and experience curve 2; the wickling is common.</summary>
    private const int Aidan = 1, Marin = 5, Tank = 13, FireWickling = 51;

    [Fact]
    public void Sorted_by_type_each_kind_stands_below_its_sign()
    {
        using Port port = Port.At(HomeTarget.CharList);
        port.Data.charData = [.. Enumerable.Range(1, 9).Select(static uid => Person(uid, uid > 7 ? Tank : Aidan))];
        KZ_CharacterListMainClass screen = KZ_CharacterListMainClass.instance!;
        screen.Show();
        port.Data.charSortType = KZ_Define.SORT_TYPE;
        screen.UpdateCharListBySort();

        Node seventh = CellOf(screen, 7).Node;
        Assert.Equal((0.2748f, -1.0059f), (MathF.Round(seventh.X, 4), MathF.Round(seventh.Y, 4)));
        Assert.Equal(1.3559f, ListOf(screen).Area.ContentLength, 0.0001f);
        screen.OrderButtonClick();
        Assert.Equal(-1.0059f, CellOf(screen, 9).Node.Y, 0.0001f);
    }

    /// <summary>Those who are ashore aren't in this list, but need their beds all the same.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(-1, true)]
    public void The_list_says_how_many_it_shows_and_warns_when_the_ship_is_too_full(int freeBeds, bool isRed)
    {
        using Port port = Port.At(HomeTarget.CharSell, "ashore");
        int limit = port.Data.playerData.characterListLimit = port.Data.charData.Count + freeBeds;
        KZ_CharacterListSellClass screen = KZ_CharacterListSellClass.instance!;
        screen.UpdateCharListPos();
        int shown = port.Data.charData.Count(one => !port.Data.CheckExploreCharUID(one.UID));
        Text count = screen.Node.Find<Text>("CharListBottomBar/CountBox/TextCount")!;
        Assert.True(shown < limit);
        Assert.Equal(($"{shown}/{limit}", isRed), (count.Words, count.Color == new Color(1, 0, 0)));
    }

    [Fact]
    public void Whoever_works_on_the_ship_is_marked_where_characters_are_given_away()
    {
        using Port port = Port.At(HomeTarget.CharSell, "hangar");
        Assert.Contains(KZ_CharacterListSellClass.instance!.Node.GetAll<Text>(), static text => text.Words == ST.s(1303395));
    }

    [Fact]
    public void Of_3000_people_each_has_their_own_face_however_fast_they_scroll_by()
    {
        using Port port = Port.At(HomeTarget.CharList);
        int[] designs = [.. KZ_CharacterTable.Instance.characterTable.Keys];
        port.Data.charData = [.. Enumerable.Range(1, 3000).Select(uid => Person(uid, designs[uid * 7 % designs.Length]))];
        KZ_AssetsBundleManageClass.instance.Clear();
        port.Game.Assets.ReleaseUnused();
        int read = 0;
        port.Game.Assets.TextureRead = _ => read++;
        KZ_CharacterListMainClass.instance!.Show();
        ListView list = ListOf(KZ_CharacterListMainClass.instance);
        for (int frame = 0; frame < 100; frame++)
        {
            list.Area.Value = frame * 0.37f % 1;
            port.Step();
            foreach (KZ_CharacterBoxButtonClass face in list.Cells.Select(static cell => cell.Get<KZ_CharacterBoxButtonClass>()!))
            {
                TextureQuad icon = face.Node.Find<TextureQuad>("ButtonGraphic/Icon")!;
                int id = KZ_CharacterTable.Instance.ResolveCharIconAlias(face.charID);
                Assert.True(!icon.Enabled || icon.Texture!.Name.EndsWith($"{id:0000}"), $"{icon.Texture?.Name} for {id}");
            }
            Assert.InRange(read, 0, 5);
            read = 0;
        }
        Assert.InRange(list.Cells.Count, 30, 50);
        Assert.All(list.Cells, static cell => Assert.True(cell.Node.Find<TextureQuad>("ButtonGraphic/Icon")!.Enabled));
    }

    [Fact]
    public void Nobody_is_dismissed_by_accident()
    {
        using Port port = Port.At(HomeTarget.CharSell, "veteran");
        KZ_CharacterListSellClass.DestroyUI();
        port.Data.giftExchangeEnabled = true;
        KZ_CharacterListSellClass screen = KZ_CharacterListSellClass.CreateUI()!;
        KZ_FormulaPara.Instance.a3 = 10;
        port.Data.LockChar(2);
        port.Data.AddExploreCharUID(6);
        screen.Show();
        port.Wait(1);
        Assert.DoesNotContain(ListOf(screen).Cells, static cell => Uid(cell) == 6);
        Tap(port, screen, 2, 3, 4);
        Assert.Equal(("0", "0"), (Reads(screen, "Count"), Reads(screen, "Sell/Coins/Money")));
        Tap(port, screen, 1);
        Assert.Equal(("1", "600"), (Reads(screen, "Count"), Reads(screen, "Sell/Coins/Money")));
        Tap(port, screen, 20, 5);
        Assert.Equal("10", Reads(screen, "Sell/Exchange/ExchangePoint"));
        port.Tap(screen.Node.Find<TouchArea>("CharListBottomBar/Confirm/Sell/SellButton")!);
        port.Wait(1);

        KZ_CharSellDialogClass dialog = KZ_CharSellDialogClass.instance!;
        Assert.Equal([1, 5], dialog.Node.GetAll<ListView>().Single().Cells.Select(Uid));
        port.Tap(dialog.Node.Find<TouchArea>("CancelButton")!);
        Assert.Equal(400, port.Data.charData.Count);
        Tap(port, screen, 1, 5);
        port.Tap(screen.Node.Find<TouchArea>("CharListBottomBar/Confirm/Sell/SellButton")!);
        port.Wait(1);
        Assert.Null(KZ_CharSellDialogClass.instance);
        port.Tap(KZ_MessageDialogClass.instance!.Node.Find<TouchArea>("OKButton")!);
        port.Until(() => port.Data.charData.Count == 399);
        port.Wait(1);
        Assert.Equal(("0", null), (Reads(screen, "Count"), port.Data.FindCharByUID(20)));
        Assert.DoesNotContain(ListOf(screen).Cells, static cell => Uid(cell) == 20);
    }

    /// <summary>Before the second farewell, the game finds out about the first. If that person is still chosen, nobody else leaves.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_left_although_the_player_gave_up_waiting_leaves_the_list_with_the_next(bool isStillChosen)
    {
        using Port port = Port.At(HomeTarget.CharSell);
        KZ_CharacterListSellClass screen = KZ_CharacterListSellClass.instance!;
        port.Wait(1);
        int[] leaving = [.. ListOf(screen).Cells.Where(static cell => cell.Get<KZ_CharacterBoxButtonClass>()!.CanSelect).Select(Uid).Take(2)];
        port.Server.Mischief.Drop("sell_char");
        Dismiss(leaving[0]);
        port.GiveUp();
        port.Wait(0.5);
        if (!isStillChosen)
        {
            Tap(port, screen, leaving[0]);
        }
        Dismiss(leaving[1]);
        port.Until(() => port.Data.FindCharByUID(leaving[isStillChosen ? 0 : 1]) == null);
        port.Wait(0.5);
        Assert.Equal(isStillChosen ? [leaving[1]] : [], ListOf(screen).Cells.Select(Uid).Intersect(leaving));
        Assert.Equal("0", Reads(screen, "Count"));

        void Dismiss(int uid)
        {
            Tap(port, screen, uid);
            port.Tap(screen.Node.Find<TouchArea>("CharListBottomBar/Confirm/Sell/SellButton")!);
            port.Wait(1);
            Component question = (Component?)KZ_CharSellDialogClass.instance ?? KZ_MessageDialogClass.instance!;
            port.Tap(question.Node.Find<TouchArea>("OKButton")!);
        }
    }

    [Fact]
    public void Food_is_counted_in_the_order_in_which_it_was_chosen()
    {
        using Port port = Port.At(HomeTarget.Volume);
        port.Data.charData = [Person(1, FireWickling), Person(2, Marin), .. Enumerable.Range(3, 4).Select(static uid => Person(uid, Aidan))];
        port.Data.partyData.ForEach(static party => party.Reset());
        port.Data.charLockData.Clear();
        (KZ_FormulaPara.Instance.c2, KZ_FormulaPara.Instance.c3) = (0.5f, 10);
        port.Data.CharUIDsSelect = [4, 0, 0, 0, 0, 0, 0, 0, 0, 0];
        KZ_CharacterListUpgradeClass screen = KZ_CharacterListUpgradeClass.CreateUI()!;
        int answers = 0;

        port.Data.CharUIDSelect = 2;
        screen.Mode(true, () => answers++);
        port.Wait(2);
        Assert.Equal(("1", "+600"), (Reads(screen, "Count"), Reads(screen, "Exp/Exp")));
        port.Data.CharUIDSelect = 1;
        screen.Mode(true, () => answers++);
        port.Wait(1);
        Assert.Equal("+900", Reads(screen, "Exp/Exp"));

        Tap(port, screen, 1, 5, 6, 5, 3);
        Assert.Equal([4, 6, 3], screen.charUIDMultiSelected[..3]);
        port.Data.LockChar(6);
        CellOf(screen, 6).MainLockCallBack!(6);
        Tap(port, screen, 6);
        Assert.Equal((1, 0, 2), (CellOf(screen, 4).SelectMarkCount, screen.charUIDMultiSelected[1], CellOf(screen, 3).SelectMarkCount));
        Tap(port, screen, 5);
        Assert.Equal([4, 5, 3], screen.charUIDMultiSelected[..3]);
        port.Tap(screen.Node.Find<TouchArea>("CharListBottomBar/Confirm/OkButton")!);
        Assert.Equal((1, false, false), (answers, screen.CancelSelect, screen.Node.Active));
    }

    [Fact]
    public void Characters_are_numbered_as_chosen_and_busy_ones_cant_be_taken()
    {
        using Port port = Port.At(HomeTarget.Volume);
        port.Data.charData = [.. Enumerable.Range(1, 12).Select(static uid => Person(uid, Aidan))];
        port.Data.LockChar(7);
        int[] sent = [];
        PeoplePicker screen = PeoplePicker.Open("Engine Room", 5, [], uids => sent = uids, static entry =>
        {
            entry.Note = entry.UID == 4 ? "Helm" : null;
            entry.CanSelect = entry.Note == null;
        })!;
        port.Wait(1);

        Tap(port, screen, 5, 9, 7, 9, 4);
        Assert.Equal((1, 2), (CellOf(screen, 5).SelectMarkCount, CellOf(screen, 7).SelectMarkCount));
        Assert.Equal("Helm", CellOf(screen, 4).Node.Find<Text>("ButtonGraphic/Info_Tag/Text")!.Words);
        Button ok = screen.Node.Find<Button>("Foot/OkButton")!;
        port.Tap(ok);
        Assert.Equal([5, 7], sent);
        Tap(port, screen, 1, 2, 3, 6);
        port.Tap(ok);
        Assert.Equal([5, 7, 1, 2, 3], sent);

        screen = PeoplePicker.Open("Who goes?", 1, [2], uids => sent = uids)!;
        port.Wait(1);
        Tap(port, screen, 3);
        screen.Answer();
        Assert.Equal([3], sent);
        port.Tap(screen.Node.Find<Button>("Head/BackButton")!);
        Assert.Null(PeoplePicker.instance);
    }

    [Fact]
    public void An_evolution_takes_neither_the_one_who_evolves_nor_anybody_who_is_needed()
    {
        using Port port = Port.At(HomeTarget.Volume);
        port.Data.charData = [.. Enumerable.Range(1, 7).Select(static uid => Person(uid, Aidan)), Person(8, Marin)];
        port.Data.partyData.ForEach(static party => party.Reset());
        port.Data.partyData[1].charUID[4] = 2;
        port.Data.charLockData = [3];
        port.Data.AddExploreCharUID(4);
        KZ_EvolveTable.Instance.Find(Aidan, 1).stuff = [Marin, Aidan, Aidan, 0, 0];
        (port.Data.CharUIDSelect, port.Data.CharUIDsSelect) = (1, [0, 5, 0, 0, 0]);
        KZ_CharacterListEvolveClass screen = KZ_CharacterListEvolveClass.CreateUI()!;
        screen.Mode(true, 1, 2, static () => { });
        port.Wait(1);

        Assert.Equal([1, 2, 3, 5, 6, 7], ListOf(screen).Cells.Select(Uid).Order());
        Assert.Equal(2, CellOf(screen, 5).SelectMarkCount);
        Tap(port, screen, 1, 2, 3, 5);
        Assert.True(screen.Node.Active);
        Tap(port, screen, 7);
        Assert.Equal((7, false), (screen.charUIDSelected, screen.Node.Active));
        screen.Mode(false, 1, 0, static () => { });
        screen.ButtonBack();
        Assert.Equal((0, true), (screen.charUIDSelected, screen.CancelSelect));
    }

    private static KZ_CharData Person(int uid, int id) => new() { UID = uid, ID = id, level = 10, skillLevel = 1 };

    private static ListView ListOf(Component screen) => screen.Node.GetAll<ListView>().First();

    private static int Uid(Cell cell) => cell.Get<KZ_CharacterBoxButtonClass>()!.charUID;

    private static KZ_CharacterBoxButtonClass CellOf(Component screen, int uid) =>
        ListOf(screen).Cells.Single(cell => cell.Node.Active && Uid(cell) == uid).Get<KZ_CharacterBoxButtonClass>()!;

    private static string Reads(Component screen, string path) =>
        screen.Node.Find<Text>("CharListBottomBar/Confirm/" + path)!.Words;

    private static void Tap(Port port, Component screen, params int[] uids)
    {
        foreach (int uid in uids)
        {
            port.Tap(CellOf(screen, uid).Get<TouchArea>()!);
        }
        port.Wait(0.6);
    }
}
