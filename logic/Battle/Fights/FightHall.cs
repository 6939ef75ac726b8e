namespace Lanterns.Logic;

/// <summary>Runs simulated battles: loads the tables, and creates parties and quests.</summary>
public static class FightHall
{
    /// <summary>Two fixed steps. With a fraction of a step, a battle would depend on the one before it.</summary>
    private const float Frame = 0.04f;

    /// <summary>So many levels further than the party are the strongest enemies: nobody here has weapons.</summary>
    private const int MostAhead = 15;

    private static readonly int[][] Formations = [[6, 7, 8, 4, 1], [6, 8, 4, 0, 2], [7, 3, 4, 5, 1], [6, 7, 8, 3, 5]];

    /// <summary>Loads the tables for battles. The game needs only its data files for this.</summary>
    public static void Open(Game game)
    {
        _ = KZ_GlobalData.instance ?? new Node("GlobalData", game.World.SceneRoot).Add<KZ_GlobalData>();
        IGameTable[] tables =
        [
            KZ_CharacterTable.Instance, KZ_LevelTable.Instance, KZ_SyncRateTable.Instance, KZ_HitDropTable.Instance,
            KZ_SkillTable.Instance, KZ_AbilityTable.Instance, KZ_EnemyTable.Instance, KZ_ActionTable.Instance,
            KZ_TerrainStateTable.Instance, KZ_BattleBodyEffectTable.Instance, KZ_ChainSkillFactorTable.Instance,
            KZ_ItemDataDefine.Instance, KZ_QuestInfoTable.Instance, KZ_StringTable.Instance, JX_WeaponTable.Instance,
        ];
        foreach (IGameTable table in tables.Where(static table => !table.loaded))
        {
            table.LoadData();
        }
        for (int i = 0; i < 100 && !Array.TrueForAll(tables, static table => table.loaded); i++)
        {
            game.Step(Frame);
        }
    }

    /// <summary>Runs a battle between random characters and enemies. The same seed leads to the same battle.</summary>
    /// <param name="keepSnapshot">gets the state at the start of each turn, for <see cref="Begin"/></param>
    public static Fight RunRandom(Game game, ulong seed, Action<string>? keepSnapshot = null)
    {
        game.Enter();
        return Run(game, Draw(game, seed), keepSnapshot);
    }

    /// <summary>Creates a random party, and a random quest in <see cref="KZ_QuestPrediction"/>.</summary>
    /// <returns>the party</returns>
    public static IReadOnlyList<KZ_CharData?> Draw(Game game, ulong seed)
    {
        game.Random.State = seed;
        int level = game.Random.Whole(1, 100);
        IReadOnlyList<KZ_CharData?> party = RandomParty(level);
        DrawQuest(level + game.Random.Whole(0, MostAhead));
        return party;
    }

    /// <summary>Runs the quest in <see cref="KZ_QuestPrediction"/> to its end.</summary>
    /// <param name="snapshot">where it goes on; left out, it starts again</param>
    /// <param name="giveOrders">gives the orders; if null, the party plays automatically</param>
    /// <param name="roles">the slots of the leader and the assistant (or -1); by default, the first and the last one</param>
    public static Fight Run(
        Game game, IReadOnlyList<KZ_CharData?> party, Action<string>? keepSnapshot = null, string? snapshot = null,
        Action<Fight>? giveOrders = null, (int Leader, int Assist)? roles = null)
    {
        Fight fight = Begin(game, party, snapshot, roles);
        (fight.KeepSnapshot, fight.GiveOrders) = (keepSnapshot, giveOrders);
        while (!fight.IsOver)
        {
            game.Step(Frame);
        }
        fight.Node.Destroy();
        return fight;
    }

    /// <param name="snapshot">where it goes on; left out, it starts again</param>
    public static Fight Begin(
        Game game, IReadOnlyList<KZ_CharData?> party, string? snapshot = null, (int Leader, int Assist)? roles = null)
    {
        Fight fight = new Node("Fight", game.World.SceneRoot).Add<Fight>();
        int[] there = [.. Enumerable.Range(0, party.Count).Where(slot => party[slot] != null)];
        (int leader, int assist) = roles ?? (there[0], there[^1]);
        fight.Begin(party, leader, assist, snapshot);
        return fight;
    }

    /// <summary>Creates a party of five random characters.</summary>
    public static IReadOnlyList<KZ_CharData?> RandomParty(int level)
    {
        RandomSource random = Game.Current.Random;
        KZ_CharacterDefine[] crew = [.. KZ_CharacterTable.Instance.characterTable.Values
            .Where(one => one.leaderSkill > 0 && one.maxLevel >= level)];
        var party = new KZ_CharData?[BattleField.Slots];
        foreach (int slot in Formations[random.Whole(0, Formations.Length)])
        {
            party[slot] = NewMember(crew[random.Whole(0, crew.Length)], level);
        }
        return party;
    }

    public static KZ_CharData NewMember(KZ_CharacterDefine define, int level) => new()
    {
        ID = define.ID,
        level = level,
        skillLevel = 1 + (define.maxSkillLevel * level / 200),
        terrainSkillID = TerrainSkills().Skip(define.ID % Math.Max(1, TerrainSkills().Count())).FirstOrDefault()?.ID ?? 0,
        terrainSkillLevel = 1,
    };

    private static IEnumerable<KZ_SkillDefine> TerrainSkills() =>
        KZ_SkillTable.Instance.skillMap.Values.Where(static skill => skill.skillType == KZ_SkillType.TERRAIN);

    /// <summary>Creates a random quest of one to three waves, with enemies close to the level.</summary>
    private static void DrawQuest(int level)
    {
        RandomSource random = Game.Current.Random;
        KZ_EnemyDefine[] enemies =
            [.. KZ_EnemyTable.Instance.enemyMap.Values.OrderBy(enemy => Math.Abs(enemy.level - level)).Take(40)];
        var quest = new KZ_QuestDefine { ID = 1, maxSection = random.Whole(1, 4), drop = new() { money = 5, soul = 1 } };
        for (int i = 0; i < quest.maxSection; i++)
        {
            var section = new KZ_QuestSectionDefine { minEnemy = 1, maxEnemy = 9 };
            for (int one = 1; one <= 5; one++)
            {
                KZ_EnemyDefine enemy = enemies[random.Whole(0, enemies.Length)];
                section.enemyList.Add(new() { ID = enemy.ID, level = enemy.level, rate = 20, accumulatedRate = 20 * one });
            }
            quest.sectionList.Add(section);
        }
        quest.GeneratePrediction();
    }
}
