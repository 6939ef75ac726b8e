using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Lets a party into a quest: takes the stamina and tells what waits there.</summary>
internal sealed class EnterQuest : Feature
{
    public override void AddTo(Verbs verbs) => verbs.Act("enter_quest", Enter, isSealed: true);

    private static void Enter(Call call)
    {
        Account player = call.Player;
        int id = call.Request.Int("questID");
        if (call.Tables.Quest(id) is not { } quest || !call.Tables.BattlePlans.TryGetValue(id, out BattlePlan? plan))
        {
            throw new RefusedException(Texts.NotOpen);
        }
        CheckOpen(player, quest);
        CheckParty(call, quest);
        int full = call.Tables.Rank(player.Rank).Stamina;
        if (!player.Stamina.Take(quest.StaminaAt(call.Now), call.Now, full, Account.StaminaSeconds))
        {
            throw new RefusedException(Texts.TooLittleStamina);
        }
        var draw = new BattleDraw(plan, call.Chance);
        JsonArray sections = draw.Sections();
        int friend = call.Request.Int("friendPlayerUID");
        player.Sortie = new()
        {
            Quest = id,
            Stamp = Math.Max(call.Seconds, player.Sortie.Stamp + 1),
            FriendUid = friend,
            FriendPoints = friend == 0 ? 0 : Assists.StrangerPoints,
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
            reply.TryAdd(name, JsonNode.Parse(value.GetRawText()));
        }
        reply["maxSection"] = sections.Count;
        reply["section"] = sections;
        reply["drop"] = ToJson(plan.Drop);
        reply["reward"] = ToJson(quest.Reward ?? new());
        reply["noCont"] = quest.NoCont > 0 ? 1 : 0; // The list of quests has promised it to the player.
    }

    private static void CheckOpen(Account player, QuestRow quest)
    {
        if (quest.Depend != 0 && !player.QuestClear.Contains(quest.Depend))
        {
            throw new RefusedException(Texts.NotOpen);
        }
        if (quest.Once > 0 && player.QuestClear.Contains(quest.Id))
        {
            throw new RefusedException(Texts.NotOpen);
        }
        if (player.Characters.Count > player.CharLimit)
        {
            throw new RefusedException(Texts.BoxFull);
        }
        if (player.Items.Values.Sum() > player.ItemLimit)
        {
            throw new RefusedException(Texts.BagFull);
        }
    }

    private static void CheckParty(Call call, QuestRow quest)
    {
        var members = new Dictionary<int, CharacterRow>();
        for (int i = 0; i < Party.Slots && call.Request.Has($"charUID{i}"); i++)
        {
            Character member = call.Player.FindChar(call.Request.Int($"charUID{i}"))
                ?? throw new RefusedException(Texts.NotYours);
            members[member.Uid] = Row(call, member.Id);
        }
        int friendChar = call.Request.Int("friendCharID");
        CharacterRow? friend = friendChar == 0 ? null : Row(call, friendChar);
        if (members.Count == 0 || members.Values.Sum(static row => row.Cost) > call.Tables.Rank(call.Player.Rank).Cost
            || quest.Condition?.Admits(members.Values, friend) == false)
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
