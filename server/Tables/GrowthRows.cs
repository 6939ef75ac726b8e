namespace Lanterns.Server;

internal sealed record LevelRow(int Level, int Exp);

internal sealed record TeacherRow(int CharId);

/// <param name="Pool">whose skill it can be, see <see cref="CharacterRow.TerrainSkillPool"/></param>
internal sealed record AreaSkillRow(int Id, int Pool);

/// <summary>Who becomes whom, and who is used up for it.</summary>
internal sealed record RecipeRow
{
    public int CharId { get; init; }

    public int Path { get; init; } = 1;

    public int Output { get; init; }

    /// <summary>Starts at the highest level in place of the first. A truth value or a number.</summary>
    public System.Text.Json.JsonElement KeepLevel { get; init; }

    public int[] Input { get; init; } = [];
}

/// <summary>How much somebody can gain by feeding, and how often their limit can break.</summary>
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

/// <summary>What presents mean to characters.</summary>
internal sealed record Hearts
{
    public int LevelLimit { get; init; }

    public int OverLimit { get; init; }

    /// <summary>The points at which each level starts.</summary>
    public Dictionary<string, int> ExpTable { get; init; } = [];

    /// <summary>The points that each present gives.</summary>
    public Dictionary<string, int> HeartItem { get; init; } = [];

    /// <summary>What comes back at each level.</summary>
    public Dictionary<string, Reward> BaseGift { get; init; } = [];

    /// <summary>The most points that there can be; without such a level there is no end.</summary>
    public int Most => ExpTable.GetValueOrDefault($"{LevelLimit + OverLimit}", int.MaxValue);
}
