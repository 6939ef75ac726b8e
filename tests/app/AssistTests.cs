namespace Lanterns.Tests.App;

public class AssistTests
{
    private const int Quest = 10111;

    [Theory]
    [InlineData("BasicButton", "friendCharUID=1 ")]
    [InlineData("BasicButton2", "friendCharUID=2 ")]
    [InlineData(null, "friendPlayerUID=0 ")]
    public void The_chosen_helper_comes_along_or_nobody(string? face, string told)
    {
        using Port port = Open();
        if (face == null)
        {
            KZ_AssistsClass.instance!.NoAssistClick();
        }
        else
        {
            port.Tap(Rows()[0].Node.Find<TouchArea>($"ButtonGraphic/{face}")!);
        }
        port.Until(static () => KZ_BattleListPartyClass.instance != null);
        port.Wait(1.5);
        port.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!);
        port.Until(() => port.Data.LastQuest == Quest);
        string entered = port.Requests.Last(static line => line.Contains(" enter_quest "));
        Assert.Contains(told, entered, StringComparison.Ordinal);
        Assert.Equal(face != null, entered.Contains("friendCharUID", StringComparison.Ordinal));
    }

    [Fact]
    public void Whom_the_quest_does_not_let_in_cannot_be_chosen()
    {
        using Port port = Open(new() { maxRare = 1 });
        port.Tap(Rows()[0].Node.Find<TouchArea>("ButtonGraphic/BasicButton")!);
        port.Wait(1.5);
        Assert.Null(KZ_BattleListPartyClass.instance);
    }

    [Fact]
    public void The_paper_beside_two_friends_stands_for_the_one_who_is_let_in()
    {
        int banned;
        using (Port port = Open())
        {
            banned = Rows()[0].FriendData.leaderChar.ID;
        }
        using Port again = Open(new() { charBan = [banned] });
        KZ_FriendButtonClass row = Rows().First(row => row.FriendData.leaderChar.ID == banned && row.Leader2.ID != banned);
        row.Get<Button>()!.Clicked!();
        Assert.Equal((row.FriendData.UID, 1), (again.Data.curAssist!.data.UID, again.Data.assistLeaderSelect));
    }

    [Fact]
    public void Favourites_stand_first_with_their_hearts()
    {
        using Port port = Open(account: "friendly");
        KZ_FriendButtonClass[] rows = Rows();
        Assert.Equal([11, 14, 25], rows.Take(3).Select(static row => row.FriendData.UID).Order());
        Assert.Equal([true, true, true, false], rows.Take(4).Select(static row => row.Node.Find("ButtonGraphic/Fav")!.Active));
        Assert.Equal("+15", rows[0].Node.Find<Text>("ButtonGraphic/Words/Help/Point")!.Words);
    }

    [Fact]
    public void Others_can_be_asked_for_again_after_a_failure_was_left()
    {
        using Port port = Open();
        TouchArea others = KZ_AssistsClass.instance!.Node.Find<TouchArea>("RefButton/Button")!;
        port.Server.Mischief.Drop("get_quest_assist");
        port.Tap(others);
        port.GiveUp();
        port.Wait(0.5);

        int before = Asked();
        port.Tap(others);
        port.Until(() => Asked() > before);
        port.Tap(others);
        port.Wait(1.5);
        Assert.Equal(before + 1, Asked());
        Assert.NotEmpty(Rows());

        int Asked() => port.Requests.Count(static line => line.Contains(" get_quest_assist "));
    }

    [Fact]
    public void Among_friends_a_row_tells_when_somebody_was_last_here()
    {
        using Port port = Port.At(HomeTarget.Volume);
        Node made = port.Game.Layouts.Make("Social/Player", port.Game.World.SceneRoot)!;
        KZ_FriendButtonClass row = made.Get<KZ_FriendButtonClass>()!;
        Text time = made.Find<Text>("ButtonGraphic/Words/Time")!;
        string[] told = [.. new[] { 59, 60, 3600, 86399, 86400 }.Select(seconds =>
        {
            row.SetInfo(new KZ_FriendData { UID = 11, playerName = "Odalys", onlineTimeDiff = seconds, leaderChar = port.Data.charData[0] });
            return time.Node.Active ? time.Words : "";
        })];
        Assert.Equal(["", "1" + ST.sys(5), "1" + ST.sys(4), "23" + ST.sys(4), "1" + ST.sys(3)], told);
        Assert.False(made.Find("ButtonGraphic/BasicButton2")!.Active);
    }

    private static Port Open(KZ_QuestCondition? asked = null, string account = "crew")
    {
        Port port = Port.At(HomeTarget.BattleStage, account);
        KZ_QuestInfoTable.Instance.questMap[Quest].condition = asked;
        KZ_BattleListStageClass.instance!.SelectBattle(KZ_QuestInfoTable.Instance.questMap[Quest]);
        port.Until(static () => KZ_AssistsClass.instance is { Node.Active: true });
        port.Wait(1.5);
        return port;
    }

    /// <summary>Top to bottom.</summary>
    private static KZ_FriendButtonClass[] Rows() =>
        [.. KZ_AssistsClass.instance!.Node.GetAll<KZ_FriendButtonClass>().Where(static row => row.Node.IsActiveInTree)
            .OrderByDescending(static row => row.Node.WorldPosition.Y)];
}
