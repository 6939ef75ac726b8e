namespace Lanterns.Tests.App;

public class BattlePartyTests
{
    private const int Quest = 10111;

    /// <summary>They add up to 40, which is exactly what the first rank allows.</summary>
    private static readonly int[] Costs = [16, 12, 12];

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 302)]
    public void A_party_goes_if_the_players_rank_can_pay_it(int more, int refusal)
    {
        using Port port = Open(more);
        KZ_BattleListPartyClass screen = KZ_BattleListPartyClass.instance!;
        Assert.Equal(refusal > 0, screen.Node.Find("Team/Refused")!.Active);
        port.Tap(screen.Node.Find<TouchArea>("Item/Bag/OKButton")!);
        port.Wait(1);
        string[] entered = Entered(port);
        if (refusal > 0)
        {
            Assert.Equal(ST.sys(refusal), screen.Node.Find<Text>("Team/Refused/Change/ButtonGraphic/Why")!.Words);
            Assert.Equal(ST.sys(refusal), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);
            Assert.Empty(entered);
        }
        else
        {
            string sent = Assert.Single(entered);
            Assert.Contains("charUID0=11 ", sent);
            Assert.Contains("charUID1=12 ", sent);
            Assert.Contains("charUID2=13 ", sent);
            Assert.Contains("leaderIndex=1 leaderUID=12", sent);
            Assert.DoesNotContain("charUID3", sent);
        }
    }

    /// <param name="givesUp">the player cancels and sets out again, instead of pressing "retry"</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_reply_that_never_comes_costs_stamina_once(bool givesUp)
    {
        using Port port = Open(0);
        float stamina = port.Data.playerData.stamina;
        port.Server.Mischief.Delay("enter_quest", 100);
        TouchArea sail = KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!;
        port.Tap(sail);
        Node failed = KZ_ConnectingMsgClass.instance!.Node.Find("FailLayer")!;
        port.Wait(29);
        Assert.False(failed.IsActiveInTree);
        port.Wait(1.2);
        Assert.True(failed.IsActiveInTree);
        if (givesUp)
        {
            port.GiveUp();
            port.Wait(0.6);
            port.Tap(sail);
        }
        else
        {
            port.TryAgain();
        }
        port.Until(() => port.Data.LastQuest == Quest);

        Assert.Equal(stamina - KZ_QuestInfoTable.Instance.questMap[Quest].stamina, port.Data.playerData.stamina, 0.3f);
        string[] entered = Entered(port);
        Assert.Equal(2, entered.Length);
        Assert.Single(entered.Select(static line => line.Split(' ').First(static word => word.StartsWith('#'))).Distinct());
    }

    [Fact]
    public void An_event_that_is_over_is_offered_no_more()
    {
        using Port port = Open(0);
        KZ_QuestInfo feast = new() { ID = 20121, timeLeft = 60 };
        (port.Data.eventListTime, port.Data.SelectQuest) = (port.Game.Clock.Now.AddMinutes(-2), feast.ID);
        port.Data.eventList.Add(feast);
        port.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!);
        port.Until(static () => KZ_MessageDialogClass.instance is { Node.Active: true });
        port.Until(() => !port.Data.eventList.Contains(feast));
    }

    /// <summary>The player has given up waiting, and wants something else then: another party, or another quest.</summary>
    [Theory]
    [InlineData(Quest)]
    [InlineData(Quest + 1)]
    public void A_quest_whose_answer_was_lost_isnt_paid_again(int next)
    {
        using Port port = Open(0);
        float stamina = port.Data.playerData.stamina;
        port.Server.Mischief.Drop("enter_quest");
        Sail();
        port.GiveUp();
        KZ_MainButtonBarClass.ToHome();
        port.Until(static () => KZ_BattleListPartyClass.instance == null);
        (port.Data.SelectQuest, port.Data.partyData[0].charLeader) = (next, 0);
        KZ_MainButtonBarClass.ToBattleParty();
        port.Wait(2);
        Sail();
        if (next != Quest)
        {
            port.Until(static () => KZ_MessageDialogClass.instance?.IsEnable() == true);
            KZ_MessageDialogClass.instance!.OKButtonClick();
            port.Wait(2);
            Sail();
        }
        port.Until(() => port.Data.LastQuest == Quest);

        Assert.Equal(stamina - KZ_QuestInfoTable.Instance.questMap[Quest].stamina, port.Data.playerData.stamina, 0.3f);
        Assert.Equal(["ok, then lost", "repeated"], Entered(port).Select(static line => line.Split(" -> ")[1]));

        void Sail() => port.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!);
    }

    [Fact]
    public void A_quest_that_was_paid_when_the_game_was_killed_is_offered_after_the_login()
    {
        using Port port = Open(0);
        port.Data.StartTask(QuickEntry.FindHelp());
        port.Until(() => port.Data.curAssist != null);
        port.Data.buyQuestID = 1;
        port.Server.Mischief.Drop("enter_quest");
        port.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!);
        port.Until(HasFailed);
        string kept = port.Game.Preferences.Get("unanswered", "");
        KZ_BattleListPartyClass.DestroyUI();
        port.Step();
        // The next game only knows what was kept, and doesn't reach the server at once.
        Game.Own<Unanswered>().Clear();
        port.Game.Preferences.Set("unanswered", kept);
        (port.Data.buyQuestID, port.Data.curAssist) = (0, null);
        port.Data.Load();
        port.Data.nextScene = KZ_NextScene.ENTER_GAME;
        port.Server.Mischief.IsGone = true;
        port.Game.World.LoadScene(Scenes.Loading);
        port.Until(() => port.Game.World.Scene == Scenes.Loading && HasFailed());
        port.Server.Mischief.IsGone = false;
        port.TryAgain();
        port.Until(static () => PaidQuest.ID == Quest);
        Assert.Equal(["ok, then lost", "repeated"], Entered(port).Select(static line => line.Split(" -> ")[1]));

        static bool HasFailed() => KZ_ConnectingMsgClass.instance?.Node.Find("FailLayer")!.IsActiveInTree == true;
    }

    [Fact]
    public void A_party_that_no_longer_exists_doesnt_stop_the_login()
    {
        using Port port = Open(0);
        (port.Data.curParty, port.Data.nextScene) = (99, KZ_NextScene.ENTER_GAME);
        port.Game.World.LoadScene(Scenes.Loading);
        port.Until(() => port.Game.World.Scene == Scenes.Loading);
        port.Until(() => port.Game.World.Scene == Scenes.Home);
    }

    [Fact]
    public void A_hungry_party_is_told_once_that_a_master_waits()
    {
        using Port port = Port.At(HomeTarget.Volume, "growth");
        port.Data.charData.ForEach(static one => one.level = 1);
        port.Data.SelectQuest = 10125;
        KZ_MainButtonBarClass.ToBattleParty();
        port.Until(static () => KZ_BattleListPartyClass.instance != null);
        port.Wait(1.5);
        TouchArea sail = KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!;
        port.Tap(sail);
        port.Wait(1);
        Assert.Empty(Entered(port));
        port.Tap(CharacterDialog.instance!.Node.Find<TouchArea>("CancelButton")!);
        port.Wait(0.5);
        port.Tap(sail);
        port.Until(() => Entered(port).Length == 1);
    }

    [Theory]
    [InlineData(0, 0, "Team/Members/Free4")]
    [InlineData(1, 0, "Team/Refused/Change")]
    [InlineData(0, 1, "Team/Refused/Change")]
    public void A_free_place_and_a_refusal_lead_to_who_could_come_and_back(int more, int party, string button)
    {
        using Port port = Open(more);
        port.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>($"Team/TeamButtonBar/TeamEx{party + 1}")!);
        port.Tap(KZ_BattleListPartyClass.instance.Node.Find<TouchArea>(button)!);
        port.Until(static () => KZ_PartyEditClass.instance is { Loaded: true });
        Assert.Equal(party, KZ_PartyEditClass.instance!.m_CurTeam);
        port.Wait(1);
        KZ_BackBarClass.instance!.BackButtonClick();
        port.Until(static () => KZ_BattleListPartyClass.instance is { Node.Active: true });
        Assert.Equal(party, KZ_BattleListPartyClass.instance!.curTeam);
    }

    /// <summary>Three of the crew stand in the cells 0, 3 and 7; the second leads.</summary>
    private static Port Open(int more)
    {
        Port port = Port.At(HomeTarget.Volume);
        KZ_PartyData party = port.Data.partyData[0];
        (party.charLeader, party.charUID) = (3, [11, 0, 0, 12, 0, 0, 0, 13, 0]);
        for (int i = 0; i < Costs.Length; i++)
        {
            KZ_CharacterTable.Instance.GetCharDefine(port.Data.FindCharByUID(11 + i)!.ID).cost = Costs[i] + (i == 0 ? more : 0);
        }
        KZ_PlayerRankTable.Instance.rankTable[port.Data.playerData.playerRank].cost = Costs.Sum();
        port.Data.SelectQuest = Quest;
        KZ_MainButtonBarClass.ToBattleParty();
        port.Until(static () => KZ_BattleListPartyClass.instance != null);
        port.Wait(1.5);
        return port;
    }

    private static string[] Entered(Port port) => [.. port.Requests.Where(static line => line.Contains(" enter_quest "))];
}
