using System.Text.Json;

namespace Lanterns.Server;

internal sealed partial class Tables
{
    public ShipRow Ship => Whole<ShipRow>("KZ_AirshipDefine");

    /// <summary>How many levels each device of the ship has.</summary>
    public IReadOnlyDictionary<int, int> ShipDevices => Levels("KZ_AirshipDeviceTable", "device", "state");

    /// <summary>How many levels each skill of the ship has.</summary>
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

/// <summary>Settings of the player's ship.</summary>
internal sealed record ShipRow
{
    /// <summary>The special ticket that voyages cost.</summary>
    public int FlightMiles { get; init; }

    /// <summary>How many of them a player can gather.</summary>
    public int FlightMilesLimit { get; init; }

    /// <summary>The special ticket for improving devices and skills.</summary>
    public int ExpItemId { get; init; }

    public IReadOnlyList<ShipLevel> LevelTable { get; init; } = [];

    /// <summary>The levels of the ship itself. The furnace uses them, too.</summary>
    public IReadOnlyList<ShipLevel> ShipLevelTable { get; init; } = [];

    /// <summary>The level that this much experience gives, from 0.</summary>
    public int LevelOf(int exp) => Math.Max(0, LevelTable.TakeWhile(row => row.Exp <= exp).Count() - 1);
}

/// <param name="Price">of reaching this level from the one before</param>
internal sealed record ShipLevel(int Exp, int Price);
