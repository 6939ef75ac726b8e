using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>A present that waits in a player's box.</summary>
internal sealed record Gift(int Uid, long Time, long EndTime, Text Subject, Text Content, Reward Reward)
{
    /// <summary>For how many seconds after its end time it can still be taken.</summary>
    public const int Grace = 600;

    public JsonObject ToJson(int language)
    {
        JsonObject gift = new()
        {
            ["giftUID"] = Uid,
            ["time"] = Time,
            ["endTime"] = EndTime,
            ["subject"] = Subject.In(language),
            ["content"] = Content.In(language),
        };
        AddTo(gift, Reward);
        gift["exGacha"] = Reward.SpecialTicket;
        gift["exGachaCount"] = Reward.SpecialTicket > 0 ? Reward.Count : 0;
        return gift;
    }

    /// <summary>
    /// Adds what a present contains, under the names that both the present box and the reply to taking one use.
    /// </summary>
    public static void AddTo(JsonObject json, Reward reward)
    {
        json["money"] = reward.Money;
        json["magicStone"] = reward.MagicStone;
        json["friendPoint"] = reward.FriendPoint;
        json["char"] = reward.Char;
        json["charCount"] = reward.Char > 0 ? reward.Count : 0;
        json["item"] = reward.Item;
        json["itemCount"] = reward.Item > 0 ? reward.Count : 0;
        json["gacha"] = reward.Gacha;
        json["stamina"] = reward.Stamina;
        json["continue"] = reward.Continue;
        json["energy"] = reward.Energy;
        json["quest"] = reward.Quest;
    }
}
