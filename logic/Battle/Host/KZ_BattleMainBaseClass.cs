namespace Lanterns.Logic;

/// <summary>
/// The battle, as combatants, effects and conditions see it. They use it to reach other combatants, graphics and sound. Most
/// methods do nothing here; derived classes override what they support.
/// </summary>
public abstract partial class KZ_BattleMainBaseClass : Component
{
    public const string SP_FULL_EFFECT = "EffectParticle_Power";
    public const string HEALING_EFFECT = "EffectParticle_Healing01";
    public const string SP_ADD_EFFECT = "EffectParticle_AddSP02";
    public const string KILLER_EFFECT = "EffectParticle_AddSP03";

    public bool IsEditing;

    /// <summary>The damage factor of the current skill chain. <see cref="chainSkillCharIDList"/> has its characters.</summary>
    public float chainSuperFactor = 1;
    public bool isAuto;
    public KZ_Side curSide = KZ_Side.PLAYER_SIDE;

    public List<int> chainSkillCharIDList { get; } = [];

    /// <summary>The leader skills of the leader and of the assistant.</summary>
    public KZ_SupportInstance?[] leaderSkillInstanceArray { get; } = new KZ_SupportInstance?[2];

    /// <summary>Position skills that act on the whole party.</summary>
    public List<KZ_SupportInstance> terrainSkillInstanceList { get; } = [];

    public KZ_PlayerSkillInstance? playerTitleSkillInstance;

    /// <summary>The lasting effects on each side. Combatants hold the same objects.</summary>
    public List<KZ_SupportInstance> playerSuperSkillInstanceList { get; } = [];

    public List<KZ_SupportInstance> enemySuperSkillInstanceList { get; } = [];

    /// <summary>The combatants' nodes, by side and slot.</summary>
    public Node?[][] charObject { get; } =
        [new Node?[KZ_BattleDefine.MAX_BATTLE_SLOT], new Node?[KZ_BattleDefine.MAX_BATTLE_SLOT]];

    public KZ_SupportInstance? GetLeaderSkillInstance(int index) => leaderSkillInstanceArray[index];

    public List<KZ_SupportInstance> GetTerrainSkillInstanceList() => terrainSkillInstanceList;

    public List<KZ_SupportInstance> GetPlayerSuperSkillInstanceList() => playerSuperSkillInstanceList;

    public List<KZ_SupportInstance> GetEnemySuperSkillInstanceList() => enemySuperSkillInstanceList;

    public bool CheckSide(KZ_Side checkSide) => checkSide == curSide;
}
