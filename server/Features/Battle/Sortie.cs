namespace Lanterns.Server;

/// <summary>
/// The quest that a player is in, or was in last. Each feature adds, in its own file, what it has to know when the
/// quest ends.
/// </summary>
internal sealed partial record Sortie
{
    public int Quest { get; init; }

    /// <summary>Identifies this entry into a quest.</summary>
    public long Stamp { get; init; }

    /// <summary>
    /// The time, or one more than the last stamp if that is as late. A last stamp far ahead comes from a wrong clock,
    /// and is ignored.
    /// </summary>
    public long NextStamp(long now) => Stamp >= now && Stamp < now + 60 ? Stamp + 1 : now;

    /// <summary>The points for taking a character of another captain along.</summary>
    public int FriendPoints { get; init; }

    public Dictionary<int, Drop> Drops { get; init; } = [];

    /// <summary>Set by a feature which knows that the quest wasn't won, whatever the client reports.</summary>
    public bool IsLost { get; set; }

    /// <summary>
    /// Set when the quest has ended. A client that never got the reply, and was restarted since, reports the same
    /// battle again: it gets the same spoils in the reply, but they aren't given twice.
    /// </summary>
    public Spoils? Spoils { get; set; }
}
