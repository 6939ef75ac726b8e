using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Moves an account to another device: the old one asks for a code, the new one types it.</summary>
internal sealed class Binding : Feature
{
    /// <summary>How many seconds a code is valid.</summary>
    private const int Lifetime = 7 * 24 * 3600;

    private const string Kind = "binding";

    /// <summary>Without the letters and digits that look alike.</summary>
    private const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("new_binding_code", New); // Clients send no action number of its own, even when the player wants another code.
        verbs.ActAsGuest("use_binding_code", Use);
    }

    public override void Greet(Call call)
    {
        Account player = call.Player;
        if (player.IsMoving)
        {
            call.Transaction.DropNote(Kind, player.BindingCode);
            player.BindingCode = "";
        }
        Inheritance.Clear(call);
        player.IsMoving = false;
    }

    /// <summary>Clients only offer to make a code if they have none, so one that has expired is hidden.</summary>
    public override void TellLogin(Call call)
    {
        Account player = call.Player;
        string code = HasEnded(call, player.BindingTime) ? "" : player.BindingCode;
        call.Reply["bindingCode"] = code;
        call.Reply["bindingTime"] = player.BindingTime;
        call.Reply["bindingExpiryTime"] = code == "" ? 0 : player.BindingTime + Lifetime;
    }

    /// <summary>Also true for a code from far in the future, made while the clock was ahead.</summary>
    public static bool HasEnded(Call call, long codeTime) => Math.Abs(call.Seconds - codeTime) > Lifetime;

    /// <summary>
    /// Gives the account a new checksum, so that the old device can't use it any more. The code stays valid until the
    /// new device has logged in: otherwise a lost reply would lock out both.
    /// </summary>
    /// <returns>everything that the new device needs</returns>
    public static JsonObject HandOver(Call call, Account owner)
    {
        if (!owner.IsMoving)
        {
            // Only of devices that were logged in, or a code that is used again and again would fill the account.
            owner.OldChecksums.Add($"{owner.Checksum}");
        }
        owner.Checksum = NewPlayer.NewChecksum();
        owner.IsMoving = true;
        return new()
        {
            ["processed"] = 1,
            ["inheritanceUID"] = owner.Uid,
            ["newUID"] = owner.Uid,
            ["creationTime"] = owner.Created,
            ["checksum"] = owner.Checksum,
            ["player"] = Login.Profile(call, owner),
            ["questClear"] = Json.Numbers(owner.QuestClear),
            ["charGain"] = Json.Numbers(owner.Gained),
            ["charLock"] = Json.Numbers(owner.Locked),
        };
    }

    private static void New(Call call)
    {
        Account player = call.Player;
        // Whoever asks on the title of the new device, before its first login, has arrived, too.
        Inheritance.Clear(call);
        call.Transaction.DropNote(Kind, player.BindingCode);
        (player.BindingCode, player.IsMoving) = (RandomNumberGenerator.GetString(Letters, 12), false);
        player.BindingTime = call.Seconds;
        call.Transaction.KeepNote(Kind, player.BindingCode, player.Uid.ToString(CultureInfo.InvariantCulture));

        call.Reply["UID"] = player.Uid;
        call.Reply["code"] = player.BindingCode;
        call.Reply["timestamp"] = player.BindingTime;
        call.Reply["expiryTime"] = player.BindingTime + Lifetime;
    }

    private static void Use(Call call)
    {
        string code = call.Request.Text("code", 100).Trim().ToUpperInvariant();
        string? uid = call.Transaction.FindNote(Kind, code);
        Account? owner = uid == null ? null : call.Transaction.Find(int.Parse(uid, CultureInfo.InvariantCulture));
        if (owner == null || HasEnded(call, owner.BindingTime))
        {
            throw new RefusedException(Texts.BadCode);
        }
        Offer(call, owner);
    }

    /// <summary>Hands the account over if the player has confirmed that; otherwise tells whose it is.</summary>
    public static void Offer(Call call, Account owner) =>
        call.Reply["backendInheritance"] = call.Request.Int("process") != 0 ? HandOver(call, owner) : new JsonObject
        {
            ["processed"] = 0,
            ["inheritanceUID"] = owner.Uid,
        };
}

internal sealed partial class Account
{
    /// <summary>Those of devices from which the account was moved.</summary>
    public SortedSet<string> OldChecksums { get; set; } = [];

    public string BindingCode { get; set; } = "";

    public long BindingTime { get; set; }

    /// <summary>A new device has taken the account over, but hasn't logged in yet.</summary>
    public bool IsMoving { get; set; }
}
