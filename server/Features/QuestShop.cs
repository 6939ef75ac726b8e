using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Sells access ("ways") to quests that aren't open at the moment.</summary>
internal sealed class QuestShop : Feature
{
    private static readonly Text SoldOut =
        new("這條航路本週已售完。", "この航路は今週、売り切れです。", "这条航路本周已售完。", "This way is sold out for this week.");

    public override IEnumerable<string> Switches => ["buyQuestEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_shop_quest_2", List);
        verbs.Act("buy_quest_2", Buy);
    }

    private static void List(Call call) =>
        call.Reply["groupList"] = new JsonArray([.. call.Tables.Ways.Where(row => IsNeeded(call, row)).Select(row => ToJson(call, row))]);

    /// <summary>Whether any of its quests is closed. A way to quests that are open to everybody isn't sold.</summary>
    private static bool IsNeeded(Call call, WayRow row) => row.Quests.Any(id => call.Tables.Quest(id)?.IsOn(call.Now) == false);

    private static void Buy(Call call)
    {
        int id = int.TryParse(call.Request.Text("groupID", 10), out int number) ? number : 0;
        Account player = call.Player;
        WayRow row = call.Tables.Ways.FirstOrDefault(row => row.Id == id) ?? throw new RefusedException(Texts.NotOpen);
        Way way = player.WayOf(row.Id, call.Now);
        bool useTicket = call.Request.Int("useTicket") != 0;
        if (way.Count >= row.CountMax || (useTicket ? row.TicketPrice : row.StonePrice) == 0)
        {
            throw new RefusedException(SoldOut);
        }
        if (!useTicket)
        {
            player.PayStones(row.StonePrice);
        }
        else if ((player.Tickets.Quest -= row.TicketPrice) < 0)
        {
            throw new RefusedException(Texts.NoTicket);
        }
        Deeds.Count(call, AchievementKind.Ways);
        Deeds.Count(call, AchievementKind.CertainWays, what: row.Id);
        way.Count++;
        if (row.Hours > 0)
        {
            way.End = Math.Max(way.End, call.Seconds) + row.Hours * 3600;
        }
        else
        {
            way.Voyages++;
        }
        Balance.Tell(call);
    }

    private static JsonObject ToJson(Call call, WayRow row) => new()
    {
        ["id"] = row.Id,
        ["name"] = row.Name,
        ["icon"] = row.Icon,
        ["group"] = row.Group,
        ["groupName"] = call.Say(row.GroupName),
        ["des"] = call.Say(row.Description),
        ["count"] = call.Player.WayOf(row.Id, call.Now).Count,
        ["countMax"] = row.CountMax,
        ["stonePrice"] = row.StonePrice,
        ["ticketPrice"] = row.TicketPrice,
        ["useStone"] = row.StonePrice > 0 ? 1 : 0,
        ["useTicket"] = row.TicketPrice > 0 ? 1 : 0,
        ["singleEnter"] = row.Hours == 0 ? 1 : 0,
    };
}

/// <summary>How much of a way a player has bought.</summary>
internal sealed class Way
{
    /// <summary>How often it was bought in that week.</summary>
    public int Count { get; set; }

    public int Week { get; set; }

    /// <summary>The time until which it is open.</summary>
    public long End { get; set; }

    /// <summary>How many visits are paid for.</summary>
    public int Voyages { get; set; }
}

internal sealed partial class Account
{
    public SortedDictionary<int, Way> Ways { get; set; } = [];

    public Way WayOf(int id, DateTimeOffset now)
    {
        int week = Week.At(now);
        if (!Ways.TryGetValue(id, out Way? way))
        {
            Ways[id] = way = new();
        }
        if (way.Week != week)
        {
            (way.Week, way.Count) = (week, 0);
        }
        return way;
    }

    /// <summary>The bought way by which the player can enter a closed quest; null if there is none.</summary>
    public (WayRow Row, Way Way)? WayTo(int quest, Call call) => call.Tables.Ways
        .Where(row => row.Quests.Contains(quest))
        .Select(row => ((WayRow, Way)?)(row, WayOf(row.Id, call.Now)))
        .FirstOrDefault(way => way!.Value.Item2.End > call.Seconds || way.Value.Item2.Voyages > 0);
}
