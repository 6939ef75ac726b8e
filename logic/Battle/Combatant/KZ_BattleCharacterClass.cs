namespace Lanterns.Logic;

/// <summary>
/// A fighter of either side. The <see cref="BattleField"/> creates it, gives it the values of a character or an enemy, and
/// starts its actions. <see cref="KZ_BattleCharacterBaseClass.state"/> says when they are over.
/// </summary>
public sealed partial class KZ_BattleCharacterClass : KZ_BattleCharacterBaseClass
{
    /// <summary>The character whose figure it uses.</summary>
    public int battleCharID;

    /// <summary>It is only shown: nothing changes its HP.</summary>
    public bool isEditing = true;

    /// <summary>Its own abilities, including those of its weapons.</summary>
    public List<KZ_AbilityDefine> abilityList { get; } = [];

    /// <summary>The abilities of its weapons.</summary>
    public List<int> weaponabilityList { get; } = [];

    /// <summary>Whether all its values have reached the maximum of the second sync stage, which gives it more abilities.</summary>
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

    /// <summary>Removes it from the battle. Its values stay readable, because its effects on others still need them.</summary>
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
