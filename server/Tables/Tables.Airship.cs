using System.Text.Json;

namespace Lanterns.Server;

internal sealed partial class Tables
{
    public ShipRow Ship => Whole<ShipRow>("KZ_AirshipDefine");

    /// <summary>How many levels each device and each skill of the ship has.</summary>
    public IReadOnlyDictionary<int, int> ShipDevices => Levels("KZ_AirshipDeviceTable", "device", "state");

    public IReadOnlyDictionary<int, int> ShipSkills => Levels("KZ_AirshipSkillTable", "airshipSkill", "level");

    public IReadOnlyDictionary<int, VoyageRow> Voyages => (IReadOnlyDictionary<int, VoyageRow>)loaded.GetOrAdd("voyages", _ =>
        (Whole<Dictionary<string, Dictionary<string, VoyageRow>>>("KZ_AirshipQuestTable").GetValueOrDefault("airshipQuest") ?? [])
        .Values.ToDictionary(static voyage => voyage.Id));

    private IReadOnlyDictionary<int, int> Levels(string file, string name, string rows) =>
        (IReadOnlyDictionary<int, int>)loaded.GetOrAdd($"{file} levels", _ =>
        {
            Dictionary<string, Dictionary<string, JsonElement>> things =
                Whole<Dictionary<string, Dictionary<string, Dictionary<string, JsonElement>>>>(file).GetValueOrDefault(name) ?? [];
            return things.ToDictionary(static thing => int.Parse(thing.Key), thing => thing.Value[rows].GetArrayLength());
        });
}

/// <summary>What is the same for everything aboard.</summary>
internal sealed record ShipRow
{
    /// <summary>Special tickets: fuel, and what makes things better.</summary>
    public int FlightMiles { get; init; }

    public int FlightMilesLimit { get; init; }

    public int ExpItemId { get; init; }

    public IReadOnlyList<ShipLevel> LevelTable { get; init; } = [];

    /// <summary>The ship's own curve. The furnace follows it, too.</summary>
    public IReadOnlyList<ShipLevel> ShipLevelTable { get; init; } = [];

    /// <summary>The last row that so much experience has reached.</summary>
    public int LevelOf(int exp) => Math.Max(0, LevelTable.TakeWhile(row => row.Exp <= exp).Count() - 1);
}

/// <param name="Price">of the step up to this level</param>
internal sealed record ShipLevel(int Exp, int Price);
