using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// The real battle scene: five characters use their skills at once, against nine enemies who survive them.
/// </summary>
internal sealed class BattleStage : FightStage
{
    private const float Frame = 1 / 60f;

    /// <summary>Plays from the server's reply to the moment when the first fighters appear.</summary>
    public KZ_BattleMainClass Open()
    {
        Enemies();
        Party();
        Game.World.LoadScene(Scenes.Battle);
        Step();
        KZ_BattleMainClass battle = Game.World.FindAny<KZ_BattleMainClass>()!;
        while (battle.battleState != KZ_BattleState.BATTLE_FIRST_MEET || battle.stateTime < 0.25f)
        {
            Step();
        }
        return battle;
    }

    /// <summary>Opens the scene again, up to the frame before the first skill lands.</summary>
    public override void Begin()
    {
        KZ_BattleMainClass battle = Open();
        while (!battle.TakesOrders)
        {
            Step();
        }
        foreach (KZ_BattleCharacterClass enemy in battle.All(KZ_Side.ENEMY_SIDE))
        {
            enemy.HP = enemy.MaxHP = 10_000_000;
        }
        foreach (KZ_BattleButtonClass card in battle.Deck.All)
        {
            card.battleChar.FillSP();
            card.SuperAttack();
        }
        while (battle.isCutIn)
        {
            Step();
        }
        for (int frame = 0; frame < 25; frame++)
        {
            Step();
        }
    }

    public void Step()
    {
        Game.Step(Frame);
        Game.Stage.Draw();
    }

    /// <summary>Five characters whose skills hit all enemies.</summary>
    private static void Party()
    {
        KZ_GlobalData player = KZ_GlobalData.Instance;
        KZ_PartyData places = player.partyData[player.curParty];
        places.Reset();
        player.charData.Clear();
        (int Slot, int Character)[] party = [(0, 4), (2, 12), (4, 8), (6, 28), (8, 47)];
        foreach ((int slot, int character) in party)
        {
            player.charData.Add(new() { ID = character, UID = character, level = 40, skillLevel = 1 });
            places.charUID[slot] = character;
        }
    }

    private static void Enemies()
    {
        KZ_EnemyDefine enemy = KZ_EnemyTable.Instance.enemyMap.Values.First();
        string places = string.Join(',', Enumerable.Range(1, 9).Select(place =>
            $$"""{"id":{{enemy.ID}},"level":{{enemy.level}},"pos":{{place}}}"""));
        KZ_QuestPrediction.Instance.Reset();
        KZ_QuestPrediction.Instance.ParsePredictionJSONObject(Json.Parse(
            $$"""{"id":1,"bg":1,"maxSection":1,"drop":{"money":5,"soul":1},"section":[{"enemy":[{{places}}]}]}"""));
    }
}
