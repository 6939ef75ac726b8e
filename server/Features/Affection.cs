using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>How fond characters are of the player. That grows with presents, and each new level is rewarded.</summary>
internal sealed class Affection : Feature
{
    private static readonly Text NoPresent = new(
        "這不是禮物。", "それは贈り物ではありません。", "这不是礼物。", "That isn't a present.");

    private static readonly Text CantBeFonder = new(
        "已經非常喜歡你了！", "もう、これ以上ないほどの仲良しです！", "已经非常喜欢你了！", "You couldn't be closer than you are!");

    private static readonly Text Thanks = new("謝禮", "お礼の気持ち", "谢礼", "A thank-you");

    public override IEnumerable<string> Switches => ["charHeartEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_heart_value", static call => call.Reply["heartList"] = new JsonObject(call.Player.Hearts.Select(
            static heart => KeyValuePair.Create(heart.Key.ToString(CultureInfo.InvariantCulture), (JsonNode?)heart.Value))));
        verbs.Act("add_char_heart", Give, TellHeart, isSealed: true);
    }

    private static void Give(Call call)
    {
        Account player = call.Player;
        Hearts table = call.Tables.Hearts;
        int group = GroupOf(call, Feeding.Self(call));
        int item = call.Request.Int("itemID"), count = call.Request.Int("itemCount");
        if (count < 1 || !table.HeartItem.TryGetValue($"{item}", out int points) || points < 1 || group < 1)
        {
            throw new RefusedException(NoPresent);
        }
        int have = player.Hearts.GetValueOrDefault(group), missing = table.Most - have;
        if (missing <= 0)
        {
            throw new RefusedException(CantBeFonder);
        }
        // Presents that wouldn't add anything aren't used up.
        int eaten = (int)Math.Min(count, ((long)missing + points - 1) / points);
        player.TakeSpecialTicket(item, eaten);
        player.Hearts[group] = (int)Math.Min(table.Most, have + (long)points * eaten);
        foreach ((string level, int start) in table.ExpTable)
        {
            if (have < start && player.Hearts[group] >= start && table.BaseGift.TryGetValue(level, out Reward? gift))
            {
                player.AddGift(Thanks, gift, call.Now);
            }
        }
        call.Reply["exGachaTicketID"] = item;
        call.Reply["newExGachaTicketCount"] = player.SpecialTickets.GetValueOrDefault(item);
    }

    private static void TellHeart(Call call) =>
        call.Reply["newHeart"] = call.Player.Hearts.GetValueOrDefault(GroupOf(call, call.Player.FindChar(call.Request.Int("charUID"))));

    private static int GroupOf(Call call, Character? one) => (call.Tables.Characters.GetValueOrDefault(one?.Id ?? 0) ?? new()).SyncGroup;
}

internal sealed partial class Account
{
    /// <summary>Heart points by the characters' sync group.</summary>
    public SortedDictionary<int, int> Hearts { get; set; } = [];
}
