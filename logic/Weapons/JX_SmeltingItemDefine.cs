namespace Lanterns.Logic;

public enum JX_SmeltingItemType
{
    NONE = 0,
    SYSTEM = 1,
    POWERUP = 2,
    SHARD = 3,
    BATTLE = 4,
    SKIN = 5,
    SKIN_SHARD = 6,
    EQUIP = 7,
}

/// <summary>A material. The account stores these as special gacha tickets.</summary>
public sealed class JX_SmeltingItemDefine
{
    private static readonly JsonFields<JX_SmeltingItemDefine> Fields = new()
    {
        { "name", static (item, value) => item.name = value.Text },
        { "icon", static (item, value) => item.icon = value.Int },
        { "des", static (item, value) => item.des = value.Text },
        { "maxOwn", static (item, value) => item.maxOwn = value.Int },
        { "sellPrice", static (item, value) => item.sellPrice = value.Int },
        { "sellItemID", static (item, value) => item.sellItemID = value.Int },
        { "sellItemCount", static (item, value) => item.sellItemCount = value.Int },
        { "type", static (item, value) => item.type = TypeOf(value.Text) },
        { "grade", static (item, value) => item.grade = value.IsNumber ? value.Int : GradeOf(value.Text) },
        { "smeltGrade", static (item, value) => item.smeltGrade = value.Int },
    };

    public int ID;
    public string? name;
    public int icon;
    public int maxOwn;
    public int sellPrice;
    public int sellItemID;
    public int sellItemCount;

    /// <summary>The points that it adds to a weapon; 0 if it can't be used.</summary>
    public int smeltGrade;
    public string? des;
    public JX_SmeltingItemType type;
    public int grade;

    public static JX_SmeltingItemDefine dummy => Game.Own<JX_SmeltingItemDefine>();

    public static JX_SmeltingItemDefine GetDummy() => dummy;

    public static JX_SmeltingItemDefine ParseJSONObject(int id, Json json) => Fields.Read(json, new() { ID = id });

    private static JX_SmeltingItemType TypeOf(string? word) => word?.ToLowerInvariant() switch
    {
        "system" => JX_SmeltingItemType.SYSTEM,
        "equip" => JX_SmeltingItemType.POWERUP,
        "shard" => JX_SmeltingItemType.SHARD,
        "battle" => JX_SmeltingItemType.BATTLE,
        "skin" => JX_SmeltingItemType.SKIN,
        "skinshard" => JX_SmeltingItemType.SKIN_SHARD,
        "weapon" => JX_SmeltingItemType.EQUIP,
        _ => JX_SmeltingItemType.NONE,
    };

    private static int GradeOf(string? word) => word?.ToUpperInvariant() switch { "R" => 1, "SR" => 2, "SSR" => 3, _ => 0 };
}
