/*
 * Keeps the welcome-back rewards in a plain list, where the position gives the day. The reply and
 * the file both go through ParseList, which continues after totalDay, so Reset has to come before
 * a new list.
 */
namespace Lanterns.Logic;

/// <summary>What a player gets on each day after a long time away.</summary>
public sealed class KZ_WelcomeBackGiftTable : CachedTable<KZ_WelcomeBackGiftTable>
{
    private const int MostDays = 30;

    public KZ_LoginGift welcomeBackGift = new();

    public override string FILENAME => "/Data/KZ_WelcomeBackGiftTable.json";

    public override void Reset()
    {
        base.Reset();
        md5 = "";
        // The old rewards stay in their slots, but Write stops at totalDay and new ones overwrite
        // them.
        welcomeBackGift.totalDay = 0;
    }

    /// <summary>Adds the next day's reward.</summary>
    public void ParseWelcomeBackGiftJSONObject(Json json, KZ_LoginGift data)
    {
        if (data.totalDay < MostDays)
        {
            // Counts up first, so the first reward lands in slot 1 and the last possible one in
            // slot 30. Further rewards are dropped.
            data.gift[++data.totalDay] = KZ_LoginGiftInfo.Parse(json);
        }
    }

    public void ParseList(Json list)
    {
        foreach (Json reward in list.Objects)
        {
            ParseWelcomeBackGiftJSONObject(reward, welcomeBackGift);
        }
    }

    protected override void ReadFile(string text, Json json)
    {
        md5 = json["md5"].Text ?? md5;
        ParseList(json["welcomeBackGift"]);
    }

    protected override void Write(JsonWriter file) => file.Add("md5", md5).Array(
        "welcomeBackGift",
        welcomeBackGift.gift.Skip(1).Take(welcomeBackGift.totalDay),
        static (list, gift) => list.Item(gift!.Write));
}
