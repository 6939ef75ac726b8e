using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Draws characters from lanterns. Choosing, paying and saving all happen in one request.</summary>
internal sealed class Draws : Feature
{
    private const int Price = 5, CheapPrice = 3, Many = 9;

    /// <summary>Players who draw nine at once for stones get at least one character with this many stars.</summary>
    private const int Promised = 4;

    /// <summary>The type of the draw that is always open.</summary>
    private const int Usual = 1;

    private static readonly Text Chosen =
        new("你選擇的夥伴", "あなたが選んだ仲間", "你选择的伙伴", "The one you chose");

    private static readonly Text NoChoice = new(
        "目前還不能自選角色。", "まだキャラクターを選べません。", "目前还不能自选角色。", "You can't choose a character yet.");

    public override IEnumerable<string> Switches => ["newGachaEnabled", "freeGachaEnabled", "dailyFirstGachaEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_gacha_list", List);
        verbs.Act("rare_gacha", DrawLanterns, TellDraw);
        verbs.Act("rare_gacha_2", DrawLanterns, TellDraw);
        verbs.Act("first_gacha", DrawFirst);
        verbs.Act("friend_gacha", DrawForFriendPoints);
        verbs.Act("friend_gacha_2", DrawForFriendPoints);
        verbs.Act("selectable_gacha_gift", Choose, static call => AddChoices(call.Reply, WishOf(call)));
    }

    public override void TellLogin(Call call)
    {
        TellCheapOnes(call);
        call.Reply["choicesLeft"] = Rules.Draws.Where(draw => IsOn(draw, call)).Sum(draw => call.Player.WishFor(draw).Left());
    }

    private static void TellCheapOnes(Call call)
    {
        call.Reply["freeGacha"] = call.Player.FreeGacha;
        call.Reply["dailyFirstGacha"] = call.Player.HasCheapLantern(call.Now) ? 1 : 0;
    }

    private static void List(Call call)
    {
        JsonObject list = [];
        foreach (Draw draw in Rules.Draws.Where(draw => IsOn(draw, call)))
        {
            list[$"{list.Count}"] = ToJson(draw, call);
        }
        call.Reply["list"] = list;
        Login.AddStamps(call);
    }

    private static void DrawLanterns(Call call)
    {
        Account player = call.Player;
        Draw draw = Find(call, call.Request.Int("type"));
        int count = call.Request.Int("count");
        bool useTicket = call.Request.Int("useTicket") != 0;
        if (draw.FriendPoints > 0 || count is < 1 or > Many)
        {
            throw new UnreadableException("no such lanterns");
        }
        if (draw.SpecialTicket > 0)
        {
            int left = Take(player.SpecialTickets.GetValueOrDefault(draw.SpecialTicket), count * draw.SpecialTickets);
            player.SpecialTickets[draw.SpecialTicket] = left;
            call.Reply["exGachaTicketID"] = draw.SpecialTicket;
            call.Reply["newExGachaTicketCount"] = left;
        }
        else if (useTicket)
        {
            player.Tickets.Gacha = Take(draw.TakesTickets ? player.Tickets.Gacha : 0, count);
        }
        else if (count == 1)
        {
            PayForOne(call);
        }
        else
        {
            player.PayStones(count * Price);
        }

        bool isMany = count == Many && draw.SpecialTicket == 0 && !useTicket;
        AddCharacters(call, draw, isMany && draw.HasTenth ? count + 1 : count, isMany);
        if (draw.SpecialTicket == 0)
        {
            Deeds.Count(call, AchievementKind.Lanterns, count);
        }
        Balance.Tell(call);
    }

    private static void TellDraw(Call call)
    {
        TellCheapOnes(call);
        Wish wish = WishOf(call);
        call.Reply["selectableGiftGachaCount"] = wish.Lit;
        AddChoices(call.Reply, wish);
    }

    /// <summary>Also for a draw that is over, as its reply may be repeated later.</summary>
    private static Wish WishOf(Call call) => call.Player.WishFor(Rules.Draws.First(draw => draw.Type == call.Request.Int("type")));

    /// <summary>The usual draw, for players who have never drawn before.</summary>
    private static void DrawFirst(Call call)
    {
        int count = call.Request.Int("count");
        if (count is < 1 or > Many)
        {
            throw new UnreadableException("no such lanterns");
        }
        if (!call.Player.HasNeverDrawn)
        {
            throw new RefusedException(Texts.Over);
        }
        call.Player.PayStones(count * Price);
        AddCharacters(call, Find(call, Usual), count, keepsPromise: false);
        Deeds.Count(call, AchievementKind.Lanterns, count);
        Balance.Tell(call);
    }

    private static void DrawForFriendPoints(Call call)
    {
        Draw draw = Rules.Draws.FirstOrDefault(draw => draw.FriendPoints > 0 && IsOn(draw, call))
            ?? throw new RefusedException(Texts.Over);
        int count = call.Request.Int("count");
        if (count is < 1 or > Many)
        {
            throw new UnreadableException("no such lanterns");
        }
        call.Player.PayFriendPoints(count * draw.FriendPoints);
        AddCharacters(call, draw, count, keepsPromise: false);
        Deeds.Count(call, AchievementKind.FriendLanterns, count);
        Balance.Tell(call);
    }

    /// <summary>Sends the character that the player has chosen as a present.</summary>
    private static void Choose(Call call)
    {
        Draw draw = Find(call, call.Request.Int("type"));
        Wish wish = call.Player.WishFor(draw);
        int chosen = call.Request.Int("charID");
        if (wish.Received >= wish.Earned || !draw.Choice.Contains(chosen))
        {
            throw new RefusedException(NoChoice);
        }
        wish.Received++;
        call.Player.AddGift(Chosen, new() { Char = chosen }, call.Now);
        call.Reply["UID"] = call.Player.Uid;
    }

    /// <summary>Uses a free draw if there is one, then the cheaper one of the day.</summary>
    private static void PayForOne(Call call)
    {
        Account player = call.Player;
        if (player.FreeGacha > 0)
        {
            player.FreeGacha--;
        }
        else if (player.HasCheapLantern(call.Now))
        {
            player.PayStones(CheapPrice);
            player.CheapLanterns.Add(DateOnly.FromDateTime(call.Now.UtcDateTime));
        }
        else
        {
            player.PayStones(Price);
        }
    }

    private static int Take(int have, int tickets) =>
        have >= tickets ? have - tickets : throw new RefusedException(Texts.NoTicket);

    /// <summary>Draws the characters and adds them, even if that is more than there is room for.</summary>
    private static void AddCharacters(Call call, Draw draw, int count, bool keepsPromise)
    {
        Account player = call.Player;
        if (player.Characters.Count > player.CharLimit)
        {
            throw new RefusedException(Texts.BoxFull);
        }
        Wish wish = player.WishFor(draw);
        bool isFirst = player.HasNeverDrawn;
        JsonArray people = [];
        for (int i = 0; i < count; i++)
        {
            int id = PickCharacter(call, draw, keepsPromise && i == count - 1 ? Promised : 0, isFirst);
            people.Add((JsonNode)player.AddChar(id, call.Now).ToJson());
        }
        wish.Lit += count;
        wish.Earned = draw.ChoiceNeeds > 0 ? Math.Min(wish.Lit / draw.ChoiceNeeds, draw.MostChoices) : 0;
        call.Reply["UID"] = player.Uid;
        call.Reply["newCharacter"] = people;
        call.Reply["charDataTS"] = player.CharStamp;
    }

    /// <summary>The very first draws bring somebody new, not another form of a character whom the player has.</summary>
    private static int PickCharacter(Call call, Draw draw, int rare, bool isFirst)
    {
        HashSet<int> known = isFirst ? [.. call.Player.Characters.Select(one => FamilyOf(one.Id))] : [];
        return draw.Pick(call.Chance, rare, id => !known.Contains(FamilyOf(id)));

        int FamilyOf(int id) => (call.Tables.Characters.GetValueOrDefault(id) ?? new()).SyncGroup;
    }

    private static bool IsOn(Draw draw, Call call) => draw.Runs == null || draw.Runs.At(call.Now) != null;

    private static Draw Find(Call call, int type) =>
        Rules.Draws.FirstOrDefault(draw => draw.Type == type && IsOn(draw, call)) ?? throw new RefusedException(Texts.Over);

    private static void AddChoices(JsonObject json, Wish wish)
    {
        json["selectableGiftGet"] = wish.Earned;
        json["selectableGiftReceived"] = wish.Received;
    }

    private static JsonObject ToJson(Draw draw, Call call)
    {
        (DateTime Start, DateTime End)? run = draw.Runs?.At(call.Now);
        string language = new[] { "", "-jp", "-sc", "-en" }.ElementAtOrDefault(call.Request.Language) ?? "";
        Wish wish = call.Player.WishFor(draw);
        JsonObject json = new()
        {
            ["type"] = draw.Type,
            ["id"] = draw.Id,
            ["info"] = $"{call.Say(draw.Info)}\n{draw.Odds}",
            ["buttonIcon"] = draw.Tab,
            ["startTime"] = run is { } begun ? TableTime.Write(begun.Start) : "",
            ["endTime"] = run is { } running ? TableTime.Write(running.End) : "",
            ["banner"] = new JsonArray([.. draw.Banners.Select(name => (JsonNode)$"{name}{language}.png")]),
            ["ticket"] = draw.TakesTickets ? 1 : 0,
            ["friendPoint"] = draw.FriendPoints > 0 ? 1 : 0,
            ["friendPointCount"] = draw.FriendPoints,
            ["exTicketID"] = draw.SpecialTicket,
            ["exTicketCount"] = draw.SpecialTickets,
            ["exTicketCheck"] = 1,
            ["9Plus1"] = draw.HasTenth ? 1 : 0,
            ["ultraChar"] = Json.Numbers(draw.Featured),
            ["selectableGiftGachaNeed"] = draw.ChoiceNeeds,
            ["selectableGiftChar"] = Json.Numbers(draw.Choice),
            ["selectableGiftMax"] = draw.MostChoices,
            ["selectableGiftGachaCount"] = wish.Lit,
        };
        AddChoices(json, wish);
        return json;
    }
}

/// <summary>A player's progress towards a character of their own choice, in one draw.</summary>
internal sealed class Wish
{
    /// <summary>How many lanterns the player has lit in this draw.</summary>
    public int Lit { get; set; }

    /// <summary>How many characters the player may choose for that, and how many were chosen.</summary>
    public int Earned { get; set; }

    public int Received { get; set; }

    public int Left() => Earned - Received;
}

internal sealed partial class Account
{
    /// <summary>The last day on which a single lantern was cheaper, in accounts from before <see cref="CheapLanterns"/>.</summary>
    public DateOnly CheapLantern { get; set; }

    /// <summary>The days on which a single lantern was cheaper.</summary>
    public DayBook CheapLanterns { get; set; } = [];

    /// <summary>By the id of the draw.</summary>
    public SortedDictionary<int, Wish> Wishes { get; set; } = [];

    public bool HasNeverDrawn => Wishes.Values.All(static wish => wish.Lit == 0);

    public bool HasCheapLantern(DateTimeOffset now) =>
        DateOnly.FromDateTime(now.UtcDateTime) is var today && CheapLantern != today && !CheapLanterns.Has(today);

    public Wish WishFor(Draw draw)
    {
        if (!Wishes.TryGetValue(draw.Id, out Wish? wish))
        {
            Wishes[draw.Id] = wish = new();
        }
        return wish;
    }
}
