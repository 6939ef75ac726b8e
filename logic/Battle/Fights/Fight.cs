namespace Lanterns.Logic;

/// <summary>
/// A whole fight without pictures, fought by the clock like any other: to balance the data by, and to find the step where two
/// runs part.
/// </summary>
public sealed class Fight : BattleField
{
    /// <summary>Turns after which nobody believes in an end.</summary>
    public const int MaxTurns = 200;

    private Node? flying;

    public FightOutcome Outcome { get; private set; }

    public int Turns { get; private set; }

    /// <summary>How much of its life the party has left, from 0 to 1.</summary>
    public float HPLeft { get; private set; }

    /// <summary>Whoever wants to take the fight up again later sets it: the text is that of <see cref="BattleField.Snapshot"/>.</summary>
    public Action<string>? KeepSnapshot { get; set; }

    /// <summary>Gives the party an order whenever it can take one. Left out, it strikes whoever is next.</summary>
    public Action<Fight>? Captain { get; set; }

    public IReadOnlyList<KZ_CharData?> Party { get; private set; } = [];

    public bool IsOver => Outcome != FightOutcome.None;

    /// <summary>Begins with the quest that <see cref="KZ_QuestPrediction"/> holds.</summary>
    /// <param name="party">a character for each slot, or none</param>
    /// <param name="leader">the slot of the leader</param>
    /// <param name="assist">that of the friend who helps; -1 for none</param>
    /// <param name="snapshot">where it goes on; left out, it starts again</param>
    public void Begin(IReadOnlyList<KZ_CharData?> party, int leader, int assist = -1, string? snapshot = null)
    {
        (Player.turnCount, Player.sectionTurnCount, Player.timePass) = (0, 1, 0);
        isAuto = UsesSkills = true;
        Log = new(this);
        TakeUp(Json.Parse(snapshot));
        Party = party;
        if (snapshot == null)
        {
            PackItems(party[leader], party.ElementAtOrDefault(assist));
        }
        Muster(party, leader, assist);
    }

    /// <summary>The next blows and skills fall on this enemy.</summary>
    public void Aim(KZ_BattleCharacterClass enemy) => targetSelected = enemy.selfSlotID;

    public override void AutoPlayerAction(float seconds)
    {
        if (Captain == null)
        {
            base.AutoPlayerAction(seconds);
            return;
        }
        charAITime += seconds;
        if (charAITime > KZ_Define.AI_TIME && GetValidEnemyObject() != null)
        {
            charAITime = 0;
            Captain(this);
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

    // Shots need something that flies. Nobody sees it, so one serves for all.
    public override Node? SpawnEffect(KZ_Side side, string fileName, int effectID, bool isLoop) => Flying();

    public override Node? SpawnParticle(string fileName, bool isLoop) => Flying();

    private Node Flying() => flying is { IsDestroyed: false } node ? node : flying = new("Flying", Node);
}
