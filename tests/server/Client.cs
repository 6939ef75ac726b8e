using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

/// <summary>
/// A minimal client with its own encryption, so that mistakes of the server aren't hidden by the same mistake in shared code.
/// </summary>
internal sealed class Client(string url) : IDisposable
{
    public const string Key = "0123456789abcdef0123456789abcdef";
    public const string Vector = "abcdef9876543210";

    private readonly HttpClient http = new() { BaseAddress = new(url) };

    public int Uid { get; set; }

    public string Checksum { get; set; } = "0";

    public int SeqNo { get; set; } = 1;

    public int Language { get; set; }

    /// <summary>The random padding that some requests contain.</summary>
    public static (string, object) Pad => ("pad", Random.Shared.Next(100000, 999999));

    /// <summary>Sends a request with the current sequence number, which for the server repeats the last action.</summary>
    public async Task<JsonObject> Ask(string verb, params (string Name, object Value)[] fields) =>
        Open(await Send(verb, fields));

    /// <summary>Sends a request with a new sequence number: a new action of the player.</summary>
    public Task<JsonObject> Act(string verb, params (string Name, object Value)[] fields)
    {
        SeqNo++;
        return Ask(verb, fields);
    }

    public async Task<string> Send(string verb, params (string Name, object Value)[] fields)
    {
        JsonObject body = new()
        {
            ["deviceID"] = "test",
            ["UID"] = Uid,
            ["checksum"] = Checksum,
            ["clientVer"] = "4.07",
            ["buildLang"] = 0,
            ["clientLang"] = Language,
            ["platform"] = 7,
            ["seqNo"] = SeqNo,
        };
        foreach ((string name, object value) in fields)
        {
            body[name] = JsonNode.Parse(System.Text.Json.JsonSerializer.Serialize(value));
        }
        return await SendText(verb, Encrypt(body.ToJsonString()));
    }

    public async Task<string> SendText(string verb, string data)
    {
        using var form = new FormUrlEncodedContent([new("data1", data), new("buildLang", "0"), new("clientLang", "0")]);
        using HttpResponseMessage reply = await http.PostAsync($"/kzserver/kz_{verb}.php", form);
        reply.EnsureSuccessStatusCode();
        return await reply.Content.ReadAsStringAsync();
    }

    /// <summary>Creates an account, and uses it from now on.</summary>
    public async Task<JsonObject> Join(string name = "Ann", int starter = 1)
    {
        JsonObject reply = await Act("new_player",
            ("playerName", name), ("firstSelected", starter), Pad, ("sig", 2), ("betaCode", ""));
        if ((int)reply["result"]! != 0)
        {
            (Uid, Checksum) = ((int)reply["UID"]!, reply["checksum"]!.ToString());
        }
        return reply;
    }

    public Task<JsonObject> Enter() => Ask("enter_game", Pad);

    public void Dispose() => http.Dispose();

    public static string Encrypt(string text)
    {
        using Aes aes = NewAes();
        using ICryptoTransform transform = aes.CreateEncryptor();
        byte[] plain = Encoding.UTF8.GetBytes(text);
        return Convert.ToBase64String(transform.TransformFinalBlock(plain, 0, plain.Length));
    }

    private static JsonObject Open(string reply)
    {
        const string Plain = "KZ_SERVER_RESPOND:";
        const string Sealed = "_REPLY1_:";
        return JsonNode.Parse(reply.StartsWith(Sealed, StringComparison.Ordinal)
            ? Decrypt(reply[Sealed.Length..])
            : reply[Plain.Length..])!.AsObject();
    }

    private static string Decrypt(string text)
    {
        using Aes aes = NewAes();
        using ICryptoTransform transform = aes.CreateDecryptor();
        byte[] bytes = Convert.FromBase64String(text);
        return Encoding.UTF8.GetString(transform.TransformFinalBlock(bytes, 0, bytes.Length));
    }

    private static Aes NewAes()
    {
        var aes = Aes.Create();
        (aes.KeySize, aes.BlockSize, aes.Mode, aes.Padding) = (256, 128, CipherMode.CBC, PaddingMode.PKCS7);
        (aes.Key, aes.IV) = (Encoding.UTF8.GetBytes(Key), Encoding.UTF8.GetBytes(Vector));
        return aes;
    }
}
