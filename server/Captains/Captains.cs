namespace Lanterns.Server;

/// <summary>
/// Finds other captains. That is quick however many there are, as it doesn't read their accounts: what others can see
/// is saved separately.
/// </summary>
internal static class Captains
{
    private const int Week = 7 * 24 * 3600;

    public static Captain? Find(Call call, int uid) => House.Find(uid)?.At(call) ?? call.Transaction.FindCaptain(uid);

    /// <summary>In the order of the UIDs. Captains who no longer exist are left out.</summary>
    public static IEnumerable<Captain> Find(Call call, IEnumerable<int> uids) => uids.Select(uid => Find(call, uid)).OfType<Captain>();

    /// <summary>The real players who were active last, without the one who asks.</summary>
    public static List<Captain> RecentlyActive(Call call, int most) =>
        [.. call.Transaction.FindCaptains(call.Seconds - Week, most + 1).Where(captain => captain.Uid != call.Player.Uid).Take(most)];
}
