namespace Lanterns.Logic;

/// <summary>
/// The one kind of combatant there is. The place of the battle makes it, binds it to a character or an enemy, and tells it
/// when to act; it learns from <see cref="KZ_BattleCharacterBaseClass.state"/> when that is done.
/// </summary>
public sealed partial class KZ_BattleCharacterClass : KZ_BattleCharacterBaseClass
{
    /// <summary>Whose figure it uses.</summary>
    public int battleCharID;

    /// <summary>Shown only: nothing changes its life.</summary>
    public bool isEditing = true;

    /// <summary>Its own effects: abilities, the ground it likes, the skill for its place.</summary>
    public List<KZ_AbilityDefine> abilityList { get; } = [];

    /// <summary>Those that its weapons bring.</summary>
    public List<int> weaponabilityList { get; } = [];

    /// <summary>All sync boosts of the second stage are full.</summary>
    public bool haveSyncRateAbility;
    public KZ_Modifier? terrainModifier;
    public KZ_SkillInstance? selfTerrainSkill;

    private static KZ_GlobalData Player => KZ_GlobalData.instance!;

    private static RandomSource Random => Game.Current.Random;

    private bool IsPlayer => selfSide == KZ_Side.PLAYER_SIDE;

    public void Init(KZ_CharacterDefine charDefine, KZ_BattleMainBaseClass battleMain, int side, int slot)
    {
        this.charDefine = charDefine;
        battleCharID = KZ_CharacterTable.Instance.ResolveBattleCharAlias(charDefine);
        this.battleMain = battleMain;
        selfSide = (KZ_Side)side;
        selfSlotID = slot;
        charID = charDefine.ID;
        oppSide = m_actionSide = (KZ_Side)KZ_Define.GetOppositeSide(side);
    }

    public void SetEnemyDefine(KZ_EnemyDefine enemyDefine, KZ_EnemyConfig? enemyConfig)
    {
        this.enemyDefine = enemyDefine;
        this.enemyConfig = enemyConfig ?? new() { ID = enemyDefine.ID, level = enemyDefine.level };
        motherCharID = this.enemyConfig.motherCharID;
        actionRecordArray = [.. (enemyDefine.actionArray ?? []).Select(static _ => new KZ_ActionRecord())];
    }

    public void SetTerrainModifier(KZ_Modifier? modifier) => terrainModifier = modifier;

    /// <summary>
    /// It leaves the battle. What it is stays readable: effects that it left on others still ask for it.
    /// </summary>
    public void Clear()
    {
        battleCharID = 0;
        StopEffects();
        commonEffectIDList.Clear();
        previousEffectIDList.Clear();
        enemySpawn = null;
        aliveTurn = 1;
        accumulatedPoison = 0;
        curSkillID = curTerrainStateID = 0;
        ForgetAction();
        actionRecordArray = [];
        superSkillInstanceList.Clear();
        selfTerrainSkill = null;
        terrainModifier = null;
        weaponabilityList.Clear();
        haveSyncRateAbility = false;
    }

    protected override void OnDestroyed()
    {
        if (battleCharID != 0)
        {
            Clear();
        }
    }
}
