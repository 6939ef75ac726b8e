namespace Lanterns.Tests.App;

/// <summary>Skills and how they are announced.</summary>
public class SkillTests
{
    [Fact]
    public void Skills_called_on_one_after_another_share_the_strip_and_strike_together()
    {
        using var hall = new BattleHall();
        var party = new KZ_CharData?[BattleField.Slots];
        foreach ((int slot, int character) in (ReadOnlySpan<(int, int)>)[(0, 3), (4, 7), (8, 11)])
        {
            party[slot] = FightHall.NewMember(KZ_CharacterTable.Instance.GetCharDefine(character), 40);
        }
        FightHall.Draw(hall.Game, 15);
        KZ_BattleMainClass battle = hall.Open(party);
        hall.Until(() => battle.TakesOrders);
        KZ_BattleButtonClass[] cards = [.. battle.Deck.All];
        Assert.Equal(
            [KZ_Element.ELE_FIRE, KZ_Element.ELE_WATER, KZ_Element.ELE_WOOD], cards.Select(static card => card.battleChar.element1));

        double start = hall.Game.Clock.Time;
        foreach ((KZ_BattleButtonClass card, double at) in cards.Zip([0, 0.5, 0.9]))
        {
            hall.Until(() => hall.Game.Clock.Time >= start + at);
            card.battleChar.FillSP();
            card.SuperAttack();
        }
        hall.Wait(0.5f);
        Assert.Equal(
            [-360, 0, 360], battle.CutIns.Node.GetAll<KZ_CutIn>().Where(static one => one.Node.Active).Select(static one => one.Node.X));
        Assert.All(cards, static card => Assert.Equal(KZ_CharacterState.CHAR_WAIT, card.battleChar.state));

        hall.Until(() => !battle.isCutIn);
        Assert.InRange(hall.Game.Clock.Time - start, 1.9, 1.99);
        Assert.Equal(1.15f, battle.chainSuperFactor);
        Assert.All(cards, static card => Assert.Equal(KZ_CharacterState.CHAR_ACTION, card.battleChar.state));
    }
}
