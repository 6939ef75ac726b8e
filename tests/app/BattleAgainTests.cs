namespace Lanterns.Tests.App;

public class BattleAgainTests
{
    /// <summary>A ground effect that keeps the front column from moving.</summary>
    private const int Bog = 2;

    /// <summary>
    /// The player closes the window in the third turn and then opens the quest again from its save. That is before the login, so the
    /// game doesn't know the account's weapons yet.
    /// </summary>
    [Fact]
    public void A_battle_that_was_broken_off_goes_on_where_it_stood()
    {
        using var hall = new BattleHall();
        IReadOnlyList<KZ_CharData?> party = FightHall.Draw(hall.Game, 21);
        KZ_GlobalData player = KZ_GlobalData.Instance;
        int slot = party.TakeWhile(static one => one == null).Count();
        party[slot]!.weaponSlot[1] = 30;
        player.weaponData.Add(JX_WeaponData.Parse(
            Json.Parse($$"""{"id":2189,"uid":30,"level":8,"charUID":{{slot + 1}},"stat":[{"id":1,"rate":88},{"id":2,"rate":94}],"addStat":[{"id":3,"rate":70}]}""")));
        player.charWeaponEnabled = player.sectionKeepSkillEnabled = true;
        KZ_BattleMainClass battle = hall.Open(party);
        battle.isAuto = true;
        hall.Until(static () => KZ_GlobalData.Instance.turnCount == 2);
        battle.LaunchTerrainState(KZ_Side.PLAYER_SIDE, Bog);
        battle.SaveSnapshot(false);
        string before = Fighters(battle);
        bool[] mayMove = MayMove(battle);
        Assert.Contains(false, mayMove);

        player.weaponData.Clear();
        player.charWeaponEnabled = player.sectionKeepSkillEnabled = false;
        KZ_QuestPrediction.Instance.isSnapshot = true;
        KZ_BattleMainClass again = hall.Open(party);
        hall.Until(() => again.TakesOrders);
        Assert.Equal((before, 2), (Fighters(again), KZ_GlobalData.Instance.turnCount));
        Assert.Equal(mayMove, MayMove(again));
        Assert.NotEmpty(again.At(KZ_Side.PLAYER_SIDE, slot)!.weaponabilityList);
        Assert.True(player.sectionKeepSkillEnabled);
        Assert.Equal(BattleHall.Friend, KZ_GlobalData.Instance.curAssist!.data.playerName);

        static bool[] MayMove(KZ_BattleMainClass battle) => [.. battle.Deck.All.Select(static card => card.moveEnabled)];

        static string Fighters(KZ_BattleMainClass battle)
        {
            string text = battle.Snapshot();
            return text[text.IndexOf("\"playerSkill\"", StringComparison.Ordinal)..];
        }
    }
}
