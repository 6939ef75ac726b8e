using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Codes from whoever runs the server, for players who can't help themselves. They stand in the file "rescue.json" beside the accounts:
/// what a code sends to the device, and with "uid" the account that it moves there. Such a code works until the player has logged in.
/// </summary>
internal sealed class RescueCodes : Feature
{
    private const string Kind = "rescue", Uid = "uid";

    public override void AddTo(Verbs verbs) => verbs.ActAsGuest("use_rescue_code", Use);

    private static void Use(Call call)
    {
        string code = WithoutSpaces(call.Request.Text("code", 100)).ToUpperInvariant();
        (JsonObject rescue, int? uid) = Read(call, code);
        foreach ((string name, JsonNode? value) in rescue.Where(static one => one.Key != Uid))
        {
            call.Reply[name] = value?.DeepClone();
        }
        if (uid == null)
        {
            return;
        }
        Account owner = call.Transaction.Find(uid.Value) ?? throw Slip(call, $"There is no account {uid}.");
        // Once used, it only counts for the move that it began, whose checksum it has kept.
        if (call.Transaction.FindNote(Kind, code) is { } checksum && !(owner.IsMoving && checksum == $"{owner.Checksum}"))
        {
            throw new RefusedException(Texts.BadCode);
        }
        Binding.Offer(call, owner);
        if (call.Request.Int("process") != 0)
        {
            call.Transaction.KeepNote(Kind, code, $"{owner.Checksum}");
        }
    }

    /// <summary>Read each time, so that a code can be added while the server runs.</summary>
    private static (JsonObject Rescue, int? Uid) Read(Call call, string code)
    {
        try
        {
            JsonObject? codes = File.Exists(PathOf(call))
                ? JsonNode.Parse(File.ReadAllText(PathOf(call)), documentOptions: Json.Written)?.AsObject()
                : null;
            JsonObject rescue = codes?.FirstOrDefault(one => WithoutSpaces(one.Key).Equals(code, StringComparison.OrdinalIgnoreCase)).Value?.AsObject()
                ?? throw new RefusedException(Texts.BadCode);
            return (rescue, (int?)rescue[Uid]);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or ArgumentException or FormatException)
        {
            throw Slip(call, e.Message);
        }
    }

    /// <summary>Games send codes without them.</summary>
    private static string WithoutSpaces(string code) => code.Replace(" ", "");

    private static string PathOf(Call call) => Path.Combine(call.Folder, "rescue.json");

    private static InvalidDataException Slip(Call call, string fault) => new($"{PathOf(call)}: {fault}");
}
