namespace Lanterns.Logic;

/// <summary>An option for how often an enemy acts in a turn, and within which limits of its HP it can be chosen.</summary>
public sealed class KZ_ActionCount
{
    public static KZ_ActionCount defaultCount => Game.Own<KZ_ActionCount>();

    private static readonly JsonFields<KZ_ActionCount> Fields = new()
    {
        { "count", static (option, value) => option.count = value.Int },
        { "hpAbove", static (option, value) => option.triggerHPAbove = value.Float },
        { "hpUnder", static (option, value) => option.triggerHPUnder = value.Float },
        { "rate", static (option, value) => option.triggerRate = value.Float },
    };

    public int count = 1;
    public float triggerHPAbove;
    public float triggerHPUnder = 100;
    public float triggerRate;

    public static List<KZ_ActionCount> ParseJSONArray(Json list) =>
        [.. list.Objects.Select(static item => Fields.Read(item, new()))];
}
