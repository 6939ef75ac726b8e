namespace Lanterns.Tests.App;

public class BattleTests
{
    /// <summary>In this fight the device runs short of memory all the time.</summary>
    private const ulong ShortOfMemory = 18;

    /// <summary>
    /// Showing a battle must not change it: loading and drawing pictures or sounds may neither use its random numbers nor delay
    /// it.
    /// </summary>
    [Theory]
    [InlineData(ShortOfMemory)]
    [InlineData(21)]
    [InlineData(41)]
    [InlineData(60)]
    public void The_scene_tells_the_same_story_as_a_fight_that_nobody_sees(ulong first)
    {
        // Searches for a seed in which a skill is used: which ones do changes whenever enemies are rebalanced.
        using var other = new BattleHall();
        ulong seed = first;
        Fight fight = FightHall.Run(other.Game, FightHall.Draw(other.Game, seed));
        while (!fight.Log!.Lines.Any(static line => line.EndsWith("calls on its skill", StringComparison.Ordinal)))
        {
            fight = FightHall.Run(other.Game, FightHall.Draw(other.Game, ++seed));
        }
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, seed));
        (battle.Log, battle.isAuto, battle.UsesSkills) = (new(battle), true, true);
        hall.Until(() =>
        {
            if (first == ShortOfMemory)
            {
                battle.MemoryWarningClear();
            }
            return battle.battleState is KZ_BattleState.BATTLE_PLAYER_WIN or KZ_BattleState.BATTLE_PLAYER_LOSE;
        });

        // The last line, which counts the turns, is only in the fight without a scene.
        Assert.Equal(fight.Log!.Lines.SkipLast(1), battle.Log.Lines);
    }

    [Fact]
    public void A_tap_strikes_a_swipe_up_calls_on_the_skill_and_one_down_guards()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleButtonClass[] cards = [.. battle.Deck.All.Where(static card => card.battleChar.MaxSP > 0)];

        hall.Swipe(cards[0], up: 200);
        Assert.Equal((KZ_CharacterState.CHAR_WAIT, true), (cards[0].battleChar.state, cards[0].actionEnabled));

        cards[0].battleChar.FillSP();
        hall.Swipe(cards[0], up: 200);
        Assert.Equal((true, 0, false), (battle.isCutIn, cards[0].battleChar.SP, cards[0].actionEnabled));
        hall.Swipe(cards[1]);
        Assert.True(cards[1].actionEnabled, "While a skill is announced only other skills can join.");

        hall.Until(() => !battle.isCutIn);
        hall.Swipe(cards[1]);
        Assert.Equal((KZ_CharacterState.CHAR_ACTION, false), (cards[1].battleChar.state, cards[1].actionEnabled));
        hall.Swipe(cards[2], up: -200);
        Assert.Equal((true, KZ_CharacterState.CHAR_FINISH), (cards[2].battleChar.isCharge, cards[2].battleChar.state));
    }

    /// <summary>Reading about somebody or giving them an item doesn't use up their action.</summary>
    [Fact]
    public void While_something_is_open_a_tap_chooses_instead_of_striking()
    {
        using var hall = new BattleHall();
        KZ_GlobalData.Instance.itemCarryID[0] = 1;
        KZ_GlobalData.Instance.itemData.Add(new(1, 3));
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleButtonClass hurt = battle.Deck.All.First(), sound = battle.Deck.All.Last();
        hurt.battleChar.SubHP(hurt.battleChar.HP / 2);
        int hp = hurt.battleChar.HP;

        battle.Items.OnClickItemPanel();
        battle.Items.Choose(0);
        hall.Swipe(sound);
        hall.Swipe(hurt);
        Assert.True(hurt.battleChar.HP > hp);
        Assert.Equal((2, 1), (battle.itemCarry[0].count, battle.itemUsed[0]));

        battle.Items.OnClickItemPanel();
        battle.Info.OnClickInfoModeButton();
        hall.Swipe(sound);
        battle.Info.OnClickInfoModeButton();
        Assert.All(battle.Deck.All, static card => Assert.Equal((KZ_CharacterState.CHAR_WAIT, true), (card.battleChar.state, card.actionEnabled)));
    }
}
