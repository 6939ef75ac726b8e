namespace Lanterns.Logic;

/// <summary>The design of a weapon.</summary>
public sealed class JX_WeaponDefine
{
    private static readonly JsonFields<JX_WeaponDefine> Fields = new()
    {
        { "icon", static (weapon, value) => weapon.icon = value.Int },
        { "grade", static (weapon, value) => weapon.grade = value.Int },
        { "upgrade", static (weapon, value) => weapon.upgrade = value.Float },
        { "stat", static (weapon, value) => weapon.ReadSlots(weapon.baseStat, value, "stat") },
        { "addStatCount", static (weapon, value) => weapon.addStatCount = value.Int },
        { "addStatPool", static (weapon, value) => weapon.ReadSlots(weapon.addStatPool, value, "addStatPool") },
        { "sellPrice", static (weapon, value) => weapon.sellPrice = value.Int },
        { "sellItemID", static (weapon, value) => weapon.sellItemID = value.Int },
        { "sellItemCount", static (weapon, value) => weapon.sellItemCount = value.Int },
        { "ability", static (weapon, value) => weapon.abilityList = value.Ints(orOne: true) },
    };

    public int ID;
    public int icon;
    public int grade;

    /// <summary>What each level adds, as a fraction.</summary>
    public float upgrade;
    public int addStatCount;
    public int sellPrice;
    public int sellItemID;
    public int sellItemCount;
    public List<int> abilityList = [];

    public Dictionary<int, JX_WeaponStatDefine> baseStat { get; } = [];

    /// <summary>The additional stats that it can have.</summary>
    public Dictionary<int, JX_WeaponStatDefine> addStatPool { get; } = [];

    public JX_WeaponCondition condition { get; } = new();

    public static JX_WeaponDefine ParseJSONObject(int id, Json json)
    {
        JX_WeaponDefine weapon = Fields.Read(json, new() { ID = id });
        weapon.condition.ParseJSONObject(json);
        return weapon;
    }

    /// <summary>They have an ability in common: one may be another grade of the other.</summary>
    public bool IsLike(JX_WeaponDefine other) => ID == other.ID || abilityList.Intersect(other.abilityList).Any();

    private void ReadSlots(Dictionary<int, JX_WeaponStatDefine> slots, Json list, string name)
    {
        slots.Clear();
        foreach (JX_WeaponStatDefine slot in list.Items.Select(JX_WeaponStatDefine.ParseJSONObject))
        {
            if (!slots.TryAdd(slot.ID, slot))
            {
                KZ_Log.Error($"Error weapon:{ID} {name}:{slot.ID}");
            }
        }
    }
}
