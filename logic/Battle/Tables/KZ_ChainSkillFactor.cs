namespace Lanterns.Logic;

public sealed class KZ_ChainSkillFactor
{
    private static readonly JsonFields<KZ_ChainSkillFactor> Fields = new()
    {
        { "damageUp", static (row, value) => row.damageUp.AddRange(value.Items.Select(static item => item.Float)) },
    };

    public int id;

    /// <summary>The factors for one matching character in the skill chain, for two, and so on.</summary>
    public List<float> damageUp { get; } = [];

    public static KZ_ChainSkillFactor ParseJSONObject(Json json, int id) => Fields.Read(json, new() { id = id });
}
