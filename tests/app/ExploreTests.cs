namespace Lanterns.Tests.App;

public class ExploreTests
{
    /// <summary>Only with taps, like somebody who is there for the first time.</summary>
    [Fact]
    public void Explorers_write_a_letter_by_the_next_day()
    {
        using Port port = Port.At(HomeTarget.Explore);
        port.Tap(JX_Explore2Class.instance!.ZoneList[0].Get<TouchArea>()!);
        Tap(port, "MessageDialog/OKButton");
        Tap(port, "Explore2Layer/MapLayer/Map/Markers/Button01/Button");
        Tap(port, "Explore2DetailLayer/Card/Zone/DummyMember/SlotButton");
        port.Wait(1);
        port.Tap(PeoplePicker.instance!.Node.GetAll<KZ_CharacterBoxButtonClass>().First(static cell => cell.Node.IsActiveInTree).Get<TouchArea>()!);
        Tap(port, "Invitation/Edge/SkinInfoLayer/OKButton");
        port.Until(() => port.Data.exploreCharUID.Count == 1);
        Tap(port, "Explore2DetailLayer/Card/CloseButton");

        port.Game.Clock.SetNow(port.Game.Clock.Now.AddDays(1));
        int money = port.Data.playerData.playerMoney;
        Tap(port, "Explore2Layer/MapLayer/ButtonLayer2/GainButton");
        Tap(port, "Postcards/On");
        port.Until(static () => KZ_PresentDialogClass.instance != null);
        Assert.True(port.Data.playerData.playerMoney > money);
    }

    [Theory]
    [InlineData(1320094)]
    [InlineData(1320095, 10120)]
    public void Without_post_the_player_is_told_to_wait_only_if_some_can_come(int words, params int[] islands)
    {
        using Port port = Port.At(HomeTarget.Explore, "ashore");
        Open(port, 1);
        JX_Explore2Class.instance!.GainButtonClick();
        Tap(port, "Postcards/On");
        port.Until(static () => KZ_PresentDialogClass.instance != null);
        foreach (int island in port.Data.exploreMap[1].memberCharList.Keys.Except(islands).ToArray())
        {
            bool hasLeft = false;
            JX_Explore2Class.instance.SetGuest(island, JX_ExploreSkillType.MEMBER, 0, () => hasLeft = true);
            port.Until(() => hasLeft);
        }
        JX_Explore2Class.instance.GainButtonClick();
        port.Until(() => KZ_MessageClass.instance?.Node.Find<Text>("Text")!.Words == ST.s(words));
    }

    [Fact]
    public void A_lost_answer_brings_everything_once()
    {
        using Port port = Port.At(HomeTarget.Explore, "ashore");
        Open(port, 1);
        int money = port.Data.playerData.playerMoney, people = port.Data.charData.Count;
        port.Server.Mischief.Drop("explore2_collect");
        JX_Explore2Class.instance!.GainButtonClick();
        port.TryAgain();
        Tap(port, "Postcards/On");
        port.Until(static () => KZ_PresentDialogClass.instance != null);
        Assert.True(port.Data.playerData.playerMoney > money);

        // The server has the same money and the same crew.
        (money, people) = (port.Data.playerData.playerMoney, port.Data.charData.Count);
        var crew = new Ask<KZ_ClientGetAllChar>(static request => request.Execute());
        var login = new Ask<KZ_ClientEnterGame>(static request => request.Execute());
        port.Data.StartTask(crew.Run());
        port.Until(() => crew.Reply != null);
        port.Data.StartTask(login.Run());
        port.Until(() => login.Reply != null);
        Assert.Equal((money, people), (port.Data.playerData.playerMoney, port.Data.charData.Count));
    }

    [Fact]
    public void A_party_that_was_called_back_elsewhere_is_aboard_here_too()
    {
        using Port port = Port.At(HomeTarget.Explore, "ashore");
        Open(port, 1);
        JX_ExploreData map = port.Data.exploreMap[1];
        int[] away = [.. port.Data.exploreCharUID.Keys];
        var close = new Ask<JX_ClientExplore2Close>(static request => request.Execute(1));
        port.Data.StartTask(close.Run());
        port.Until(() => close.Reply != null);
        port.Data.exploreMap[1] = map;
        Array.ForEach(away, port.Data.AddExploreCharUID);

        JX_Explore2Class.instance!.GainButtonClick();
        port.Until(() => port.Data.exploreMap.Count == 0);
        port.Until(() => Find(port, "Explore2Layer/MapListLayer")!.Active);
        Assert.Empty(port.Data.exploreCharUID);
    }

    [Fact]
    public void Without_a_party_aboard_nobody_asks_the_server()
    {
        using Port port = Port.At(HomeTarget.Explore, "ashore");
        port.Data.playerData.playerRank = 49;
        JX_Explore2Class.instance!.SelectArea(2);
        port.Wait(1);
        Assert.Null(KZ_MessageDialogClass.instance);
        port.Data.playerData.playerRank = 50;
        JX_Explore2Class.instance.SelectArea(2);
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.Until(() => port.Data.exploreMap.Count == 2);
        Assert.Single(port.Requests, static line => line.Contains("explore2_open", StringComparison.Ordinal));
    }

    private static void Open(Port port, int chapter)
    {
        JX_Explore2Class.instance!.SelectArea(chapter);
        port.Until(() => Find(port, "Explore2Layer/MapLayer")!.Active);
    }

    /// <summary>As soon as it answers.</summary>
    private static void Tap(Port port, string path)
    {
        port.Until(() => port.Game.Input.IsOpen && Find(port, path) is { IsActiveInTree: true });
        port.Wait(0.6);
        port.Tap(Find(port, path)!.Get<TouchArea>()!);
    }

    private static Node? Find(Port port, string path)
    {
        string[] names = path.Split('/', 2);
        Node? node = port.Game.World.Find(names[0]);
        return names.Length == 1 ? node : node?.Find(names[1]);
    }
}
