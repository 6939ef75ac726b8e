namespace Lanterns.Server;

/// <summary>
/// Captains who are played by the server ("the house"): a few whom everybody gets to know, from "Captains.json", and
/// many others to fill rankings. Their UIDs are below those of real players.
/// </summary>
internal static class House
{
    private const int First = 11;

    /// <summary>How many there are.</summary>
    public const int Field = 3000;

    private static readonly HouseCaptain[] All = [.. Rules.Captains, .. Enumerable.Range(First, Field).Skip(Rules.Captains.Count).Select(Draw)];

    /// <summary>The few whom everybody gets to know.</summary>
    public static IReadOnlyList<HouseCaptain> Known => Rules.Captains;

    public static IReadOnlyList<HouseCaptain> Everybody => All;

    public static HouseCaptain? Find(int uid) => uid is >= First and < First + Field ? All[uid - First] : null;

    private static HouseCaptain Draw(int uid)
    {
        HouseCaptain like = Known[uid % Known.Count], other = Known[(int)(Routine.Luck(uid, 1) * Known.Count)];
        NameParts names = Rules.CaptainNames[uid % Rules.CaptainNames.Count];
        int second = other.Char == like.Char ? like.Second : other.Char;
        return new(uid, names.Name(uid / Rules.CaptainNames.Count), 3 + (int)(Routine.Luck(uid, 2) * 25), like.Char, second, like.Ahead);
    }
}

/// <summary>Makes names from two halves, each name only once.</summary>
internal sealed record NameParts(string[] First, string[] Second)
{
    public string Name(int number) => First[number % First.Length] + Second[((number / First.Length) + number) % Second.Length];
}
