namespace Lanterns.Logic;

/// <summary>
/// The place where a battle is fought, as the rules see it. They reach pictures, sounds and the other combatants only
/// through it. Here nothing is shown: a place overrides what it has.
/// </summary>
public abstract partial class KZ_BattleMainBaseClass : Component
{
    public const string SP_FULL_EFFECT = "EffectParticle_Power";
    public const string HEALING_EFFECT = "EffectParticle_Healing01";
    public const string SP_ADD_EFFECT = "EffectParticle_AddSP02";
    public const string KILLER_EFFECT = "EffectParticle_AddSP03";

    public bool IsEditing;

    /// <summary>How much stronger the present chain of skills makes each of them, and whose they are.</summary>
    public float chainSuperFactor = 1;
    public bool isAuto;
    public KZ_Side curSide = KZ_Side.PLAYER_SIDE;

    public List<int> chainSkillCharIDList { get; } = [];

    /// <summary>The skill of the leader, and that of the friend who helps.</summary>
    public KZ_SupportInstance?[] leaderSkillInstanceArray { get; } = new KZ_SupportInstance?[2];

    /// <summary>Skills that one brings for the whole team.</summary>
    public List<KZ_SupportInstance> terrainSkillInstanceList { get; } = [];

    public KZ_PlayerSkillInstance? playerTitleSkillInstance;

    /// <summary>Lasting effects on each side. Those that bear one hold the same object.</summary>
    public List<KZ_SupportInstance> playerSuperSkillInstanceList { get; } = [];

    public List<KZ_SupportInstance> enemySuperSkillInstanceList { get; } = [];

    /// <summary>Who stands where: side, then slot.</summary>
    public Node?[][] charObject { get; } =
        [new Node?[KZ_BattleDefine.MAX_BATTLE_SLOT], new Node?[KZ_BattleDefine.MAX_BATTLE_SLOT]];

    public KZ_SupportInstance? GetLeaderSkillInstance(int index) => leaderSkillInstanceArray[index];

    public List<KZ_SupportInstance> GetTerrainSkillInstanceList() => terrainSkillInstanceList;

    public List<KZ_SupportInstance> GetPlayerSuperSkillInstanceList() => playerSuperSkillInstanceList;

    public List<KZ_SupportInstance> GetEnemySuperSkillInstanceList() => enemySuperSkillInstanceList;

    public bool CheckSide(KZ_Side checkSide) => checkSide == curSide;
}
