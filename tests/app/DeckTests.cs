using System.Numerics;

namespace Lanterns.Tests.App;

/// <summary>The cards, items and buttons with which the player commands a battle.</summary>
public class DeckTests
{
    [Fact]
    public void A_barrier_stands_behind_the_life_and_what_a_blow_took_stays_pale_for_a_moment()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        Node life = battle.Deck.All.First().Node.Find("Bars/Life")!;
        Sprite hp = life.Find<Sprite>("HP color")!, barrier = life.Find<Sprite>("HP color barrier")!;
        Sprite lost = life.Find<Sprite>("HP lost")!;

        life.Get<LifeBar>()!.SetHP(900, 1000, barrier: 300);
        hall.Wait(1);
        Assert.Equal((292 * 0.75f, Color.Parse("#FFE329")), (hp.Size.X, hp.Color));
        Assert.Equal((292 * 0.25f, hp.Node.X + (292 * 0.75f) + 1), (barrier.Size.X, barrier.Node.X));

        life.Get<LifeBar>()!.SetHP(300, 1000, barrier: 0);
        hall.Wait(0.2f);
        Assert.Equal((true, 292 * 0.75f), (lost.Enabled, lost.Size.X));
        Assert.InRange(hp.Size.X, 292 * 0.31f, 292 * 0.74f);
        hall.Wait(2);
        Assert.Equal((false, 292 * 0.3f, Color.Parse("#E42C18")), (lost.Enabled, hp.Size.X, hp.Color));
    }

    /// <summary>Only in the first fights; later on everybody knows.</summary>
    [Theory]
    [InlineData(10114, true)]
    [InlineData(10121, false)]
    public void A_player_who_only_taps_a_golden_card_is_shown_once_how_to_swipe_it(int quest, bool isShown)
    {
        using var hall = new BattleHall();
        IReadOnlyList<KZ_CharData?> party = FightHall.Draw(hall.Game, 15);
        KZ_QuestPrediction.Instance.ID = quest;
        KZ_BattleMainClass battle = hall.Open(party);
        hall.Until(() => battle.TakesOrders);
        battle.DebugSetSPFull();
        KZ_BattleButtonClass golden = battle.Deck.All.First(static card => card.CanUseSkill());
        Sprite finger = battle.Deck.Hand.Node.Find<Sprite>("Finger")!;

        hall.Swipe(golden);
        hall.Wait(0.5f);
        Assert.Equal((isShown, isShown), (golden.CanAction(), finger.Node.Active));
        hall.Swipe(golden);
        Assert.False(golden.CanAction());
    }

    /// <summary>Most skills become ready between waves, thanks to what the last wave dropped.</summary>
    [Fact]
    public void Skills_that_got_ready_flash_when_the_next_wave_begins()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        BattleEndTests.Fall(battle, KZ_Side.ENEMY_SIDE);
        hall.Until(() => battle.battleState == KZ_BattleState.BATTLE_NEXT_SECTION_MOVE);
        KZ_BattleButtonClass card = battle.Deck.All.First();
        card.battleChar.AddSP(1000);
        Assert.False(card.showSPFull);
        hall.Until(() => battle.TakesOrders);
        Assert.True(card.showSPFull);
    }

    [Theory]
    [InlineData(1000, 1250, "+25%")]
    [InlineData(1000, 800, "-20%")]
    [InlineData(1000, 999, "+0%")]
    [InlineData(0, 50, "+0%")]
    public void An_attribute_shows_its_change_in_percent(int before, int now, string growth) =>
        Assert.Equal(growth, ThreeSize.StatusGrowthAsString(before, now));

    [Fact]
    public void A_card_that_is_held_is_lifted_and_changes_places_with_another()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleButtonClass one = battle.Deck.All.First(), other = battle.Deck.All.Last();
        (int from, int to) = (one.slotID, other.slotID);
        Vector2 way = battle.Deck.PlaceOf(to) - battle.Deck.PlaceOf(from);

        hall.Carry(one, way);
        Assert.Equal((true, false), (battle.Deck.charButtonMoving, battle.CanOpenMenu()));
        hall.Until(() => !battle.Deck.charButtonMoving);
        Assert.Equal((to, from), (one.slotID, other.slotID));
        Assert.Equal(battle.charBasePos[0][to], one.battleChar.Node.WorldPosition);

        // Nobody can be dropped above the field, and somebody who is held can't move, nor swap places with anyone.
        hall.Carry(one, new(0, 300 - one.Node.Y));
        other.moveEnabled = false;
        hall.Carry(one, -way);
        hall.Carry(other, way);
        Assert.True(KZ_MessageClass.instance!.Node.Active);
        hall.Wait(1);
        Assert.Equal((to, from, true, true), (one.slotID, other.slotID, one.CanAction(), other.CanAction()));
        Assert.Equal(battle.Deck.PlaceOf(to), new(one.Node.X, one.Node.Y));
    }

    /// <summary>The player owns twelve of an item and may carry three. Items that a leader adds are free.</summary>
    [Fact]
    public void The_bag_holds_what_may_be_carried_and_the_leader_brings_more_with_a_friend_who_does_too()
    {
        using var hall = new BattleHall();
        (KZ_GlobalData.Instance.itemCarryID[0], KZ_GlobalData.Instance.itemCarryID[1]) = (3, 4);
        KZ_GlobalData.Instance.itemData.Add(new(3, 12));
        KZ_CharData?[] party = [.. FightHall.Draw(hall.Game, 15)];
        int[] there = [.. Enumerable.Range(0, party.Length).Where(slot => party[slot] != null)];
        party[there[0]] = FightHall.NewMember(KZ_CharacterTable.Instance.GetCharDefine(18), 40);
        party[there[^1]] = FightHall.NewMember(KZ_CharacterTable.Instance.GetCharDefine(30), 40);
        KZ_BattleMainClass battle = hall.Open(party);
        hall.Until(() => battle.TakesOrders);
        foreach (KZ_BattleCharacterClass one in battle.All(KZ_Side.PLAYER_SIDE))
        {
            one.SubHP(one.HP / 2);
        }

        battle.Items.OnClickItemPanel();
        hall.Wait(1);
        Assert.Equal((ItemsPanel.PANEL_OPEN_Y_2, "3", "0", "1"), (battle.Deck.Node.Y, Count(0), Count(1), Count(5)));
        battle.Items.Choose(0);
        hall.Swipe(battle.Deck.All.First());
        Assert.Equal(("2", 1, 0), (Count(0), battle.itemUsed[0], battle.itemCharUsed[0]));
        Assert.Equal(new(6, 1), battle.itemCharCarry[0]);
        battle.Items.OnClickItemPanel();
        hall.Wait(1);
        Assert.Equal((0, true), (battle.Deck.Node.Y, battle.Deck.All.First().CanAction()));

        string Count(int place) => battle.Items.Node.Find<Text>($"Edge/Bag/Item{place}/Button/Thing/TextCount")!.Words;
    }

    /// <summary>There is a short pause between the sides' turns, and touching "auto" returns control at once.</summary>
    [Fact]
    public void Turns_change_after_a_pause_and_touching_auto_returns_control()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 17));
        hall.Until(() => battle.TakesOrders);
        // Speeches would make the turn longer.
        foreach (KZ_BattleCharacterClass enemy in battle.Living(KZ_Side.ENEMY_SIDE))
        {
            enemy.enemyDefine?.actionArray?.RemoveAll(static action => action.speechBefore != null);
        }
        KZ_BattleButtonClass[] cards = [.. battle.Deck.All];
        Array.ForEach(cards, card => card.battleChar.SetBarrier(100000));
        battle.EnableAuto();
        hall.Until(() => cards.Count(static card => card.actionEnabled) == 1);
        battle.EnableAuto();
        KZ_BattleButtonClass last = cards.Single(static card => card.actionEnabled);
        hall.Swipe(last, up: -200);
        Assert.False(last.actionEnabled);

        hall.Until(() => battle.IsPlayerTurnEnd() && battle.battleState == KZ_BattleState.BATTLE_WAIT_TURN_GET);
        double since = hall.Game.Clock.Time;
        hall.Until(() => battle.Living(KZ_Side.ENEMY_SIDE).Any(static one => one.state != KZ_CharacterState.CHAR_WAIT));
        Assert.InRange(hall.Game.Clock.Time - since, 1.5, 1.7);

        hall.Until(() => battle.battleState == KZ_BattleState.BATTLE_WAIT_SWITCH_PLAYER_SIDE);
        since = hall.Game.Clock.Time;
        hall.Until(() => cards.Any(static card => card.actionEnabled));
        Assert.InRange(hall.Game.Clock.Time - since, 0.75, 0.85);
    }
}
