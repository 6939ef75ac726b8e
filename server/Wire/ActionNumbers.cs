namespace Lanterns.Server;

/// <summary>
/// The number of an action tells its age, as clients start at each login with four times the seconds since 2024. So
/// replies can be deleted after a month: no running game sends an older number, since every new day begins with a
/// login.
/// </summary>
internal static class ActionNumbers
{
    /// <summary>
    /// Smaller ones are random, for actions before the login. They have no age, but there are only few.
    /// </summary>
    public const int First = 2_000_000;

    /// <summary>From 2041 on, which some clocks tell today, clients begin with this one.</summary>
    public const int Last = int.MaxValue - 1_000_000;

    private const long FirstEvening = 1704067200, Month = 31 * 24 * 3600;

    /// <param name="now">in seconds</param>
    public static long MonthAgo(long now) => Math.Min(Last, (now - Month - FirstEvening) * 4);
}
