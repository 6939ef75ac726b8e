using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Feasts: events of a week in which each quest brings points. There are presents for points, and at the end for places
/// in the ranking.
/// </summary>
internal sealed class PointEvents : Feature
{
    /// <summary>The points for each stamina and each overkill; how many friends add to them; the longest part of a ranking in one reply.</summary>
    private const int PerStamina = 10, PerOverkill = 5, MostFriends = 2, MostRows = 100;

    /// <summary>
    /// The points of the house's captains: half of them end with more than the first, one in ten with more than the
    /// second. Measured from players who play twice a day.
    /// </summary>
    private const int Middle = 4200, Tenth = 7000;

    private static readonly Text Reached = new("活動獎勵", "イベント報酬", "活动奖励", "Event reward");

    private static readonly Text Placed = new("活動名次：第{0}名", "イベント順位：{0}位", "活动名次：第{0}名", "Your place in the event: {0}");

    private static readonly Text Written = new(
        "今晚的天空上有你的名字。只寫錯了一個字，所以重寫了一遍。\n接下來一個月，你可以自稱「名字在天上」。",
        "今夜、空にあなたの名前が書かれました。一字まちがえたので、書きなおしました。\nひと月のあいだ「空に書かれた名」を名のれます。",
        "今晚的天空上有你的名字。只写错了一个字，所以重写了一遍。\n接下来一个月，你可以自称“名字在天上”。",
        "Your name was in the sky tonight. One letter was wrong, so it was written again.\nFor a month you may call yourself \"Name in the Sky\".");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_point_event", static call => call.Reply["pointEvent"] = new JsonObject
        {
            ["Point"] = call.Player.Race.Points,
            ["Rank"] = PlaceOf(call),
        });
        verbs.Ask("get_point_event_rank", GetRanking);
    }

    /// <summary>
    /// Hides expired titles. When a feast is over, gives the present for the player's place, and goes on to the next one. If the clock
    /// was ahead, it goes back to the feast that is on.
    /// </summary>
    public override void Greet(Call call)
    {
        Account player = call.Player;
        foreach ((int title, long end) in player.LentTitles)
        {
            _ = call.Seconds < end ? player.Titles.Add(title) : player.Titles.Remove(title);
        }
        PointRace race = player.Race;
        if (call.Seconds >= race.Season.End)
        {
            PayPlace(call, race);
        }
        if (!race.Season.IsOn(call) && Occasion.Next(call, call.Tables.Feasts) is { } next && next != race.Season)
        {
            player.Race = player.Races.Turn(race, race.Season.Begin, next.Begin) ?? new();
            player.Race.Season = next; // It may have been made longer.
        }
    }

    public override void TellLogin(Call call)
    {
        Season season = call.Player.Race.Season;
        season.Tell(call, "pointEvent");
        var begin = DateTimeOffset.FromUnixTimeSeconds(season.Begin);
        call.Reply["pointEventQuest"] = new JsonArray([.. call.Tables.FeastQuests(season.Event).Select(quest => (quest, call.Tables.Quest(quest)?.Runs?.Next(begin)))
            .Where(static one => one.Item2 != null).Select(static one => new JsonObject
            {
                ["questId"] = one.quest,
                ["startTime"] = TableTime.Write(one.Item2!.Value.Start),
                ["endTime"] = TableTime.Write(one.Item2!.Value.End),
            })]);
    }

    public override void Prepare(Account sample, Tables tables, DateTimeOffset now) =>
        sample.Race = new() { Season = sample.Race.Season.Around(tables.Feasts, now), Points = sample.Race.Points };

    /// <summary>Some characters bring more points in a certain feast, also those who are borrowed.</summary>
    public override void EnterQuest(Call call, QuestRow quest)
    {
        IReadOnlyDictionary<int, double> friends = call.Tables.PointFriends(call.Player.Race.Season.Event);
        call.Player.Sortie.MorePoints = Server.EnterQuest.PartyOf(call)
            .Select(uid => call.Player.FindChar(uid)?.Id ?? 0).Append(call.Request.Int("friendCharID"))
            .Distinct().Select(id => friends.GetValueOrDefault(id)).OrderDescending().Take(MostFriends).Sum();
    }

    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        PointRace race = call.Player.Race;
        if (!race.Season.IsOn(call))
        {
            return;
        }
        Sortie sortie = call.Player.Sortie;
        spoils.EventPoints = (int)(quest.Stamina * PerStamina * (1 + sortie.MorePoints));
        spoils.OverkillPoints = PerOverkill * call.Request.Ints("overkillSuccessList", 200).Distinct()
            .Count(id => sortie.Drops.GetValueOrDefault(id) is { ForOverkill: true });
        int before = race.Points;
        race.Points = Account.Sum(before, spoils.EventPoints + spoils.OverkillPoints);
        RankingOf(race.Season).Set(call, race.Points);
        foreach (PointPrize prize in call.Tables.PointPrizes(race.Season.Event).Where(prize => prize.Points > before && prize.Points <= race.Points))
        {
            call.Player.AddGift(Reached, prize, call.Now);
        }
    }

    public override void TellSpoils(Call call, Spoils spoils)
    {
        call.Reply["pointEventGet"] = spoils.EventPoints;
        call.Reply["pointEventOverKill"] = spoils.OverkillPoints;
        call.Reply["pointEventPoint"] = call.Player.Race.Points;
        call.Reply["pointEventRank"] = PlaceOf(call);
    }

    private static Ranking RankingOf(Season season) => new($"feast {season.Event} {season.Begin}", season.Begin, season.End, Middle, Tenth);

    /// <summary>The player's place in the ranking; 0 without points.</summary>
    private static int PlaceOf(Call call) => call.Player.Race is { Points: > 0 } race ? RankingOf(race.Season).Place(call, race.Points) : 0;

    /// <summary>Pays once, unless the clock was ahead then, and the player has reached a better prize since.</summary>
    private static void PayPlace(Call call, PointRace race)
    {
        int place = PlaceOf(call);
        PlacePrize? prize = call.Tables.PlacePrizes(race.Season.Event).FirstOrDefault(prize => prize.Begin <= place && place <= prize.End);
        if (prize == null || (race.IsPaid && prize.Begin >= race.PaidFrom))
        {
            return;
        }
        (race.IsPaid, race.PaidFrom) = (true, prize.Begin);
        call.Player.AddGift(
            Placed.With(place), new() { SpecialTicket = prize.GachaEx, Count = prize.GachaExCount }, call.Now, prize.PlayerTitle > 0 ? Written : null);
        call.Player.LendTitle(prize.PlayerTitle, call);
    }

    private static void GetRanking(Call call)
    {
        PointRace race = call.Player.Race;
        int start = Math.Max(0, call.Request.Int("start")), length = Math.Clamp(call.Request.Int("length"), 0, MostRows);
        call.Reply["rankSelf"] = new JsonObject { ["point"] = race.Points, ["rank"] = PlaceOf(call) };
        call.Reply["rankList"] = new JsonArray([.. RankingOf(race.Season).Page(call, start, length).Select(static one => new JsonObject
        {
            ["name"] = one.Captain.Name,
            ["charid"] = one.Captain.Crew[0].Id,
            ["charlevel"] = one.Captain.Crew[0].Level,
            ["point"] = one.Points,
            ["rank"] = one.Place,
            ["level"] = one.Captain.Rank,
        })]);
    }
}

/// <summary>A player's progress in a feast.</summary>
internal sealed class PointRace
{
    public Season Season { get; set; } = new();

    /// <summary>The feast's id; 0 for none. Samples and older accounts have only this instead of the season.</summary>
    public int Event { get => Season.Event; init => Season = Season with { Event = value }; }

    public int Points { get; set; }

    /// <summary>The present for the final place was given.</summary>
    public bool IsPaid { get; set; }

    /// <summary>The first place to which that present belongs.</summary>
    public int PaidFrom { get; set; }
}

internal sealed partial record Sortie
{
    /// <summary>The share by which the party's characters increase the points of the current feast.</summary>
    public double MorePoints { get; set; }
}

internal sealed partial record Spoils
{
    /// <summary>Event points for the quest, and for overkills.</summary>
    public int EventPoints { get; set; }

    public int OverkillPoints { get; set; }
}

internal sealed partial class Account
{
    public PointRace Race { get; set; } = new();

    /// <summary>Other feasts, by their beginning.</summary>
    public Periods<PointRace> Races { get; set; } = [];

    /// <summary>Titles that expire, and when.</summary>
    public Dictionary<int, long> LentTitles { get; set; } = [];

    /// <summary>Gives a title for a month.</summary>
    /// <param name="title">0 for none</param>
    public void LendTitle(int title, Call call)
    {
        if (title > 0)
        {
            Titles.Add(title);
            LentTitles[title] = call.Now.AddDays(30).ToUnixTimeSeconds();
        }
    }
}
