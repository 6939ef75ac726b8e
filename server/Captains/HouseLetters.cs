using System.Globalization;

namespace Lanterns.Server;

/// <summary>
/// The house's captains answer letters and greet new friends, each in their own voice ("HouseLetters.tsv"). They write
/// about what they and the player have really done since the last letter, and send it when they are back from their
/// next voyages.
/// </summary>
internal static class HouseLetters
{
    private const int Quests = 500_000, Characters = 600_000, Voyages = 2, LongestWait = 2 * 24 * 3600;

    private static readonly ILookup<(int Captain, string Kind), Text> Lines = Rules.Texts("HouseLetters.tsv", 2)
        .ToLookup(static row => (int.Parse(row.Key[0], CultureInfo.InvariantCulture), row.Key[1]), static row => row.Text);

    /// <summary>Only the few whom everybody knows write letters.</summary>
    private static bool Writes(int uid) => Lines.Contains((uid, "hello"));

    /// <summary>To be called when the captain and the player have become friends.</summary>
    public static void Greet(Call call, int captain) => Promise(call, captain, "met");

    /// <summary>To be called when the player has written to the captain.</summary>
    public static void Read(Call call, int captain) => Promise(call, captain, "hello");

    /// <param name="reason">the kind of line that the answer begins with</param>
    private static void Promise(Call call, int captain, string reason)
    {
        if (!Writes(captain))
        {
            return;
        }
        SortedDictionary<int, Pen> pens = call.Player.Pens;
        if (!pens.TryGetValue(captain, out Pen? pen))
        {
            pens.Add(captain, pen = Pen.Lay(call));
        }
        if (pen.Due == 0)
        {
            pen.Reason = reason;
            pen.Due = Routine.EndOf(captain, Routine.Voyages(captain, call.Seconds) + Voyages - 1);
        }
    }

    /// <summary>Delivers the letters that are due by now. If there is no room for one, it waits.</summary>
    public static void Deliver(Call call)
    {
        Account player = call.Player;
        foreach ((int uid, Pen pen) in player.Pens.Where(entry => IsDue(call, entry.Value)).OrderBy(static entry => entry.Value.Due).ToList())
        {
            if (player.Letters.Count >= Letters.Most)
            {
                return;
            }
            // The list must stay in the order of arrival, even if the clock was ahead before.
            long last = player.Letters.LastOrDefault()?.Time ?? 0, time = Math.Max(last, Math.Min(pen.Due, call.Seconds));
            HouseCaptain captain = House.Find(uid)!;
            player.AddLetter(uid, captain.Name, Pick(uid, "subject", time), Write(call, captain, pen, time), time);
            player.Pens[uid] = Pen.Lay(call);
        }
    }

    /// <summary>A time too far in the future comes from a clock that was ahead: it counts as due.</summary>
    private static bool IsDue(Call call, Pen pen) => pen.Due > 0 && (pen.Due <= call.Seconds || pen.Due > call.Seconds + LongestWait);

    private static Text Write(Call call, HouseCaptain captain, Pen pen, long time)
    {
        Text letter = Pick(captain.Uid, pen.Reason, time);
        long flown = Routine.Voyages(captain.Uid, time), since = flown - Routine.Voyages(captain.Uid, pen.Since);
        int[] quests = [.. call.Tables.StoryQuests];
        if (since > 1 && quests.Length > 0)
        {
            // A higher rank means later quests.
            int reach = Math.Clamp(quests.Length * (captain.Rank + Routine.Ranks(flown)) / 40, 1, quests.Length);
            int last = quests[(int)(Routine.Luck(captain.Uid, flown) * reach)];
            letter = letter.Then(Pick(captain.Uid, "flown", time).With((int)since).With(Rules.NameOf(Quests + last), "{1}"));
        }
        return letter.Then(OfReader(call, captain.Uid, pen, time));
    }

    /// <summary>A line about one of the things that the player has done since the last letter.</summary>
    private static Text OfReader(Call call, int captain, Pen pen, long time)
    {
        Account player = call.Player;
        List<(string Kind, Text What)> deeds = [];
        if (Pen.LastQuest(call) is var quest && quest > pen.Quest)
        {
            deeds.Add(("quest", Rules.NameOf(Quests + quest)));
        }
        if (player.Characters.Where(one => one.Uid > pen.Character).MaxBy(one => call.Tables.Characters.GetValueOrDefault(one.Id)?.Rare) is { } crew)
        {
            deeds.Add(("crew", Rules.NameOf(Characters + crew.Id)));
        }
        if (player.Rank > pen.Rank)
        {
            deeds.Add(("rank", Text.Same($"{player.Rank}")));
        }
        deeds.RemoveAll(static deed => deed.What == Text.None);
        if (deeds.Count == 0)
        {
            return Pick(captain, "quiet", time);
        }
        (string kind, Text what) = deeds[(int)(Routine.Luck(captain, time) * deeds.Count)];
        return Pick(captain, kind, time).With(what);
    }

    private static Text Pick(int captain, string kind, long time)
    {
        Text[] all = [.. Lines[(captain, kind)]];
        return all[(int)(Routine.Luck(captain + kind.Length, time) * all.Length)];
    }
}

/// <summary>
/// What a captain of the house knows about the player from the time of their last letter, and when they will write
/// again.
/// </summary>
internal sealed class Pen
{
    public long Since { get; init; }

    /// <summary>The player's rank, last story quest and newest character at that time.</summary>
    public int Rank { get; init; }

    public int Quest { get; init; }

    public int Character { get; init; }

    /// <summary>When the next letter will arrive; 0 if there is nothing to answer.</summary>
    public long Due { get; set; }

    /// <summary>The kind of line that it will begin with.</summary>
    public string Reason { get; set; } = "hello";

    public static Pen Lay(Call call) => new()
    {
        Since = call.Seconds,
        Rank = call.Player.Rank,
        Quest = LastQuest(call),
        Character = call.Player.LastCharUid,
    };

    public static int LastQuest(Call call) => call.Tables.StoryQuests.Where(call.Player.QuestClear.Contains).DefaultIfEmpty().Max();
}

internal sealed partial class Account
{
    /// <summary>For each captain of the house who writes to the player, by UID.</summary>
    public SortedDictionary<int, Pen> Pens { get; set; } = [];
}
