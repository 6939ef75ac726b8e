namespace Lanterns.Tests.App;

public class AchievementTests
{
    [Fact]
    public void A_reward_whose_answer_is_lost_lies_in_the_present_box_once()
    {
        using Port port = Port.At(HomeTarget.Achievement);
        port.Wait(1);
        ListView list = KZ_AchievementsClass.instance!.Node.Find<ListView>("ScrollableArea")!;
        string first = TextOf(0), second = TextOf(1);
        port.Server.Mischief.Drop("receive_achievement_gift");
        Take();
        port.GiveUp();
        port.Wait(0.5);
        Assert.Equal(first, TextOf(0));

        Take();
        port.Wait(1);
        Assert.Equal((ST.sys(1255), second), (KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words, TextOf(0)));
        KZ_MainButtonBarClass.ToPresent();
        port.Until(() => KZ_PresentClass.instance != null);
        port.Wait(1);
        Assert.Single(port.Data.giftList, static gift => gift.subject.StartsWith("成就"));

        void Take() => port.Tap(RowOf(0).Part<TouchArea>("Row/Take"));

        string TextOf(int index) => RowOf(index).Part<Text>("Row/Condition").Words;

        Cell RowOf(int index) => list.Cells.Single(cell => cell.Index == index);
    }

    [Fact]
    public void The_list_opens_for_whoever_gives_up_waiting_for_its_counts()
    {
        using Port port = Port.At(HomeTarget.Volume);
        port.Server.Mischief.IsGone = true;
        KZ_MainButtonBarClass.To(HomeTarget.Achievement);
        port.GiveUp();
        port.Until(() => KZ_AchievementsClass.instance!.Node.Find<ListView>("ScrollableArea")!.Cells.Any(static cell => cell.Node.Active));
        Assert.False(KZ_ConnectingMsgClass.IsConnection());
    }

    [Fact]
    public void Last_weeks_feats_are_gone_after_a_tap_on_one()
    {
        using Port port = Port.At(HomeTarget.Achievement);
        KZ_AchievementDefine feat = KZ_AchievementsTable.Instance.achEvent.First(static one => one is { week: 7, random: false });
        feat.curCount = feat.cdCount;
        Node screen = KZ_AchievementsClass.instance!.Node;
        port.Tap(screen.Find<TouchArea>("Top/Tabs/Event")!);
        port.Wait(1);
        port.Game.Clock.SetNow(port.Game.Clock.Now.AddDays(7));
        port.Tap(screen.Find<ListView>("ScrollableArea")!.Cells.Single(static cell => cell.Index == 0).Part<TouchArea>("Row/Take"));
        port.Until(() => !feat.IsReached);
        port.Until(() => screen.Find<ListView>("ScrollableArea")!.Cells.All(static cell => !cell.Part("Row/Take").IsActiveInTree));
    }
}
