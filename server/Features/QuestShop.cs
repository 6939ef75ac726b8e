using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Sells passes for quests that aren't open at the moment.</summary>
internal sealed class QuestShop : Feature
{
    private static readonly Text SoldOut =
        new("這條航路本週已售完。", "この航路は今週、売り切れです。", "这条航路本周已售完。", "This quest is sold out for this week.");

    private static readonly Text IsOpen = new(
        "這條航路現在開放，不必購買。", "この航路は今、開いています。買わなくても行けます。", "这条航路现在开放，不必购买。",
        "This quest is open now. There is no need to buy it.");

    public override IEnumerable<string> Switches => ["buyQuestEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_shop_quest_2", List);
        verbs.Act("buy_quest_2", Buy);
    }

    private static void List(Call call) =>
        call.Reply["groupList"] = new JsonArray([.. call.Tables.Passes.Where(row => IsNeeded(call, row)).Select(row => ToJson(call, row))]);

    /// <summary>Whether any of its quests is closed. A pass for quests that are open to everybody isn't sold.</summary>
    private static bool IsNeeded(Call call, PassRow row) => row.Quests.Any(id => call.Tables.Quest(id)?.IsOn(call.Now) == false);

    private static void Buy(Call call)
    {
        int id = int.TryParse(call.Request.Text("groupID", 10), out int number) ? number : 0;
        Account player = call.Player;
        PassRow row = call.Tables.Passes.FirstOrDefault(row => row.Id == id) ?? throw new RefusedException(Texts.NotOpen);
        if (!IsNeeded(call, row))
        {
            throw new RefusedException(IsOpen);
        }
        Pass pass = player.PassOf(row.Id, call.Now);
        bool useTicket = call.Request.Int("useTicket") != 0;
        if (pass.Count >= row.CountMax || (useTicket ? row.TicketPrice : row.StonePrice) == 0)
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
        pass.Count++;
        if (row.Hours > 0)
        {
            pass.End = Math.Max(pass.End, call.Seconds) + row.Hours * 3600;
        }
        else
        {
            pass.Voyages++;
        }
        Balance.Tell(call);
    }

    private static JsonObject ToJson(Call call, PassRow row) => new()
    {
        ["id"] = row.Id,
        ["name"] = row.Name,
        ["icon"] = row.Icon,
        ["group"] = row.Group,
        ["groupName"] = call.Say(row.GroupName),
        ["des"] = call.Say(row.Description),
        ["count"] = call.Player.PassOf(row.Id, call.Now).Count,
        ["countMax"] = row.CountMax,
        ["stonePrice"] = row.StonePrice,
        ["ticketPrice"] = row.TicketPrice,
        ["useStone"] = row.StonePrice > 0 ? 1 : 0,
        ["useTicket"] = row.TicketPrice > 0 ? 1 : 0,
        ["singleEnter"] = row.Hours == 0 ? 1 : 0,
    };
}

/// <summary>A pass that a player has bought.</summary>
internal sealed class Pass : Bought
{
    /// <summary>Older accounts have only this instead of the period.</summary>
    public int Week { get => Period; set => Period = value; }

    /// <summary>The time until which it is open.</summary>
    public long End { get; set; }

    /// <summary>How many visits are paid for.</summary>
    public int Voyages { get; set; }
}

internal sealed partial class Account
{
    /// <summary>The player's passes, by their ids.</summary>
    public SortedDictionary<int, Pass> Ways { get; set; } = [];

    public Pass PassOf(int id, DateTimeOffset now)
    {
        if (!Ways.TryGetValue(id, out Pass? pass))
        {
            Ways[id] = pass = new();
        }
        pass.Turn(Week.At(now));
        return pass;
    }

    /// <summary>The pass with which the player can enter a closed quest; null if there is none.</summary>
    public (PassRow Row, Pass Pass)? PassFor(int quest, Call call) => call.Tables.Passes
        .Where(row => row.Quests.Contains(quest))
        .Select(row => ((PassRow, Pass)?)(row, PassOf(row.Id, call.Now)))
        .FirstOrDefault(pass => pass!.Value.Item2.End > call.Seconds || pass.Value.Item2.Voyages > 0);
}
