namespace Lanterns.Server;

/// <summary>The Captain's Circle: on so many days of play the day's present comes twice. No day is lost by staying away.</summary>
internal sealed class Circle : Feature
{
    private static readonly Text Subject = new("船長俱樂部", "船長クラブから", "船长俱乐部", "From the Captain's Circle");

    public override IEnumerable<string> Switches => ["VIPEnabled"];

    /// <summary>The first present comes at once.</summary>
    public static void Join(Call call, int days)
    {
        call.Player.CircleDays += days;
        if (days > 0)
        {
            Give(call);
        }
    }

    /// <summary>The present of today, if the player has days left.</summary>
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
