namespace Lanterns.Tests.App;

/// <summary>The sample account "training", as if it had only just won its first quests: see <see cref="GrowthTests"/>.</summary>
public class TutorialTests
{
    [Fact]
    public void Somebody_shows_the_way_to_the_first_feast_and_holds_nobody()
    {
        using Port port = NewCaptain(10112);
        KZ_MainButtonBarClass.ToHome();
        Assert.Equal(ST.s(1410120), Said(port));
        KZ_MainButtonBarClass.instance!.CommunicationButtonClick();
        Assert.Equal("", Said(port));
        KZ_MainButtonBarClass.ToShop();
        Assert.Equal("", Said(port));
        KZ_MainButtonBarClass.ToHome();
        Assert.Equal(ST.s(1410121), Said(port));
        KZ_MainButtonBarClass.instance!.TeamButtonClick();
        Assert.Equal(ST.s(1410122), Said(port));

        KZ_MainButtonBarClass.ToUpgrade();
        Assert.Equal(ST.s(1410123), Said(port));
        KZ_TutorialClass.UpgradeEnd();
        port.Until(() => port.Requests.Any(static line => line.Contains("set_tutorial_flag")));
        KZ_TutorialClass.Upgrade(0);
        Assert.Equal("", Said(port));
        Assert.True(port.Data.CheckQuestClear(KZ_Define.TUTORIAL_UPGRADE));
    }

    [Fact]
    public void Nobody_is_shown_what_they_have_found_by_themselves()
    {
        using Port port = NewCaptain(10111);
        KZ_TutorialClass.UpgradeEnd();
        port.Data.AddClearQuest(10112);
        Assert.False(KZ_TutorialClass.Upgrade());
    }

    [Fact]
    public void The_first_present_is_followed_by_the_last_words()
    {
        using Port port = NewCaptain(10135);
        Array.ForEach([KZ_Define.TUTORIAL_EVOLVE, KZ_Define.TUTORIAL_UPGRADE, KZ_Define.TUTORIAL_GACHA, 10135],
            quest => port.Data.AddClearQuest(quest));
        KZ_MainButtonBarClass.To(HomeTarget.CharList);
        Assert.Equal(ST.s(1410137), Said(port));
        KZ_CharStatusClass.Show(1, null);
        Assert.Equal(ST.s(1410139), Said(port));
        KZ_CharStatusClass.instance!.ShowHeartUI();
        Assert.Equal(ST.s(1410142), Said(port));
        port.Tap(KZ_CharHeartItemClass.instance!.Node.GetAll<KZ_CharHeartItemButtonClass>()
            .Find(static one => one.ItemID == 1101)!.Get<TouchArea>()!);
        port.Until(() => port.Data.CheckQuestClear(KZ_Define.TUTORIAL_HEART));

        KZ_CharStatusClass.DestroyUI();
        KZ_MainButtonBarClass.ToHome();
        Assert.Equal(ST.s(1410118), Said(port));
        KZ_TutorialClass.Home(0);
        foreach (int words in new[] { 1410150, 1410151, 1410152, 1410153 })
        {
            Assert.Equal(ST.s(words), Said(port));
            KZ_TutorialClass.instance!.Next();
        }
        Assert.True(port.Data.CheckQuestClear(KZ_Define.TUTORIAL_HEART2));
        Assert.Equal("", Said(port));
    }

    /// <summary>What is said at home after each quest, one thing at a time.</summary>
    [Theory]
    [InlineData(0, 1410101)]
    [InlineData(10111)]
    [InlineData(10112, 1410120, 1410121, 1410111)]
    [InlineData(10114, 1410120, 1410121, 1410118, 1410111, 1410131)]
    public void Each_thing_is_said_once_an_evening(int quest, params int[] said)
    {
        using Port port = NewCaptain(quest);
        port.Data.giftCount = 2;
        KZ_TutorialClass.CreateUI();
        foreach (int words in said)
        {
            Assert.True(KZ_TutorialClass.IsAwaited);
            KZ_TutorialClass.Home(0);
            Assert.Equal(ST.s(words), KZ_TutorialClass.instance!.Node.Find<Text>("Bubble/ButtonGraphic/Said/Text")!.Words);
        }
        Assert.False(KZ_TutorialClass.IsAwaited);
    }

    private static Port NewCaptain(int quest)
    {
        Port port = Port.At(HomeTarget.Volume, "training");
        port.Data.questClearData = port.Data.questClearData.Keys.Where(id => id <= quest || id < 10000)
            .Except(Enumerable.Range(KZ_Define.TUTORIAL_EVOLVE, 7)).ToDictionary(static id => id);
        return port;
    }

    /// <summary>What somebody says after a moment.</summary>
    private static string Said(Port port)
    {
        port.Wait(3);
        return KZ_TutorialClass.instance?.Node.Find("Bubble") is { Active: true } bubble
            ? bubble.Find<Text>("ButtonGraphic/Said/Text")!.Words
            : "";
    }
}
