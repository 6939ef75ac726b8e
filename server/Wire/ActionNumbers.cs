namespace Lanterns.Server;

/// <summary>
/// The number of an action tells its age: each login starts them anew, at four a second since 2024. So the server need not know for
/// ever what was done. No game that still runs sends a number older than a month, since a new day begins with a login.
/// </summary>
internal static class ActionNumbers
{
    /// <summary>Smaller ones are drawn by chance, for what is done before the login. They tell no age, and are few.</summary>
    public const int First = 2_000_000;

    private const long FirstEvening = 1704067200, Month = 31 * 24 * 3600;

    /// <param name="now">in seconds</param>
    public static long MonthAgo(long now) => (now - Month - FirstEvening) * 4;
}
