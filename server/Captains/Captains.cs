namespace Lanterns.Server;

/// <summary>
/// All other captains. To look at one costs a moment, however many there are, and never opens their account: what they show is
/// kept beside it.
/// </summary>
internal static class Captains
{
    private const int Week = 7 * 24 * 3600;

    public static Captain? Find(Call call, int uid) => House.Find(uid)?.At(call) ?? call.Visit.FindCaptain(uid);

    /// <summary>In the order in which they are asked for. Whoever has left is left out.</summary>
    public static IEnumerable<Captain> Find(Call call, IEnumerable<int> uids) => uids.Select(uid => Find(call, uid)).OfType<Captain>();

    /// <summary>Real players who were here last, without the one who asks.</summary>
    public static List<Captain> Around(Call call, int most) =>
        [.. call.Visit.FindCaptains(call.Seconds - Week, most + 1).Where(captain => captain.Uid != call.Player.Uid).Take(most)];
}
