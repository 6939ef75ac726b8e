namespace Lanterns.Logic;

/// <summary>An item of the bag. Some can be carried into battle.</summary>
public sealed class KZ_ItemDefine : KZ_SupportDefine
{
    private static readonly JsonFields<KZ_ItemDefine> Fields = new(Shared<KZ_ItemDefine>())
    {
        { "name", static (item, value) => item.name = value.Text },
        { "icon", static (item, value) => item.icon = value.Int },
        { "des", static (item, value) => item.des = value.Text },
        { "maxOwn", static (item, value) => item.maxOwn = value.Int },
        { "maxCarry", static (item, value) => item.maxCarry = value.Int },
        { "sellPrice", static (item, value) => item.sellPrice = value.Int },
        { "type", static (item, value) => item.ReadType(value.Text) },
        { "target", static (item, value) => item.ReadTarget(value.Text) },
    };

    public string? name;
    public int icon;
    public int maxOwn;

    /// <summary>How many of it one slot takes into a quest.</summary>
    public int maxCarry;
    public int sellPrice;
    public string? des;

    public KZ_ItemDefine() => skillType = KZ_SkillType.HEAL;

    /// <summary>Stands for an empty slot.</summary>
    public static KZ_ItemDefine dummy => Game.Own<KZ_ItemDefine>();

    public static KZ_ItemDefine GetDummy() => dummy;

    public static KZ_ItemDefine ParseJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>No item is a title's skill.</summary>
    private void ReadType(string? text) =>
        skillType = TypeOf(text) is { } type and not KZ_SkillType.PLAYER ? type : skillType;

    /// <summary>None is for the surroundings.</summary>
    private void ReadTarget(string? text) =>
        targetType = TargetOf(text) is { } target and not KZ_SkillTargetType.ENVIRONMENT ? target : targetType;
}
