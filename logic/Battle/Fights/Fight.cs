namespace Lanterns.Logic;

/// <summary>
/// A simulated battle without graphics. Useful for balancing the data, and for finding where two battles start to differ.
/// </summary>
public sealed class Fight : BattleField
{
    /// <summary>Battles that take longer than this end without a winner.</summary>
    public const int MaxTurns = 200;

    private Node? flying;

    public FightOutcome Outcome { get; private set; }

    public int Turns { get; private set; }

    /// <summary>The average HP of the party, from 0 to 1.</summary>
    public float HPLeft { get; private set; }

    /// <summary>Gets the <see cref="BattleField.Snapshot"/> of each turn, from which the battle can be resumed.</summary>
    public Action<string>? KeepSnapshot { get; set; }

    /// <summary>Called each time the party can act, to give an order. If null, the party plays automatically.</summary>
    public Action<Fight>? GiveOrders { get; set; }

    public IReadOnlyList<KZ_CharData?> Party { get; private set; } = [];

    public bool IsOver => Outcome != FightOutcome.None;

    /// <summary>Starts the quest in <see cref="KZ_QuestPrediction"/>.</summary>
    /// <param name="party">the character in each slot, or null</param>
    /// <param name="leader">the leader's slot</param>
    /// <param name="assist">the assistant's slot, or -1</param>
    /// <param name="snapshot">the saved battle to resume; null for a new one</param>
    public void Begin(IReadOnlyList<KZ_CharData?> party, int leader, int assist = -1, string? snapshot = null)
    {
        (Player.turnCount, Player.sectionTurnCount, Player.timePass) = (0, 1, 0);
        isAuto = UsesSkills = true;
        Log = new(this);
        ResumeFrom(Json.Parse(snapshot));
        Party = party;
        if (snapshot == null)
        {
            PackItems(party[leader], party.ElementAtOrDefault(assist));
        }
        SetUpBattle(party, leader, assist);
    }

    /// <summary>Chooses the target for the next attacks and skills.</summary>
    public void Aim(KZ_BattleCharacterClass enemy) => targetSelected = enemy.selfSlotID;

    public override void AutoPlayerAction(float seconds)
    {
        if (GiveOrders == null)
        {
            base.AutoPlayerAction(seconds);
            return;
        }
        charAITime += seconds;
        if (charAITime > KZ_Define.AI_TIME && GetValidEnemyObject() != null)
        {
            charAITime = 0;
            GiveOrders(this);
        }
    }

    public override void SaveSnapshot(bool isDecode) => KeepSnapshot?.Invoke(Snapshot());

    protected override void Enter(KZ_BattleState state)
    {
        base.Enter(state);
        Outcome = state switch
        {
            KZ_BattleState.BATTLE_PLAYER_WIN => FightOutcome.Won,
            KZ_BattleState.BATTLE_PLAYER_LOSE => FightOutcome.Lost,
            KZ_BattleState.BATTLE_PLAYER_TIMEOVER => FightOutcome.TimeOver,
            _ when Player.turnCount >= MaxTurns => FightOutcome.TooLong,
            _ => FightOutcome.None,
        };
        if (IsOver)
        {
            isInit = false;
            Turns = Player.turnCount + 1;
            HPLeft = All(KZ_Side.PLAYER_SIDE).Average(static one => (float)one.HP / one.MaxHP);
            Log!.Write($"{Outcome} after {Turns} turns");
        }
    }

    // Shots need a node that flies. As it isn't shown, all can use the same one.
    public override Node? SpawnEffect(KZ_Side side, string fileName, int effectID, bool isLoop) => Flying();

    public override Node? SpawnParticle(string fileName, bool isLoop) => Flying();

    private Node Flying() => flying is { IsDestroyed: false } node ? node : flying = new("Flying", Node);
}
