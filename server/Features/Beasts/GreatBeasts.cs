using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Great beasts: one comes each weekend, and all captains fight it together. A player who comes on two of its days will
/// see it fall on Sunday; without players the house doesn't manage.
/// </summary>
internal sealed class GreatBeasts : Feature
{
    /// <summary>How many different voyages a player must have flown before.</summary>
    private const int Voyages = 3;

    /// <summary>
    /// The damage of one attack, as a share of the beast's whole life: from a ship without a crew, how much the best
    /// crew adds, and how much it varies.
    /// </summary>
    private const double Blow = 0.05, CrewAdds = 0.02, Luck = 0.05;

    /// <summary>With this many levels in total, a crew adds half of the most that is possible.</summary>
    private const double GoodCrew = 800;

    private const int MostRanked = 100;

    /// <summary>For the highest damage: a title, and friend points.</summary>
    private const int Title = 15, Applause = 100;

    private static readonly Text TooGreen = new(
        "飛完三趟航程，巨獸才會讓你靠近。", "三つの航海を終えると、巨獣が近寄らせてくれます。", "飞完三趟航程，巨兽才会让你靠近。",
        "Great beasts let nobody near who hasn't flown three voyages.");

    private static readonly Text TookPart = new("{0}：參加獎", "{0}：参加賞", "{0}：参加奖", "{0}: for taking part");

    private static readonly Text SawItOff = new("{0}：擊退獎", "{0}：撃退賞", "{0}：击退奖", "{0}: for seeing it off");

    private static readonly Text StruckHardest = new(
        "{0}：出力最多獎", "{0}：いちばんの功労者", "{0}：出力最多奖", "{0}: nobody did more");

    private static readonly Text NewTitle = new(
        "誰都沒有你出的力多。\n新的稱號已經放進你的名單。", "だれよりも力をつくしてくれました。\n新しい称号を贈ります。",
        "谁都没有你出的力多。\n新的称号已经放进你的名单。", "Nobody has struck it harder than you.\nYou may wear a new title now.");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_airship_world_boss", GetAll, isSealed: true);
        verbs.Ask("get_airship_world_boss_log", GetLog, isSealed: true);
        verbs.Act("attack_airship_world_boss", Attack, static call => call.Reply["hp"] = Find(call).Life, isSealed: true);
    }

    public override void Greet(Call call) => Settle(call);

    /// <summary>In a sample account it is always Sunday noon, so that there is a beast.</summary>
    public override void Prepare(Account sample, Tables tables, DateTimeOffset now)
    {
        long seconds = now.ToUnixTimeSeconds();
        BeastHunt hunt = sample.BeastHunt;
        hunt.Ahead = Beast.SundayNoon(seconds) - seconds;
        hunt.Week = hunt.Damage > 0 ? Beast.WeekOf(seconds) - 1 : 0;
    }

    /// <summary>Whether there is a beast that the player can attack.</summary>
    public static bool IsAbout(Call call) => IsLetNear(call) && Beast.Find(call, Beast.WeekOf(call.Player.BeastHunt.Now(call))) is { IsOver: false };

    private static bool IsLetNear(Call call) => call.Player.Ship.Flown.Count >= Voyages;

    /// <summary>The current beast, and also last week's if the player took part.</summary>
    private static IEnumerable<Beast> Known(Call call)
    {
        BeastHunt hunt = call.Player.BeastHunt;
        long week = Beast.WeekOf(hunt.Now(call));
        long[] weeks = hunt.Week == week - 1 && hunt.Damage > 0 ? [week, hunt.Week] : [week];
        return weeks.Select(number => Beast.Find(call, number)).OfType<Beast>().DistinctBy(static beast => beast.Turn.EventId);
    }

    private static Beast Find(Call call) =>
        Known(call).FirstOrDefault(beast => beast.Turn.EventId == call.Request.Int("eventID")) ?? throw new RefusedException(Texts.Over);

    private static void GetAll(Call call)
    {
        if (!IsLetNear(call))
        {
            throw new RefusedException(TooGreen);
        }
        Settle(call);
        BeastHunt hunt = call.Player.BeastHunt;
        call.Reply["worldBoss"] = new JsonArray([.. Known(call).Select(beast => new JsonObject
        {
            ["eventID"] = beast.Turn.EventId,
            ["bossID"] = beast.Row.Id,
            ["hp"] = beast.Life,
            ["damage"] = hunt.Week == beast.Number ? hunt.Damage : 0,
            ["lifeTime"] = Math.Max(0, beast.End - hunt.Now(call)),
        })]);
    }

    private static void GetLog(Call call)
    {
        (int Uid, long Damage)[] strikers = [.. Find(call).Strikers];
        call.Reply["damageRank"] = Ranking(call, strikers.Take(MostRanked));
        call.Reply["friendDamageRank"] = Ranking(call, strikers.Where(one => call.Player.Friends.Contains(one.Uid)));
    }

    private static JsonArray Ranking(Call call, IEnumerable<(int Uid, long Damage)> strikers) => new([.. strikers.SelectMany(one =>
        Captains.Find(call, [one.Uid]).Select(captain => new JsonObject
        {
            ["uid"] = captain.Uid,
            ["name"] = captain.Name,
            ["rank"] = captain.Rank,
            ["leaderID"] = captain.Crew[0].Id,
            ["damage"] = one.Damage,
        }))]);

    /// <summary>If the beast has already gone, the attack does no damage and costs nothing.</summary>
    private static void Attack(Call call)
    {
        Account player = call.Player;
        if (!IsLetNear(call))
        {
            throw new RefusedException(TooGreen);
        }
        Settle(call);
        Beast beast = Find(call);
        BeastRow row = beast.Row;
        long damage = 0;
        if (!beast.IsOver)
        {
            if (row.Stamina > 0 && !player.Stamina.Take(row.Stamina, call.Now, call.Tables.Rank(player.Rank).Stamina, Account.StaminaSeconds))
            {
                throw new RefusedException(Texts.TooLittleStamina);
            }
            player.TakeSpecialTicket(row.TicketId, row.TicketCount);
            damage = Math.Min(beast.Life, Strike(call, row));
            Remember(call, beast, damage);
            Settle(call);
        }
        call.Reply["UID"] = player.Uid;
        call.Reply["damage"] = damage;
        Balance.Tell(call, row.TicketId);
        if (row.Stamina > 0)
        {
            call.Reply["stamina"] = player.StaminaNow(call);
        }
    }

    private static long Strike(Call call, BeastRow row)
    {
        double levels = call.Player.Ship.Crews.Values.SelectMany(static crew => crew).Sum(uid => call.Player.FindChar(uid)?.Level ?? 0);
        double share = Blow + (CrewAdds * levels / (levels + GoodCrew));
        return Math.Max(1, (long)(row.Hp * share * (1 + (Luck * ((2 * call.Chance()) - 1)))));
    }

    private static void Remember(Call call, Beast beast, long damage)
    {
        GoTo(call.Player, beast.Number);
        BeastHunt hunt = call.Player.BeastHunt;
        if (hunt.Damage == 0)
        {
            Give(call, TookPart, beast, beast.Row.ParticipateGift);
        }
        hunt.Damage += damage;
        beast.Keep(call, hunt.Damage);
    }

    private static void GoTo(Account player, long week)
    {
        BeastHunt hunt = player.BeastHunt;
        if (hunt.Week != week)
        {
            player.BeastHunt = player.OtherBeasts.Turn(hunt, hunt.Week, week) ?? new() { Week = week, Ahead = hunt.Ahead };
        }
    }

    /// <summary>
    /// Gives the rewards for the last beast that the player has struck, once it has gone. If the clock was ahead, that isn't the one from
    /// the future.
    /// </summary>
    private static void Settle(Call call)
    {
        BeastHunt hunt = call.Player.BeastHunt;
        long week = Beast.WeekOf(hunt.Now(call));
        if (hunt.Week > week)
        {
            GoTo(call.Player, call.Player.OtherBeasts.Keys.LastOrDefault(other => other <= week));
            hunt = call.Player.BeastHunt;
        }
        if (hunt.IsSettled || hunt.Damage == 0 || Beast.Find(call, hunt.Week) is not { IsOver: true } beast)
        {
            return;
        }
        // If it left unbeaten, the clock may just have been ahead, and it can still fall.
        hunt.IsSettled = beast.Life == 0;
        foreach (JsonElement gift in hunt.IsSettled ? beast.Row.CompleteGift : [])
        {
            Give(call, SawItOff, beast, gift);
        }
        if (beast.Strikers.First().Uid == call.Player.Uid && call.Player.Titles.Add(Title))
        {
            call.Player.AddGift(StruckHardest.With(beast.Row.Title), new() { FriendPoint = Applause }, call.Now, NewTitle);
        }
    }

    private static void Give(Call call, Text what, Beast beast, JsonElement? gift)
    {
        if (gift is { } given)
        {
            call.Player.AddGift(what.With(beast.Row.Title), VoyageRow.Read(given), call.Now);
        }
    }
}

/// <summary>A player's fight against the last beast that they have struck.</summary>
internal sealed class BeastHunt
{
    public long Week { get; set; }

    public long Damage { get; set; }

    /// <summary>The beast has fallen, and its rewards were given.</summary>
    public bool IsSettled { get; set; }

    /// <summary>How far the player's clock is ahead, in seconds. Only used in sample accounts.</summary>
    public long Ahead { get; set; }

    public long Now(Call call) => call.Seconds + Ahead;
}

internal sealed partial class Account
{
    public BeastHunt BeastHunt { get; set; } = new();

    /// <summary>Fights against other beasts, by their week.</summary>
    public Periods<BeastHunt> OtherBeasts { get; set; } = [];
}
