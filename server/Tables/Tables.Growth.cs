namespace Lanterns.Server;

/// <content>How characters grow.</content>
internal sealed partial class Tables
{
    public IReadOnlyDictionary<int, SyncRow> Syncs => Map<SyncRow>("KZ_SyncRateDefine", "sync", static row => row.CharId);

    public AreaSkillRow[] AreaSkills(int pool) =>
        [.. List<AreaSkillRow>("KZ_SkillTerrain", "terrain").Where(row => row.Pool == pool)];

    /// <summary>Whether a character can teach an area skill.</summary>
    public bool Teaches(int character) =>
        Map<TeacherRow>("KZ_SkillTerrainExchange", "terrainExchange", static row => row.CharId).ContainsKey(character);

    public RecipeRow? Recipe(int character, int path) =>
        List<RecipeRow>("KZ_EvolveDefine", "evolve").FirstOrDefault(row => row.CharId == character && row.Path == path);

    public Hearts Hearts => Whole<Hearts>("KZ_CharHeartSetting");

    /// <summary>The total experience at which a level starts.</summary>
    public int ExpAt(int character, int level) => Curve(character).GetValueOrDefault(level)?.Exp ?? 0;

    /// <summary>Its experience, but at least that of its level, as characters can join at a high level.</summary>
    public int ExpOf(Character character) => Math.Max(character.Exp, ExpAt(character.Id, character.Level));

    /// <summary>A new character of this level.</summary>
    public Character Grown(int character, int level) => new() { Id = character, Level = level, Exp = ExpAt(character, level) };

    /// <summary>The level that this much experience gives.</summary>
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

    /// <summary>
    /// The experience that one character gives another as food. Clients show it in advance, so both must compute it the
    /// same way.
    /// </summary>
    public int FoodExp(Character food, Character self)
    {
        CharacterRow row = Characters.GetValueOrDefault(food.Id) ?? new();
        ExpFormula figures = Formula.CompositeExp;
        float factor = row.Element == (Characters.GetValueOrDefault(self.Id) ?? new()).Element ? figures.C4 + 1 : 1;
        return (int)(factor * (row.FixedExp >= 1
            ? row.FixedExp
            : figures.C3 * ((figures.C1 + figures.C2 * (row.Curve + 1)) * row.Rare * food.Level)));
    }

    /// <summary>The price of feeding. Clients show it in advance, so both must compute it the same way.</summary>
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
