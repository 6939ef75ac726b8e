namespace Lanterns.Tests.App;

public class RaidTests
{
    private const int Quest = 30101, Whale = 532;

    /// <summary>
    /// The boss starts with the life that other players have left her. The damage counts even if the party falls without being
    /// revived, or the player gives up.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [InlineData(false, true)]
    public void Damage_to_the_boss_is_reported_to_the_server(bool wins, bool givesUp = false)
    {
        using Port port = Port.InBattle(Quest, "hunter");
        KZ_BattleMainClass battle = port.Game.World.FindAny<KZ_BattleMainClass>()!;
        KZ_BattleCharacterClass whale = battle.All(KZ_Side.ENEMY_SIDE).Single(static one => one.charID == Whale);
        Assert.Equal((183500, 300000, 70), (whale.HP, whale.MaxHP, (int)port.Data.playerData.energy));

        if (wins)
        {
            BattleEndTests.Win(port, battle);
        }
        else
        {
            // The trail on her bar starts at the life she had when this fight began.
            Sprite lost = battle.Node.Find<Sprite>("TargetBar/Life/HP lost")!;
            battle.All(KZ_Side.ENEMY_SIDE).First(static one => one.charID != Whale).SubHP(1);
            port.Wait(0.5);
            whale.SubHP(1500);
            port.Step();
            Assert.Equal(TargetBar.HP_BAR_SIZE * 183500 / 300000, lost.Size.X, 1f);
            if (givesUp)
            {
                battle.MenuButton();
                KZ_BattleMenuClass.instance!.BackHomeButton();
                KZ_MessageDialogClass.instance!.OKButtonClick();
            }
            else
            {
                BattleEndTests.Fall(battle);
            }
            port.Until(() => port.Game.World.Scene == Scenes.Result);
        }
        KZ_RaidBossInfo boss = port.Data.raidQuestInfo;
        Assert.Equal((wins, wins ? 0 : 182000, 4), (port.Data.isBattleWin, boss.bossHP, boss.battleCount));

        port.Until(() =>
        {
            KZ_AchievementResultClass.instance?.CloseButton();
            return KZ_RaidBossResultClass.instance != null;
        });
        port.Wait(1.5);
        Node told = KZ_RaidBossResultClass.instance!.Node;
        Assert.Equal(wins ? "0/300,000" : "182,000/300,000", told.Find<Text>("Window/Paper/Hp")!.Words);
        Assert.Equal(wins, told.Find("Window/Paper/Stamp")!.Active);
        KZ_RaidBossResultClass.instance.CloseButton();
        if (!wins)
        {
            // Friends arrive one after another, and each strikes her once.
            port.Until(static () => KZ_RaidBossShareListClass.instance is { Node.Active: true });
            KZ_RaidBossShareListClass.instance!.CallFriendOkButton();
            port.Until(static () => KZ_RaidBossShareListClass.instance == null);
            var ask = new Ask<KZ_ClientGetRaidBossList>(static request => request.Execute());
            port.Data.StartTask(ask.Run());
            port.Until(() => ask.Reply != null);
            boss = KZ_RaidBossInfoTable.Instance.bossList.Single();
            Assert.Equal((170000, 5, true), (boss.bossHP, boss.battleCount, boss.shared));
        }
        port.Tap(ResultTests.UntilDone(port));
        port.Until(static () => Game.Current.World.Scene == Scenes.Home);
    }

    /// <summary>
    /// Like on the hunt's own screen: after choosing a boss there, the player picks a helper and a party as for any quest.
    /// </summary>
    [Fact]
    public void A_party_meets_the_boss_that_was_chosen()
    {
        using Port port = Port.At(HomeTarget.Volume, "hunter");
        (port.Data.SelectQuest, port.Data.ownerUID, port.Data.raidUID, port.Data.energyUse) = (Quest, port.Data.playerData.UID, 3, 30);
        KZ_MainButtonBarClass.To(HomeTarget.BattleParty);
        port.Until(static () => KZ_BattleListPartyClass.instance is { Node.Active: true });
        port.Wait(1.5);
        port.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!);
        port.Until(() => port.Game.World.FindAny<KZ_BattleMainClass>() is { TakesOrders: true });
        KZ_QuestPrediction quest = KZ_QuestPrediction.Instance;
        Assert.Equal((3, 183500, 3, 0), (quest.raidUID, quest.raidBossHP, quest.raidBattleCount, port.Data.raidUID));
    }

    /// <summary>The announcement opens the hunt at home, with the details of this boss.</summary>
    [Fact]
    public void A_boss_that_was_met_is_announced_on_the_way_home()
    {
        using Port port = Port.At(HomeTarget.Volume, "hunter");
        (port.Data.lastPlayerRank, port.Data.lastPlayerExp) = (port.Data.playerData.playerRank, port.Data.playerData.playerExp);
        (port.Data.newRaidQuestUID, port.Data.newRaidLevel) = (4, 2);
        (port.Data.newRaidBossHP, port.Data.newRaidBossMaxHP) = (260000, 260000);
        port.Game.World.LoadScene(Scenes.Result);
        port.Step();
        port.Tap(ResultTests.UntilDone(port));

        port.Until(static () => KZ_RaidBossRaidClass.instance != null);
        Node found = KZ_RaidBossRaidClass.instance!.Node;
        port.Wait(1);
        port.Tap(found.Find<TouchArea>("Window/Buttons/OKButton")!);
        port.Until(static () => KZ_RaidBossMainClass.instance?.Node.Find<ListView>("MonsterList/List") is { Count: 1 });
    }
}
