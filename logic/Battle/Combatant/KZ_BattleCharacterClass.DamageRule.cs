/*
 * CalculateAllTargetTotalDamage clears the old results and calls CalculateSingleTotalDamage for
 * each slot that the action reaches. That method goes from base damage through additions, factors,
 * critical hit and shares of HP to the target's own protection against excess. It writes the
 * result to curActionDamageInfo and lowers the target's newHP, a forecast; HP itself changes only
 * when Damage runs. The hit abilities of both sides have to be applied before the factors are
 * read.
 */
namespace Lanterns.Logic;

/// <content>
/// Calculates the damage of an action. This happens once for each target, when the action starts; its hits then divide the
/// damage among themselves. The order of the operations and their single precision matter: other results would be visible.
/// </content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>The damage of the current action to each slot of the other side.</summary>
    public ActionDamageInfo[] curActionDamageInfo { get; } = new ActionDamageInfo[KZ_BattleDefine.MAX_BATTLE_SLOT];

    public void CalculateAllTargetTotalDamage()
    {
        // Cleared before the check below, so an action that isn't an attack leaves no damage of
        // the previous one behind.
        Array.Clear(curActionDamageInfo);
        curActionTotalDamage = 0;
        if (curAction is not { } action || !IsAttack)
        {
            return;
        }
        if (action.actionArea == KZ_ActionArea.SINGLE)
        {
            CalculateSingleTotalDamage(targetSlotID);
        }
        else
        {
            int row = RowToAdd(action.actionArea);
            foreach (int slot in KZ_AreaTarget.slot(action.actionArea))
            {
                CalculateSingleTotalDamage(slot + row);
            }
        }
        if (KZ_Log.IsVerbose)
        {
            KZ_Log.Log("curActionTotalDamage: " + curActionTotalDamage);
        }
    }

    public void CalculateSingleTotalDamage(int iSlot)
    {
        if (CombatantAt(oppSide, iSlot) is not { } target)
        {
            return;
        }
        // Tested for each target, so in an area attack the override can hold for some targets and
        // not for others.
        KZ_DamageOverride change =
            hitFunctionInstance is { skillDefine.damageOverride: { } special } && hitFunctionInstance.ConditionValid(target)
                ? special
                : KZ_DamageOverride.defaultValue;
        // Fixed damage replaces only the part from attack, power and defence. Additions and
        // factors still apply to it.
        float damage = AddAdditions(change.fixedDamage > 0 ? change.fixedDamage : BaseDamage(target, change), change);
        if (Player.abilityEnabled)
        {
            // Has to come before Multiply and the critical roll, since both read the abilityFactor
            // that it fills.
            ApplyHitAbilities(target);
        }
        damage = Multiply(damage, target, change);
        bool isCritical = Chance.Roll(criticalRate + abilityFactor.CriticalRateUp + change.criticalUp);
        if (isCritical)
        {
            damage *= criticalPower + abilityFactor.CriticalPowerAdd;
        }
        damage = IsPlayer ? MultiplyInHunt(damage, KZ_QuestPrediction.Instance) : damage;
        // Replaces everything calculated so far, so a critical hit no longer counts. With newHP
        // 800 and 25 percent, the damage is 200 whatever the attack was.
        if (change.hpPercentageDamage > 0)
        {
            isCritical = false;
            damage = ShareOfHP(target, change.hpPercentageDamage, change.hpPercentageDamageLimit);
        }
        if (change.additionHPPercentageDamage > 0)
        {
            // Added on top as a whole number, after all factors, so a critical hit doesn't
            // multiply it.
            damage += (int)ShareOfHP(target, change.additionHPPercentageDamage, change.additionHPPercentageDamageLimit);
        }
        if (abilityFactor.finalAdditionFixedDamage > 0)
        {
            damage += abilityFactor.finalAdditionFixedDamage;
        }
        // Comes last so that the target's limit covers every addition above.
        damage = target.SoftenExcess(damage);
        curActionDamageInfo[target.selfSlotID] = new()
        {
            totalDamage = damage,
            isCritical = isCritical,
            isKiller = abilityFactor is { AttackDamageEffectEnabled: true, AttackDamageFactor: > 1 },
            isDestroyBarrier = abilityFactor.DestroyBarrier || change.DestroyBarrier,
        };
        curActionTotalDamage += damage;
        // Later calculations take their percentage from newHP, so they already allow for this
        // damage although it hasn't landed yet.
        target.newHP = Math.Max(0, target.newHP - (int)damage);
        if (KZ_Log.IsVerbose)
        {
            KZ_Log.Log(
                $"Char: {charID} Atk: {Atk} target slot: {iSlot} Def: {target.Def} damage: {damage} critical: {isCritical}");
        }
    }

    public override void ForceDefZeroRace(int race) => attackRaceDefOverrideList.Add(new(race, 0));

    public override void ForceDefHalfRace(int race) => attackRaceDefOverrideList.Add(new(race, 0.5f));

    /// <summary>
    /// SoftenExcess reads both. A protectValue of 0 or less turns the protection off; topValue is
    /// what the damage beyond the limit can approach but not reach.
    /// </summary>
    public override void SetExcessDamageProtect(float protectValue, float topValue) =>
        (abilityFactor.excessDamageProtectValue, abilityFactor.excessDamageTopValue) = (protectValue, topValue);

    /// <summary>Starts to count this turn's damage from 0.</summary>
    public void EnemyUpdateExcessDamageProtect() => totalUnprotectedDamage = lastSuppressedDamage = 0;

    /// <summary>
    /// If a skill is in use, its type decides, even when the action's type is different.
    /// </summary>
    private bool IsAttack => curSkillInstance is { } skill
        ? skill.GetSkillType() == KZ_SkillType.ATTACK
        : curAction?.actionType == KZ_ActionType.ATTACK;

    private float BaseDamage(KZ_BattleCharacterClass target, KZ_DamageOverride change)
    {
        // The skill's own power counts if it is at least 1, otherwise the action's. In an
        // override, 100 means no change, and any other value replaces both. curAction must be set
        // here.
        float power = curSkillInstance is { skillDefine.power: >= 1 and int own } ? own : curAction!.power;
        if (change.actionPower != 100)
        {
            power = change.actionPower;
        }
        int defence = target.Def;
        foreach (KZ_AttributeOverride weaker in attackRaceDefOverrideList)
        {
            if (weaker.conditionValue == target.race || weaker.conditionValue == target.race2)
            {
                // If several entries match, the lowest defence counts: with Def 80, factors 0.5
                // and 0 give 40 and then 0.
                defence = Math.Min(defence, (int)(weaker.overrideValue * target.Def));
            }
        }
        // Half of the defence is subtracted, and the result can't be negative. Power 150, Atk 200
        // and defence 80 give 150 * (200 - 40) * 0.01 = 240.
        return power * Math.Max(0, Atk - (0.5f * defence)) * 0.01f;
    }

    private float AddAdditions(float damage, KZ_DamageOverride change)
    {
        // A rate of 0 or less adds nothing in any of these lines, so an override without additions
        // returns the damage unchanged.
        damage += Math.Max(0, change.additionFixedDamage);
        damage += Percent(change.additionBaseAtkDamagePower, baseAttr.Atk);
        damage += Percent(change.additionBaseHelDamagePower, baseAttr.Hel);
        damage += Percent(change.additionBaseDefDamagePower, baseAttr.Def);
        damage += Percent(change.additionDamageByMoneyRate, curMoney);
        // The percentage is cut to a whole number before the rate applies: 25 percent of 1010 HP
        // is 252, and a rate of 2 adds 504. It uses the HP from before the action, while the next
        // line uses the HP lost by now.
        damage += (float)Math.Max(0, change.HPExchangeDamageRate) * Percent(change.HPExchangeDamagePercent, hpBeforeAction);
        damage += (float)Math.Max(0, change.HPLossDamageRate) * (MaxHP - HP);
        return damage + ((float)Math.Max(0, change.barrierDamageRate) * barrier);

        // Multiplies in long because rate times value can exceed an int, then rounds down: 50
        // percent of 101 is 50.
        static int Percent(int rate, int of) => rate > 0 ? (int)((long)rate * of * 0.01f) : 0;
    }

    private float Multiply(float damage, KZ_BattleCharacterClass target, KZ_DamageOverride change)
    {
        if (isCharge)
        {
            damage *= chargePower + abilityFactor.ChargePowerAdd;
        }
        if (target.isCharge)
        {
            damage *= target.chargeDefenceFactor;
        }
        damage *= GetElementPower(target);
        // The chain factor is left out for fixed damage and for actions with an ID below 2.
        if (change.fixedDamage == 0 && curAction!.actionID >= 2)
        {
            damage *= battleMain.chainSuperFactor;
        }
        if (change.chainSkillTable != 0)
        {
            damage *= KZ_ChainSkillFactorTable.Instance.FactorOf(change, battleMain.chainSkillCharIDList);
        }
        damage *= target.DamageFactor * AttackDamageFactor;
        damage *= abilityFactor.AttackDamageFactor;
        return damage * target.abilityFactor.DefenceDamageFactor;
    }

    /// <summary>
    /// In raids, damage rises by 10 % for each battle that the boss has had, and by the event's bonus for this character.
    /// </summary>
    private float MultiplyInHunt(float damage, KZ_QuestPrediction quest)
    {
        // Both bonuses are independent and multiply each other; 3 battles give a factor of 1.3. A
        // character that isn't in CharList gets a bonus of 0, so the second factor is 1.
        if (quest.raidBattleCount > 0)
        {
            damage *= 1 + (0.1f * quest.raidBattleCount);
        }
        return quest.raidUID > 0
            ? damage * (1 + (KZ_RaidEventTableClass.Instance.CharList.GetValueOrDefault(charID) / 100))
            : damage;
    }

    private static float ShareOfHP(KZ_BattleCharacterClass target, float percent, int limit)
    {
        float share = percent * target.newHP * 0.01f;
        // The limit only counts if it is above 0 and the target's abilityFactor allows it: 30
        // percent of 1000 is 300, or 200 with a limit of 200.
        return limit > 0 && target.abilityFactor.isDefenceWithHPPercentageDamageLimit ? Math.Min(share, limit) : share;
    }

    /// <summary>Reduces the damage beyond a limit per turn. The more there is, the less of it counts.</summary>
    private float SoftenExcess(float damage)
    {
        (float limit, float top) = (abilityFactor.excessDamageProtectValue, abilityFactor.excessDamageTopValue);
        if (limit <= 0)
        {
            return damage;
        }
        // Sums the damage before reduction, until EnemyUpdateExcessDamageProtect sets it back to
        // 0.
        totalUnprotectedDamage += damage;
        if (totalUnprotectedDamage <= limit)
        {
            return damage;
        }
        float excess = totalUnprotectedDamage - limit;
        float suppressed = excess * top / (excess + top);
        // With limit 1000 and top 500, a first 1200 has an excess of 200, suppressed to about 143,
        // so 1143 pass. Another 300 make the excess 500, suppressed to 250. This hit lies wholly
        // beyond the limit, so only the growth since the last one passes, about 107.
        float passed = damage > excess ? damage - excess + suppressed : suppressed - lastSuppressedDamage;
        lastSuppressedDamage = suppressed;
        KZ_Log.Warning($"***** excessDamageProtect: {damage} excess: {excess} suppressed: {suppressed} passed: {passed}");
        return passed;
    }

    private void ApplyHitAbilities(KZ_BattleCharacterClass target)
    {
        // Both are reset for each target, so that the abilities applied for the previous target
        // don't carry over.
        abilityFactor.Reset();
        target.abilityFactor.Reset();
        Apply(this, target, KZ_AbilityApplyType.ATTACK, "Attack Char: ");
        // The roles are swapped: the target owns the ability, and its condition sees the attacker
        // as the other one.
        Apply(target, this, KZ_AbilityApplyType.DEFENCE, "Defence Char: ");

        static void Apply(KZ_BattleCharacterClass owner, KZ_BattleCharacterClass other, KZ_AbilityApplyType time, string who)
        {
            foreach (KZ_AbilityDefine ability in owner.abilityList)
            {
                if (ability.applyType != time || !ability.CheckRate())
                {
                    continue;
                }
                bool isValid = ability.ConditionValid(owner, other);
                if (isValid)
                {
                    ability.ApplyAlways(owner);
                    ability.ApplyOnce(owner);
                }
                if (KZ_Log.IsVerbose)
                {
                    KZ_Log.Log($"{who}{owner.charID} ability: {ability.ID} {isValid}");
                }
            }
        }
    }
}
