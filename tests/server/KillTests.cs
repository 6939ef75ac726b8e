using System.Diagnostics;
using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

/// <summary>The server's process may be killed at any moment. The player only sees that no reply came, and tries again.</summary>
public sealed class KillTests : IDisposable
{
    private const int Price = 10;

    private readonly Place place = new();
    private Process? process;

    public void Dispose()
    {
        process?.Kill();
        process?.Dispose();
        place.Dispose();
    }

    [Fact]
    public async Task Goods_and_money_add_up_however_often_the_server_dies()
    {
        // Run "KILLS=300 dotnet test tests/server" for a thorough search.
        int kills = int.Parse(Environment.GetEnvironmentVariable("KILLS") ?? "4");
        using Client first = place.NewClient();
        await first.Join();
        place.Change(first.Uid, static player => player.Items[1] = 100_000);
        int sold = 0;
        while (kills-- > 0)
        {
            using Client client = await StartProcess();
            (client.Uid, client.Checksum, client.SeqNo) = (first.Uid, first.Checksum, sold);
            Task? death = null;
            try
            {
                while (true)
                {
                    JsonObject reply = await client.Ask("sell_item", ("itemID", 1), ("itemCount", 1));
                    client.SeqNo++;
                    sold++;
                    Assert.Equal(100_000 - sold, (int)reply["newItemCount"]!);
                    Assert.Equal(5000 + (sold * Price), (int)reply["newMoney"]!);
                    death ??= Die(Random.Shared.Next(0, 60));
                }
            }
            catch (HttpRequestException) when (death != null)
            {
                await death;
            }
        }
    }

    private async Task<Client> StartProcess()
    {
        process = Process.Start(new ProcessStartInfo("dotnet",
        [
            typeof(GameServer).Assembly.Location, "--port", "0", "--data", place.Data, "--content", place.Content,
        ])
        { RedirectStandardOutput = true })!;
        string line = (await process.StandardOutput.ReadLineAsync())!;
        return new(line.Split(' ').First(static word => word.StartsWith("http:", default)).TrimEnd('.'));
    }

    private async Task Die(int milliseconds)
    {
        await Task.Delay(milliseconds);
        process!.Kill();
        await process.WaitForExitAsync();
    }
}
