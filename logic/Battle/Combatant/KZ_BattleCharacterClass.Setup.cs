/*
 * Fills baseAttr, the values from which each recalculation starts, and sets HP and SP for the
 * beginning of a battle. One InitAttribute adds up a player's character from level, weapons and
 * upgrades, the other an enemy from its definition and raid level. Both end in Begin, which copies
 * the finished base values into the current ones. Effects and abilities aren't applied there; that
 * takes a FinalizeAttribute, which the two Reset methods call.
 */
namespace Lanterns.Logic;

/// <content>Calculates its base values.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>For a player's character.</summary>
    /// <param name="stat">the values of its level</param>
    public void InitAttribute(KZ_LevelStat stat, KZ_CharData charData)
    {
        KZ_SyncRateDefine sync = KZ_SyncRateTable.Instance.Find(charData.ID);
        baseAttr.skillLevel = charData.skillLevel;
        // Must come before the base values are read, because it adds the weapons' values to stat.
        AddWeapons(ref stat, charData);
        baseAttr.MaxHP = stat.HP + charData.addHp;
        baseAttr.Atk = stat.ATK + charData.addAtk;
        baseAttr.Def = stat.DEF + charData.addDef;
        baseAttr.Hel = stat.HEL + charData.addHel;
        if (Player.syncRateUI2Enabled)
        {
            AddSecondStage(sync, charData);
        }
        if (baseAttr.MaxHP < 1)
        {
            // With a maximum of 0 the combatant would count as dead at the first
            // FinalizeAttribute.
            baseAttr.MaxHP = 1;
            KZ_Log.Error($"ERROR: InitAttribute player: charID: {charID} UID: {UID} level: {level} HP is 0");
        }
        baseAttr.MaxSP = charDefine.SP;
        action2SkillID = charDefine.skill;
        if (charData.breakMaxSync is >= 1 and int breaks)
        {
            // Grows with each break: a breakHp of 20 and 3 breaks add 60.
            baseAttr.MaxHP += sync.breakHp * breaks;
            baseAttr.Atk += sync.breakAtk * breaks;
            baseAttr.Def += sync.breakDef * breaks;
            baseAttr.Hel += sync.breakHel * breaks;
            if (sync.breakSkill.Count > 0)
            {
                // One skill for each break, and the last one for any beyond the list: with 3
                // skills, 1 break takes index 0 and 5 breaks take index 2.
                action2SkillID = sync.breakSkill[Math.Min(breaks, sync.breakSkill.Count) - 1];
            }
        }
        Begin();
    }

    /// <summary>For an enemy.</summary>
    /// <param name="statGrowth">what it gains with each level of a raid</param>
    public void InitAttribute(KZ_EnemyDefine enemyDefine, int raidQuestLevel, KZ_EnemyStatGrowth? statGrowth)
    {
        // With skillLevel 1 and MaxSP 0, ResetAttribute gives 0 - 1 + 1 = 0 skill points.
        baseAttr.skillLevel = 1;
        baseAttr.MaxHP = enemyDefine.hp;
        if (baseAttr.MaxHP < 1)
        {
            baseAttr.MaxHP = 1;
            KZ_Log.Error($"ERROR: InitAttribute enemy: charID: {charID} UID: {UID} level: {level} HP is 0");
        }
        (baseAttr.Atk, baseAttr.Def, baseAttr.Hel, baseAttr.MaxSP) = (enemyDefine.atk, enemyDefine.def, enemyDefine.hel, 0);
        if (raidQuestLevel > 0 && statGrowth != null)
        {
            // A growth of 100 HP at raid level 3 adds 300. At level 0, or without growth, the
            // defined values stand.
            baseAttr.MaxHP += raidQuestLevel * statGrowth.hp;
            baseAttr.Atk += raidQuestLevel * statGrowth.atk;
            baseAttr.Def += raidQuestLevel * statGrowth.def;
        }
        action2SkillID = charDefine.skill;
        Begin();
    }

    public void ResetHPSP()
    {
        SP = 0;
        // Set before the recalculation, so that ClampHP can cut it if effects lower MaxHP.
        HP = MaxHP;
        FinalizeAttribute();
    }

    /// <summary>The boss of a raid keeps the HP that earlier battles have left it.</summary>
    public void ResetRaidBossHPSP(int raidBossHP, int raidBossMaxHP)
    {
        // The base value must change too, since FinalizeAttribute would otherwise overwrite MaxHP
        // with the old one.
        baseAttr.MaxHP = MaxHP = raidBossMaxHP;
        SP = 0;
        HP = raidBossHP;
        FinalizeAttribute();
    }

    private void AddWeapons(ref KZ_LevelStat stat, KZ_CharData charData)
    {
        // Cleared first, so that calling InitAttribute again doesn't list abilities twice and the
        // list is empty when weapons are disabled.
        weaponabilityList.Clear();
        if (!Player.charWeaponEnabled)
        {
            return;
        }
        foreach (int uid in charData.weaponSlot.Take(KZ_Define.MAX_CHAR_WEAPON_SLOT))
        {
            if (uid > 0 && Player.GetWeaponData(uid) is { } weapon)
            {
                KZ_LevelStat more = weapon.GetFinishStat(charData);
                stat.HP += more.HP;
                stat.ATK += more.ATK;
                stat.DEF += more.DEF;
                stat.HEL += more.HEL;
                weaponabilityList.AddRange(weapon.GetFinishAbility(charData));
            }
        }
    }

    private void AddSecondStage(KZ_SyncRateDefine sync, KZ_CharData charData)
    {
        // All four bonuses must have reached their maximum, and at least one maximum must be above
        // 0. Without that first test, a character whose maxima are all 0 would qualify with 0 >=
        // 0.
        haveSyncRateAbility =
            (sync.maxAddHp2 > 0 || sync.maxAddAtk2 > 0 || sync.maxAddDef2 > 0 || sync.maxAddHel2 > 0) &&
            charData.addHp2 >= sync.maxAddHp2 && charData.addAtk2 >= sync.maxAddAtk2 &&
            charData.addDef2 >= sync.maxAddDef2 && charData.addHel2 >= sync.maxAddHel2;
        baseAttr.MaxHP += charData.addHp2;
        baseAttr.Atk += charData.addAtk2;
        baseAttr.Def += charData.addDef2;
        baseAttr.Hel += charData.addHel2;
    }

    private void Begin()
    {
        // Comes first because it sets the MaxHP that HP is filled to.
        ResetAttribute();
        SP = barrier = limitBuffStateCurCount = 0;
        HP = newHP = MaxHP;
    }
}
