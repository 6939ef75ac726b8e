namespace Lanterns.Logic;

/// <summary>An item of the bag. Some can be carried into battle.</summary>
public sealed partial class KZ_ItemDefine : KZ_SupportDefine
{
    private static readonly JsonFields<KZ_ItemDefine> Fields = new()
    {
        { "id", static (item, value) => item.ID = value.Int },
        { "name", static (item, value) => item.name = value.Text },
        { "icon", static (item, value) => item.icon = value.Int },
        { "des", static (item, value) => item.des = value.Text },
        { "maxOwn", static (item, value) => item.maxOwn = value.Int },
        { "maxCarry", static (item, value) => item.maxCarry = value.Int },
        { "sellPrice", static (item, value) => item.sellPrice = value.Int },
        { "type", static (item, value) => item.skillType = TypeOf(value.Text) ?? item.skillType },
        { "target", static (item, value) => item.targetType = TargetOf(value.Text) ?? item.targetType },
        { "turn", static (item, value) => (item.maxTurn, item.applyType) = (value.Int, KZ_SkillApplyType.TURN) },
        { "apply", static (item, value) => item.applyType = ApplyTypeOf(value.Text) },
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

    public void SetMaxTurn(int _maxTurn) => maxTurn = _maxTurn;

    private static KZ_SkillType? TypeOf(string? text) => text?.ToLowerInvariant() switch
    {
        "attack" => KZ_SkillType.ATTACK,
        "heal" => KZ_SkillType.HEAL,
        "support" => KZ_SkillType.SUPPORT,
        "leader" => KZ_SkillType.LEADER,
        "terrain" => KZ_SkillType.TERRAIN,
        _ => null,
    };

    private static KZ_SkillTargetType? TargetOf(string? text) => text?.ToLowerInvariant() switch
    {
        "self" => KZ_SkillTargetType.SELF,
        "ally" => KZ_SkillTargetType.ALLY,
        "team" => KZ_SkillTargetType.TEAM,
        "enemy" => KZ_SkillTargetType.ENEMY,
        "allenemy" => KZ_SkillTargetType.ALL_ENEMY,
        "teamexcludeself" => KZ_SkillTargetType.TEAM_EXCLUDE_SELF,
        _ => null,
    };

    private static KZ_SkillApplyType ApplyTypeOf(string? text) => text?.ToLowerInvariant() switch
    {
        "once" => KZ_SkillApplyType.ONCE,
        "turn" => KZ_SkillApplyType.TURN,
        _ => KZ_SkillApplyType.FOREVER,
    };
}
