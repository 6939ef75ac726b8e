using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>A present for each day on which the player comes; the table starts anew every month.</summary>
internal sealed class LoginGifts : Feature
{
    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_login_gift_table", GetTable);
        verbs.Ask("get_welcomeback_gift_table", GetWelcomeBack);
    }

    /// <summary>Clients fetch the table when this differs from what they have.</summary>
    public static string Digest(DateTimeOffset now) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(Month(now).ToJsonString())));

    /// <summary>Counts the day, once, and puts its present into the box.</summary>
    public static void Greet(Call call)
    {
        Account player = call.Player;
        var today = DateOnly.FromDateTime(call.Now.UtcDateTime);
        if (today <= player.LastLogin)
        {
            return;
        }
        bool isSameMonth = (today.Year, today.Month) == (player.LastLogin.Year, player.LastLogin.Month);
        player.MonthLogins = isSameMonth ? player.MonthLogins + 1 : 1;
        player.LastLogin = today;
        player.AddGift(Texts.DailyGift, Texts.DailyGiftThanks, Rules.LoginGifts[player.MonthLogins - 1], call.Now);
    }

    private static void GetTable(Call call)
    {
        call.Reply["md5"] = Digest(call.Now);
        call.Reply["loginGift"] = new JsonArray(Month(call.Now));
    }

    private static void GetWelcomeBack(Call call)
    {
        call.Reply["md5"] = "";
        call.Reply["welcomeBackGift"] = new JsonArray();
    }

    private static JsonObject Month(DateTimeOffset now)
    {
        JsonObject month = new() { ["month"] = now.UtcDateTime.Month };
        for (int day = 1; day <= DateTime.DaysInMonth(now.UtcDateTime.Year, now.UtcDateTime.Month); day++)
        {
            month[day.ToString(CultureInfo.InvariantCulture)] = Rules.LoginGifts[day - 1].ToShortJson();
        }
        return month;
    }
}

internal sealed partial class Account
{
    public DateOnly LastLogin { get; set; }

    /// <summary>On how many days of this month the player came.</summary>
    public int MonthLogins { get; set; }
}
