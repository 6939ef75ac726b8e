using System.Text;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Lanterns.Tests.Server;

/// <summary>Disks fail, and people copy files while the server is running.</summary>
public sealed class DamageTests : IDisposable
{
    private readonly Place place = new();

    private string Accounts => Path.Combine(place.Data, "accounts.db");

    public void Dispose() => place.Dispose();

    /// <summary>The server restores the copy from its last successful start, and keeps the damaged file.</summary>
    [Theory]
    [InlineData("scribbles")]
    [InlineData("a page")]
    [InlineData("empty")]
    [InlineData("gone")]
    public async Task Damaged_accounts_come_back(string damage)
    {
        using Client first = await place.Admit(static player => player.Money = 77);
        for (int i = 1; i <= 2; i++)
        {
            await Login(first);
            place.Stop();
            Damage(damage);
            JsonObject entered = await Login(first);
            Assert.Equal(77, (int)entered["player"]!["money"]!);
            Assert.Equal(damage == "gone" ? 0 : i, Directory.GetFiles(place.Data, "accounts.damaged-?.db").Length);
        }
    }

    /// <summary>Somebody who runs a server for friends may not restart it for months.</summary>
    [Fact]
    public async Task A_server_that_runs_on_copies_its_accounts_each_day()
    {
        using Client client = place.NewClient();
        await client.Join();
        Assert.Equal(0, Copied());
        place.Now = place.Now.AddDays(1);
        await client.Enter();
        Assert.Equal(1, Copied());

        long Copied()
        {
            using var copy = new SqliteConnection($"Data Source={Path.Combine(place.Data, "accounts.copy.db")};Mode=ReadOnly;Pooling=False");
            copy.Open();
            using SqliteCommand count = copy.CreateCommand();
            count.CommandText = "SELECT COUNT(*) FROM account";
            return (long)count.ExecuteScalar()!;
        }
    }

    [Fact]
    public async Task Damage_that_shows_while_people_play_leads_to_the_title_once()
    {
        using Client first = await place.Admit(static player => player.Money = 77);
        await Login(first);
        using (var other = new SqliteConnection($"Data Source={Accounts};Pooling=False"))
        {
            other.Open();
            using SqliteCommand spoil = other.CreateCommand();
            spoil.CommandText = "UPDATE account SET state = '{\"Money\":' || state";
            spoil.ExecuteNonQuery();
        }
        using Client client = Again(first);
        JsonObject refused = await client.Ask("get_gift_count");
        Assert.Equal((0, 1), ((int)refused["result"]!, (int)refused["backTitle"]!));
        Assert.Equal(77, (int)(await client.Enter())["player"]!["money"]!);
    }

    /// <summary>For example an account in a newer format: other players aren't affected, and the file stays in place.</summary>
    [Fact]
    public async Task An_unreadable_account_only_affects_its_own_player()
    {
        using Client one = await place.Admit(static player => player.Money = 77);
        using Client other = place.NewClient();
        other.SeqNo = 50; // Otherwise it would look like the same device repeating its request.
        await other.Join();
        place.Change(other.Uid, static player => player.Money = 78);
        place.Stop();
        using (var accounts = new SqliteConnection($"Data Source={Accounts};Pooling=False"))
        {
            accounts.Open();
            using SqliteCommand change = accounts.CreateCommand();
            change.CommandText = $"UPDATE account SET state = json_set(state, '$.Money', 'much') WHERE uid = {one.Uid}";
            change.ExecuteNonQuery();
        }
        // The copy made at this start has the same content.
        await Login(other);
        place.Stop();

        Assert.Equal(1, (int)(await Login(one))["backTitle"]!);
        Assert.Equal(78, (int)(await Login(other))["player"]!["money"]!);
        Assert.Empty(Directory.GetFiles(place.Data, "accounts.damaged*"));
    }

    /// <summary>Otherwise the client would repeat the request forever.</summary>
    [Fact]
    public async Task A_fault_of_the_server_leads_to_the_title()
    {
        place.Write("content/data/KZ_ItemDefine.json", "scribbles");
        using Client client = await place.Admit(static player => player.Items[1] = 1);
        JsonObject refused = await client.Act("sell_item", ("itemID", 1), ("itemCount", 1));
        Assert.Equal((0, 1), ((int)refused["result"]!, (int)refused["backTitle"]!));
        place.Stop();
        Assert.Contains("sell_item", File.ReadAllLines(Path.Combine(place.Data, "requests.log")).Last(line => line.Contains("failed: ")));
    }

    /// <summary>Without a copy, the server starts with no accounts, and tells the player to start again.</summary>
    [Fact]
    public async Task Players_without_an_account_are_told_so()
    {
        place.Write("data/accounts.db", "scribbles, and more of them than a header has");
        using Client client = place.NewClient();
        (client.Uid, client.Checksum) = (100001, "5");
        Assert.Equal(1, (int)(await client.Enter())["unknownPlayer"]!);
        await client.Join();
        Assert.StartsWith("scribbles", File.ReadAllText(Path.Combine(place.Data, "accounts.damaged-1.db")));
    }

    private void Damage(string kind)
    {
        if (kind == "gone")
        {
            File.Delete(Accounts);
            return;
        }
        using FileStream file = File.OpenWrite(Accounts);
        if (kind == "empty")
        {
            file.SetLength(0);
            return;
        }
        file.Position = kind == "a page" ? 4096 : 0;
        file.Write(Encoding.UTF8.GetBytes(string.Concat(Enumerable.Repeat("scribbles ", 300))));
    }

    private async Task<JsonObject> Login(Client who)
    {
        using Client client = Again(who);
        return await client.Enter();
    }

    /// <summary>A new client for the same player: the server's address changes with each start.</summary>
    private Client Again(Client who)
    {
        Client client = place.NewClient();
        (client.Uid, client.Checksum) = (who.Uid, who.Checksum);
        return client;
    }
}
