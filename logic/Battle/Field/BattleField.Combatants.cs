/*
 * Puts combatants into the slots of both sides and takes them out again. Each new one goes through
 * Place, which creates its body, empties the slot and registers the body in charObject; the caller
 * then adds level, attributes and HP where they apply, and calls Dress. InitEnemyCharacter
 * replaces the enemy side for a wave, while SpawnChar adds to a side that is already fighting.
 * Both set up abilities before they recalculate attributes.
 */
namespace Lanterns.Logic;

/// <content>Adds and removes combatants.</content>
public partial class BattleField
{
    /// <summary>The bonus for each column: defence at the back, healing in the middle, attack in front.</summary>
    private readonly KZ_Modifier[] terrainModifier =
        [new KZ_DefenceUpModifier(5), new KZ_HealUpModifier(5), new KZ_AttackUpModifier(5)];

    /// <summary>
    /// The slot's column is the index, so it has to be 0 to 2. Slots in the same column get the
    /// same modifier object.
    /// </summary>
    public KZ_Modifier RowBonus(int slot) => terrainModifier[KZ_Define.FindColBySlot(slot)];

    /// <summary>Null if there is no such character.</summary>
    public KZ_BattleCharacterClass? NewPlayerCharacter(int slot, KZ_CharData? charData, int charUID)
    {
        if (charData == null)
        {
            KZ_Log.Error("ERROR: CharData not exist for UID: " + charUID);
            return null;
        }
        if (Place(KZ_Side.PLAYER_SIDE, slot, charData.ID) is not { } made)
        {
            return null;
        }
        made.UID = charUID;
        // Has to come before the level is copied, because StatOf may correct charData.level.
        KZ_LevelStat stat = StatOf(charData);
        made.level = charData.level;
        made.terrainSkillID = charData.terrainSkillID;
        made.terrainSkillLevel = charData.terrainSkillLevel;
        made.InitAttribute(stat, charData);
        made.SetTerrainModifier(RowBonus(slot));
        Dress(made);
        return made;
    }

    public KZ_BattleCharacterClass? NewEnemyCharacter(int targetSlot, KZ_EnemyConfig? enemyConfig, KZ_EnemyDefine enemyDefine)
    {
        if (Place(KZ_Side.ENEMY_SIDE, targetSlot, enemyDefine.ID) is not { } made)
        {
            return null;
        }
        made.UID = 0;
        made.level = enemyDefine.level;
        made.SetScale(enemyDefine.scale);
        // The boss's ID alone isn't enough: outside a raid, where raidQuestLevel is 0, the same
        // character grows and starts like any other enemy.
        bool isRaidBoss = Quest.raidQuestLevel > 0 && enemyDefine.ID == Quest.bossCharID;
        made.InitAttribute(enemyDefine, Quest.raidQuestLevel, isRaidBoss ? Quest.bossGrowth : Quest.enemyGrowth);
        made.SetEnemyDefine(enemyDefine, enemyConfig);
        Dress(made);
        // Other players may have hurt the raid boss already, so its HP come from the quest.
        if (isRaidBoss)
        {
            made.ResetRaidBossHPSP(Quest.raidBossHP, Quest.raidBossMaxHP);
        }
        else
        {
            made.ResetHPSP();
        }
        return made;
    }

    /// <summary>For the battle editor: puts a character into a slot, and removes whoever was there.</summary>
    public KZ_BattleCharacterClass? EditorReplaceChar(KZ_Side side, int slot, int charID)
    {
        KZ_BattleCharacterClass? made = Place(side, slot, charID);
        if (made != null)
        {
            Dress(made);
        }
        return made;
    }

    public override void RemoveChar(int side, int slot)
    {
        // An empty slot is left alone. Otherwise the combatant is cleared while its node still
        // exists, and the slot is set to null so that nobody finds the destroyed node.
        if (GetCharObject(side, slot) is { } node)
        {
            node.Get<KZ_BattleCharacterClass>()?.Clear();
            node.Destroy();
            charObject[side][slot] = null;
        }
    }

    /// <summary>Creates the enemies of the current wave.</summary>
    public virtual void InitEnemyCharacter()
    {
        // The old wave has to go first, or its combatants would make the check for a free slot
        // below fail.
        for (int slot = 0; slot < Slots; slot++)
        {
            RemoveChar((int)KZ_Side.ENEMY_SIDE, slot);
        }
        int next = 0;
        foreach (KZ_EnemyConfig enemy in curBattleSection?.enemyList ?? [])
        {
            // Positions count from 1, and 0 asks for the next entry of enemySpawnSlot. Only such
            // enemies advance the counter: positions 0, 3, 0 give enemySpawnSlot[0], slot 2 and
            // enemySpawnSlot[1].
            int slot = enemy.pos != 0 ? enemy.pos - 1 : enemySpawnSlot[next++ % Slots];
            // As uint a negative slot becomes huge, so one comparison checks both ends. An enemy
            // whose slot is taken is left out, not moved elsewhere.
            if ((uint)slot >= Slots || At(KZ_Side.ENEMY_SIDE, slot) != null)
            {
                KZ_Log.Error($"ERROR: Fail to find free enemy slot: section:{curBattleSectionIndex}, Enemy ID:{enemy.ID}");
            }
            else if (KZ_EnemyTable.Instance.GetEnemyDefine(enemy.ID, enemy.level) is { } define)
            {
                NewEnemyCharacter(slot, enemy, define);
            }
        }
        // Waits until the whole wave stands in its slots.
        InitAllAbility(KZ_Side.ENEMY_SIDE);
        RecalculateAttribute(KZ_Side.ENEMY_SIDE);
        SyncTargetHP();
        enemyInitOk = true;
        foreach (KZ_BattleCharacterClass enemy in All(KZ_Side.ENEMY_SIDE))
        {
            Log?.WriteEnemy(enemy);
        }
    }

    /// <summary>Summons enemies. Where a dead one of the same kind lies, it is revived instead.</summary>
    public override void SpawnChar(KZ_Side _side, int motherCharID, KZ_EnemySpawn spawnChar)
    {
        if (KZ_EnemyTable.Instance.GetEnemyDefine(spawnChar.charID, spawnChar.charLevel) is not { } define)
        {
            return;
        }
        // Positions count from 1, and those outside the field are skipped. Each slot is looked up
        // only when its turn comes, so a repeated position finds the combatant that was just
        // placed.
        foreach (int slot in spawnChar.posList.Select(static pos => pos - 1).Where(static slot => (uint)slot < Slots))
        {
            KZ_BattleCharacterClass? there = At(_side, slot);
            // Only a dead combatant with the same ID is revived. Anyone else, dead or alive, keeps
            // the slot and blocks the summons.
            if (there is { state: KZ_CharacterState.CHAR_DEAD } && there.charID == spawnChar.charID)
            {
                there.Revive(isFullHP: true);
            }
            else if (there != null)
            {
                continue;
            }
            else
            {
                there = NewEnemyCharacter(slot, spawnChar.enemyConfig, define);
                InitAbility(_side, slot);
                RecalculateAttribute(_side, slot);
            }
            if (there != null)
            {
                // CheckMotherKillSpawn finds the summoned by this ID when their mother falls.
                there.motherCharID = motherCharID;
                // Shifts enemies towards positive x and the party's side towards negative x before
                // they enter. Place has called UpdateOriginalPos before this, at the slot's own
                // position.
                there.Node.WorldPosition += new Vector3(_side == KZ_Side.ENEMY_SIDE ? SummonDistance : -SummonDistance, 0, 0);
                there.EnterBattlefield();
                Log?.WriteEnemy(there);
            }
        }
    }

    public override void CheckMotherKillSpawn(KZ_Side _side, int motherCharID)
    {
        // The array fixes the list first, because setting HP to 0 can change who counts as living
        // during the loop.
        foreach (KZ_BattleCharacterClass child in Living(_side).Where(one => one.motherCharID == motherCharID).ToArray())
        {
            child.SetHPPercentage(0);
        }
    }

    public void ClearAllRefCount()
    {
        foreach (KZ_BattleCharacterClass one in Everybody)
        {
            one.refCount = 0;
        }
    }

    public IEnumerable<KZ_BattleCharacterClass> Everybody => All(KZ_Side.PLAYER_SIDE).Concat(All(KZ_Side.ENEMY_SIDE));

    /// <summary>Creates the node of a combatant. The battle scene overrides this to add its figure.</summary>
    protected virtual Node? NewBody(KZ_Side side, int charID) => new($"BattleChar{charID}");

    /// <summary>Adds what belongs to its figure, such as the shadow and icons.</summary>
    protected virtual void Dress(KZ_BattleCharacterClass made)
    {
    }

    /// <summary>
    /// Shared by the party, the enemies and the editor. It sets no level or attributes; that is
    /// left to the caller.
    /// </summary>
    private KZ_BattleCharacterClass? Place(KZ_Side side, int slot, int charID)
    {
        KZ_CharacterDefine define = KZ_CharacterTable.Instance.GetCharDefine(charID);
        if (NewBody(side, charID) is not { } body)
        {
            KZ_Log.Error("Error: fail to load char:" + charID);
            return null;
        }
        // Comes after the body has been created, so that a failure leaves the previous occupant in
        // place.
        RemoveChar((int)side, slot);
        // An override of NewBody may return a node that already has a parent.
        if (body.Parent == null)
        {
            Node.Add(body);
        }
        body.Name = NameOf(side, slot);
        KZ_BattleCharacterClass made = body.GetOrAdd<KZ_BattleCharacterClass>();
        made.isEditing = IsEditing;
        made.Init(define, this, (int)side, slot);
        // The position has to be set before UpdateOriginalPos is called.
        body.WorldPosition = charBasePos[(int)side][slot];
        made.UpdateOriginalPos();
        (made.type1, made.element1, made.race, made.race2) = (define.type1, define.element1, define.race, define.race2);
        charObject[(int)side][slot] = body;
        return made;
    }

    /// <summary>The values of its level. Also corrects an impossible level in the player's data.</summary>
    private static KZ_LevelStat StatOf(KZ_CharData charData)
    {
        KZ_LevelStat[] curve = KZ_LevelTable.Instance.GetLevelTable(charData.ID).stat;
        int level = Math.Clamp(charData.level, 1, KZ_Define.MAX_LEVEL);
        // A row without HP counts as missing, and the last row with HP replaces it. If rows 1 to
        // 70 are filled, a character of level 80 fights at 70. If no row above 0 has HP, the level
        // stays as it is.
        if (curve[level].HP < 1 && Array.FindLastIndex(curve, static row => row.HP > 0) is > 0 and int known)
        {
            level = known;
        }
        if (level != charData.level)
        {
            // Logged before the correction, while charData still holds the old level.
            KZ_Log.Warning($"Error: Char: {charData.ID} charUID: {charData.UID} level: {charData.level} fights at {level}");
            charData.level = level;
        }
        return curve[level];
    }
}
