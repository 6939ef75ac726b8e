namespace Lanterns.Server;

/// <summary>
/// A ranking by points, of an event in which everybody takes part: real players with their saved points, and all
/// captains of the <see cref="House"/>.
/// </summary>
/// <param name="Name">unique, also among repetitions of the same event</param>
/// <param name="Begin">in seconds since 1970</param>
/// <param name="Middle">half the captains of the house end with more points</param>
/// <param name="Tenth">one in ten of them ends with more points</param>
internal sealed record Ranking(string Name, long Begin, long End, int Middle, int Tenth)
{
    /// <summary>Saves the player's points, unless there were more before.</summary>
    public void Set(Call call, int points) => call.Transaction.KeepScore(Name, call.Player.Uid, points);

    /// <summary>The place that this many points give, from 1 on.</summary>
    public int Place(Call call, int points) =>
        1 + call.Transaction.CountScores(Name, points) + House.Everybody.Count(captain => PointsOf(captain, call) > points);

    /// <summary>A part of the ranking. Among captains with the same points, the player comes first.</summary>
    /// <param name="start">how many places to skip</param>
    public List<(int Place, Captain Captain, int Points)> Page(Call call, int start, int count)
    {
        IEnumerable<(int Uid, int Points)> field = House.Everybody.Select(captain => (captain.Uid, Points: PointsOf(captain, call)))
            .Concat(call.Transaction.BestScores(Name, start + count)).Where(static one => one.Points > 0);
        return [.. field.OrderByDescending(static one => one.Points).ThenByDescending(one => one.Uid == call.Player.Uid)
            .Index().Skip(start).Take(count)
            .SelectMany(one => Captains.Find(call, [one.Item.Uid]).Select(captain => (one.Index + 1, captain, one.Item.Points)))];
    }

    private int PointsOf(HouseCaptain captain, Call call) => Routine.Points(captain.Uid, Begin, End, call.Seconds, Middle, Tenth);
}
