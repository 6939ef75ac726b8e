namespace Lanterns.Server;

internal sealed record LevelRow(int Level, int Exp);

internal sealed record TeacherRow(int CharId);

/// <param name="Pool">which characters can teach it, see <see cref="CharacterRow.TerrainSkillPool"/></param>
internal sealed record AreaSkillRow(int Id, int Pool);

/// <summary>An evolution: the character, what it becomes, and the materials.</summary>
internal sealed record RecipeRow
{
    public int CharId { get; init; }

    public int Path { get; init; } = 1;

    public int Output { get; init; }

    /// <summary>Whether the new form starts at its highest level instead of the first. A boolean or a number.</summary>
    public System.Text.Json.JsonElement KeepLevel { get; init; }

    public int[] Input { get; init; } = [];
}

/// <summary>How much a character can gain by feeding, and how often its limit can be broken.</summary>
internal sealed record SyncRow
{
    public int CharId { get; init; }

    public int MaxAddHp { get; init; }

    public int MaxAddAtk { get; init; }

    public int MaxAddDef { get; init; }

    public int MaxAddHel { get; init; }

    public int MaxAddHp2 { get; init; }

    public int MaxAddAtk2 { get; init; }

    public int MaxAddDef2 { get; init; }

    public int MaxAddHel2 { get; init; }

    public int BreakLimit { get; init; }

    /// <summary>In the order of <see cref="Character.Add"/>.</summary>
    public int[] MostAdd => [MaxAddHp, MaxAddAtk, MaxAddDef, MaxAddHel];

    public int[] MostAdd2 => [MaxAddHp2, MaxAddAtk2, MaxAddDef2, MaxAddHel2];
}

/// <summary>Affection: its levels and presents.</summary>
internal sealed record Hearts
{
    public int LevelLimit { get; init; }

    public int OverLimit { get; init; }

    /// <summary>The points at which each level starts.</summary>
    public Dictionary<string, int> ExpTable { get; init; } = [];

    /// <summary>The points that each present gives.</summary>
    public Dictionary<string, int> HeartItem { get; init; } = [];

    /// <summary>The reward for each level.</summary>
    public Dictionary<string, Reward> BaseGift { get; init; } = [];

    /// <summary>The highest possible number of points.</summary>
    public int Most => ExpTable.GetValueOrDefault($"{LevelLimit + OverLimit}", int.MaxValue);
}
