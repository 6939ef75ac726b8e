/*
 * Checks how a quest's design becomes the waves that will be fought. An arena supplies enemy
 * designs, a field and dice whose draws can be set beforehand; the quest file is found by its
 * number, padded to five digits. The table writes its result into the shared prediction, which
 * must be reset before another quest is generated.
 */
namespace Lanterns.Tests.Logic;

public class QuestDefineTests
{
    [Fact]
    public void Waves_are_drawn_from_the_design_of_a_quest()
    {
        using var arena = new Arena(("KZ_AllEnemyDefine", """
            {"501":{"enemy":[{"level":1,"hp":9,"deadDrop":{"eggRate":100,"eggID":101,"eggLevel":1}}]},"502":{"enemy":[{"level":1,"hp":9}]}}
            """));
        arena.Game.Folders.Shipped.Write("kzdata/KZ_Quest00007Define.json", """
            {"maxSection":3,"bgm":"Song","enemyPool":[{"id":502,"level":1,"rate":50}],
             "sectionPool":[{"rate":30,"count":1,"min":1,"max":1,"enemy":[{"id":502,"level":1,"rate":100}]},
                            {"rate":70,"min":2,"max":2,"enemy":[{"id":0,"rate":100,"pos":4}]}],
             "section":[{"random":1},{"random":1},{"min":5,"max":5,"enemy":[{"id":501,"level":1,"rate":60,"count":3},{"id":502,"level":1,"rate":40}],
                         "terrainState":[{"id":3,"startTurn":2,"repeat":1,"coolDown":1}]}]}
            """);
        arena.Game.Folders.Shipped.Write("kzdata/KZ_Quest00008Define.json", "no design");
        // The first draw takes the first wave of the pool, the second can't any more.
        new List<float> { 10, 50, 10 }.ForEach(arena.Dice.NextBetween.Enqueue);
        KZ_QuestDefineTable.Instance.GenerateQuestPrediction(7, arena.Field);
        KZ_QuestPrediction quest = KZ_QuestPrediction.Instance;

        // The first pool wave has a count of 1 and is used up, so the second wave comes from the
        // other entry. Its ID of 0 means a draw from the enemy pool, which gives 502 at the wave's
        // position 4. In the last wave 501 stops at its count of 3 and 502 fills the remaining two
        // of five.
        Assert.Equal(["502@0", "502@4 502@4", "501@0 501@0 501@0 502@0 502@0"], quest.sectionList.Select(section =>
            string.Join(' ', section.enemyList.Select(enemy => $"{enemy.ID}@{enemy.pos}"))));
        // Three enemies could drop the egg at a rate of 100, but just one carries it.
        Assert.Single(quest.sectionList[2].enemyList, enemy => enemy.deadDrop!.eggID == 101);
        Assert.True(Assert.Single(quest.sectionList[2].terrainStateLauncher).isRepeat);
        Assert.Equal([502, 501, 101, 0], KZ_QuestDefineTable.Instance.quest!.debugDropIDList);

        quest.Reset();
        // Quest 8 has a file that is not JSON: generating ends without an exception and leaves the
        // prediction unloaded.
        KZ_QuestDefineTable.Instance.GenerateQuestPrediction(8, arena.Field);
        Assert.False(quest.loaded);
    }
}
