namespace Lanterns.Tests.App;

public class RaidTests
{
    private const int Quest = 30101, Whale = 532;

    /// <summary>She comes as the others have left her. What is done to her counts, also when the crew falls, whom nobody calls back.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_harbour_hears_what_was_done_to_the_boss(bool wins)
    {
        using Port port = Port.InBattle(Quest, "hunter");
        KZ_BattleMainClass battle = port.Game.World.FindAny<KZ_BattleMainClass>()!;
        KZ_BattleCharacterClass whale = battle.All(KZ_Side.ENEMY_SIDE).Single(static one => one.charID == Whale);
        Assert.Equal((131500, 210000, 70), (whale.HP, whale.MaxHP, (int)port.Data.playerData.energy));

        if (wins)
        {
            BattleEndTests.Win(port, battle);
        }
        else
        {
            whale.SubHP(1500);
            BattleEndTests.Fall(battle);
            port.Until(() => port.Game.World.Scene == KZ_BattleResultMainClass.SceneName);
        }
        KZ_RaidBossInfo boss = port.Data.raidQuestInfo;
        Assert.Equal((wins, wins ? 0 : 130000, 4), (port.Data.isBattleWin, boss.bossHP, boss.battleCount));
    }
}
