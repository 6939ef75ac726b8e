using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Lets a party into a quest: takes the stamina, and sends the client what awaits it there.</summary>
internal sealed class EnterQuest : Feature
{
    public override IEnumerable<string> Switches => ["abilityEnabled", "battleSnapshotEnabled"];

    public override void AddTo(Verbs verbs) => verbs.Act("enter_quest", Enter, CheckSortie, isSealed: true);

    private static void Enter(Call call)
    {
        Account player = call.Player;
        int id = call.Request.Int("questID");
        if (call.Tables.Quest(id) is not { } quest || !call.Tables.BattlePlans.TryGetValue(id, out BattlePlan? plan))
        {
            throw new RefusedException(Texts.NotOpen);
        }
        bool isLetIn = call.Features.Any(feature => feature.LetIn(call, quest));
        if (!isLetIn)
        {
            CheckOpen(call, quest);
        }
        CheckRoom(player);
        int friend = Friend(call);
        CheckParty(call, quest, friend != 0);
        if (!isLetIn)
        {
            Pay(call, quest);
        }
        var draw = new BattleDraw(plan, call.Chance, quest.DropUp != 0 && quest.IsBoosted(call.Now) ? 2 : 1);
        JsonArray sections = draw.Sections();
        player.Sortie = new()
        {
            Quest = id,
            Stamp = player.Sortie.NextStamp(call.Seconds),
            Helper = friend,
            FriendPoints = friend == 0 ? 0 : Assists.PointsFor(player, friend),
            Drops = draw.Drops,
        };

        JsonObject reply = call.Reply;
        reply["errorMsg"] = "";
        reply["UID"] = player.Uid;
        reply["newStamina"] = player.Stamina.Amount;
        reply["newEnergy"] = player.EnergyNow(call);
        reply["id"] = id;
        reply["timestamp"] = player.Sortie.Stamp;
        foreach ((string name, JsonElement value) in plan.Rest)
        {
            reply.TryAdd(name, JsonSerializer.SerializeToNode(value));
        }
        reply["maxSection"] = sections.Count;
        reply["section"] = sections;
        reply["drop"] = ToJson(plan.Drop);
        reply["reward"] = ToJson(quest.Reward ?? new());
        reply["noCont"] = quest.NoCont > 0 ? 1 : 0; // The list of quests has shown it to the player.
        foreach (Feature feature in call.Features)
        {
            feature.EnterQuest(call, quest);
        }
    }

    /// <summary>Whoever has entered another quest since can't go back to this one.</summary>
    private static void CheckSortie(Call call)
    {
        if (call.Player.Sortie.Stamp != (long)call.Reply["timestamp"]!)
        {
            throw new RefusedException(Texts.Done);
        }
    }

    private static void Pay(Call call, QuestRow quest)
    {
        int full = call.Tables.Rank(call.Player.Rank).Stamina;
        if (!call.Player.Stamina.Take(quest.StaminaAt(call.Now), call.Now, full, Account.StaminaSeconds))
        {
            throw new RefusedException(Texts.TooLittleStamina);
        }
        Deeds.Count(call, AchievementKind.Stamina, quest.StaminaAt(call.Now));
    }

    private static void CheckOpen(Call call, QuestRow quest)
    {
        Account player = call.Player;
        if (!quest.IsOn(call.Now))
        {
            (PassRow row, Pass pass) = player.PassFor(quest.Id, call) ?? throw new RefusedException(Texts.Over);
            pass.Voyages -= row.Hours == 0 ? 1 : 0;
        }
        if (quest.Depend != 0 && !player.QuestClear.Contains(quest.Depend))
        {
            throw new RefusedException(Texts.NotOpen);
        }
        if (quest.Once > 0 && player.QuestClear.Contains(quest.Id))
        {
            throw new RefusedException(Texts.NotOpen);
        }
    }

    private static void CheckRoom(Account player)
    {
        if (player.Characters.Count > player.CharLimit)
        {
            throw new RefusedException(Texts.BoxFull);
        }
        if (player.Items.Values.Sum() > player.ItemLimit)
        {
            throw new RefusedException(Texts.BagFull);
        }
    }

    /// <summary>
    /// The UID of the captain whose character comes along; 0 for none. Only characters who were offered can come.
    /// </summary>
    private static int Friend(Call call)
    {
        int uid = call.Request.Int("friendPlayerUID");
        int character = call.Request.Int("friendCharID");
        return (uid == 0 && character == 0) || (uid != call.Player.Uid && Assists.Offers(call, uid, character))
            ? uid
            : throw new RefusedException(Texts.PartyNotAllowed);
    }

    /// <summary>The UIDs of the characters whom the player sends.</summary>
    public static int[] PartyOf(Call call) =>
        [.. Enumerable.Range(0, Party.Slots).Select(static i => $"charUID{i}").TakeWhile(call.Request.Has).Select(call.Request.Int)];

    private static void CheckParty(Call call, QuestRow quest, bool withFriend)
    {
        int[] uids = PartyOf(call);
        CharacterRow[] members = [.. uids.Select(uid =>
            Row(call, call.Player.FindChar(uid)?.Id ?? throw new RefusedException(Texts.NotYours)))];
        if (members.Length == 0 || !Party.Allows(uids)
            || members.Sum(static row => row.Cost) > call.Tables.Rank(call.Player.Rank).Cost
            || quest.Condition?.Admits(members, !withFriend ? null : Row(call, call.Request.Int("friendCharID"))) == false)
        {
            throw new RefusedException(Texts.PartyNotAllowed);
        }
    }

    private static CharacterRow Row(Call call, int id) =>
        call.Tables.Characters.GetValueOrDefault(id) ?? throw new UnreadableException($"no character {id}");

    private static JsonObject ToJson(QuestPay pay) => new()
    {
        ["money"] = pay.Money,
        ["soul"] = pay.Soul,
        ["rexp"] = pay.Rexp,
        ["exp"] = pay.Exp,
        ["itemID"] = pay.ItemId,
        ["itemCount"] = pay.ItemCount,
    };
}

internal sealed partial class Account
{
    public Sortie Sortie { get; set; } = new();
}
