/*
 * Draws a battle from the parsed design of a quest. GeneratePrediction empties the shared
 * KZ_QuestPrediction and fills it wave by wave: Draw may pick another wave from the pool,
 * NewSection picks the enemies, and GiveDrops settles what they leave. GenerateDropList draws
 * nothing and lists whom the design can bring. Both need the lists to be parsed first, with their
 * accumulated rates.
 */
namespace Lanterns.Logic;

/// <content>The draw.</content>
public sealed partial class KZ_QuestDefine
{
    private static RandomSource Random => Game.Current.Random;

    /// <summary>Fills the record that a battle is fought from.</summary>
    public void GeneratePrediction()
    {
        KZ_QuestPrediction content = KZ_QuestPrediction.Instance;
        content.Reset();
        (content.ID, content.BGID, content.BGM, content.bossBGM) = (ID, BGID, BGM, bossBGM);
        (content.exBossBGM, content.maxSection, content.drop) = (exBossBGM, maxSection, drop);
        content.reward = KZ_QuestInfoTable.Instance.questMap.GetValueOrDefault(ID)?.reward ?? new();
        // Counts how often each pool wave was taken across the whole quest, so that a limit holds
        // for all sections together.
        int[] drawn = new int[sectionPool.Count];
        foreach (KZ_QuestSectionDefine section in sectionList)
        {
            // A random section whose draw gives nothing stays as it is and supplies its own
            // enemies.
            KZ_QuestSectionDefine chosen = section;
            if (section.isRandom && Draw(sectionPool, drawn, static one => (one.accumulatedRate, one.count)) is { } other)
            {
                chosen = other;
            }
            content.sectionList.Add(NewSection(chosen));
        }
        content.loaded = true;
    }

    /// <summary>One enemy of a wave may leave a character; which one is left to chance.</summary>
    public static KZ_DeadDropResult GenerateDeadDrop(int charID, int level, ref int totalEgg)
    {
        var result = new KZ_DeadDropResult();
        if (KZ_EnemyTable.Instance.GetEnemyDefine(charID, level)?.deadDrop is not { } drop)
        {
            return result;
        }
        float draw = Random.Between(0, 100);
        // The thresholds are tested in order. With 10, 30 and 60, a draw of 25 gives the treasure;
        // 45 gives the egg, or nothing if the wave already has one.
        if (draw <= drop.rateTable[KZ_DeadDropDefine.ITEM_INDEX])
        {
            (result.itemID, result.itemCount) = (drop.itemID, drop.itemCount);
        }
        else if (draw <= drop.rateTable[KZ_DeadDropDefine.TREASURE_INDEX])
        {
            result.treasure = drop.treasureID;
        }
        else if (draw <= drop.rateTable[KZ_DeadDropDefine.EGG_INDEX] && totalEgg < 1)
        {
            (result.eggID, result.eggLevel, result.eggSync) = (drop.eggID, drop.eggLevel, drop.eggSync);
            totalEgg++;
        }
        return result;
    }

    public void GenerateDropList()
    {
        debugDropIDList.Clear();
        foreach (KZ_QuestEnemyDefine enemy in
            enemyPool.Concat(sectionList.Concat(sectionPool).SelectMany(static section => section.enemyList)))
        {
            AddOnce(enemy.ID);
            if (KZ_EnemyTable.Instance.GetEnemyDefine(enemy.ID, enemy.level)?.deadDrop is { eggID: not 0 } drop)
            {
                AddOnce(drop.eggID);
            }
        }

        void AddOnce(int id)
        {
            if (!debugDropIDList.Contains(id))
            {
                debugDropIDList.Add(id);
            }
        }
    }

    private KZ_QuestSection NewSection(KZ_QuestSectionDefine from)
    {
        var section = new KZ_QuestSection();
        section.terrainStateLauncher.AddRange(from.terrainStateList.Select(static ground => ground.NewLauncher()));
        int[] drawn = new int[from.enemyList.Count];
        // This is the number of tries, not of enemies: a try that finds nobody valid adds none.
        for (int left = Random.Whole(from.minEnemy, from.maxEnemy + 1); left > 0; left--)
        {
            KZ_QuestEnemyDefine? own = from.enemyList.Count == 0
                ? null
                : Draw(from.enemyList, drawn, static one => (one.accumulatedRate, one.count));
            // An entry with ID 0 has still used up one of its count here, and passes its place and
            // mother on to the enemy from the pool.
            KZ_QuestEnemyDefine? enemy = own is { ID: > 0, level: > 0 } ? own : DrawFromPool();
            if (enemy is { ID: > 0, level: > 0 })
            {
                section.enemyList.Add(new()
                {
                    ID = enemy.ID,
                    level = enemy.level,
                    pos = own?.pos ?? 0,
                    motherCharID = own?.motherCharID ?? 0,
                });
            }
        }
        GiveDrops(section.enemyList);
        return section;
    }

    /// <summary>Starts anywhere, so that the one character of a wave may come from any place.</summary>
    private static void GiveDrops(List<KZ_EnemyConfig> enemies)
    {
        int eggs = 0;
        int start = Random.Whole(0, enemies.Count);
        // With five enemies and a start of 2 the order is 2, 3, 4, 1, 0. The shared counter lets
        // the first that draws an egg keep the others from it.
        foreach (KZ_EnemyConfig enemy in enemies.Skip(start).Concat(enemies.Take(start).Reverse()))
        {
            enemy.deadDrop = GenerateDeadDrop(enemy.ID, enemy.level, ref eggs);
        }
    }

    private KZ_QuestEnemyDefine? DrawFromPool()
    {
        // Scales the draw to the sum of the pool, so its rates need not add up to 100. An empty
        // pool gives null.
        float draw = Random.Between(0, enemyPool.Count > 0 ? enemyPool[^1].accumulatedRate : 0);
        return enemyPool.Find(enemy => draw <= enemy.accumulatedRate);
    }

    private static T? Draw<T>(List<T> from, int[] drawn, Func<T, (float UpTo, int Limit)> of)
        where T : class
    {
        float draw = Random.Between(0, 100);
        for (int i = 0; i < from.Count; i++)
        {
            (float upTo, int limit) = of(from[i]);
            // With accumulated rates of 30 and 70, a draw of 20 takes the first entry, or the
            // second once the first has reached its limit; 80 takes none.
            if ((limit == 0 || drawn[i] < limit) && draw <= upTo)
            {
                drawn[i]++;
                return from[i];
            }
        }
        return null;
    }
}
