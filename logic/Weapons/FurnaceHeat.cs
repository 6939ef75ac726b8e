namespace Lanterns.Logic;

/// <summary>What the furnace can do now, and what it would make of things. The ship's engine heats it.</summary>
public static class FurnaceHeat
{
    private const int Engine = 2;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>From 0 on, by the ship's own curve.</summary>
    public static int Level =>
        KZ_AirShipDefine.Instance.FindAirShipExpDefineIndexByExp(Data.airshipData.shipDeviceExp.GetValueOrDefault(Engine));

    /// <summary>None while its table is empty.</summary>
    public static JX_SmeltingLevelDefine? Row
    {
        get
        {
            List<JX_SmeltingLevelDefine> rows = JX_SmeltingLevelTable.Instance.table;
            return rows.Count == 0 ? null : rows[Math.Min(Level, rows.Count - 1)];
        }
    }

    /// <summary>What so many points come to: those beyond its heat count less and less.</summary>
    public static int GradeOf(int points)
    {
        (int full, int over) = (Row?.grade ?? 0, Row?.gradeOver ?? 0);
        int more = points - full;
        return Math.Max(1, more <= 0 ? points : over + more == 0 ? full : full + (over * more / (over + more)));
    }

    /// <summary>What these things remember, and how clearly, in the order in which they were put in.</summary>
    public static IReadOnlyList<(int Weapon, int Rate)> Memories(IEnumerable<int> things) =>
    [
        .. things.Select(JX_SmeltingPoolTable.Instance.FindItem).OfType<JX_SmeltingPoolItemDefine>()
            .GroupBy(static memory => memory.weapon).Select(static memory => (memory.Key, memory.Sum(static one => one.rate))),
    ];

    /// <summary>The weapon of this kind that has this grade; the one that stands for its kind when there is none.</summary>
    public static JX_WeaponDefine? OfGrade(int weapon, int grade) =>
        JX_WeaponTable.Instance.Find(weapon) is { } kind
            ? JX_WeaponTable.Instance.dataMap.Values.FirstOrDefault(one => one.grade == grade && one.IsLike(kind)) ?? kind
            : null;
}
