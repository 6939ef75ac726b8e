namespace Lanterns.Server;

/// <summary>Weeks that begin on Monday, counted from 1970, which began on a Thursday.</summary>
internal static class Week
{
    private const int Day = 24 * 3600;

    public static int At(DateTimeOffset time) => (int)((time.ToUnixTimeSeconds() / Day + 3) / 7);

    /// <returns>in seconds since 1970</returns>
    public static long StartOf(int week) => (week * 7L - 3) * Day;
}
