/*
 * Writes small JSON files into the shipped folder, lets the tables read them and checks what was
 * kept, what was skipped and what was logged. Ship has to come before the step in which a table
 * reads its file. The skill and item tables load once their Instance is used and a step has
 * passed, while abilities and body effects are loaded by LoadData. Two tests parse JSON directly,
 * without a table. Many entries are wrong on purpose, to show which mistakes cost one entry and
 * which end the reading of a file.
 */
namespace Lanterns.Tests.Logic;

/// <summary>Tests how rules are read from data. Other tests cover what their effects and conditions do.</summary>
public class RuleTableTests
{
    [Fact]
    public void Skills_come_from_five_files_and_a_damaged_one_costs_only_what_follows_the_damage()
    {
        using var test = new TestGame();
        KZ_Log.logLevel = KZ_LogLevel.DEBUG;
        Ship(test, "KZ_Skill", """{"one":[{"id":5,"power":1},{"id":5,"power":2},{"power":3},7],"about":"x","two":[{"ID":6}]}""");
        // The number where preFunction expects a condition stops the reading here: 7 is already
        // stored, but 8 and the sound entry 9 are lost.
        Ship(test, "KZ_SkillLeader", """{"skill":[{"id":7},{"id":8,"preFunction":{"condition":1}},{"id":9}]}""");
        Ship(test, "KZ_SkillTerrain", """{"skill":[{"id":5,"power":4},{"id":10}]}""");
        Ship(test, "KZ_SkillPlayer", """{"skill":[{"id":11}]}""");
        KZ_SkillTable table = KZ_SkillTable.Instance;
        test.Step();

        Assert.True(table.loaded);
        // Entries without an id and values that are no objects are skipped, and "ID" works like
        // "id". The other files are still read after the damaged one.
        Assert.Equal([5, 6, 7, 10, 11], table.skillMap.Keys);
        // The first entry with an id wins, within a file and across files, so power 1 stays. Each
        // of the two later ones is logged.
        Assert.Equal(1, table.GetSkillDefine(5).power);
        Assert.Same(table.emptySkill, table.GetSkillDefine(8));
        Assert.Equal(2, test.Game.Log.Lines.Count(line => line.EndsWith("ID=5alreadys exists", StringComparison.Ordinal)));
        Assert.Contains("Error: ERROR: Data parsing error. File:KZ_SkillLeader", test.Game.Log.Lines);
        // A missing file is only logged; the table still counts as loaded.
        Assert.Contains("Error: Error or time out : there is no KZ_SkillBoss.json", test.Game.Log.Lines);
        Assert.Contains("Error: ERROR: GetSkillDefine: skillID not exist:8", test.Game.Log.Lines);
    }

    /// <summary>
    /// Keys are read in the order they are written. "turn" sets both the number and the type TURN,
    /// "apply" sets only the type, so the later one decides the type while the number stays.
    /// Fractions are cut off: 3.9 gives 3 turns.
    /// </summary>
    [Theory]
    [InlineData("""{"turn":3,"apply":"once"}""", KZ_SkillApplyType.ONCE, 3)]
    [InlineData("""{"apply":"once","TURN":3.9}""", KZ_SkillApplyType.TURN, 3)]
    [InlineData("""{"turn":2,"apply":"ever"}""", KZ_SkillApplyType.FOREVER, 2)]
    [InlineData("""{"apply":"Turn"}""", KZ_SkillApplyType.TURN, 0)]
    public void The_last_word_on_how_long_an_effect_lasts_counts(string json, KZ_SkillApplyType apply, int turns)
    {
        KZ_SkillDefine skill = KZ_SkillDefine.ParseSkillJSONObject(Json.Parse(json));
        KZ_ItemDefine item = KZ_ItemDefine.ParseJSONObject(Json.Parse(json));
        Assert.Equal((apply, turns, apply, turns), (skill.applyType, skill.maxTurn, item.applyType, item.maxTurn));
    }

    [Fact]
    public void A_skill_keeps_its_parts_apart()
    {
        using var test = new TestGame();
        KZ_SkillDefine skill = KZ_SkillDefine.ParseSkillJSONObject(Json.Parse("""
            {"type":"Terrain","target":"ALLENEMY","source":{"pos":1},"selfCondition":{"row":1},"sourceOr":{"pos":1},
             "conditionOr":[{"pos":1,"row":1},5,{"col":1}],"firstCheckSelfCondition":{"pos":1},"firstCheckOr":[{"pos":1}],
             "endConditionOr":[{"pos":1}],"modifier":[{"AttackUP":5},3,{"AttackUP":6}],"rate":0.5,
             "hitFunction":{"condition":{"pos":1},"modifier":{"AttackUP":7},"override":{"FixedDamage":9}}}
            """));

        Assert.Equal((KZ_SkillType.TERRAIN, KZ_SkillTargetType.ALL_ENEMY), (skill.skillType, skill.targetType));
        // "source" and "selfCondition" fill the same list, hence 2. The "Or" lists must be arrays:
        // sourceOr is an object and gives 0, while conditionOr gives 2 + 1 and skips the 5 between
        // them.
        Assert.Equal(
            [2, 0, 0, 3, 1, 0, 0, 1, 0, 1],
            new[]
            {
                skill.sourceCondition, skill.sourceOrCondition, skill.targetCondition, skill.targetOrCondition,
                skill.firstCheckSourceCondition, skill.firstCheckSourceOrCondition, skill.firstCheckCondition,
                skill.firstCheckOrCondition, skill.endCondition, skill.endOrCondition,
            }.Select(list => list.Count));
        Assert.Equal([5, 6], skill.alwaysModifierList.Select(modifier => modifier.modifyValue));
        Assert.Equal((1, 7, 9), (
            skill.hitFunction!.targetCondition.Count, skill.hitFunction.alwaysModifierList.Single().modifyValue,
            skill.hitFunction.damageOverride!.fixedDamage));

        // Only this value logs an error. Assert.Single also proves that the wrong entries skipped
        // in the first skill were passed over silently.
        Assert.False(KZ_SkillDefine.ParseSkillJSONObject(Json.Parse("""{"modifier":7}""")).HaveModifier());
        Assert.Equal("Error: ERROR modifier define", Assert.Single(test.Game.Log.Lines));
    }

    [Fact]
    public void Items_heal_unless_they_say_otherwise_and_are_for_people()
    {
        using var test = new TestGame();
        Ship(test, "KZ_ItemDefine", """
            {"item":[{"id":5,"type":"player","target":"environment",
              "condition":{"pos":2},"conditionOr":[{"row":2}],"modifier":{"AttackUP":5}},
             {"id":5,"icon":3},{"icon":4,"type":"Support","target":"ally"},{"id":6,"condition":[]},{"id":7}]}
            """);
        KZ_ItemDataDefine table = KZ_ItemDataDefine.Instance;
        test.Step();

        // The second entry with id 5 is refused, and the one without an id is stored under 0. The
        // empty array as a condition ends the reading at 6, so 7 is missing too.
        Assert.Equal([5, 0], table.itemList.Keys);
        KZ_ItemDefine item = table.Find(5)!, nameless = table.Find(0)!;
        // The unknown type "player" leaves the usual HEAL, and the unknown target leaves 0. The
        // icon is 0 because nothing of the refused second entry is taken over.
        Assert.Equal((KZ_SkillType.HEAL, (KZ_SkillTargetType)0, 0), (item.skillType, item.targetType, item.icon));
        Assert.Equal((KZ_SkillType.SUPPORT, KZ_SkillTargetType.ALLY), (nameless.skillType, nameless.targetType));
        KZ_BattleCharacterClass one = new Node("One", test.Root).Add<KZ_BattleCharacterClass>();
        Assert.Equal((false, false), (item.CheckTargetCondition(one), item.CheckTargetOrCondition(one)));
        // Slot 1 is position 2 and lies in row 2, so it meets both conditions at once; before this
        // the character met neither.
        one.selfSlotID = 1;
        Assert.Equal((true, true), (item.CheckTargetCondition(one), item.CheckTargetOrCondition(one)));
        Assert.True(item.CheckFirstCheckCondition(one) && item.HaveModifier());
        Assert.Contains("Error: itemList Add ItemID 5", test.Game.Log.Lines);
        Assert.Null(table.Find(7));
    }

    [Fact]
    public void Abilities_wait_until_a_battle_asks_for_them()
    {
        using var test = new TestGame();
        Ship(test, "KZ_Ability", """
            {"ability":[{"id":1,"type":"Defence","selfCondition":[{"pos":1},{"row":1,"col":1}],"targetCondition":{"pos":1},
              "targetConditionOr":{"pos":1},"function":{"AttackUP":5},"item":101,"itemCount":2},
             {"id":1,"rate":5},{"id":2,"type":"defense","modifier":{"AttackUP":5},"selfCondition":3},{"id":3,"override":3},{"id":4}]}
            """);
        KZ_AbilityTable table = KZ_AbilityTable.Instance;
        // Steps alone load nothing. Asking too early gives the shared empty ability and an error
        // instead of null.
        test.Step(3);
        Assert.False(table.loaded);
        Assert.Same(table.emptyAbility, table.GetAbilityDefine(1));
        Assert.Equal("Error: ERROR: GetAbilityDefine: abilityID not exist:1", Assert.Single(test.Game.Log.Lines));

        table.LoadData();
        test.Step();
        // The number given as override ends the reading at 3, so 4 is lost as well.
        Assert.Equal([1, 2], table.abilityMap.Keys);
        KZ_AbilityDefine first = table.GetAbilityDefine(1), second = table.GetAbilityDefine(2);
        // "defense" is not a known type, so the second ability falls back to ALWAYS.
        Assert.Equal((KZ_AbilityApplyType.DEFENCE, KZ_AbilityApplyType.ALWAYS), (first.applyType, second.applyType));
        // An array of conditions is joined into one list, 1 + 2 = 3. The object given for
        // targetConditionOr is ignored, as that key needs an array.
        Assert.Equal((3, 1, 0), (first.selfCondition.Count, first.targetCondition.Count, first.targetOrCondition.Count));
        Assert.Equal((101, 2, 0, 0), (first.item.id, first.item.count, first.itemEx.id, first.itemEx.count));
        // Abilities take their effects from "function"; the "modifier" key of the second one adds
        // none.
        Assert.Equal((1, 0), (first.alwaysModifierList.Count, second.alwaysModifierList.Count));
    }

    /// <summary>
    /// The number of characters that fit picks the entry: one gives 1, two give 1.2 and three give
    /// 1.5, and none gives 1. Race 3 fits characters 1 and 2, the latter by its race2. An id
    /// outside an array does not filter, so all three still count, and the excluded ids are taken
    /// from those that fit.
    /// </summary>
    [Theory]
    [InlineData("{}", 1.5f)]
    [InlineData("""{"chainSkillCharType":2}""", 1)]
    [InlineData("""{"chainSkillRace":[3,9]}""", 1.2f)]
    [InlineData("""{"chainSkillCharID":3}""", 1.5f)]
    [InlineData("""{"chainSkillCharID":[2,3],"chainSkillNotCharID":[3]}""", 1)]
    [InlineData("""{"chainSkillCharID":[9]}""", 1)]
    public void A_skill_grows_with_those_in_its_chain_that_fit(string change, float factor)
    {
        using var test = new TestGame();
        Ship(test, "KZ_CharacterDefine", """
            {"character":[{"id":1,"type":2,"race":3},{"id":2,"type":5,"race":4,"race2":3},{"id":3,"type":5,"race":5}]}
            """);
        Ship(test, "KZ_ChainSkillFactor", """{"ChainSkill":{"7":{"DamageUp":[1,1.2,1.5]},"8":5}}""");
        KZ_ChainSkillFactorTable table = KZ_ChainSkillFactorTable.Instance;
        // Using the table once makes it load in the next step; FactorOf needs the types and races
        // of the characters.
        _ = KZ_CharacterTable.Instance;
        test.Step();

        var damage = new KZ_DamageOverride { chainSkillTable = 7 };
        KZ_DamageOverride.ParseDamageOverrideJSONObject(damage, Json.Parse(change));
        Assert.Equal(factor, table.FactorOf(damage, [1, 2, 3]));
        // Entry 8 is a number and not an object, so there is no list to pick from and the factor
        // is 1.
        damage.chainSkillTable = 8;
        Assert.Equal(1, table.FactorOf(damage, [1, 2, 3]));
    }

    [Fact]
    public void Bodies_show_the_first_effect_of_a_kind()
    {
        using var test = new TestGame();
        Ship(test, "KZ_CharacterDefine", """{"character":[{"id":1}]}""");
        Ship(test, "KZ_AllCharLevel", "{}");
        Ship(test, "KZ_AllBodyEffect", """
            {"0":{"effect":[{"mode":2,"effect":5,"posX":1.5},{"mode":2,"effect":6},3],"effectFile2":"Glow"},"1":7}
            """);
        KZ_BattleBodyEffectTable table = KZ_BattleBodyEffectTable.Instance;
        table.LoadData();
        test.Step(3);

        KZ_BattleBodyEffectList all = table.GetEffectTable(0);
        // The second effect of mode 2 is dropped and the first stays. A mode without an effect
        // gives null.
        Assert.Equal((5, 1.5f, null), (all.GetData(2)!.effect, all.GetData(2)!.posX, all.GetData(3)));
        // Only the first file has a name by default; the one at index 2 comes from "effectFile2".
        Assert.Equal(["Effect01Prefab", "", "Glow"], Enumerable.Range(0, 3).Select(all.GetEffectFile));
        // An entry that is no object is treated like a missing one: the shared empty table comes
        // back with a warning.
        Assert.Same(table.emptyTable, table.GetEffectTable(1));
        Assert.Equal("Warning: ERROR: Fail to get effectTable Battle CharID:1", test.Game.Log.Lines.Last());
    }

    private static void Ship(TestGame test, string table, string json) =>
        test.Game.Folders.Shipped.Write(table + ".json", json);
}
