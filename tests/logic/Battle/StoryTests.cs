/*
 * Plays fights on StoryBook's data and checks how they go. Begin parses the quest, seats four
 * characters and starts a Fight under the arena's scene root; from then on the tests move time
 * with arena.Step. The first test steps until IsOver, compares the lines that the Fight has logged
 * with Story and then checks the rewards. The second changes two quest settings before Begin and
 * looks at the fight at two moments. The Arena must come first, because Begin hangs the Fight into
 * its scene.
 */
namespace Lanterns.Tests.Logic;

/// <summary>
/// One whole fight, with figures that can be worked out by hand: a changed rule shows here with its effect. All random numbers
/// are the middle of their range. After a wanted change, copy the new log into this test.
/// </summary>
public class StoryTests
{
    /// <summary>
    /// Lines that begin with a number sign are notes and are left out of the comparison; the others
    /// must match to the character. P and E stand for party and enemies, and the number is the slot
    /// plus one. Ember's first blow in full: 1000 x 1.1 x 1.05 = 1155, with the ground 1270.5, less
    /// 100 is 1170.5, of which 60 % and 40 % appear as 702 and 468, without their fractions.
    /// Healing stops at the maximum: 270 is what Lamp lacks to reach 2200.
    /// </summary>
    private const string Story = """
        # Fern leads: 10 % more life. Lamp, a friend, makes fire strike 10 % harder. The front row strikes 5 % harder,
        # the back row defends 5 % better. Ember's area skill gives all 11 % more defence, the others' give each 10 %
        # more healing.
        P1 Lamp level 1: HP 2200, attack 500, defence 233, healing 880, SP 2
        P7 Ember level 1: HP 3300, attack 1155, defence 222, healing 400, SP 2
        P8 Brook level 1: HP 3300, attack 1050, defence 222, healing 440, SP 2
        P9 Fern level 1: HP 3300, attack 1050, defence 222, healing 440, SP 2
        E2 Toad appears: HP 3500, attack 600, defence 200, healing 0
        E5 Moth appears: HP 7600, attack 600, defence 200, healing 0
          0.00 --- wave 1, turn 1: party
          P1 Lamp SP +1 = 1 of 2
          P7 Ember SP +1 = 1 of 2
          P8 Brook SP +1 = 1 of 2
          P9 Fern SP +1 = 1 of 2
        # The ground under Ember, for this turn: 10 %.
          P7 Ember: +attackUp
        # Attack less half the defence, 1050 - 100. The first hit brings 60 %, the second 40 %.
        P9 Fern -> E5 Moth: action 1
          E5 Moth -570 = 7030 of 7600
          E5 Moth -380 = 6650 of 7600
        # Light on dark: (500 - 100) x 1.5.
        P1 Lamp -> E5 Moth: action 1
          E5 Moth -360 = 6290 of 7600
          E5 Moth -240 = 6050 of 7600
        P7 Ember -> E5 Moth: action 1
          E5 Moth -702 = 5348 of 7600
          E5 Moth -468 = 4880 of 7600
        P8 Brook -> E5 Moth: action 1
          E5 Moth -570 = 4310 of 7600
          E5 Moth -380 = 3930 of 7600
          3.86 --- enemies
        E2 Toad -> P1 Lamp: action 2, skill 51
          P1 Lamp: +sleep
          CHARGE
          P7 Ember SP +1 = 2 of 2
          P8 Brook SP +1 = 2 of 2
          P9 Fern SP +1 = 2 of 2
          5.68 --- wave 1, turn 2: party
          P7 Ember: -attackUp
        P7 Ember calls on its skill
          P7 Ember SP -2 = 0 of 2
        P8 Brook calls on its skill
          P8 Brook SP -2 = 0 of 2
        P9 Fern calls on its skill
          P9 Fern SP -2 = 0 of 2
        # Fire, water and wood in one chain: x 1.15; the moth has charged and takes 70 %. Ember 1055 x 200 %, Brook 950,
        # Fern 950 x 1.5, critical.
        P7 Ember -> E5 Moth: action 2, skill 1
        P8 Brook -> E5 Moth: action 2, skill 2
        P9 Fern -> E5 Moth: action 2, skill 3
          E5 Moth -1698 = 2232 of 7600
          E5 Moth -764 = 1468 of 7600
          CRITICAL
          E5 Moth -1147 = 321 of 7600
          E5 Moth: +defenceDown
          E5 Moth: +bleed
        # Bleeding: a tenth of Brook's attack.
          E5 Moth -105 = 216 of 7600
          9.44 --- enemies
        # Archers go for the back. The toad's skill rests this time: 600 - 116. The moth, charged, dark on light:
        # 483 x 1.5 x 1.5.
        E2 Toad -> P1 Lamp: action 1
        E5 Moth -> P1 Lamp: action 1
          P1 Lamp -483 = 1717 of 2200
          P1 Lamp -1087 = 630 of 2200
        # Fern's other gift as a leader: 50 a turn.
          P1 Lamp +50 = 680 of 2200
          P7 Ember SP +1 = 1 of 2
          P8 Brook SP +1 = 1 of 2
          P9 Fern SP +1 = 1 of 2
         12.06 --- wave 1, turn 3: party
        P9 Fern -> E5 Moth: action 1
          E5 Moth: -defenceDown -bleed
          OVERKILL
          E5 Moth -216 = 0 of 7600
        # Fire on water: 1055 x 0.5.
        P7 Ember -> E2 Toad: action 1
          E2 Toad -316 = 3184 of 3500
          E2 Toad -211 = 2973 of 3500
        P8 Brook -> E2 Toad: action 1
          E2 Toad -570 = 2403 of 3500
          E2 Toad -380 = 2023 of 3500
         14.90 --- enemies
        # Each of the four hits left a healing stone: a quarter of 880.
          P1 Lamp +220 = 900 of 2200
          P1 Lamp +220 = 1120 of 2200
          P1 Lamp +220 = 1340 of 2200
          P1 Lamp +220 = 1560 of 2200
        E2 Toad -> P1 Lamp: action 2, skill 51
          P1 Lamp +50 = 1610 of 2200
          P7 Ember SP +1 = 2 of 2
          P8 Brook SP +1 = 2 of 2
          P9 Fern SP +1 = 2 of 2
         16.46 --- wave 1, turn 4: party
        P7 Ember calls on its skill
          P7 Ember SP -2 = 0 of 2
        P8 Brook calls on its skill
          P8 Brook SP -2 = 0 of 2
        P9 Fern calls on its skill
          P9 Fern SP -2 = 0 of 2
        # Again 1.15: Ember 1055 x 200 % x 0.5; Brook's 1092 is not quite enough for an overkill, Fern's is.
        P7 Ember -> E2 Toad: action 2, skill 1
        P8 Brook -> E2 Toad: action 2, skill 2
        P9 Fern -> E2 Toad: action 2, skill 3
          E2 Toad -1213 = 810 of 3500
          E2 Toad -810 = 0 of 3500
          OVERKILL
          CRITICAL
          P1 Lamp +50 = 1660 of 2200
          P7 Ember SP +1 = 1 of 2
          P8 Brook SP +1 = 1 of 2
          P9 Fern SP +1 = 1 of 2
          P1 Lamp +220 = 1880 of 2200
          P9 Fern SP +1 = 2 of 2
        E5 Moth appears: HP 4000, attack 600, defence 200, healing 0
        # Sleep ends with its wave.
          P1 Lamp: -sleep
         22.52 --- wave 2, turn 4: party
          P1 Lamp SP +1 = 2 of 2
          P1 Lamp +50 = 1930 of 2200
          P7 Ember SP +1 = 2 of 2
          P8 Brook SP +1 = 2 of 2
        P1 Lamp calls on its skill
          P1 Lamp SP -2 = 0 of 2
        P7 Ember calls on its skill
          P7 Ember SP -2 = 0 of 2
        P8 Brook calls on its skill
          P8 Brook SP -2 = 0 of 2
        P9 Fern calls on its skill
          P9 Fern SP -2 = 0 of 2
        # With light the chain makes 1.2: Ember 1055 x 200 %, Brook 950. Lamp's skill: 20 % more attack for three turns,
        # the next wave too.
        P1 Lamp -> E5 Moth: action 2, skill 4
        P7 Ember -> E5 Moth: action 2, skill 1
        P8 Brook -> E5 Moth: action 2, skill 2
        P9 Fern -> E5 Moth: action 2, skill 3
          E5 Moth -2532 = 1468 of 4000
          E5 Moth -1140 = 328 of 4000
          CRITICAL
          E5 Moth -328 = 0 of 4000
          P1 Lamp +270 = 2200 of 2200
          P1 Lamp: +attackUp
          P7 Ember: +attackUp
          P8 Brook: +attackUp
          P9 Fern: +attackUp
          P7 Ember SP +1 = 1 of 2
          P8 Brook SP +1 = 1 of 2
          P9 Fern SP +1 = 1 of 2
          P9 Fern SP +1 = 2 of 2
        E5 Queen appears: HP 12000, attack 1800, defence 200, healing 1000
         30.78 --- wave 3, turn 4: party
          P1 Lamp SP +1 = 1 of 2
          P7 Ember SP +1 = 2 of 2
          P8 Brook SP +1 = 2 of 2
        P7 Ember calls on its skill
          P7 Ember SP -2 = 0 of 2
        P8 Brook calls on its skill
          P8 Brook SP -2 = 0 of 2
        P9 Fern calls on its skill
          P9 Fern SP -2 = 0 of 2
        # The queen takes 10 % less from Ember's and Brook's kind: (1386 - 100) x 200 % x 1.15 x 0.9 and (1260 - 100) x
        # 1.15 x 0.9. With Fern's 1160 x 1.15 x 1.5 = 2001 it is 863 more than 5000 in this turn: of those only 863 x
        # 500 / (863 + 500) = 316 count.
        P7 Ember -> E5 Queen: action 2, skill 1
        P8 Brook -> E5 Queen: action 2, skill 2
        P9 Fern -> E5 Queen: action 2, skill 3
        P1 Lamp -> E5 Queen: action 1
          E5 Queen -2662 = 9338 of 12000
          E5 Queen -1200 = 8138 of 12000
          CRITICAL
          E5 Queen -1454 = 6684 of 12000
          E5 Queen: +defenceDown
          E5 Queen: +bleed
          E5 Queen -29 = 6655 of 12000
          E5 Queen -19 = 6636 of 12000
          E5 Queen -126 = 6510 of 12000
         34.68 --- enemies
          P9 Fern SP +1 = 1 of 2
          P9 Fern SP +1 = 2 of 2
        # A barrier of 1000, and ground that halves the defence in front and costs 100 a turn.
        E5 Queen -> P9 Fern: action 2, skill 53, ground 1
          P7 Ember: +defenceDown +bleed
          P8 Brook: +defenceDown +bleed
          P9 Fern: +defenceDown +bleed
          P7 Ember -100 = 3200 of 3300
          P7 Ember SP +1 = 1 of 2
          P8 Brook -100 = 3200 of 3300
          P8 Brook SP +1 = 1 of 2
          P9 Fern -100 = 3200 of 3300
         36.24 --- wave 3, turn 5: party
        P9 Fern calls on its skill
          P9 Fern SP -2 = 0 of 2
        # Half the queen's defence is gone. Alone there is no chain: (1260 - 50) x 1.5 = 1815. 1000 break the barrier,
        # 70 % of the rest get through. Under half her life a tenth of each blow comes back.
        P9 Fern -> E5 Queen: action 2, skill 3
        P1 Lamp -> E5 Queen: action 1
          CRITICAL
          E5 Queen -570 = 5940 of 12000
          E5 Queen -330 = 5610 of 12000
          P1 Lamp -33 = 2167 of 2200
          E5 Queen -220 = 5390 of 12000
          P1 Lamp -22 = 2145 of 2200
        P7 Ember -> E5 Queen: action 1
          E5 Queen -721 = 4669 of 12000
          P7 Ember -72 = 3128 of 3300
          E5 Queen -480 = 4189 of 12000
          P7 Ember -48 = 3080 of 3300
        P8 Brook -> E5 Queen: action 1
          E5 Queen -653 = 3536 of 12000
          P8 Brook -65 = 3135 of 3300
          E5 Queen -435 = 3101 of 12000
          P8 Brook -44 = 3091 of 3300
          E5 Queen -126 = 2975 of 12000
          E5 Queen: -defenceDown
         40.12 --- enemies
          P9 Fern SP +1 = 1 of 2
          P9 Fern SP +1 = 2 of 2
        # Under half her life she acts twice: 1800 - 55, and she calls toads.
        E5 Queen -> P9 Fern: action 1
          P9 Fern -1744 = 1456 of 3300
        E1 Toad appears: HP 3500, attack 600, defence 200, healing 0
        E3 Toad appears: HP 3500, attack 600, defence 200, healing 0
        E5 Queen -> P9 Fern: action 1
        # Fern dies, and what she gave as a leader ends.
          P9 Fern: -defenceDown -attackUp -bleed
          P1 Lamp -145 = 2000 of 2000
          P7 Ember -80 = 3000 of 3000
          P8 Brook -91 = 3000 of 3000
          P9 Fern -1456 = 0 of 3000
          P7 Ember -100 = 2900 of 3000
          P7 Ember SP +1 = 2 of 2
          P8 Brook -100 = 2900 of 3000
          P8 Brook SP +1 = 2 of 2
          P1 Lamp: -attackUp
          P7 Ember: -attackUp
          P8 Brook: -attackUp
         42.82 --- wave 3, turn 6: party
          P7 Ember: -defenceDown -bleed
          P8 Brook: -defenceDown -bleed
        P7 Ember calls on its skill
          P7 Ember SP -2 = 0 of 2
        P8 Brook calls on its skill
          P8 Brook SP -2 = 0 of 2
        # Fire and water alone: no chain. She still bleeds; a second time is refused. With her go those that she called.
        P7 Ember -> E5 Queen: action 2, skill 1
        P8 Brook -> E5 Queen: action 2, skill 2
        P1 Lamp -> E5 Queen: action 1
          E5 Queen -1899 = 1076 of 12000
          P7 Ember -190 = 2710 of 3000
          E5 Queen -855 = 221 of 12000
          P8 Brook -86 = 2814 of 3000
          E5 Queen: +defenceDown
          E5 Queen: -defenceDown -bleed
          E1 Toad -3500 = 0 of 3500
          E3 Toad -3500 = 0 of 3500
          OVERKILL
          E5 Queen -221 = 0 of 12000
          P8 Brook SP +1 = 1 of 2
          P8 Brook SP +1 = 2 of 2
        Won after 6 turns
        """;

    /// <summary>
    /// Steps the fight to its end and demands that told and known agree in each line and in length.
    /// The time takes the first seven places of a log line, six for the figure and a blank: lines
    /// with dashes keep it, from the others the slice cuts it off.
    /// </summary>
    [Fact]
    public void A_fight_tells_its_story()
    {
        using var arena = new Arena([.. StoryBook.Tables]);
        Fight fight = Begin(arena);
        while (!fight.IsOver)
        {
            // The logged times are multiples of this step, such as 3.86 and 5.68, so another step
            // could shift them.
            arena.Step(0.02f);
        }

        // The log gives the time with each turn.
        string[] told =
            [.. fight.Log!.Lines.Select(static line => line.Contains("---", StringComparison.Ordinal) ? line : line[7..])];
        // Line endings are made alike first, so the comparison does not depend on how the source
        // was saved. The notes are found by their first character, which works because the raw
        // string has lost its indentation.
        string[] known = [.. Story.ReplaceLineEndings("\n").Split('\n').Where(static line => !line.StartsWith('#'))];
        // Zip stops at the shorter list, so this count alone cannot tell a story that breaks off
        // from a complete one; hence both lengths are compared with it. If 5 lines agree and known
        // has 6, same is 5 and the test fails.
        int same = told.Zip(known).TakeWhile(static pair => pair.First == pair.Second).Count();
        // The message is built even when the test passes. Then same lies one past the end, and if
        // the very first line differs, same - 1 is -1; ElementAtOrDefault gives null for both,
        // where an indexer would throw.
        Assert.True(
            same == told.Length && same == known.Length,
            $"""
            After "{told.ElementAtOrDefault(same - 1)}" now follows "{told.ElementAtOrDefault(same)}",
            not "{known.ElementAtOrDefault(same)}". All of it:
            {string.Join('\n', told)}
            """);
        // Eleven drops of money at 5 and two of soul at 3, the worth given in StoryBook.Quest; the
        // third kind stays at zero.
        Assert.Equal([11 * 5, 2 * 3, 0], fight.battleReward);
        // Single also demands that each list has just one entry. Toad and Queen fall to an
        // overkill too, but the quest gives an overkillDrop to the first wave's Moth alone.
        Assert.Equal((7, 8), (Assert.Single(fight.overkillSuccessList), Assert.Single(fight.deadDropSuccessList)));
        // The two of item 1 come from that overkill drop, the egg from the second wave's Moth.
        Assert.Equal((1, 2, 1), (fight.itemDropList[0].itemID, fight.itemDropList[0].count, fight.eggGet));
    }

    [Fact]
    public void Some_quests_begin_with_full_skill_points_and_end_by_the_clock()
    {
        using var arena = new Arena([.. StoryBook.Tables]);
        // Set before Begin, which parses the quest: the text names neither field, and the test
        // relies on the parse to leave both as they are.
        KZ_QuestPrediction.Instance.battleTimeLimit = 10;
        KZ_QuestPrediction.Instance.isSpFull = true;
        Fight fight = Begin(arena);
        // A short while lets the battle begin. In the story, without isSpFull, the first turn
        // brings each character to 1 of 2.
        arena.Step(0.6f);
        Assert.All(fight.All(KZ_Side.PLAYER_SIDE), static one => Assert.True(one.IsSPFull()));

        // 0.6 and 10.4 seconds make 11, more than the limit of 10; timePass has to stand at the
        // limit, not at 11.
        arena.Step(10.4f);
        Assert.Equal((FightOutcome.TimeOver, 10), (fight.Outcome, KZ_GlobalData.instance!.timePass));
    }

    /// <summary>
    /// Starts the story's fight for both tests and returns it running. It needs an Arena made with
    /// StoryBook.Tables, which hold the ids used by the party and the quest.
    /// </summary>
    private static Fight Begin(Arena arena)
    {
        // The story counts on effects that outlast a wave: Lamp's 20 % from the second still
        // raises Ember's attack in the third, 1155 x 1.2 = 1386.
        KZ_GlobalData.instance!.sectionKeepSkillEnabled = true;
        KZ_QuestPrediction.Instance.ParsePredictionJSONObject(Json.Parse(StoryBook.Quest));
        // Entries that are not filled stay null and mean an empty place.
        var party = new KZ_CharData?[BattleField.Slots];
        // Slots count from 0 and the log from 1, so (0, 4) seats Lamp as P1 and (6, 1) Ember as
        // P7. Places 7 to 9 are the front row, with its 5 % more attack.
        foreach ((int slot, int id) in new[] { (0, 4), (6, 1), (7, 2), (8, 3) })
        {
            // Area skill 21 raises the whole team's defence and goes to Ember; 22 lifts its
            // bearer's own healing, which is why Ember stays at 400 and Brook reaches 440.
            party[slot] = new() { ID = id, level = 1, skillLevel = 1, terrainSkillID = id == 1 ? 21 : 22, terrainSkillLevel = 1 };
        }
        Fight fight = new Node("Fight", arena.Game.World.SceneRoot).Add<Fight>();
        // Both arguments are slots, not character ids: 8 is Fern, whose leader skill 11 gives more
        // life and 50 a turn, and 0 is Lamp, whose leader skill 12 counts as well and strengthens
        // fire.
        fight.Begin(party, leader: 8, assist: 0);
        return fight;
    }
}
