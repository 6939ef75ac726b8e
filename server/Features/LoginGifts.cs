using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// A present for each day on which the player logs in; the table starts again every month. After a long time away there
/// is a second one on each of the first days.
/// </summary>
internal sealed class LoginGifts : Feature
{
    /// <summary>After this many days without a login the player is welcomed back.</summary>
    private const int LongAway = 30;

    /// <summary>
    /// After this many seconds without a quest, the crew has more stamina than usual. So players who come once a day, or every
    /// second day, see the story's end, too.
    /// </summary>
    private const double Rest = 20 * 60 * 60, Rested = 2;

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_login_gift_table", GetTable);
        verbs.Ask("get_welcomeback_gift_table", GetWelcomeBack);
    }

    /// <summary>The digest of the presents after a long time away; empty if the player gets none.</summary>
    private static string WelcomeBackDigest(Account player) => player.WelcomeBackDays > 0 ? Digest(WelcomeBack()) : "";

    /// <summary>Counts the day, if it wasn't counted yet, and adds its presents to the box.</summary>
    public override void Greet(Call call)
    {
        Account player = call.Player;
        var today = DateOnly.FromDateTime(call.Now.UtcDateTime);
        if (!player.ComeOn(today))
        {
            return;
        }
        player.Logins++;
        player.AddGift(Texts.DailyGift.With(player.MonthLogins), Rules.LoginGifts[player.MonthLogins - 1], call.Now);
        Circle.Give(call);
        if (player.VoyageDay > 0)
        {
            player.AddGift(Texts.MaidenVoyage.With(player.VoyageDay), Rules.MaidenVoyage[player.VoyageDay - 1], call.Now);
        }

        if (player.LastLogin != default && call.Seconds - player.Stamina.Since >= Rest)
        {
            player.Stamina.Set(Math.Max(player.StaminaNow(call), call.Tables.Rank(player.Rank).Stamina * Rested), call.Now);
        }

        bool wasLongAway = player.LastLogin != default && today >= player.LastLogin.AddDays(LongAway);
        int days = player.WelcomeBackDays % Rules.WelcomeBackGifts.Count;
        player.WelcomeBackDays = days > 0 || wasLongAway ? days + 1 : 0;
        if (player.WelcomeBackDays > 0)
        {
            player.AddGift(Texts.WelcomeBackGift, Rules.WelcomeBackGifts[days], call.Now, Texts.WelcomeBackGiftThanks);
        }
        player.LastLogin = today;
    }

    /// <summary>
    /// Clients fetch a table when its digest has changed. The presents of the maiden voyage are so few that they come
    /// with each login while it lasts.
    /// </summary>
    public override void TellLogin(Call call)
    {
        Account player = call.Player;
        int day = player.VoyageDay;
        call.Reply["monthLoginCount"] = player.MonthLogins;
        call.Reply["md5LoginGift"] = Digest(Month(call.Now));
        call.Reply["welcomeBackFlag"] = player.WelcomeBackDays > 0 ? 1 : 0;
        call.Reply["welcomeBackDayCount"] = player.WelcomeBackDays;
        call.Reply["md5WelcomeBackGift"] = WelcomeBackDigest(player);
        call.Reply["eventLoginCount"] = day;
        call.Reply["eventLoginGift"] =
            new JsonArray([.. Rules.MaidenVoyage.Where(_ => day > 0).Select(static gift => gift.ToShortJson())]);
    }

    private static string Digest(JsonNode table) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(table.ToJsonString())));

    private static void GetTable(Call call)
    {
        call.Reply["md5"] = Digest(Month(call.Now));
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

    /// <summary>The days on which the player has logged in.</summary>
    public DayBook Days { get; set; } = [];

    /// <summary>On how many days the player has ever logged in.</summary>
    public int Logins { get; set; }

    /// <summary>
    /// The day of the maiden voyage, which gives more presents to new players. It begins on their second day; 0 before
    /// and after it.
    /// </summary>
    public int VoyageDay => Logins - 1 <= Rules.MaidenVoyage.Count ? Math.Max(0, Logins - 1) : 0;

    /// <summary>On how many days of this month the player has logged in.</summary>
    public int MonthLogins { get; set; }

    /// <summary>
    /// On how many days the player has logged in since a long time away; 0 when there are no more presents for that.
    /// </summary>
    public int WelcomeBackDays { get; set; }

    /// <returns>false if that day was already counted</returns>
    public bool ComeOn(DateOnly day)
    {
        if (Days.Count == 0 && LastLogin != default)
        {
            // An account from before the days were saved only knows how many there were this month, and the last one.
            for (int before = 1; before < MonthLogins; before++)
            {
                Days.Add(new(LastLogin.Year, LastLogin.Month, before));
            }
            Days.Add(LastLogin);
        }
        bool isNew = Days.Add(day);
        MonthLogins = Days.CountInMonth(day);
        return isNew;
    }
}
