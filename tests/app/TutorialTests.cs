/*
 * Tests which lesson or hint the tutorial gives in which state of the account, and whether its
 * speech bubbles stand in the right place. Most tests open a port through Evening with a chosen
 * set of learned lessons, change the data, let KZ_TutorialClass or a move to another room react,
 * and compare Said with a text number. Said lets time pass before it reads the bubble, so state
 * has to be set before it is called. The layout tests at the end show bubbles directly, without
 * the lessons.
 */
using System.Numerics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Lanterns.Tests.App;

/// <summary>
/// The sample account "evening": the first fight is won. 2 is Aidan, who can evolve, 5 to 7 are wicklings. The tour "first-start"
/// plays all lessons.
/// </summary>
public class TutorialTests
{
    /// <summary>
    /// Eight numbers in a row, starting with the entry lesson.
    /// </summary>
    private static readonly int[] AllLessons = [.. Enumerable.Range(KZ_Define.TUTORIAL_QUEST_ENTRY, 8)];

    /// <summary>
    /// The arguments are the words after the first call of Home, those after the second, and the
    /// lessons already learned. With nothing learned the second call moves on to 1410102; in the
    /// other rows the lesson isn't learned by hearing it, so the same words come again.
    /// </summary>
    [Theory]
    [InlineData(1410101, 1410102)]
    [InlineData(1410111, 1410111, 1000)]
    [InlineData(1410121, 1410121, 1000, 1001)]
    [InlineData(1410131, 1410131, 1000, 1001, 1002)]
    [InlineData(1410135, 1410135, 1000, 1001, 1002, 1003)]
    [InlineData(1410150, 1410150, 1000, 1001, 1002, 1003, 1006)]
    public void The_first_lessons_follow_one_another_until_they_are_learned(int words, int wordsAgain, params int[] learned)
    {
        using Port port = Evening(learned);
        foreach (int said in new[] { words, wordsAgain })
        {
            KZ_TutorialClass.Home(0);
            Assert.Equal(ST.s(said), Said(port));
        }
        Assert.True(KZ_TutorialClass.IsTutorial());
    }

    /// <summary>
    /// The player must never be led to a disabled button, nor may anything stay locked because of a lesson that can't be played.
    /// </summary>
    [Fact]
    public void A_lesson_that_is_impossible_now_is_left_out()
    {
        using Port port = Evening(1000);
        // With lesson 1000 learned, the words would be 1410111, as the test above shows. With this
        // little money they are 1410121, those of the lesson after it. The steps below add up:
        // each takes away what one more lesson needs, until none is left.
        port.Data.playerData.playerMoney = 8999;
        KZ_TutorialClass.Home(0);
        Assert.Equal(ST.s(1410121), Said(port));
        port.Data.charData.RemoveAll(static one => one.ID == 51);
        KZ_TutorialClass.Home(0);
        Assert.Equal(ST.s(1410131), Said(port));
        (port.Data.playerData.magicStone, port.Data.playerData.freeMagicStone) = (0, 2);
        Assert.False(KZ_TutorialClass.IsTutorial());
    }

    [Fact]
    public void At_night_only_what_is_lit_can_be_touched_and_a_window_before_it()
    {
        using Port port = Evening(1000);
        KZ_TutorialClass.Home(0);
        port.Wait(2);
        Node bar = KZ_MainButtonBarClass.instance!.Node;
        TouchArea crew = bar.Find<TouchArea>("02 BasicButton")!, shop = bar.Find<TouchArea>("05 BasicButton")!;
        // Picker.At tells what a touch at a point would hit. The lit button gets its own touch,
        // while one on the shop ends at a node named "Side...", which lies over it.
        Assert.Same(crew, Picker.At(port.Game, Picker.MiddleOf(crew)!.Value));
        Assert.StartsWith("Side", Picker.At(port.Game, Picker.MiddleOf(shop)!.Value)!.Node.Name);

        port.Tap(crew);
        Assert.Equal(ST.s(1410112), Said(port));
        // Closing the bar again must bring back the earlier words: the hint follows what is open,
        // not how often it was given.
        KZ_MainButtonBarClass.instance.HideAllSubBar();
        Assert.Equal(ST.s(1410111), Said(port));

        // A message that comes up during the lesson must stay within reach, or the player could
        // not go on.
        KZ_MessageDialogClass.Show("Quiet, please.");
        port.Wait(2);
        port.Tap(KZ_MessageDialogClass.instance!.Node.Find<TouchArea>("CloseButton")!);
        Assert.False(KZ_MessageDialogClass.instance.IsEnable());
    }

    /// <summary>The highlighted button would do nothing, and nothing else could be touched.</summary>
    [Fact]
    public void Nobody_is_led_to_a_room_that_is_open_already()
    {
        using Port port = Evening(1000, 1001, 1002);
        // With these lessons learned, the words would be 1410131. As the room is open before Home
        // is called, the next ones, 1410132, are expected at once.
        KZ_MainButtonBarClass.ToGacha();
        port.Wait(2);
        KZ_TutorialClass.Home(0);
        Assert.Equal(ST.s(1410132), Said(port));
    }

    /// <summary>The server records the lesson first; then the button acts without another tap.</summary>
    [Fact]
    public void A_pressed_button_acts_after_the_servers_answer()
    {
        using Port port = Evening(1000);
        KZ_MainButtonBarClass.ToEvolve();
        port.Wait(2);
        port.Tap(KZ_CharacterListEvolveClass.instance!.CellOf(2)!.Get<TouchArea>()!);
        port.Wait(1);
        // First failure: the server answers with a refusal, which appears as a message that has to
        // be closed.
        port.Server.Mischief.Refuse("set_tutorial_flag", "The ink is dry.");
        KZ_CharEvolveClass.instance!.EvolveStartClick();
        port.Until(() => KZ_MessageDialogClass.instance is { Node.Active: true });
        KZ_MessageDialogClass.instance!.CloseButtonClick();

        // Second failure: no answer comes at all, and the player gives up waiting.
        port.Server.Mischief.Drop("set_tutorial_flag");
        KZ_CharEvolveClass.instance.EvolveStartClick();
        port.GiveUp();
        port.Wait(2);
        // Neither the refused request nor the lost one may let the evolution through, so none has
        // been sent up to here.
        Assert.DoesNotContain(port.Requests, static line => line.Contains("char_evo"));
        Assert.True(KZ_TutorialClass.Evolve());
        Assert.Equal("", Said(port));

        KZ_CharEvolveClass.instance.EvolveStartClick();
        port.Until(() => port.Data.FindCharByUID(2)!.ID == 2);
        // The name is the third word of a logged line. The order matters: the lesson is recorded
        // before the evolution is requested.
        Assert.Equal(["set_tutorial_flag", "char_evo"], port.Requests.TakeLast(2).Select(static line => line.Split(' ')[2]));
    }

    /// <summary>Hints that can wait are given one at a time, and each only once in an evening.</summary>
    [Theory]
    [InlineData(10111, 1410120)]
    [InlineData(10114, 1410120, 1410118)]
    public void Advanced_players_get_fewer_hints(int quest, params int[] said)
    {
        using Port port = Port.At(HomeTarget.Volume, "training");
        // Cuts the account back to the quests up to the given one, so that one sample serves for
        // several stages of progress.
        port.Data.questClearData = port.Data.questClearData.Keys.Where(id => id <= quest).ToDictionary(static id => id);
        port.Data.giftCount = 2;
        foreach (int words in said)
        {
            Assert.True(KZ_TutorialClass.IsAwaited);
            KZ_TutorialClass.Home(0);
            // Searches all bubbles, hidden ones included, without the wait in Said.
            Assert.Contains(Bubbles(port), bubble => Words(bubble) == ST.s(words));
        }
        // With the expected hints given, none may be left. This is what limits the number of hints
        // to those in the row.
        Assert.False(KZ_TutorialClass.IsAwaited);
    }

    [Fact]
    public void Players_who_have_found_the_market_arent_led_there_again()
    {
        using Port port = Evening([.. AllLessons, KZ_Define.FIRST_ISLAND, 10125]);
        port.Data.playerData.playerMoney = 20001;
        port.Data.charData.RemoveAll(static one => one.ID == 1); // He could evolve, which is more urgent.
        KZ_MainButtonBarClass.ToHome();
        Assert.Equal(ST.s(1410109), Said(port));
        port.Tap(port.Game.World.Find("TopBar")!.Find<TouchArea>("Menu")!);
        Assert.Equal(ST.s(1410129), Said(port));
        // This visit is what must be remembered. HeardLessons is emptied next, so the silence at
        // the end can't come from the hint having been heard this evening.
        port.Tap(port.Game.World.Find("SecondButtonBar2")!.Find<TouchArea>("03 BasicButton")!);
        Game.Own<HeardLessons>().Clear(); // As after the next start.
        KZ_MainButtonBarClass.ToHome();
        Assert.Equal("", Said(port));
    }

    [Theory]
    [InlineData(true, 1410134)]
    [InlineData(false, 1410130)]
    public void After_a_defeat_a_hint_says_where_to_find_food(bool hasFood, int words)
    {
        using Port port = Evening(AllLessons);
        port.Data.LastQuest = 10115;
        // Removes something only if hasFood is false; otherwise the condition holds for no
        // character.
        port.Data.charData.RemoveAll(one => one.ID == 51 && !hasFood);
        KZ_MainButtonBarClass.ToHome();
        Assert.Equal(ST.s(words), Said(port));
        KZ_TutorialClass.instance!.Next();
        port.Wait(2);
        // Without food the hint must have led to the stage list, so its instance exists and both
        // sides are false. With food the list must not have been opened.
        Assert.Equal(hasFood, KZ_BattleListStageClass.instance == null);
    }

    [Fact]
    public void Every_hint_has_a_place_and_every_place_a_hint()
    {
        using Port port = Evening();
        // The parts have to be in the tree before they can be compared with the hints.
        KZ_TutorialClass.CreateUI();
        // Reads the hints from the private static fields, whether a field holds one or an array,
        // and takes the place from the printed form, "Part = Name". Renaming that property would
        // leave this list empty.
        IEnumerable<string> hints = typeof(KZ_TutorialClass).GetFields(BindingFlags.NonPublic | BindingFlags.Static)
            .Select(static field => field.GetValue(null)).SelectMany(static value => value as object[] ?? [value!])
            .SelectMany(static value => Regex.Matches($"{value}", @"Part = (\w+)")).Select(static match => match.Groups[1].Value);
        // Several hints may share a place, hence Distinct on their side. The parts are not made
        // distinct, so a place that exists twice fails.
        Assert.Equal(hints.Distinct().Order(), port.Game.World.Root.GetAll<HintPart>().Select(static part => part.Node.Name).Order());
    }

    /// <summary>
    /// This also holds while the bar with the target is still sliding in. On a panel the tail ends at the upper edge, so that it
    /// covers no button.
    /// </summary>
    [Theory]
    [InlineData(1080, 1440)]
    [InlineData(540, 960)]
    [InlineData(540, 1200)]
    [InlineData(1600, 900)]
    public void The_tail_of_a_speech_bubble_points_at_its_subject(int width, int height)
    {
        using Port port = Evening(KZ_Define.TUTORIAL_QUEST_ENTRY);
        port.Game.Screen.Resize(width, height);
        KZ_MainButtonBarClass.ToHome();
        port.Wait(2);
        // No Wait may follow: the bar has to be still moving when the first bubbles are measured.
        KZ_MainButtonBarClass.instance!.TeamButtonClick();
        int seen = 0;
        foreach (HintPart part in port.Game.World.Root.GetAll<HintPart>().Where(static part => part.Target.Length > 0))
        {
            // Shows each part directly with some text, whether or not a lesson would use it now.
            part.Node.Parent!.Get<TutorialLayer>()!.Show(part, new(part.Node.Name, 1410101), null, null);
            port.Step();
            Node bubble = part.Node.Parent.Find("Drama")!;
            if (bubble.Active)
            {
                seen++;
                if (part.Between)
                {
                    // Above the banners, where it would point at those.
                    Assert.DoesNotContain(bubble.GetAll<Sprite>(), static sprite => sprite.Node is { Name: "Tail" or "TailUp", IsActiveInTree: true });
                    continue;
                }
                // X to Z is the target's extent from side to side, Y to W its extent in height.
                // The bubble's own position is the point of its tail.
                Vector4 target = part.Follow();
                Vector3 tail = bubble.Position;
                Assert.True(tail.X >= target.X && tail.X <= target.Z, part.Node.Name);
                bool isOnPanel = part.Panel.Length > 0;
                // On a panel whose top is at 300, the tail may end between 290 and 300; elsewhere,
                // anywhere within the target's height.
                Assert.InRange(tail.Y, isOnPanel ? part.PanelTop - 10 : target.Y, isOnPanel ? part.PanelTop : target.W);
            }
        }
        // Inactive bubbles are skipped above, so without this count the test could pass without
        // having measured any.
        Assert.True(seen >= 10, $"{seen} seen");
    }

    /// <summary>
    /// Two lines fit the smallest paper; after that, each further pair of lines, even a begun one,
    /// adds 50: three and four lines give 280, five give 330.
    /// </summary>
    [Theory]
    [InlineData(1, 230)]
    [InlineData(2, 230)]
    [InlineData(3, 280)]
    [InlineData(4, 280)]
    [InlineData(5, 330)]
    public void A_speech_bubble_fits_its_text(int lines, float height)
    {
        using Port port = Evening();
        KZ_TutorialClass.CreateUI();
        TutorialBubble bubble = Bubbles(port)[0];
        bubble.Say(string.Join('\n', Enumerable.Repeat("a", lines)), false, 1);
        Assert.Equal(height, bubble.Node.Find<Sprite>("Paper/ButtonGraphic/TextBG")!.Size.Y);
    }

    private static Port Evening(params int[] learned)
    {
        Port port = Port.At(HomeTarget.Volume, "evening");
        // Replaces what the sample had cleared, so that exactly the given numbers count as
        // learned. A number given twice would throw.
        port.Data.questClearData = learned.ToDictionary(static id => id);
        return port;
    }

    private static List<TutorialBubble> Bubbles(Port port) => port.Game.World.Root.GetAll<TutorialBubble>();

    private static string Words(TutorialBubble bubble) => bubble.Node.Find<Text>("Paper/ButtonGraphic/Text")!.Words;

    /// <summary>The words in the speech bubble, after a moment. There must never be two at once.</summary>
    private static string Said(Port port)
    {
        port.Wait(3);
        // SingleOrDefault throws if two bubbles are active, so each test that calls this checks
        // that rule too. No bubble gives "", by which tests recognize silence.
        return Bubbles(port).SingleOrDefault(static bubble => bubble.Node.IsActiveInTree) is { } bubble ? Words(bubble) : "";
    }
}
