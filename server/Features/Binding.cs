using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Moves an account to another device: the old one asks for a code, the new one types it.</summary>
internal sealed class Binding : Feature
{
    public const int Lifetime = 7 * 24 * 3600;

    private const string Kind = "binding";

    /// <summary>Without the letters and digits that look alike.</summary>
    private const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("new_binding_code", New); // Clients give it no number of its own, also when the player wants another code.
        verbs.ActAsGuest("use_binding_code", Use);
    }

    /// <summary>Clients offer a new code only when they have none: one that has grown old, or has done its work, must go.</summary>
    public static void Clear(Call call)
    {
        Account player = call.Player;
        if (player.IsMoving || call.Seconds > player.BindingTime + Lifetime)
        {
            call.Visit.DropNote(Kind, player.BindingCode);
            (player.BindingCode, player.IsMoving) = ("", false);
        }
    }

    private static void New(Call call)
    {
        Account player = call.Player;
        call.Visit.DropNote(Kind, player.BindingCode);
        (player.BindingCode, player.IsMoving) = (RandomNumberGenerator.GetString(Letters, 12), false);
        player.BindingTime = call.Seconds;
        call.Visit.KeepNote(Kind, player.BindingCode, player.Uid.ToString(CultureInfo.InvariantCulture));

        call.Reply["UID"] = player.Uid;
        call.Reply["code"] = player.BindingCode;
        call.Reply["timestamp"] = player.BindingTime;
        call.Reply["expiryTime"] = player.BindingTime + Lifetime;
    }

    private static void Use(Call call)
    {
        string code = call.Request.Text("code", 100).Trim().ToUpperInvariant();
        string? uid = call.Visit.FindNote(Kind, code);
        Account? owner = uid == null ? null : call.Visit.Find(int.Parse(uid, CultureInfo.InvariantCulture));
        if (owner == null || call.Seconds > owner.BindingTime + Lifetime)
        {
            throw new RefusedException(Texts.BadCode);
        }
        bool isSure = call.Request.Int("process") != 0;
        if (isSure)
        {
            // The old device knows the old checksum only: from now on it is a stranger. The code stays good until the new one
            // has come in, or a lost reply would lose the account to both.
            owner.Checksum = NewPlayer.NewChecksum();
            owner.IsMoving = true;
        }
        call.Reply["backendInheritance"] = isSure ? WholeAccount(call, owner) : new JsonObject
        {
            ["processed"] = 0,
            ["inheritanceUID"] = owner.Uid,
        };
    }

    private static JsonObject WholeAccount(Call call, Account owner) => new()
    {
        ["processed"] = 1,
        ["inheritanceUID"] = owner.Uid,
        ["newUID"] = owner.Uid,
        ["creationTime"] = owner.Created,
        ["checksum"] = owner.Checksum,
        ["player"] = Login.Profile(call, owner),
        ["questClear"] = Login.Numbers(owner.QuestClear),
        ["charGain"] = Login.Numbers(owner.Gained),
        ["charLock"] = Login.Numbers(owner.Locked),
    };
}

internal sealed partial class Account
{
    public string BindingCode { get; set; } = "";

    public long BindingTime { get; set; }

    /// <summary>Taken over by a device that hasn't come in yet.</summary>
    public bool IsMoving { get; set; }
}
