using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Sends characters ashore on islands, where they find things. These are kept in a shed on the pier until the player
/// collects them, so that nothing is lost when somebody else takes their place.
/// </summary>
internal sealed class ShoreLeave : Feature
{
    private const int Member = 1, Leader = 2, Keeper = 3;

    private static readonly Text AllAshore = new(
        "每一隊都上岸了。先叫一隊回來吧。", "どの隊も上陸中です。先にひとつ呼び戻しましょう。", "每一队都上岸了。先叫一队回来吧。",
        "All parties are ashore. Call one back first.");

    private static readonly Text BackAboard = new(
        "那一隊已經回船了。", "その隊はもう船に戻っています。", "那一队已经回船了。", "That party is back aboard already.");

    private static readonly Text ElsewhereAshore = new(
        "這位夥伴已經在別的地方上岸了。", "この仲間は、もう別の場所に上陸しています。", "这位伙伴已经在别的地方上岸了。",
        "Your friend is ashore elsewhere already.");

    private static readonly Text Souvenirs = new("島上的紀念品", "島のおみやげ", "岛上的纪念品", "Souvenirs from the islands");

    private static readonly Text NoRoom = new(
        "船上放不下了：還有{0}件留在碼頭的小屋裡。", "船がいっぱいです。あと{0}個は桟橋の小屋で待っています。", "船上放不下了：还有{0}件留在码头的小屋里。",
        "The ship is full: {0} more wait in the shed on the pier.");

    public override IEnumerable<Unlock> Unlocks => [Unlock.AfterQuest(10175, "newExploreEnabled")];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("explore2_list_get", TellAll);
        verbs.Act("explore2_open", Open, Tell);
        verbs.Act("explore2_close", Close, Tell);
        verbs.Act("explore2_set_zone_char", SetPlace, Tell);
        verbs.Act("explore2_collect", Collect, Tell);
    }

    public override void Describe(Call call, Account player, JsonObject profile) => profile["exploreCount"] = player.Shores.Count;

    public override void TellLogin(Call call) => call.Reply["exploreCharUIDList"] = Json.Numbers(call.Player.Travelling);

    /// <summary>In a sample file, times are given as seconds ago.</summary>
    public override void Prepare(Account sample, Tables tables, DateTimeOffset now)
    {
        long seconds = now.ToUnixTimeSeconds();
        foreach (Explorer explorer in sample.Shores.Values.SelectMany(static shore => shore.Places.Values))
        {
            (explorer.Since, explorer.MoneyTime, explorer.ItemTime) = (seconds - explorer.Since, seconds - explorer.MoneyTime, seconds - explorer.ItemTime);
        }
        sample.CountTravellers();
    }

    private static void TellAll(Call call)
    {
        call.Reply["serverTS"] = call.Seconds;
        call.Reply["explore"] = new JsonArray([.. call.Player.Shores.Select(shore => shore.Value.ToJson(call, shore.Key))]);
        call.Reply["exploreCount"] = call.Player.Shores.Count;
        call.Reply["exploreCharUIDList"] = Json.Numbers(call.Player.Travelling);
    }

    private static void Open(Call call)
    {
        Account player = call.Player;
        int chapter = call.Request.Int("map");
        if (!call.Tables.Shores.ContainsKey(chapter) || !call.Tables.IslandQuests(chapter).All(player.QuestClear.Contains))
        {
            throw new RefusedException(Texts.NotOpen);
        }
        if (!player.Shores.ContainsKey(chapter))
        {
            if (player.Shores.Count >= player.ShoreParties)
            {
                throw new RefusedException(AllAshore);
            }
            player.Shores[chapter] = new() { OpenTime = call.Seconds };
            player.LastTreasure = player.LastTreasure == 0 ? call.Seconds : player.LastTreasure;
        }
    }

    /// <summary>Calls a party back. Money from the shed is added at once, things come as presents.</summary>
    private static void Close(Call call)
    {
        Account player = call.Player;
        (int chapter, Shore shore) = Find(call);
        shore.Settle(call, chapter);
        player.Money = Account.Sum(player.Money, shore.Money);
        foreach (IGrouping<Reward, Reward> same in shore.Finds.GroupBy(static find => find with { Count = 1 }))
        {
            int gacha = same.Sum(static find => find.Gacha);
            player.AddGift(Souvenirs, same.Key with { Count = same.Sum(static find => find.Count), Gacha = gacha }, call.Now);
        }
        player.Shores.Remove(chapter);
        player.CountTravellers();
        Balance.Tell(call);
    }

    private static void SetPlace(Call call)
    {
        Account player = call.Player;
        (int chapter, Shore shore) = Find(call);
        int uid = call.Request.Int("charUID");
        string place = PlaceOf(call.Tables.Shores[chapter], call.Request.Int("zone"), call.Request.Int("type"));
        shore.Settle(call, chapter);
        shore.Places.Remove(place);
        player.CountTravellers();
        if (uid != 0)
        {
            if (player.FindChar(uid) == null)
            {
                throw new RefusedException(Texts.NotYours);
            }
            if (player.Travelling.Contains(uid))
            {
                throw new RefusedException(ElsewhereAshore);
            }
            shore.Places[place] = new() { Uid = uid, Since = call.Seconds, MoneyTime = call.Seconds, ItemTime = call.Seconds };
            player.CountTravellers();
        }
    }

    /// <summary>Things for which there is no room stay in the shed.</summary>
    private static void Collect(Call call)
    {
        Account player = call.Player;
        (int chapter, Shore shore) = Find(call);
        shore.Settle(call, chapter);
        call.Reply["moneyAdded"] = shore.Money;
        player.Money = Account.Sum(player.Money, shore.Money);
        (List<Reward> taken, List<Character> people, List<Reward> left) = ([], [], []);
        foreach (Reward find in shore.Finds)
        {
            if (player.HasRoomFor(find))
            {
                people.AddRange(player.Receive(find, call.Now));
                taken.Add(find);
            }
            else
            {
                left.Add(find);
            }
        }
        (shore.Money, shore.Finds) = (0, left);
        call.Reply["item"] = Json.Numbers(taken.SelectMany(static find => Enumerable.Repeat(find.Item, find.Item > 0 ? find.Count : 0)));
        call.Reply["newCharacter"] = new JsonArray([.. people.Select(static one => one.ToJson())]);
        call.Reply["ticket"] = new JsonArray([.. taken.Where(static find => find is { Item: 0, Char: 0 }).Select(static find => find.ToShortJson())]);
        call.Reply["charDataTS"] = player.CharStamp;
        Balance.Tell(call, taken.Select(static find => find.SpecialTicket));
        Balance.TellItems(call, taken.Select(static find => find.Item));
        if (left.Count > 0)
        {
            call.Reply["promptMsg"] = call.Say(NoRoom.With(left.Count));
        }
    }

    private static (int Chapter, Shore Shore) Find(Call call) =>
        call.Request.Int("map") is var chapter && call.Player.Shores.TryGetValue(chapter, out Shore? shore)
            ? (chapter, shore) : throw new RefusedException(BackAboard);

    private static string PlaceOf(ShoreRow map, int zone, int role) => role switch
    {
        Member when zone != map.LeaderZone && map.Zone.Contains(zone) => $"{zone}",
        Leader when zone == map.LeaderZone => Shore.Leader,
        Keeper when zone == map.LeaderZone => Shore.Keeper,
        _ => throw new UnreadableException("no such place ashore"),
    };

    /// <summary>Who is where in this chapter, or that nobody is there any more.</summary>
    private static void Tell(Call call)
    {
        int chapter = call.Request.Int("map");
        call.Reply["serverTS"] = call.Seconds;
        if (call.Player.Shores.TryGetValue(chapter, out Shore? shore))
        {
            call.Reply.Remove("mapDeleted");
            call.Reply["exploreData"] = shore.ToJson(call, chapter);
        }
        else
        {
            call.Reply.Remove("exploreData");
            call.Reply["mapDeleted"] = chapter;
        }
        call.Reply["exploreCount"] = call.Player.Shores.Count;
        call.Reply["exploreCharUIDList"] = Json.Numbers(call.Player.Travelling);
    }
}

internal sealed partial class Account
{
    /// <summary>From this rank on, one more party can be ashore.</summary>
    private const int SecondParty = 50;

    /// <summary>How many parties can be ashore at the same time.</summary>
    public int ShoreParties => 1 + ExploreLimit + (Rank >= SecondParty ? 1 : 0);

    /// <summary>The maps on which characters are ashore, by chapter.</summary>
    public SortedDictionary<int, Shore> Shores { get; set; } = [];

    /// <summary>When somebody last found something rare ashore.</summary>
    public long LastTreasure { get; set; }

    public void CountTravellers() =>
        Travelling = [.. Shores.Values.SelectMany(static shore => shore.Places.Values).Select(static explorer => explorer.Uid)];
}
