namespace Lanterns.Logic;

/// <content>What combatants, effects and conditions need to know about the battle, and can change in it.</content>
public abstract partial class KZ_BattleMainBaseClass
{
    public virtual void SaveSnapshot(bool isDecode)
    {
    }

    /// <summary>Whether there was one.</summary>
    public virtual bool LoadSnapshot() => false;

    public virtual void StartBattle()
    {
    }

    /// <summary>Null for an empty slot.</summary>
    public virtual Node? GetCharObject(int side, int slot) => null;

    public virtual Vector3 GetCharBasePos(int side, int slot) => Vector3.Zero;

    public virtual void RemoveChar(int side, int slot)
    {
    }

    public virtual void DoAttack(
        Node fromObject, KZ_ActionDefine action, int _skillID, int _terrainStateID, KZ_EnemySpawn? enemySpawn,
        Node targetObject)
    {
    }

    /// <summary>Applies skills for the whole party to one of its members.</summary>
    public virtual void ApplyGlobalSkillAlwaysModifier(
        KZ_BattleCharacterClass battleChar, KZ_ModifierProcessOrder processOrder)
    {
    }

    public virtual void ApplyGlobalSkillTurnModifier(KZ_BattleCharacterClass battleChar)
    {
    }

    public virtual void ApplyGlobalSkillSectionModifier(KZ_BattleCharacterClass battleChar)
    {
    }

    /// <summary>Applies the state of the ground to the combatant who stands on it.</summary>
    public virtual void ApplyTerrainStateAlwaysModifier(
        KZ_BattleCharacterClass battleChar, KZ_ModifierProcessOrder processOrder)
    {
    }

    public virtual void ApplyTerrainStateTurnModifier(KZ_BattleCharacterClass battleChar)
    {
    }

    public virtual void ApplyTerrainStateSectionModifier(KZ_BattleCharacterClass battleChar)
    {
    }

    public virtual void ApplyTerrainStateBuffState(KZ_BattleCharacterClass battleChar)
    {
    }

    /// <summary>Called when a lasting effect is used on a side.</summary>
    public virtual void AddSuperSkillInstance(KZ_Side side, KZ_SupportInstance skillInstance)
    {
    }

    /// <summary>Called when a member of the party dies.</summary>
    public virtual void OnCharDisable(KZ_BattleCharacterClass battleChar)
    {
    }

    /// <summary>Called when a member of the party is revived.</summary>
    public virtual void OnCharEnable(KZ_BattleCharacterClass battleChar)
    {
    }

    /// <summary>Conditions call this before <see cref="HaveMemberElement"/>.</summary>
    public virtual void BuildMemberElementList()
    {
    }

    public virtual bool HaveMemberElement(KZ_Element element) => false;

    /// <summary>Conditions call this before <see cref="GetMemberRaceCount"/>.</summary>
    public virtual void BuildMemberRaceList()
    {
    }

    public virtual int GetMemberRaceCount() => 0;

    public virtual void LaunchTerrainState(KZ_Side side, int terrainStateID)
    {
    }

    /// <summary>Ends every lasting effect on a side.</summary>
    public virtual void RemoveAllSkill(KZ_Side side)
    {
    }

    public virtual void RemoveTerrain(KZ_Side side, int slot)
    {
    }

    public virtual void RemoveAllTerrain(KZ_Side side)
    {
    }

    public virtual void RemoveAllNegativeTerrain(KZ_Side side)
    {
    }

    public virtual void SpawnChar(KZ_Side _side, int motherCharID, KZ_EnemySpawn spawnChar)
    {
    }

    /// <summary>Called when a combatant dies. Those that it has summoned die too.</summary>
    public virtual void CheckMotherKillSpawn(KZ_Side _side, int motherCharID)
    {
    }

    /// <summary>The slot of the enemy that the player has chosen, or -1.</summary>
    public virtual int GetTargetSelected() => -1;

    public virtual void ClearTargetSelected()
    {
    }
}
