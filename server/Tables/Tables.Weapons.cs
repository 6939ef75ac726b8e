using System.Globalization;
using System.Text.Json;

namespace Lanterns.Server;

/// <content>Weapons, and the furnace that makes them.</content>
internal sealed partial class Tables
{
    /// <summary>The last digit of a weapon's id is its grade; the others are its kind.</summary>
    private const int Grades = 10;

    /// <summary>The things that the furnace takes, and their points.</summary>
    public IReadOnlyDictionary<int, int> FurnaceFood => Whole<FoodFile>("KZ_SmeltingItem").Points;

    /// <summary>Unknown ones get an empty record.</summary>
    public WeaponRow Weapon(int id) => Whole<WeaponFile>("KZ_Weapon").Weapon.GetValueOrDefault($"{id}") ?? new();

    /// <summary>The price of more room for weapons, in magic stones.</summary>
    public int WeaponRoomPrice => Whole<StepFile>("KZ_WeaponLevel").WeaponLimitPrice;

    /// <summary>The price of each level for a weapon of this grade.</summary>
    public WeaponStep[] WeaponSteps(int grade) => Whole<StepFile>("KZ_WeaponLevel").WeaponLevel.GetValueOrDefault($"{grade}") ?? [];

    /// <summary>The furnace's level for this much experience, from 0.</summary>
    public int Practice(int smelted) => Math.Max(0, Heats.Count(row => row.Exp <= smelted) - 1);

    /// <summary>
    /// The furnace's heat, which depends on the engine. This uses the ship's level table, not that of her devices.
    /// </summary>
    public HeatRow Heat(int engineExp)
    {
        int level = Ship.ShipLevelTable.Count(row => row.Exp <= engineExp) - 1;
        return Heats.Count == 0 ? new() : Heats[Math.Clamp(level, 0, Heats.Count - 1)];
    }

    /// <summary>
    /// The weapon that is made of three things: each may bring a certain kind. If none does, the furnace makes one of
    /// its own ideas.
    /// </summary>
    public int Dream(int[] meal, int grade, Func<double> chance)
    {
        MemoryFile pool = Whole<MemoryFile>("KZ_SmeltingPool");
        double luck = chance() * 100;
        foreach (MemoryRow memory in meal.Select(thing => pool.SmeltingItem.GetValueOrDefault($"{thing}")).OfType<MemoryRow>())
        {
            luck -= memory.Rate;
            if (luck < 0)
            {
                return OfGrade(memory.Weapon);
            }
        }
        return OfGrade(pool.Ideas[(int)(chance() * pool.Ideas.Length)]);

        int OfGrade(int weapon) => weapon - (weapon % Grades) + Math.Clamp(grade, 1, Grades - 1);
    }

    private IReadOnlyList<HeatRow> Heats => List<HeatRow>("KZ_Smelting", "smelting");

    private sealed record WeaponFile
    {
        public Dictionary<string, WeaponRow> Weapon { get; init; } = [];
    }

    private sealed record StepFile
    {
        public Dictionary<string, WeaponStep[]> WeaponLevel { get; init; } = [];

        public int WeaponLimitPrice { get; init; } = 1;
    }

    private sealed record FoodFile
    {
        public Dictionary<string, FoodRow> Item { get; init; } = [];

        public IReadOnlyDictionary<int, int> Points => field ??= Item.Where(static row => row.Value.SmeltGrade > 0)
            .ToDictionary(static row => int.Parse(row.Key, CultureInfo.InvariantCulture), static row => row.Value.SmeltGrade);
    }

    private sealed record FoodRow(int SmeltGrade);

    private sealed record MemoryFile
    {
        public Dictionary<string, MemoryRow> SmeltingItem { get; init; } = [];

        public int[] Ideas { get; init; } = [];
    }

    /// <param name="Rate">in percent</param>
    private sealed record MemoryRow(int Weapon, int Rate);
}

internal sealed record WeaponRow
{
    public int Grade { get; init; }

    public WeaponSlot[] Stat { get; init; } = [];

    public int AddStatCount { get; init; }

    public WeaponSlot[] AddStatPool { get; init; } = [];

    public int SellPrice { get; init; }

    public int SellItemId { get; init; }

    public int SellItemCount { get; init; }
}

/// <summary>A stat that a weapon has or may have.</summary>
internal sealed record WeaponSlot(int Id);

internal sealed record WeaponStep(int Money, int Item, int Count);

/// <summary>The furnace at one of its levels.</summary>
internal sealed record HeatRow
{
    public int Exp { get; init; }

    /// <summary>The price for each grade of the weapon.</summary>
    public int Money { get; init; }

    /// <summary>Points up to this number count in full.</summary>
    public int Grade { get; init; }

    /// <summary>All further points together count for less than this.</summary>
    public int GradeOver { get; init; }

    /// <summary>
    /// The grade that these points give. Clients show it in advance, so both must compute it the same way.
    /// </summary>
    public int GradeOf(int points)
    {
        int more = points - Grade;
        return Math.Max(1, more <= 0 ? points : GradeOver + more == 0 ? Grade : Grade + (GradeOver * more / (GradeOver + more)));
    }
}
