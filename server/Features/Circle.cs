namespace Lanterns.Server;

/// <summary>
/// The Captain's Circle: for a number of days the daily present comes twice. Only days on which the player logs in
/// count.
/// </summary>
internal sealed class Circle : Feature
{
    private static readonly Text Subject = new("船長俱樂部", "船長クラブから", "船长俱乐部", "From the Captain's Circle");

    public override IEnumerable<string> Switches => ["VIPEnabled"];

    /// <summary>Adds days. The first present comes at once.</summary>
    public static void Join(Call call, int days)
    {
        call.Player.CircleDays += days;
        if (days > 0)
        {
            Give(call);
        }
    }

    /// <summary>Gives today's present again, if the player has days left.</summary>
    public static void Give(Call call)
    {
        Account player = call.Player;
        if (player.CircleDays > 0)
        {
            player.CircleDays--;
            player.AddGift(Subject, Rules.LoginGifts[Math.Max(0, player.MonthLogins - 1)], call.Now);
        }
    }
}

internal sealed partial class Account
{
    public int CircleDays { get; set; }
}
