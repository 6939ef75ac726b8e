namespace Lanterns.Tests.App;

/// <summary>Two players on one server, each with a game of their own.</summary>
public class CaptainTests
{
    private const int Quest = 10111;

    [Fact]
    public void One_player_helps_another_in_a_fight()
    {
        using Port odette = Port.At(HomeTarget.BattleStage);
        using Port casimir = Port.At(HomeTarget.Volume, "champion", odette);
        int uid = casimir.Data.playerData.UID;

        odette.Step();
        KZ_BattleListStageClass.instance!.SelectBattle(KZ_QuestInfoTable.Instance.questMap[Quest]);
        odette.Until(static () => KZ_AssistsClass.instance is { Node.Active: true });
        KZ_AssistData offer = odette.Data.assistData.Single(assist => assist.data.UID == uid);
        KZ_CharData leader = casimir.Data.FindCharByUID(offer.data.leaderChar.UID)!;
        Assert.Equal(("Casimir", leader.ID, leader.level), (offer.data.playerName, offer.data.leaderChar.ID, offer.data.leaderChar.level));
        KZ_AssistsClass.instance!.Select(offer, offer.leaderChar2, 0);
        odette.Until(static () => KZ_BattleListPartyClass.instance != null);
        odette.Wait(1.5);

        // While she is deciding, he changes the leader of his party.
        casimir.Step();
        var change = new Ask<KZ_ClientChangeLeader>(request => request.Execute(casimir.Data.charData.First(one => one.ID != leader.ID).UID));
        casimir.Data.StartTask(change.Run());
        casimir.Until(() => change.Reply != null);

        odette.Step();
        odette.Tap(KZ_BattleListPartyClass.instance!.Node.Find<TouchArea>("Item/Bag/OKButton")!);
        odette.Until(() => odette.Data.LastQuest == Quest);
        QuestStart.Fight(Quest);
        odette.Until(() => odette.Game.World.FindAny<KZ_BattleMainClass>() is { TakesOrders: true });
        KZ_BattleMainClass battle = odette.Game.World.FindAny<KZ_BattleMainClass>()!;
        Assert.Equal(leader.ID, battle.assistBattleChar!.charID);
    }
}
