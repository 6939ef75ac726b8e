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
        string code = call.Request.Text("code", 100).Trim().ToUpperInvariant();
        JsonObject rescue = Read(call).FirstOrDefault(one => one.Key.Equals(code, StringComparison.OrdinalIgnoreCase)).Value?.AsObject()
            ?? throw new RefusedException(Texts.BadCode);
        foreach ((string name, JsonNode? value) in rescue.Where(static one => one.Key != Uid))
        {
            call.Reply[name] = value?.DeepClone();
        }
        if (rescue[Uid] is not { } uid)
        {
            return;
        }
        Account? owner = call.Transaction.Find((int)uid);
        if (owner == null || (call.Transaction.FindNote(Kind, code) != null && !owner.IsMoving))
        {
            throw new RefusedException(Texts.BadCode);
        }
        if (call.Request.Int("process") != 0)
        {
            call.Transaction.KeepNote(Kind, code, $"{owner.Uid}");
        }
        Binding.Offer(call, owner);
    }

    /// <summary>Read each time, so that a code can be added while the server runs.</summary>
    private static JsonObject Read(Call call)
    {
        string file = Path.Combine(call.Folder, "rescue.json");
        return File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file), documentOptions: Json.Written)!.AsObject() : [];
    }
}
