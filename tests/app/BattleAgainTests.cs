namespace Lanterns.Tests.App;

public class BattleAgainTests
{
    /// <summary>A ground effect that keeps the front column from moving.</summary>
    private const int Bog = 2;

    /// <summary>The player closes the window in the third turn and then opens the quest again from its save.</summary>
    [Fact]
    public void A_battle_that_was_broken_off_goes_on_where_it_stood()
    {
        using var hall = new BattleHall();
        IReadOnlyList<KZ_CharData?> party = FightHall.Draw(hall.Game, 21);
        KZ_BattleMainClass battle = hall.Open(party);
        battle.isAuto = true;
        hall.Until(static () => KZ_GlobalData.Instance.turnCount == 2);
        battle.LaunchTerrainState(KZ_Side.PLAYER_SIDE, Bog);
        battle.SaveSnapshot(false);
        string before = Fighters(battle);
        bool[] mayMove = MayMove(battle);
        Assert.Contains(false, mayMove);

        KZ_QuestPrediction.Instance.isSnapshot = true;
        KZ_BattleMainClass again = hall.Open(party);
        hall.Until(() => again.TakesOrders);
        Assert.Equal((before, 2), (Fighters(again), KZ_GlobalData.Instance.turnCount));
        Assert.Equal(mayMove, MayMove(again));
        Assert.Equal(BattleHall.Friend, KZ_GlobalData.Instance.curAssist!.data.playerName);

        static bool[] MayMove(KZ_BattleMainClass battle) => [.. battle.Deck.All.Select(static card => card.moveEnabled)];

        static string Fighters(KZ_BattleMainClass battle)
        {
            string text = battle.Snapshot();
            return text[text.IndexOf("\"playerSkill\"", StringComparison.Ordinal)..];
        }
    }
}
