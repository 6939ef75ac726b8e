/*
 * Plays a whole hunt with two players through the real windows. Each finds a whale, fights it once
 * without finishing it and calls friends; then each wins against the other's whale; at the end
 * both lists must show two dead whales and both players two kills. The helpers each take a port
 * through one stretch of this and depend on the window where the one before has stopped. Calls to
 * static members carry no port, so each turn steps its own port before the first of them.
 */
namespace Lanterns.Tests.App;

/// <summary>Two players, each with a game of their own, on one server.</summary>
public class TogetherTests
{
    /// <summary>
    /// Has to be a key of questMap, and a won battle there has to open the window
    /// KZ_RaidBossRaidClass, for which FindWhale waits.
    /// </summary>
    private const int AnyQuest = 10112;

    /// <summary>On both lists, the player's own whale and the friend's have the same number.</summary>
    [Fact]
    public void Two_captains_call_each_other_to_their_first_whales_and_both_are_paid()
    {
        string twin = Path.Combine(AppContext.BaseDirectory, "twin");
        // The copy gives the second player the same starting state under another name. Overwriting
        // lets the test run again in the same output folder.
        File.Copy(Path.Combine(LocalGame.Root, "content/samples/seeker.json"), twin + ".json", overwrite: true);
        using Port ilse = Port.At(HomeTarget.BattleStage, "seeker"), oda = Port.At(HomeTarget.BattleStage, twin, ilse);
        Befriend(ilse, oda);
        // Both have to finish this round before either starts the next, in which ChooseWhale looks
        // for a row that belongs to the friend.
        foreach (Port port in new[] { ilse, oda })
        {
            FindWhale(port);
            ChooseWhale(port, own: true);
            BattleEndTests.Fall(Battle(port));
            port.Until(() => port.Game.World.Scene == Scenes.Result);
            CallFriends(port);
        }
        foreach ((Port port, Port friend) in new[] { (ilse, oda), (oda, ilse) })
        {
            port.Step();
            KZ_MainButtonBarClass.To(HomeTarget.RaidBoss);
            // Read before ChooseWhale, which spends the energy and returns when the battle exists.
            // From 50, between 35 and 36 must be left.
            float energy = port.Data.playerData.energy;
            ChooseWhale(port, own: false);
            Assert.InRange(energy - port.Data.playerData.energy, 14, 15);
            // The whale's number is 1 for both players, so the owner is what proves that the
            // friend's was chosen.
            Assert.Equal((friend.Data.playerData.UID, 1), (KZ_QuestPrediction.Instance.ownerUID, KZ_QuestPrediction.Instance.raidUID));
            BattleEndTests.Win(port, Battle(port));
            port.Tap(ResultTests.UntilDone(port));
            port.Until(() => port.Game.World.Scene == Scenes.Home);
        }
        foreach (Port port in new[] { ilse, oda })
        {
            port.Step();
            KZ_MainButtonBarClass.To(HomeTarget.RaidBoss);
            // The list holds the player's own whale and the friend's. Each player has won just one
            // of the two battles, so a count of 2 shows that the kill by the friend is credited
            // too.
            port.Until(static () => KZ_RaidBossInfoTable.Instance.bossList is { Count: 2 } all && all.TrueForAll(static boss => boss.bossHP == 0));
            Assert.Equal(2, port.Data.raidKillCount);
        }
    }

    private static KZ_BattleMainClass Battle(Port port)
    {
        // SetOut returns as soon as the battle exists, which can be before it takes orders.
        port.Until(() => port.Game.World.FindAny<KZ_BattleMainClass>() is { TakesOrders: true });
        return port.Game.World.FindAny<KZ_BattleMainClass>()!;
    }

    private static void Befriend(Port one, Port other)
    {
        // The first reply is awaited before the other player asks, so the second request meets one
        // that is already there. The check afterwards reads the data of the player who asked last.
        foreach ((Port port, Port friend) in new[] { (one, other), (other, one) })
        {
            port.Step();
            var ask = new Ask<KZ_ClientRequestFriend>(request => request.Execute(friend.Data.playerData.UID));
            port.Data.StartTask(ask.Run());
            port.Until(() => ask.Reply != null);
        }
        // The second one agrees by asking, too.
        Assert.True(other.Data.CheckFriend(one.Data.playerData.UID));
    }

    private static void FindWhale(Port port)
    {
        port.Step();
        // Needs the stage list to be open, which is why the test starts both ports at
        // HomeTarget.BattleStage.
        KZ_BattleListStageClass.instance!.SelectBattle(KZ_QuestInfoTable.Instance.questMap[AnyQuest]);
        SetOut(port);
        BattleEndTests.Win(port, Battle(port));
        port.Tap(ResultTests.UntilDone(port));
        port.Until(static () => KZ_RaidBossRaidClass.instance != null);
        port.Wait(1);
        port.Tap(KZ_RaidBossRaidClass.instance!.Node.Find<TouchArea>("Window/Buttons/OKButton")!);
    }

    /// <summary>In the hunt: the whale and the small bell.</summary>
    private static void ChooseWhale(Port port, bool own)
    {
        port.Until(static () => KZ_RaidBossMainClass.instance?.Node.Find<ListView>("MonsterList/List") is { Count: > 0 });
        port.Wait(1);
        // The help layer need not be there on each visit, so it is closed only if it is found and
        // active.
        if (KZ_RaidBossMainClass.instance!.Node.Find<KZ_PointEventHelpClass>("HelpPlace/HelpLayer") is { Node.Active: true } help)
        {
            help.CloseButton();
            port.Wait(2);
        }
        // Cells with a negative index have to be left out before the index is used on bossList.
        // The row is chosen by owner, as the numbers of the whales don't differ.
        Cell row = KZ_RaidBossMainClass.instance.Node.Find<ListView>("MonsterList/List")!.Cells
            .First(cell => cell.Index >= 0 && BossFigures.IsOwn(KZ_RaidBossInfoTable.Instance.bossList[cell.Index]) == own);
        port.Tap(row.Get<TouchArea>()!);
        port.Until(static () => KZ_RaidBossUIInfoClass.instance != null);
        port.Wait(1);
        port.Tap(KZ_RaidBossUIInfoClass.instance!.Node.Find<TouchArea>("Window/InfoLayer/Energy/Use30Button")!);
        SetOut(port);
    }

    /// <summary>Takes the first helper and the usual party.</summary>
    private static void SetOut(Port port)
    {
        port.Until(static () => KZ_AssistsClass.instance is { Node.Active: true });
        port.Wait(1.5);
        // GetAll also returns buttons that aren't shown. The first of the visible ones is tapped
        // below, so at least one helper must be offered.
        KZ_FriendButtonClass[] helpers = [.. KZ_AssistsClass.instance!.Node.GetAll<KZ_FriendButtonClass>().Where(static one => one.Node.IsActiveInTree)];
        Assert.DoesNotContain(helpers, one => one.FriendData.UID == port.Data.ownerUID);
        port.Tap(helpers[0].Node.Find<TouchArea>("ButtonGraphic/BasicButton")!);
        port.Until(static () => KZ_BattleListPartyClass.instance is { Node.Active: true });
        port.Wait(1.5);
        port.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!);
        port.Until(() => port.Game.World.FindAny<KZ_BattleMainClass>() != null);
    }

    private static void CallFriends(Port port)
    {
        // The condition does work as well: at each poll it closes whichever result windows are
        // open, so neither their order nor their absence matters, until the share list appears.
        port.Until(static () =>
        {
            KZ_AchievementResultClass.instance?.CloseButton();
            KZ_RaidBossResultClass.instance?.CloseButton();
            return KZ_RaidBossShareListClass.instance is { Node.Active: true };
        });
        port.Wait(1);
        port.Tap(KZ_RaidBossShareListClass.instance!.Node.Find<TouchArea>("Window/FriendList/OKButton")!);
        // The share list has to be gone before the results beneath it are tapped through.
        port.Until(static () => KZ_RaidBossShareListClass.instance == null);
        port.Tap(ResultTests.UntilDone(port));
        port.Until(() => port.Game.World.Scene == Scenes.Home);
    }
}
