using System.Globalization;
using System.Text.Json;

namespace Lanterns.Server;

/// <content>Weapons, and the furnace that makes them.</content>
internal sealed partial class Tables
{
    /// <summary>A weapon's number is that of its kind, and its grade as the last digit.</summary>
    private const int Grades = 10;

    /// <summary>What the furnace eats, and the points that each gives.</summary>
    public IReadOnlyDictionary<int, int> FurnaceFood => Whole<FoodFile>("KZ_SmeltingItem").Points;

    /// <summary>An unknown one is worth nothing.</summary>
    public WeaponRow Weapon(int id) => Whole<WeaponFile>("KZ_Weapon").Weapon.GetValueOrDefault($"{id}") ?? new();

    /// <summary>In stones.</summary>
    public int WeaponRoomPrice => Whole<StepFile>("KZ_WeaponLevel").WeaponLimitPrice;

    /// <summary>What each level of such a weapon costs, from the first on.</summary>
    public WeaponStep[] WeaponSteps(int grade) => Whole<StepFile>("KZ_WeaponLevel").WeaponLevel.GetValueOrDefault($"{grade}") ?? [];

    /// <summary>What the furnace can do with so much practice; from 0 on.</summary>
    public int Practice(int smelted) => Math.Max(0, Heats.Count(row => row.Exp <= smelted) - 1);

    /// <summary>How hot the engine makes the furnace: by the ship's curve, not by that of her rooms.</summary>
    public HeatRow Heat(int engineExp)
    {
        int level = Ship.ShipLevelTable.Count(row => row.Exp <= engineExp) - 1;
        return Heats.Count == 0 ? new() : Heats[Math.Clamp(level, 0, Heats.Count - 1)];
    }

    /// <summary>The weapon that comes of three things: one that they remember, or now and then the furnace's own idea.</summary>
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

    /// <summary>A number or a list of them.</summary>
    public JsonElement Ability { get; init; }

    public WeaponSlot[] Stat { get; init; } = [];

    public int AddStatCount { get; init; }

    public WeaponSlot[] AddStatPool { get; init; } = [];

    public int SellPrice { get; init; }

    public int SellItemId { get; init; }

    public int SellItemCount { get; init; }

    /// <summary>They can do the same, whatever their grades: nobody carries both.</summary>
    public bool IsLike(WeaponRow other) =>
        Ability.ValueKind != JsonValueKind.Undefined && Ability.ToString() == other.Ability.ToString();
}

/// <summary>A figure that a weapon has or may have.</summary>
internal sealed record WeaponSlot(int Id);

internal sealed record WeaponStep(int Money, int Item, int Count);

/// <summary>What the furnace can do at some heat, and with some practice.</summary>
internal sealed record HeatRow
{
    public int Exp { get; init; }

    /// <summary>For each grade of what is made.</summary>
    public int Money { get; init; }

    /// <summary>The points that count in full, and what those beyond come closer and closer to.</summary>
    public int Grade { get; init; }

    public int GradeOver { get; init; }

    /// <summary>Clients tell it before they ask, and reckon the same way.</summary>
    public int GradeOf(int points)
    {
        int more = points - Grade;
        return Math.Max(1, more <= 0 ? points : GradeOver + more == 0 ? Grade : Grade + (GradeOver * more / (GradeOver + more)));
    }
}
