namespace Lanterns.Server;

/// <content>How characters grow.</content>
internal sealed partial class Tables
{
    public IReadOnlyDictionary<int, SyncRow> Syncs => Map<SyncRow>("KZ_SyncRateDefine", "sync", static row => row.CharId);

    public AreaSkillRow[] AreaSkills(int pool) =>
        [.. List<AreaSkillRow>("KZ_SkillTerrain", "terrain").Where(row => row.Pool == pool)];

    /// <summary>Who can be given away for an area skill.</summary>
    public bool Teaches(int character) =>
        Map<TeacherRow>("KZ_SkillTerrainExchange", "terrainExchange", static row => row.CharId).ContainsKey(character);

    public RecipeRow? Recipe(int character, int path) =>
        List<RecipeRow>("KZ_EvolveDefine", "evolve").FirstOrDefault(row => row.CharId == character && row.Path == path);

    public Hearts Hearts => Whole<Hearts>("KZ_CharHeartSetting");

    /// <summary>The whole experience at which a level starts.</summary>
    public int ExpAt(int character, int level) => Curve(character).GetValueOrDefault(level)?.Exp ?? 0;

    /// <summary>Its experience, and at least that of its level: whoever joins at a high level has learned it all.</summary>
    public int ExpOf(Character character) => Math.Max(character.Exp, ExpAt(character.Id, character.Level));

    /// <summary>Somebody who joins at this level.</summary>
    public Character Grown(int character, int level) => new() { Id = character, Level = level, Exp = ExpAt(character, level) };

    /// <summary>The level that so much experience gives.</summary>
    public int LevelFor(int character, int exp, int from)
    {
        IReadOnlyDictionary<int, LevelRow> curve = Curve(character);
        int level = from, most = (Characters.GetValueOrDefault(character) ?? new()).MaxLevel;
        while (level < most && curve.TryGetValue(level + 1, out LevelRow? next) && exp >= next.Exp)
        {
            level++;
        }
        return level;
    }

    /// <summary>What one character gives another as food. Clients tell it before they ask, and reckon the same way.</summary>
    public int FoodExp(Character food, Character self)
    {
        CharacterRow row = Characters.GetValueOrDefault(food.Id) ?? new();
        ExpFormula figures = Formula.CompositeExp;
        float factor = row.Element == (Characters.GetValueOrDefault(self.Id) ?? new()).Element ? figures.C4 + 1 : 1;
        return (int)(factor * (row.FixedExp >= 1
            ? row.FixedExp
            : figures.C3 * ((figures.C1 + figures.C2 * (row.Curve + 1)) * row.Rare * food.Level)));
    }

    /// <summary>What feeding costs, reckoned as clients do; never less than nothing.</summary>
    public int FoodPrice(Character self, IReadOnlyCollection<Character> food)
    {
        CostFormula figures = Formula.CompositeCost;
        float rebate = figures.B4 * -(figures.B3 * (food.Count + 1));
        float levels = figures.B2 * food.Sum(static one => one.Level);
        float pieces = figures.B1 * (self.Level * food.Count);
        return Math.Max(0, (int)(rebate + (levels + pieces)));
    }

    private IReadOnlyDictionary<int, LevelRow> Curve(int character)
    {
        char letter = (char)('A' + (Characters.GetValueOrDefault(character) ?? new()).Curve);
        return Map<LevelRow>($"KZ_ExpTable{letter}", "ExpTable", static row => row.Level);
    }
}
