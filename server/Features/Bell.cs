namespace Lanterns.Server;

/// <summary>The mini-game with the bell, which players can play during the first download. It pays once.</summary>
internal sealed class Bell : Feature
{
    private const int PointsACoin = 3, MostCoins = 1_000_000;

    /// <summary>The most points a second that ten fingers can reach.</summary>
    private const int Fastest = 11_000;

    private static readonly Text Subject = new("敲鐘的獎勵", "鐘を鳴らしたごほうび", "敲钟的奖励", "For ringing the bell");

    public override void AddTo(Verbs verbs) => verbs.Ask("mini_game_score", Pay);

    public override void TellLogin(Call call) => call.Player.CameAboard = call.Seconds;

    private static void Pay(Call call)
    {
        Account player = call.Player;
        long possible = (call.Seconds - player.CameAboard) * Fastest;
        int coins = (int)Math.Clamp(Math.Min(call.Request.Int("score"), possible) / PointsACoin, 0, MostCoins);
        if (coins > 0 && !player.HasRung)
        {
            player.HasRung = true;
            player.AddGift(Subject, new() { Money = coins }, call.Now);
        }
    }
}

internal sealed partial class Account
{
    /// <summary>The time of the last login.</summary>
    public long CameAboard { get; set; }

    /// <summary>The player has already got the reward.</summary>
    public bool HasRung { get; set; }
}
