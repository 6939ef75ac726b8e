using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The end of quests: won, lost, or continued for a price.</summary>
internal sealed class EndQuest : Feature
{
    private const int ContinuePrice = 1;

    /// <summary>A client's battle doesn't drop more coins than this.</summary>
    private const int MostCoins = 150;

    /// <summary>No honest fight reaches this: the best of 25,000 simulated ones brought 40.</summary>
    private const int MostSouls = 200;

    private const int ItemSlots = 5;

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("complete_quest", Complete, TellPlayer, isSealed: true);
        verbs.Act("continue_quest", Continue, isSealed: true);
        verbs.Act("quest_fail", Fail, isSealed: true);
    }

    private static Sortie Current(Call call)
    {
        Sortie sortie = call.Player.Sortie;
        return sortie.Quest == call.Request.Int("questID") && sortie.Stamp == call.Request.Long("timestamp")
            ? sortie
            : throw new RefusedException(Texts.NotYours);
    }

    private static void Complete(Call call)
    {
        Sortie sortie = Current(call);
        bool isWon = call.Request.Int("success") != 0 && call.Request.Int("timeout") == 0;
        if (sortie.Spoils == null)
        {
            UseItems(call);
            Conclude(call);
            sortie.Spoils = isWon && !sortie.IsLost ? Win(call, sortie) : new();
        }
        Tell(call, sortie.Spoils);
        foreach (Feature feature in call.Features)
        {
            feature.TellSpoils(call, sortie.Spoils);
            feature.TellEnd(call);
        }
    }

    private static void Conclude(Call call)
    {
        foreach (Feature feature in call.Features)
        {
            feature.EndQuest(call);
        }
    }

    private static Spoils Win(Call call, Sortie sortie)
    {
        Account player = call.Player;
        QuestRow quest = call.Tables.Quest(sortie.Quest) ?? throw new RefusedException(Texts.NotOpen);
        QuestPay pay = quest.Reward ?? new();
        QuestPay piece = call.Tables.BattlePlans.GetValueOrDefault(sortie.Quest)?.Drop ?? new();
        bool isBoosted = quest.IsBoosted(call.Now);
        QuestPay? first = player.QuestClear.Add(sortie.Quest) ? quest.FirstReward : null;

        // Clients can't show the money for the first victory separately, so it is added to the rest.
        var spoils = new Spoils
        {
            Money = ((pay.Money + Picked(call, "moneyDrop", piece.Money * MostCoins)) * (isBoosted && quest.MoneyUp != 0 ? 2 : 1))
                + (first?.Money ?? 0),
            Soul = pay.Soul + Picked(call, "soulDrop", piece.Soul * MostSouls) + (first?.Soul ?? 0),
            Exp = pay.Rexp * (isBoosted && quest.RexpUp != 0 ? 2 : 1),
            Item = pay.ItemId,
            ItemCount = pay.ItemCount,
            First = first,
        };
        player.Money = Account.Sum(player.Money, spoils.Money);
        player.Soul = Account.Sum(player.Soul, spoils.Soul);
        spoils.Points = player.WeighSouls(call.Tables.SoulsPerPoint);
        player.FreeMagicStone = Account.Sum(player.FreeMagicStone, pay.Stone + (first?.Stone ?? 0));
        player.FriendPoint = Account.Sum(player.FriendPoint, sortie.FriendPoints);
        AddItem(player, pay);
        AddItem(player, first ?? new());
        PickUp(call, sortie, spoils);
        if (first is { CharId: > 0 })
        {
            spoils.Chars.Add(player.AddChar(call.Tables.Grown(first.CharId, first.CharLevel), call.Now).Uid);
        }
        Learn(call, spoils.Exp);
        foreach (Feature feature in call.Features)
        {
            feature.WinQuest(call, quest, spoils);
        }
        spoils.Opened = Server.Switches.OpenEarned(call);
        return spoils;
    }

    private static int Picked(Call call, string name, int most) => Math.Clamp(call.Request.Int(name), 0, most);

    private static void AddItem(Account player, QuestPay pay)
    {
        if (pay.ItemId > 0)
        {
            player.AddItem(pay.ItemId, Math.Max(1, pay.ItemCount));
        }
    }

    /// <summary>Gives the drops that the client reports, if the enemies really had them.</summary>
    private static void PickUp(Call call, Sortie sortie, Spoils spoils)
    {
        IEnumerable<int> found = call.Request.Ints("overkillSuccessList", 200)
            .Concat(call.Request.Ints("deadDropSuccessList", 200));
        foreach (int id in found.Distinct())
        {
            if (!sortie.Drops.TryGetValue(id, out Drop? drop))
            {
                continue;
            }
            if (drop.Char > 0)
            {
                spoils.Chars.Add(call.Player.AddChar(call.Tables.Grown(drop.Char, drop.Level), call.Now).Uid);
            }
            else
            {
                call.Player.AddItem(drop.Item, drop.ItemCount);
            }
        }
    }

    /// <summary>Adds experience. A new rank fills the stamina.</summary>
    private static void Learn(Call call, int exp)
    {
        Account player = call.Player;
        player.Exp = Account.Sum(player.Exp, exp);
        int rank = call.Tables.RankFor(player.Exp, player.Rank);
        if (rank > player.Rank)
        {
            double stamina = player.StaminaNow(call);
            player.Rank = rank;
            player.Stamina.Set(Math.Max(stamina, call.Tables.Rank(rank).Stamina), call.Now);
        }
    }

    /// <summary>
    /// Takes the items that were used in the battle. Never refuses: if there are fewer than reported, it takes all of
    /// them.
    /// </summary>
    private static void UseItems(Call call)
    {
        for (int i = 0; i < ItemSlots; i++)
        {
            int item = call.Request.Int($"usedItemID{i}");
            int used = Math.Min(call.Request.Int($"usedItemCount{i}"), call.Player.Items.GetValueOrDefault(item));
            if (used > 0)
            {
                call.Player.TakeItem(item, used);
            }
        }
    }

    private static void Tell(Call call, Spoils spoils)
    {
        Account player = call.Player;
        JsonObject reply = call.Reply;
        reply["errorMsg"] = "";
        reply["UID"] = player.Uid;
        reply["serverTS"] = call.Seconds;
        Balance.Tell(call);
        reply["addMoney"] = spoils.Money;
        reply["addSoul"] = spoils.Soul;
        reply["addExchangePoint"] = spoils.Points;
        reply["addExp"] = spoils.Exp;
        AddStrength(call);
        reply["reward"] = new JsonObject { ["itemID"] = spoils.Item, ["itemCount"] = spoils.ItemCount };
        reply["firstReward"] = new JsonObject
        {
            ["magicStone"] = spoils.First?.Stone ?? 0,
            ["itemID"] = spoils.First?.ItemId ?? 0,
            ["itemCount"] = spoils.First?.ItemCount ?? 0,
            ["charID"] = spoils.First?.CharId ?? 0,
        };
        reply["newCharacter"] = new JsonArray(
            [.. spoils.Chars.Select(player.FindChar).OfType<Character>().Select(static found => found.ToJson())]);
        reply["charDataTS"] = player.CharStamp;
        reply["item"] = Json.Counts(player.Items);
        reply["exGachaTicket"] = Json.Counts(player.SpecialTickets);
        if (spoils.Opened.Length > 0)
        {
            reply["opened"] = new JsonArray([.. spoils.Opened.Select(static name => (JsonNode)name)]);
        }
    }

    private static void TellPlayer(Call call)
    {
        (Account player, RankRow rank) = (call.Player, call.Tables.Rank(call.Player.Rank));
        call.Reply["newSoul"] = player.Soul;
        call.Reply["newExp"] = player.Exp;
        call.Reply["newRank"] = player.Rank;
        call.Reply["maxStamina"] = rank.Stamina;
        call.Reply["maxEnergy"] = Account.MaxEnergy;
        call.Reply["maxCost"] = rank.Cost;
        call.Reply["friendLimit"] = rank.Friend;
    }

    private static void AddStrength(Call call)
    {
        call.Reply["stamina"] = call.Player.StaminaNow(call);
        call.Reply["energy"] = call.Player.EnergyNow(call);
    }

    private static void Continue(Call call)
    {
        Sortie sortie = Current(call);
        Account player = call.Player;
        if (sortie.Spoils != null || call.Tables.Quest(sortie.Quest)?.NoCont > 0)
        {
            throw new RefusedException(Texts.NotOpen);
        }
        player.Tickets.Continue = player.Pay(call, player.Tickets.Continue, ContinuePrice);
        call.Reply["UID"] = player.Uid;
        Balance.Tell(call);
    }

    private static void Fail(Call call)
    {
        Sortie sortie = Current(call);
        if (sortie.Spoils == null)
        {
            Conclude(call);
            sortie.Spoils = new();
        }
        call.Reply["errorMsg"] = "";
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["serverTS"] = call.Seconds;
        AddStrength(call);
        foreach (Feature feature in call.Features)
        {
            feature.TellEnd(call);
        }
    }
}
