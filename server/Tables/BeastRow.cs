using System.Text.Json;

namespace Lanterns.Server;

/// <summary>A great beast, and what an attack on it costs.</summary>
internal sealed record BeastRow
{
    public int Id { get; init; }

    public string Name { get; init; } = "";

    public string NameJp { get; init; } = "";

    public string NameSc { get; init; } = "";

    public string NameEn { get; init; } = "";

    /// <summary>Its life when it comes.</summary>
    public long Hp { get; init; }

    public int Stamina { get; init; }

    public int TicketId { get; init; }

    public int TicketCount { get; init; }

    /// <summary>The present for taking part.</summary>
    public JsonElement? ParticipateGift { get; init; }

    /// <summary>The presents for its fall.</summary>
    public IReadOnlyList<JsonElement> CompleteGift { get; init; } = [];

    public Text Title => new(Name, NameJp, NameSc, NameEn);
}

/// <summary>One turn in the sequence of beasts: which one comes, and at what times of the week.</summary>
internal sealed record BeastTurnRow
{
    /// <summary>The number that clients use for it.</summary>
    public int EventId { get; init; }

    public int BossId { get; init; }

    public IReadOnlyList<VoyageTime> Time { get; init; } = [];
}

internal sealed partial class Tables
{
    public IReadOnlyDictionary<int, BeastRow> Beasts => (IReadOnlyDictionary<int, BeastRow>)loaded.GetOrAdd(
        "beasts", _ => Members<BeastRow>("KZ_AirShipWorldBoss").ToDictionary(static beast => beast.Id));

    public IReadOnlyList<BeastTurnRow> BeastTurns => (IReadOnlyList<BeastTurnRow>)loaded.GetOrAdd(
        "beasts' turns", _ => Members<BeastTurnRow>("KZ_AirShipWorldBossEvent").OrderBy(static turn => turn.EventId).ToList());

    private IEnumerable<T> Members<T>(string file) =>
        (Whole<Dictionary<string, Dictionary<string, T>>>(file).GetValueOrDefault("worldBoss") ?? []).Values;
}
