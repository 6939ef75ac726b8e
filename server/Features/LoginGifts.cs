using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// A present for each day on which the player comes; the table starts anew every month. Who was away for long gets a second
/// one on each of the first days.
/// </summary>
internal sealed class LoginGifts : Feature
{
    private const int LongAway = 30;

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_login_gift_table", GetTable);
        verbs.Ask("get_welcomeback_gift_table", GetWelcomeBack);
    }

    /// <summary>Clients fetch the table when this differs from what they have.</summary>
    public static string Digest(DateTimeOffset now) => Digest(Month(now));

    /// <summary>The same for the presents after a long time away; empty for whom there are none.</summary>
    public static string WelcomeBackDigest(Account player) => player.WelcomeBackDays > 0 ? Digest(WelcomeBack()) : "";

    /// <summary>Counts the day, once, and puts its presents into the box.</summary>
    public static void Greet(Call call)
    {
        Account player = call.Player;
        var today = DateOnly.FromDateTime(call.Now.UtcDateTime);
        if (today <= player.LastLogin)
        {
            return;
        }
        player.Logins++;
        bool isSameMonth = (today.Year, today.Month) == (player.LastLogin.Year, player.LastLogin.Month);
        player.MonthLogins = isSameMonth ? player.MonthLogins + 1 : 1;
        player.AddGift(Texts.DailyGift.With(player.MonthLogins), Rules.LoginGifts[player.MonthLogins - 1], call.Now);

        bool wasLongAway = player.LastLogin != default && today >= player.LastLogin.AddDays(LongAway);
        int days = player.WelcomeBackDays % Rules.WelcomeBackGifts.Count;
        player.WelcomeBackDays = days > 0 || wasLongAway ? days + 1 : 0;
        if (player.WelcomeBackDays > 0)
        {
            player.AddGift(Texts.WelcomeBackGift, Rules.WelcomeBackGifts[days], call.Now, Texts.WelcomeBackGiftThanks);
        }
        player.LastLogin = today;
    }

    private static string Digest(JsonNode table) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(table.ToJsonString())));

    private static void GetTable(Call call)
    {
        call.Reply["md5"] = Digest(call.Now);
        call.Reply["loginGift"] = new JsonArray(Month(call.Now));
    }

    private static void GetWelcomeBack(Call call)
    {
        call.Reply["md5"] = WelcomeBackDigest(call.Player);
        call.Reply["welcomeBackGift"] = WelcomeBack();
    }

    private static JsonArray WelcomeBack() => new([.. Rules.WelcomeBackGifts.Select(static gift => gift.ToShortJson())]);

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

    /// <summary>On how many days the player ever came.</summary>
    public int Logins { get; set; }

    /// <summary>On how many days of this month the player came.</summary>
    public int MonthLogins { get; set; }

    /// <summary>On how many days the player came since a long time away; 0 once the presents for that are over.</summary>
    public int WelcomeBackDays { get; set; }
}
