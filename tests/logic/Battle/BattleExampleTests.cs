/*
 * Checks the numbers of a battle against sums that can be followed on paper: a character's
 * attributes, the damage of a blow, the factor of a chain, the growth of raid enemies and the
 * choice of their actions. Each test sets up an arena with the rows it needs, sets global or quest
 * data before making the fighters that depend on them, and compares whole results. A change to a
 * formula therefore shows up as a different number here.
 */
namespace Lanterns.Tests.Logic;

/// <summary>Fights worked out by hand.</summary>
public class BattleExampleTests
{
    [Theory]
    [InlineData(true, 3310, 1125, 455, 515)]
    [InlineData(false, 3270, 1105, 445, 510)]
    public void A_character_brings_its_boosts_and_breaks(bool secondStage, int hp, int atk, int def, int hel)
    {
        using var arena = new Arena();
        // Set before the character is made, since its attributes are worked out from this.
        KZ_GlobalData.instance!.syncRateUI2Enabled = secondStage;
        KZ_BattleCharacterClass one = arena.Character(more: static data =>
        {
            (data.skillLevel, data.breakMaxSync) = (5, 3);
            (data.addHp, data.addAtk, data.addDef, data.addHel) = (120, 60, 30, 10);
            (data.addHp2, data.addAtk2, data.addDef2, data.addHel2) = (40, 20, 10, 5);
        });

        // Life is 3000 + 120 + 3 breaks x 50 = 3270, and the second stage's 40 makes it 3310.
        // Attack is 1000 + 60 + 3 x 15 = 1105, then 1125. Skill level 5 brings the 20 SP down to
        // 16, and three breaks lead to 1012, the last entry of breakSkill.
        Assert.Equal((hp, atk, def, hel, 16, 1012), (one.MaxHP, one.Atk, one.Def, one.Hel, one.MaxSP, one.action2SkillID));
    }

    [Theory]
    [InlineData(800, 1080, 720)]
    [InlineData(801, 720, 480)]
    public void A_plain_blow_is_shared_out_among_its_hits(int draw, int first, int second)
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy(level: 2);
        arena.Dice.Usual = draw;
        arena.Attack(one, enemy);

        // Attack 1000 less half of defence 400 is 800; fire on wood makes it 1200, and a draw of
        // 800, but not 801, makes that 1800. The hits share it 60 to 40: 1080 and 720. The hit of
        // type 3 takes nothing, though its ratio is 100.
        Assert.Equal(first + second, one.curActionTotalDamage);
        Assert.Equal(20000 - first - second, enemy.HP);
    }

    /// <summary>Attack 1000, defence 400, a blow of 150 %, no other effects: 800 x 1.5.</summary>
    [Theory]
    [InlineData("light", 0, 1200)]
    [InlineData("wood", 0, 1800)]
    [InlineData("water", 0, 600)]
    [InlineData("light", 3, 1560)]
    [InlineData("light", 0, 1440, 20)]
    public void Elements_rows_and_what_holds_in_a_raid_make_a_blow_stronger(string element, int raidBattles, int damage, int louder = 0)
    {
        using var arena = new Arena(
            ("KZ_CharacterDefine", $$"""{"character":[{"id":101,"element":"fire","sp":20},{"id":501,"element":"{{element}}"}]}"""),
            ("KZ_AllActionDefine", """
                {"101":{"action":[{"charID":101,"actionID":1,"position":2,"power":150,"hit":[{"frame":6,"ratio":100}]}]}}
                """));
        (KZ_QuestPrediction.Instance.raidBattleCount, KZ_QuestPrediction.Instance.raidUID) = (raidBattles, louder);
        KZ_RaidEventTableClass.Instance.CharList[101] = louder;
        BattleField field = arena.Field;
        // Made on the field directly and not by the arena, so that the bonus of its cell stays.
        KZ_BattleCharacterClass one = field.NewPlayerCharacter(0, new() { ID = 101, level = 50, skillLevel = 1 }, 0)!;
        KZ_BattleCharacterClass enemy = arena.Enemy(level: 2);

        // From 1200, wood gives x 1.5 and water x 0.5; three raid battles give x 1.3, and 20 in
        // CharList gives x 1.2.
        Assert.Equal(damage, Strike(0));
        field.DoUpdateChar(0, 6);
        // Slot 6 raises attack to 1050, so (1050 - 200) x 1.5 = 1275 replaces 1200. The
        // multiplication has to come first, as 1275 / 1200 is 1 in whole numbers; 1800 becomes
        // 1912.
        Assert.Equal(damage * 1275 / 1200, Strike(6));

        int Strike(int slot)
        {
            int before = enemy.HP;
            field.SwitchBattleSide(KZ_Side.PLAYER_SIDE);
            field.CharAttack(slot, 1, enemy.Node);
            arena.Step(1);
            return before - enemy.HP;
        }
    }

    [Theory]
    [InlineData("fire water wood", 1.15f)]
    [InlineData("fire fire water wood", 1.15f)]
    [InlineData("fire water", 1)]
    [InlineData("fire fire", 1)]
    [InlineData("light dark", 1.1f)]
    [InlineData("light dark fire", 1)]
    [InlineData("fire water wood light", 1.2f)]
    [InlineData("fire water wood dark", 1.2f)]
    [InlineData("fire water wood light dark", 1.25f)]
    public void A_chain_is_as_strong_as_its_elements_fit_together(string elements, float factor)
    {
        string[] chain = elements.Split(' ');
        using var arena = new Arena(("KZ_CharacterDefine", $$"""
            {"character":[{"id":501},{{string.Join(',', chain.Select(static (element, i) => $$"""{"id":{{i + 1}},"element":"{{element}}"}"""))}}]}
            """));
        arena.Enemy();
        BattleField field = arena.Field;
        foreach (int id in Enumerable.Range(1, chain.Length))
        {
            field.SuperAttack(arena.Character(id, id - 1));
        }
        // The chain waits for more to join before its factor is settled. Light and dark count as a
        // pair only when alone, while a second fire does no harm to the three.
        arena.Step(1.1f);
        Assert.Equal(factor, field.chainSuperFactor);
    }

    [Fact]
    public void A_raids_enemies_grow_with_its_level_and_its_master_keeps_its_wounds()
    {
        using var arena = new Arena();
        KZ_QuestPrediction.Instance.ParsePredictionJSONObject(Json.Parse("""
            {"raidQuestLevel":10,"bossCharID":502,"raidBossHP":700,"raidBossMaxHP":90000,
             "enemyGrowth":{"hp":100,"atk":5,"def":1},"bossGrowth":{"hp":1,"atk":20,"def":2}}
            """));
        KZ_BattleCharacterClass master = arena.Enemy(502), other = arena.Enemy(slot: 1);

        // The master takes its life from the raid, not from its growth, but its attack does grow:
        // 900 + 10 x 20 = 1100. The other gets 5000 + 10 x 100 = 6000 life.
        Assert.Equal((700, 90000, 1100, 420), (master.HP, master.MaxHP, master.Atk, master.Def));
        Assert.Equal((6000, 6000, 650, 410), (other.HP, other.MaxHP, other.Atk, other.Def));
    }

    [Fact]
    public void Enemies_choose_by_weight_and_may_have_to_go_on_with_something()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass enemy = arena.Enemy();
        enemy.SetEnemyDefine(new()
        {
            actionArray = KZ_ActionRate.ParseJSONArray(Json.Parse(
                """[{"id":1,"rate":30,"next":5},{"id":2,"rate":70},{"id":3,"rate":0,"label":5}]""")),
        }, null);
        arena.Dice.NextBetween.Enqueue(30);
        arena.Dice.NextBetween.Enqueue(30.01f);

        // Two draws serve three choices. A draw of 30 still falls within the first weight; action
        // 1 then leads on to label 5, which is action 3 in spite of its rate of 0; 30.01 gives
        // action 2.
        Assert.Equal([1, 3, 2], Enumerable.Range(0, 3).Select(_ => enemy.EnemyChooseAction().actionID));
    }
}
