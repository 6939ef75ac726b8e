using System.Text.Json;
using System.Text.Json.Nodes;
using Lanterns.Server;
using Microsoft.Data.Sqlite;

namespace Lanterns.Tests.Server;

public sealed class PlayedTests : IDisposable
{
    private const int Ann = 100001;

    private readonly Place place = new() { Now = new(2026, 6, 5, 12, 0, 0, TimeSpan.Zero) };

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task An_account_of_an_earlier_server_is_let_in_with_all_that_it_had()
    {
        Directory.CreateDirectory(place.Data);
        string file = Path.Combine(place.Data, "accounts.db");
        File.Copy(Path.Combine(Kept.Folder, "accounts.db"), file);
        JsonElement was = JsonElement.Parse(ReadState(file));

        JsonElement isNow = default;
        place.Change(Ann, account => isNow = JsonSerializer.SerializeToElement(account));
        Assert.Empty(Kept.Losses(was, isNow));

        using Client client = place.NewClient();
        (client.Uid, client.Checksum) = (Ann, was.GetProperty("Checksum").ToString());
        JsonObject entered = await client.Enter();
        Assert.Equal("Ann", (string?)entered["player"]?["name"]);
        JsonObject crew = await client.Ask("get_all_char", Client.Pad);
        Assert.Equal(was.GetProperty("Characters").GetArrayLength(), crew["character"]!.AsObject().Count);
    }

    private static string ReadState(string file)
    {
        using var connection = new SqliteConnection($"Data Source={file};Pooling=False");
        connection.Open();
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = $"SELECT state FROM account WHERE uid = {Ann}";
        return (string)command.ExecuteScalar()!;
    }
}
