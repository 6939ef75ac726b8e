using System.Text.Json;

namespace Lanterns.Content.Tables;

/// <summary>What other tables need to know about a character.</summary>
/// <param name="Line">id of the person's first form</param>
public sealed record Cast(int Id, string Type, string Element, int Rarity, int MaxLevel, int Line, int Skill, int Size)
{
    private static readonly string[]
        Types = ["", "balance", "assassin", "tank", "ranger", "mage", "healer"],
        Elements = ["fire", "water", "wood", "light", "dark"];

    /// <summary>Enemies have numbers above this.</summary>
    private const int LastPerson = 500;

    public bool IsEnemy => Id > LastPerson;

    /// <summary>A boss at the end of an island.</summary>
    public bool IsMaster => IsEnemy && Size > 2;

    /// <summary>The skill that belongs to an action. Enemies have more than one.</summary>
    public int SkillOf(int action) => action <= 2 ? Skill : 5100 + (10 * (Id - LastPerson)) + action;

    public static IReadOnlyList<Cast> All(Larder larder) =>
        [.. larder.Json("data/KZ_CharacterDefine.json").GetProperty("character").EnumerateArray().Select(Read)];

    private static Cast Read(JsonElement row)
    {
        int Number(string name) => row.TryGetProperty(name, out JsonElement value) ? value.GetInt32() : 0;
        string element = row.TryGetProperty("element", out JsonElement word) ? $"{word}" : "";
        int type = Number("type");
        if (!Elements.Contains(element) || type < 1 || type >= Types.Length)
        {
            throw new FormatException($"data/KZ_CharacterDefine.json: character {Number("id")} needs an element "
                + $"({string.Join(", ", Elements)}) and a type from 1 to {Types.Length - 1}");
        }
        return new(Number("id"), Types[type], element, Number("rare"),
            Number("maxLevel"), Number("skillUpGroup"), Number("skill"), Number("size"));
    }
}
