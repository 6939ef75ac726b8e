namespace Lanterns.Server;

/// <summary>
/// What a captain of the house has done, computed only from the time and their UID: everybody sees the same, it grows
/// with time, and nothing has to be saved. They only fly while they are awake, and each has their own hours.
/// </summary>
internal static class Routine
{
    /// <summary>1 January 2024. At earlier times they are all beginners.</summary>
    private const long Epoch = 1_704_067_200;

    private const double Day = 24 * 3600, Waking = 0.65;

    /// <summary>How many voyages they have completed.</summary>
    public static long Voyages(int uid, long time)
    {
        double flown = Math.Max(0, DaysAwake(uid, time) * PerDay(uid));
        double whole = Math.Floor(flown);
        return (long)whole + (flown - whole >= Luck(uid, (long)whole) ? 1 : 0);
    }

    /// <summary>When a voyage ended; the first one is number 0.</summary>
    public static long EndOf(int uid, long voyage)
    {
        double days = (voyage + Luck(uid, voyage)) / PerDay(uid);
        double whole = Math.Floor(days);
        return Epoch + (long)Math.Ceiling((whole + ((days - whole) * Waking) - Luck(uid, -1)) * Day);
    }

    /// <summary>How many ranks this many voyages bring. The first ones come quickly.</summary>
    public static int Ranks(long voyages) => (int)(Math.Sqrt(voyages) / 8);

    /// <summary>
    /// Their points in an event. At its end half the captains have more than <paramref name="middle"/>, and one in ten
    /// more than <paramref name="tenth"/>.
    /// </summary>
    public static int Points(int uid, long begin, long end, long now, int middle, int tenth)
    {
        // In a normal distribution, a tenth of the values is greater than 1.2816.
        double normal = Math.Sqrt(-2 * Math.Log(1 - Luck(uid, -begin))) * Math.Cos(2 * Math.PI * Luck(uid, -end));
        double total = middle * Math.Exp(normal * Math.Log((double)tenth / middle) / 1.2816);
        long before = Voyages(uid, begin), all = Voyages(uid, end) - before;
        return all == 0 ? 0 : (int)(total * (Voyages(uid, Math.Clamp(now, begin, end)) - before) / all);
    }

    /// <summary>
    /// A number from 0 up to but not including 1. It looks random, but is always the same for the same captain and
    /// matter.
    /// </summary>
    public static double Luck(int uid, long matter)
    {
        ulong mixed = ((ulong)uid * 0x9E3779B97F4A7C15) + ((ulong)matter * 0xD1B54A32D192ED03);
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return ((mixed ^ (mixed >> 31)) >> 11) / (double)(1UL << 53);
    }

    private static double PerDay(int uid) => 5 + (Luck(uid, -2) * 9);

    /// <summary>The days that have passed, where each day ends when they go to sleep.</summary>
    private static double DaysAwake(int uid, long time)
    {
        double days = ((time - Epoch) / Day) + Luck(uid, -1);
        double whole = Math.Floor(days);
        return whole + Math.Min(1, (days - whole) / Waking);
    }
}
