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

    public KillTests() => place.Write("content/data/KZ_QuestInfo.json", """{ "quest": [] }""");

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

    /// <summary>The journal of the lost file is still there. It must not be played into the copy.</summary>
    [Fact]
    public async Task All_accounts_come_back_when_their_file_is_lost_in_a_crash()
    {
        List<(int Uid, string Checksum)> players = [];
        for (int i = 0; i < 3; i++)
        {
            using Client client = place.NewClient();
            await client.Join($"Ann{i}");
            players.Add((client.Uid, client.Checksum));
            place.Change(client.Uid, player => player.Money = 70 + i);
        }
        for (int crash = 0; crash < 2; crash++)
        {
            using (Client client = await StartProcess())
            {
                for (int i = 0; i < 30; i++)
                {
                    await client.Join();
                }
            }
            await Die(0);
            string accounts = Path.Combine(place.Data, "accounts.db");
            Assert.True(File.Exists(accounts + "-wal"));
            File.Delete(accounts);

            using Client again = await StartProcess();
            for (int i = 0; i < players.Count; i++)
            {
                (again.Uid, again.Checksum) = players[i];
                Assert.Equal(70 + i, (int?)(await again.Enter())["player"]?["money"]);
            }
            await Die(0);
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
