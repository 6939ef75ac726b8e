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
        KZ_GlobalData.instance!.syncRateUI2Enabled = secondStage;
        KZ_BattleCharacterClass one = arena.Character(more: static data =>
        {
            (data.skillLevel, data.breakMaxSync) = (5, 3);
            (data.addHp, data.addAtk, data.addDef, data.addHel) = (120, 60, 30, 10);
            (data.addHp2, data.addAtk2, data.addDef2, data.addHel2) = (40, 20, 10, 5);
        });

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

        Assert.Equal(first + second, one.curActionTotalDamage);
        Assert.Equal(20000 - first - second, enemy.HP);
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

        Assert.Equal([1, 3, 2], Enumerable.Range(0, 3).Select(_ => enemy.EnemyChooseAction().actionID));
    }
}
