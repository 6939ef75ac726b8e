using System.Numerics;
using System.Reflection;
using System.Text.RegularExpressions;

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
        port.Until(() => port.Requests.Any(static line => line.Contains("set_tutorial_flag")));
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
            Assert.Contains(Bubbles(port), bubble => Words(bubble) == ST.s(words));
        }
        Assert.False(KZ_TutorialClass.IsAwaited);
    }

    [Fact]
    public void Every_hint_has_a_place_and_every_place_a_hint()
    {
        using Port port = NewCaptain(0);
        KZ_TutorialClass.CreateUI();
        IEnumerable<string> hints = typeof(KZ_TutorialClass).GetFields(BindingFlags.NonPublic | BindingFlags.Static)
            .Select(static field => field.GetValue(null)).SelectMany(static value => value as object[] ?? [value!])
            .SelectMany(static value => Regex.Matches($"{value}", @"Part = (\w+)")).Select(static match => match.Groups[1].Value);
        Assert.Equal(hints.Distinct().Order(), port.Game.World.Root.GetAll<HintPart>().Select(static part => part.Node.Name).Order());
    }

    /// <summary>Also while the bar with its target is still on its way.</summary>
    [Theory]
    [InlineData(1080, 1440)]
    [InlineData(540, 960)]
    [InlineData(540, 1200)]
    [InlineData(1600, 900)]
    public void The_tail_ends_at_what_the_words_are_about(int width, int height)
    {
        using Port port = NewCaptain(10112);
        port.Game.Screen.Resize(width, height);
        KZ_MainButtonBarClass.ToHome();
        port.Wait(2);
        KZ_MainButtonBarClass.instance!.TeamButtonClick();
        int seen = 0;
        foreach (HintPart part in port.Game.World.Root.GetAll<HintPart>().Where(static part => part.Points))
        {
            part.Node.Parent!.Get<TutorialLayer>()!.Show(part, "a", false);
            port.Step();
            if (part.IsSeen)
            {
                Vector4 target = part.Follow();
                Vector3 tail = part.Node.Parent.Find("Drama")!.Position;
                Assert.InRange(tail.X, target.X, target.Z);
                Assert.InRange(tail.Y, target.Y, target.W);
                seen++;
            }
        }
        Assert.True(seen >= 10, $"{seen} seen");
    }

    [Theory]
    [InlineData(1, 230)]
    [InlineData(2, 230)]
    [InlineData(3, 280)]
    [InlineData(4, 280)]
    [InlineData(5, 330)]
    public void A_bubble_is_as_high_as_its_words_ask_for(int lines, float height)
    {
        using Port port = NewCaptain(0);
        KZ_TutorialClass.CreateUI();
        TutorialBubble bubble = Bubbles(port)[0];
        bubble.Say(string.Join('\n', Enumerable.Repeat("a", lines)), false);
        Assert.Equal(height, bubble.Node.Find<Sprite>("Paper/ButtonGraphic/TextBG")!.Size.Y);
    }

    private static Port NewCaptain(int quest)
    {
        Port port = Port.At(HomeTarget.Volume, "training");
        port.Data.questClearData = port.Data.questClearData.Keys.Where(id => id <= quest || id < 10000)
            .Except(Enumerable.Range(KZ_Define.TUTORIAL_EVOLVE, 7)).ToDictionary(static id => id);
        return port;
    }

    private static List<TutorialBubble> Bubbles(Port port) => port.Game.World.Root.GetAll<TutorialBubble>();

    private static string Words(TutorialBubble bubble) => bubble.Node.Find<Text>("Paper/ButtonGraphic/Text")!.Words;

    /// <summary>What somebody says after a moment. Never two speak at once.</summary>
    private static string Said(Port port)
    {
        port.Wait(3);
        return Bubbles(port).SingleOrDefault(static bubble => bubble.Node.IsActiveInTree) is { } bubble ? Words(bubble) : "";
    }
}
