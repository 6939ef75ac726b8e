namespace Lanterns.Server;

/// <summary>
/// Who has how many points in something that all take part in: the real players whose points were written down, and the whole
/// field of the house.
/// </summary>
/// <param name="Name">tells it from all others, also from the same event a month ago</param>
/// <param name="Begin">in seconds since 1970</param>
/// <param name="Middle">half the captains of the house end above it</param>
/// <param name="Tenth">one in ten of them ends above it</param>
internal sealed record Board(string Name, long Begin, long End, int Middle, int Tenth)
{
    /// <summary>Writes down the player's points. They never fall.</summary>
    public void Set(Call call, int points) => call.Visit.KeepScore(Name, call.Player.Uid, points);

    /// <summary>The place of whoever has this many points, from 1 on.</summary>
    public int Place(Call call, int points) =>
        1 + call.Visit.CountScores(Name, points) + House.Everybody.Count(captain => PointsOf(captain, call) > points);

    /// <summary>Some of all places, in their order. Of several with the same points, the player comes first.</summary>
    /// <param name="start">so many places are left out</param>
    public List<(int Place, Captain Captain, int Points)> Page(Call call, int start, int count)
    {
        IEnumerable<(int Uid, int Points)> field = House.Everybody.Select(captain => (captain.Uid, Points: PointsOf(captain, call)))
            .Concat(call.Visit.BestScores(Name, start + count)).Where(static one => one.Points > 0);
        return [.. field.OrderByDescending(static one => one.Points).ThenByDescending(one => one.Uid == call.Player.Uid)
            .Index().Skip(start).Take(count)
            .SelectMany(one => Captains.Find(call, [one.Item.Uid]).Select(captain => (one.Index + 1, captain, one.Item.Points)))];
    }

    private int PointsOf(HouseCaptain captain, Call call) => Routine.Points(captain.Uid, Begin, End, call.Seconds, Middle, Tenth);
}
