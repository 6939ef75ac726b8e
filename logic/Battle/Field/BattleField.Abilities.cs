namespace Lanterns.Logic;

/// <content>Abilities, and the skills of leaders, positions and titles, which act on the party without being used.</content>
public partial class BattleField
{
    private readonly bool[] memberElementExist = new bool[6];

    private readonly HashSet<int> memberRaceSet = [];

    public KZ_BattleCharacterClass? leaderBattleChar;
    public KZ_BattleCharacterClass? assistBattleChar;

    /// <summary>Called when the whole party is on the battlefield.</summary>
    public void InitPlayerSide()
    {
        InitAllAbility(KZ_Side.PLAYER_SIDE);
        InitPlayerSkill();
        RecalculateAttribute(KZ_Side.PLAYER_SIDE);
        ResetPlayerHPSP();
    }

    /// <summary>Gives everybody full HP and no SP.</summary>
    public void ResetPlayerHPSP()
    {
        foreach (KZ_BattleCharacterClass one in All(KZ_Side.PLAYER_SIDE))
        {
            one.ResetHPSP();
        }
    }

    public void InitAllAbility(KZ_Side side)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            InitAbility(side, slot);
        }
    }

    public void InitAbility(KZ_Side side, int slot)
    {
        if (!Player.abilityEnabled || At(side, slot) is not { } owner || !owner.NotDead())
        {
            return;
        }
        IEnumerable<int> ids = owner.charDefine.abilityList;
        if (Player.syncRateUI2Enabled && owner.haveSyncRateAbility)
        {
            ids = ids.Concat(owner.charDefine.syncAbilityList);
        }
        if (Player.charWeaponEnabled)
        {
            ids = ids.Concat(owner.weaponabilityList);
        }
        owner.abilityList.Clear();
        owner.abilityList.AddRange(ids.Select(KZ_AbilityTable.Instance.GetAbilityDefine));
    }

    /// <summary>Prepares the skills of the leader, the assistant, the positions and the player's title.</summary>
    public void InitPlayerSkill()
    {
        leaderBattleChar = All(KZ_Side.PLAYER_SIDE).FirstOrDefault(static one => one.isLeader);
        assistBattleChar = All(KZ_Side.PLAYER_SIDE).FirstOrDefault(static one => one.isAssist);
        leaderSkillInstanceArray[0] = LeaderSkillOf(leaderBattleChar);
        leaderSkillInstanceArray[1] = LeaderSkillOf(assistBattleChar);
        terrainSkillInstanceList.Clear();
        foreach (KZ_BattleCharacterClass one in Living(KZ_Side.PLAYER_SIDE))
        {
            one.selfTerrainSkill = null;
            if (one.terrainSkillID < 1)
            {
                // This is normal: characters have to learn one first.
                KZ_Log.Log(
                    "ERROR: InitPlayerSkill: invalid terrainSkillID: " +
                    $"charID:{one.charID}, terrainSkillID:{one.terrainSkillID}");
                continue;
            }
            KZ_SkillDefine define = KZ_SkillTable.Instance.GetSkillDefine(one.terrainSkillID);
            var skill = new KZ_TerrainSkillInstance(one, define, one.terrainSkillLevel);
            if (define.targetType == KZ_SkillTargetType.TEAM)
            {
                terrainSkillInstanceList.Add(skill);
            }
            else
            {
                one.selfTerrainSkill = skill;
            }
        }
        if (Player.PlayerTitleEnabled)
        {
            int titleSkill = KZ_PlayerTitleTable.Instance.Find(Player.playerData.playerTitle).playerSkillId;
            playerTitleSkillInstance = titleSkill > 0 ? new(titleSkill) : null;
        }
    }

    public override void ApplyGlobalSkillAlwaysModifier(
        KZ_BattleCharacterClass battleChar, KZ_ModifierProcessOrder processOrder)
    {
        ApplyPartySkills(battleChar, (skill, one) => skill.ApplyAlways(one, processOrder));
        playerTitleSkillInstance?.ApplyAlways(battleChar, processOrder);
    }

    public override void ApplyGlobalSkillTurnModifier(KZ_BattleCharacterClass battleChar) =>
        ApplyPartySkills(battleChar, static (skill, one) => skill.ApplyTurn(one));

    public override void ApplyGlobalSkillSectionModifier(KZ_BattleCharacterClass battleChar) =>
        ApplyPartySkills(battleChar, static (skill, one) => skill.ApplySection(one));

    /// <summary>A leader's skill has no effect while the leader is dead.</summary>
    public override void OnCharDisable(KZ_BattleCharacterClass battleChar) => SetLeaderSkills(battleChar, isThere: false);

    public override void OnCharEnable(KZ_BattleCharacterClass battleChar) => SetLeaderSkills(battleChar, isThere: true);

    public override void BuildMemberElementList()
    {
        Array.Clear(memberElementExist);
        foreach (KZ_BattleCharacterClass one in All(KZ_Side.PLAYER_SIDE))
        {
            memberElementExist[(int)one.element1] = true;
        }
    }

    public override bool HaveMemberElement(KZ_Element element) => memberElementExist[(int)element];

    public override void BuildMemberRaceList()
    {
        memberRaceSet.Clear();
        foreach (KZ_BattleCharacterClass one in All(KZ_Side.PLAYER_SIDE))
        {
            memberRaceSet.Add(one.race);
            if (one.race2 != 0)
            {
                memberRaceSet.Add(one.race2);
            }
        }
    }

    public override int GetMemberRaceCount() => memberRaceSet.Count;

    public void RecalculateAttribute(KZ_Side side)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            RecalculateAttribute(side, slot);
        }
    }

    public void RecalculateAttribute(KZ_Side side, int slot)
    {
        if (At(side, slot) is { } one && one.NotDead())
        {
            one.FinalizeAttribute();
            UpdateBuffIcon(one);
        }
    }

    /// <summary>Called when the state of the player's buttons may have changed.</summary>
    protected virtual void RefershBattleButton()
    {
    }

    private void ApplyPartySkills(KZ_BattleCharacterClass battleChar, Action<KZ_SupportInstance, KZ_BattleCharacterClass> apply)
    {
        foreach (KZ_SupportInstance? leaders in leaderSkillInstanceArray)
        {
            if (leaders != null)
            {
                apply(leaders, battleChar);
            }
        }
        foreach (KZ_SupportInstance skill in terrainSkillInstanceList)
        {
            apply(skill, battleChar);
        }
    }

    private static KZ_SkillInstance? LeaderSkillOf(KZ_BattleCharacterClass? leader) =>
        leader is { charDefine.leaderSkill: > 0 and int id } ? new(leader, KZ_SkillTable.Instance.GetSkillDefine(id)) : null;

    private void SetLeaderSkills(KZ_BattleCharacterClass battleChar, bool isThere)
    {
        int place = battleChar == leaderBattleChar ? 0 : battleChar == assistBattleChar ? 1 : -1;
        if (place < 0 || Player.keepLeaderSkillEnabled)
        {
            return;
        }
        leaderSkillInstanceArray[place] = isThere ? LeaderSkillOf(battleChar) : null;
        RecalculateAttribute(KZ_Side.PLAYER_SIDE);
        RecalculateAttribute(KZ_Side.ENEMY_SIDE);
        RefershBattleButton();
    }
}
