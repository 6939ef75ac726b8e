namespace Lanterns.Server;

/// <summary>The quest that a player is in, or was in last. Each feature adds what it has to know at the end in its own file.</summary>
internal sealed partial record Sortie
{
    public int Quest { get; init; }

    /// <summary>Tells this entry from every other.</summary>
    public long Stamp { get; init; }

    /// <summary>The time, or a little more for whoever is quick. A stamp from a clock that was ahead is left behind.</summary>
    public long NextStamp(long now) => Stamp >= now && Stamp < now + 60 ? Stamp + 1 : now;

    /// <summary>For the character of another player that came along.</summary>
    public int FriendPoints { get; init; }

    public Dictionary<int, Drop> Drops { get; init; } = [];

    /// <summary>
    /// Set when the quest was won. A client that never got the reply, and was restarted since, reports the same
    /// battle again: it must hear what it won, but not win it twice.
    /// </summary>
    public Spoils? Spoils { get; set; }
}
