namespace Lanterns.Logic;

/// <summary>The heat of the furnace, which depends on a device of the ship, and what it makes of materials.</summary>
public static class FurnaceHeat
{
    private const int Engine = 2;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Starts at 0, and uses the level table of the ship's devices.</summary>
    public static int Level =>
        KZ_AirShipDefine.Instance.FindAirShipExpDefineIndexByExp(Data.airshipData.shipDeviceExp.GetValueOrDefault(Engine));

    /// <summary>Null while the table is empty.</summary>
    public static JX_SmeltingLevelDefine? Row
    {
        get
        {
            List<JX_SmeltingLevelDefine> rows = JX_SmeltingLevelTable.Instance.table;
            return rows.Count == 0 ? null : rows[Math.Min(Level, rows.Count - 1)];
        }
    }

    /// <summary>The grade for a sum of points. Points beyond the furnace's heat count less and less.</summary>
    public static int GradeOf(int points)
    {
        (int full, int over) = (Row?.grade ?? 0, Row?.gradeOver ?? 0);
        int more = points - full;
        return Math.Max(1, more <= 0 ? points : over + more == 0 ? full : full + (over * more / (over + more)));
    }

    /// <summary>The weapons that these materials can become, and their rates, in the order of the slots.</summary>
    public static IReadOnlyList<(int Weapon, int Rate)> Memories(IEnumerable<int> things) =>
    [
        .. things.Select(JX_SmeltingPoolTable.Instance.FindItem).OfType<JX_SmeltingPoolItemDefine>()
            .GroupBy(static memory => memory.weapon).Select(static memory => (memory.Key, memory.Sum(static one => one.rate))),
    ];

    /// <summary>The similar weapon with this grade, or this weapon if there is none.</summary>
    public static JX_WeaponDefine? OfGrade(int weapon, int grade) =>
        JX_WeaponTable.Instance.Find(weapon) is { } kind
            ? JX_WeaponTable.Instance.dataMap.Values.FirstOrDefault(one => one.grade == grade && one.IsLike(kind)) ?? kind
            : null;
}
