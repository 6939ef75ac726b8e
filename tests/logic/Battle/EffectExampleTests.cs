/*
 * Each test builds its own Arena, gives characters effects written as JSON, lets blows or turns
 * happen and compares the attributes or life that result. Party characters start from 1000 attack,
 * 400 defence, 500 healing and 3000 life, so each expected number can be worked out from these.
 * Arena.Apply puts an effect on a character, while abilities and some skills go straight into
 * their lists and fields before the step that uses them. The order of steps matters, because
 * percentages multiply and fractions are often dropped on the way. Slots count from 0 but
 * positions in the data from 1, so slot 4 is position 5.
 */
namespace Lanterns.Tests.Logic;

/// <summary>How effects work together; all results are worked out by hand.</summary>
public class EffectExampleTests
{
    [Fact]
    public void Effects_stack_in_a_fixed_order_and_are_cut_off_at_each_step()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character();
        // Life goes down before the effects are applied because HPLossExchange pays for missing
        // life: 1200 are missing, which holds two whole steps of 500 and so gives 2 x 50 = 100
        // attack.
        one.HP = 1800;
        arena.Field.leaderSkillInstanceArray[0] = new KZ_SkillInstance(one, Arena.Skill("""{"AttackUP":15}"""));
        one.selfTerrainSkill = new KZ_TerrainSkillInstance(one, Arena.Skill("""{"AttackUP":10}"""), 3);
        one.abilityList.Add(Arena.Ability("""{"AttackUP":10}"""));
        Arena.Apply(one, """
            {"BaseAttackUP":10,"BaseAttackUpByHeal":20,"AttackUP":20,"DefenceUP":5,"HPLossExchange":{"HPLoss":500,"Attack":50}}
            """);

        // The 100 from lost life come last and are not multiplied, so the other effects reach 2053
        // by themselves. Defence is 400 and 5 % more, yet 419 instead of 420, because the float
        // result falls just short and its fraction is dropped.
        Assert.Equal((2153, 419), (one.Atk, one.Def));
    }

    [Fact]
    public void Less_room_for_life_takes_life_that_does_not_come_back()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character();
        // 35 % off 3000 would leave 1950, but the fraction is dropped from a float just below it.
        // Life may not exceed the maximum, so it is cut to 1949 too.
        KZ_SkillInstance effect = Arena.Apply(one, """{"HPDown":35}""", "\"turn\":1,");
        Assert.Equal((1949, 1949), (one.MaxHP, one.HP));

        // The count reaches the effect's limit of one turn, so RemoveExpiredSkillInstance takes it
        // off. Only the maximum returns to 3000; the life that was cut stays lost.
        effect.AddTurn(1);
        one.RemoveExpiredSkillInstance();
        Assert.Equal((3000, 1949), (one.MaxHP, one.HP));

        // If it stayed alive with 0 life, it would never act and its side's turn would never end.
        Arena.Apply(one, """{"HPDown":150}""");
        Assert.Equal((0, KZ_CharacterState.CHAR_DEAD), (one.HP, one.state));
    }

    [Fact]
    public void An_item_that_may_be_used_only_once_at_a_time_works_that_once()
    {
        using var arena = new Arena(("KZ_ItemDefine", """
            {"item":[{"id":7,"turn":1,"condition":{"dead":0,"singleItem":7},"modifier":{"AttackUP":25}},
             {"id":8,"condition":{"singleItem":7},"modifier":{"AttackUP":10}}]}
            """));
        KZ_BattleCharacterClass one = arena.Character();
        KZ_ItemInstance[] items = [new(8), new(7), new(7)];
        // The lambda runs once for each item, in order, so an entry is the attack just after that
        // item joined those before it.
        int[] attack = [.. items.Select(item =>
        {
            one.AddAndApplySupportInstance(item);
            return one.Atk;
        })];
        // Item 8 alone gives 1100. Its condition fails while an item 7 is there, so the next value
        // is 1000 + 25 % = 1250 and not 1375. The second item 7 fails its own condition and
        // changes nothing.
        Assert.Equal([1100, 1250, 1250], attack);

        // With the first item 7 gone, item 8 counts again and gives 1100. The second item 7 does
        // not take over, or attack would stay at 1250.
        items[1].AddTurn(1);
        one.RemoveExpiredSkillInstance();
        Assert.Equal(1100, one.Atk);
    }

    [Fact]
    public void Too_much_damage_in_one_turn_counts_less_and_less()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(102), enemy = arena.Enemy(level: 2);
        enemy.abilityList.Add(Arena.Ability(
            """{"excessDamageProtect":{"protectValue":2000,"topValue":1000}}""", "\"type\":\"defence\","));
        one.curAction = KZ_ActionTable.Instance.GetAction(101, 2);
        // The strikes must run in this order, since what the enemy has already been dealt this
        // turn decides how much of the next one passes.
        float[] passed = [.. new[] { 1500, 1500, 4000, 0, 1500 }.Select(Strike)];

        // Damage up to 2000 passes whole. The excess e above it fits e x 1000 / (e + 1000) in
        // total: after the second strike e is 1000 and 500 pass, so the strike counts 500 + 500.
        // After the third e is 5000 and 833.33 pass, 333.33 of them new. The last strike starts a
        // new count.
        Assert.Equal([1500, 1000, 333.33f, 0, 1500], passed.Select(damage => MathF.Round(damage, 2)));

        // A damage of 0 ends the turn instead.
        float Strike(int damage)
        {
            if (damage == 0)
            {
                enemy.EnemyUpdateExcessDamageProtect();
                return 0;
            }
            // FixedDamage replaces the usual calculation, so exactly the given number meets the
            // protection. The result is read at index 4, the slot of the enemy.
            one.hitFunctionInstance = new(one, Arena.Skill("{}", $$"""
                "override":{"FixedDamage":{{damage}}},
                """));
            one.CalculateSingleTotalDamage(4);
            return one.curActionDamageInfo[4].totalDamage;
        }
    }

    [Fact]
    public void A_charged_skill_in_a_chain_meets_a_weakened_enemy()
    {
        using var arena = new Arena(("KZ_Skill", """{"skill":[{"id":1001,"type":"attack","power":250}]}"""));
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy(502);
        // Defence falls from 400 to 320. DamageUp on the one who is struck raises what it takes
        // and is one of the two factors of 1.1; the attacker's ability is the other.
        Arena.Apply(enemy, """{"DefenceDown":20,"DamageUp":10}""");
        one.abilityList.Add(Arena.Ability("""{"AttackDamageUp":10}""", "\"type\":\"attack\","));
        one.isCharge = true;
        arena.Field.chainSuperFactor = 1.15f;
        arena.Attack(one, enemy, actionID: 2);

        // 250 % of 1000 - 320 / 2 = 2100; x 1.5 for the charge, 1.15 for the chain, 1.1 and 1.1.
        Assert.Equal(20000 - 4383, enemy.HP);
        // The blow uses up the charge, so a later one would have to be charged again.
        Assert.False(one.isCharge);

        // The chain ends with the party's turn: 900 - 400 / 2, and no more.
        arena.Field.SwitchBattleSide(KZ_Side.ENEMY_SIDE);
        arena.Attack(enemy, one, actionID: 2);
        Assert.Equal(3000 - 700, one.HP);
    }

    /// <summary>
    /// Poison and healing are summed before anyone can die of them. With 100 life, the 172 of
    /// poison alone would kill, but 100 - 172 + 150 leaves 78. With 20 the sum is -2, which becomes
    /// 0, and the poison total is then not compared.
    /// </summary>
    [Theory]
    [InlineData(3000, 2978)]
    [InlineData(100, 78)]
    [InlineData(20, 0)]
    public void Poison_and_what_heals_meet_in_one_turn(int before, int after)
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(), other = arena.Character(102, 7);
        Arena.Apply(other, """{"AttackUP":15}""");
        Arena.Apply(one, """{"PoisonDamageUp":50}""");
        Arena.Apply(one, """{"Poison":10}""", by: other);
        Arena.Apply(one, """{"RegenPercent":5}""");
        one.HP = before;
        one.ApplyTurnSkill();
        one.FinalizeAttribute();

        // 10 % of 1150, half as much again: 172; 5 % of 3000 back.
        Assert.Equal((after, after > 0 ? 172 : 0), (one.HP, after > 0 ? one.accumulatedPoison : 0));
    }

    /// <summary>
    /// The blow is 1000 - 400 / 2 = 800, half as much again for fire on wood, so 1200, dealt in
    /// parts of 720 and 480. The reflected share is 0.3 x 1.2 = 0.36. The barrier is used up by the
    /// first part, so the second is reflected without the 70 %.
    /// </summary>
    [Fact]
    public void Reflected_damage_hits_a_barrier_first()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy(level: 2);
        Arena.Apply(enemy, """{"DamageReflection":0.3}""");
        Arena.Apply(one, """{"ReflectDamageUp":20}""");
        one.SetBarrier(100);
        arena.Attack(one, enemy);

        // 36 % of 720: 259, of which 159 get through at 70 %; then 36 % of 480.
        Assert.Equal((3000 - 111 - 173, 0), (one.HP, one.barrier));
    }

    [Fact]
    public void A_race_without_half_its_defence_loses_a_share_of_its_life_too()
    {
        using var arena = new Arena(("KZ_Skill", """
            {"skill":[{"id":9,"type":"attack","hitFunction":{"condition":{"race":12},
             "override":{"AdditionBaseAtkDamagePower":50,"AdditionHPPercentageDamage":10}}}]}
            """));
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy(level: 2);
        one.abilityList.Add(Arena.Ability("""{"ForceDefHalfRace":12}"""));
        // The ability was put straight into the list, so the attributes are finalized before the
        // blow is struck.
        one.FinalizeAttribute();
        arena.Attack(one, enemy, actionID: 2, skillID: 9);

        // 1000 - 200 / 2 = 900, 500 more, half as much again for fire on wood, a tenth of 20000.
        Assert.Equal(20000 - 4100, enemy.HP);
    }

    /// <summary>
    /// Without the effect, a blow takes 800. The attacker has 2400 of 3000 life and a barrier of 300, the party has 1000 coins,
    /// the enemy 20000 life. An ability always adds 80 at the end.
    /// </summary>
    [Theory]
    [InlineData("""{"ActionPower":200}""", 1600)]
    [InlineData("""{"FixedDamage":500}""", 500)]
    [InlineData("""{"HPPercentageDamage":10}""", 2000)]
    [InlineData("""{"HPPercentageDamage":10,"HPPercentageDamageLimit":700}""", 700)]
    [InlineData("""{"AdditionFixedDamage":100}""", 900)]
    [InlineData("""{"AdditionHPPercentageDamage":10}""", 2800)]
    [InlineData("""{"AdditionHPPercentageDamage":10,"AdditionHPPercentageDamageLimit":700}""", 1500)]
    [InlineData("""{"AdditionDamageByMoney":20}""", 1000)]
    [InlineData("""{"AdditionBaseAtkDamagePower":60}""", 1400)]
    [InlineData("""{"AdditionBaseHelDamagePower":60}""", 1100)]
    [InlineData("""{"AdditionBaseDefDamagePower":50}""", 1000)]
    [InlineData("""{"HPExchangeDamage":{"Percent":10,"Rate":2}}""", 1280)]
    [InlineData("""{"HPLossDamage":{"Rate":2}}""", 2000)]
    [InlineData("""{"BarrierDamage":{"Rate":2}}""", 1400)]
    [InlineData("""{"CriticalUp":50}""", 1200)]
    public void A_skill_has_many_ways_to_strike_harder(string change, int damage)
    {
        // Power multiplies the blow after defence: 800 x 2 = 1600. FixedDamage and
        // HPPercentageDamage replace the 800, while the Addition keys add to it, such as 60 % of
        // 500 healing = 300. HPExchangeDamage takes its percentage from present life, 10 % of 2400
        // x 2 = 480; HPLossDamage counts the missing 600 x 2, and BarrierDamage the 300 x 2.
        using var arena = new Arena(("KZ_Skill", $$"""
            {"skill":[{"id":9,"type":"attack","hitFunction":{"override":{{change}} } }]}
            """));
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy(502);
        one.abilityList.Add(Arena.Ability("""{"finalAdditionFixedDamage":80}""", "\"type\":\"attack\","));
        // The enemy needs this ability for the two rows with a limit of 700, where a tenth of its
        // 20000 life would otherwise take 2000.
        enemy.abilityList.Add(Arena.Ability("""{"EnableHPPercentageDamageLimit":1}""", "\"type\":\"defence\","));
        (one.HP, one.barrier, arena.Field.battleReward[0]) = (2400, 300, 1000);
        arena.Field.DoAttack(one.Node, KZ_ActionTable.Instance.GetAction(101, 2)!, 9, 0, null, enemy.Node);
        arena.Step(1);

        // The 80 is the same in each row, even with fixed damage or a critical blow, so it is
        // added after the factors and is not multiplied.
        Assert.Equal(damage + 80, 20000 - enemy.HP);
    }

    [Fact]
    public void Signs_of_states_decide_what_is_refused_cleared_and_limited()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy();
        Arena.Apply(enemy, """{"ResistPoison":1,"limitStateApply":{"state":["sleep"],"count":1}}""");

        Give("""{"Poison":10}""");
        Assert.False(enemy.HaveAbnormalState(KZ_Modifier.POISON));
        Give("""{"Sleep":1}""");
        Assert.True(enemy.IsNoActionState);
        // Clearing ends the first sleep but does not reset the count, so the second one is over
        // the limit of 1 and is refused.
        enemy.ClearAbnormalState(KZ_Modifier.SLEEP);
        Give("""{"Sleep":1}""");
        Assert.False(enemy.IsNoActionState);
        // Two effects with the same singleID do not add up: 600 less 10 % is 540, where both
        // together would give 486.
        Give("""{"AttackDown":10}""", "\"singleID\":7,");
        Give("""{"AttackDown":10}""", "\"singleID\":7,");
        Assert.Equal(540, enemy.Atk);

        // Aims at side 1, slot 4, where the enemy stands.
        void Give(string modifiers, string members = "") => one.AddSkillAndUpdateHPEventByTargetSlot(
            1, 4, new(one, Arena.Skill(modifiers, members)));
    }

    [Fact]
    public void Ground_is_cleaned_on_the_side_of_whoever_does_it_and_the_other_side_loses_its_effects()
    {
        using var arena = new Arena(("KZ_TerrainState", """
            {"a":[{"id":1,"pos":[1,5,9],"modifier":{"AttackUP":10}},{"id":2,"pos":[2,3],"modifier":{"AttackDown":10}}]}
            """));
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy();
        // Both sides get the same ground: raised attack in slots 0, 4 and 8, lowered attack in
        // slots 1 and 2. Both characters stand in slot 4, hence 1000 x 1.2 x 1.1 = 1320 and 600 x
        // 1.2 x 1.1 = 792.
        foreach (KZ_Side side in (KZ_Side[])[KZ_Side.PLAYER_SIDE, KZ_Side.ENEMY_SIDE])
        {
            arena.Field.LaunchTerrainState(side, 1);
            arena.Field.LaunchTerrainState(side, 2);
        }
        Arena.Apply(one, """{"AttackUP":20}""");
        Arena.Apply(enemy, """{"AttackUP":20}""");
        Assert.Equal((1320, 792), (one.Atk, enemy.Atk));

        // The effect lands on the enemy, yet the ground that goes is under the one named by "by",
        // and only in its own slot 4.
        Arena.Apply(enemy, """{"ClearTerrain":1}""", by: one);
        Assert.Equal((1200, "0 1 2 8"), (one.Atk, Ground(KZ_Side.PLAYER_SIDE)));
        Arena.Apply(enemy, """{"ClearAllNegativeTerrain":1}""", by: one);
        Assert.Equal("0 8", Ground(KZ_Side.PLAYER_SIDE));
        // Only the enemy loses its applied 20 %. Its ground stays, which leaves 600 x 1.1 = 660,
        // while the party's character keeps its own effect and 1200.
        Arena.Apply(enemy, """{"ClearAllTerrain":1,"EndAllOppositeSkill":1}""", by: one);
        Assert.Equal(("", "0 1 2 4 8"), (Ground(KZ_Side.PLAYER_SIDE), Ground(KZ_Side.ENEMY_SIDE)));
        Assert.Equal((1200, 660), (one.Atk, enemy.Atk));

        string Ground(KZ_Side side) => string.Join(' ', Enumerable.Range(0, BattleField.Slots)
            .Where(slot => arena.Field.terrainStateInstance[(int)side][slot] != null));
    }

    /// <summary>
    /// The first row resists nothing and gives the numbers to compare with: 1000 less 10 % is 900,
    /// less 20 % is 720. Resistance to ground alone still lets the curse in, so 1000 becomes 800.
    /// </summary>
    [Theory]
    // effect -> attack under bad ground, and under that and a curse
    [InlineData("""{"AttackUP":0}""", 900, 720)]
    [InlineData("""{"ResistAllNegativeTerrain":1}""", 1000, 800)]
    [InlineData("""{"ResistAllNegative":1}""", 1000, 1000)]
    public void Resistance_to_bad_effects_can_be_limited_to_the_ground(string resist, int onGround, int cursed)
    {
        using var arena = new Arena(("KZ_TerrainState", """{"a":[{"id":2,"pos":5,"modifier":{"AttackDown":10}}]}"""));
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy();
        // The resistance has to be there before the ground and the curse arrive, because the test
        // is about refusing them, not removing them.
        Arena.Apply(one, resist);
        arena.Field.LaunchTerrainState(KZ_Side.PLAYER_SIDE, 2);
        Assert.Equal(onGround, one.Atk);

        enemy.AddSkillAndUpdateHPEventByTargetSlot(0, 4, new(enemy, Arena.Skill("""{"AttackDown":20}""")));
        Assert.Equal(cursed, one.Atk);
    }
}
