using System.Globalization;
using System.Security.Cryptography;

namespace Lanterns.Server;

/// <summary>
/// Moves an account to another device, like <see cref="Binding"/>, but with a number from the server and a password
/// from the player.
/// </summary>
internal sealed class Inheritance : Feature
{
    private const string Kind = "inheritance";

    /// <summary>After this many wrong passwords the number becomes invalid.</summary>
    private const int MostTries = 5;

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("create_inheritance_code", Create);
        verbs.ActAsGuest("use_inheritance_code", Use);
    }

    public static void Clear(Call call)
    {
        Account player = call.Player;
        if (player.Inheritance is { } code && player.IsMoving)
        {
            call.Transaction.DropNote(Kind, Name(code.Code));
            player.Inheritance = null;
        }
    }

    private static void Create(Call call)
    {
        Account player = call.Player;
        if (player.Inheritance is { } old)
        {
            call.Transaction.DropNote(Kind, Name(old.Code));
        }
        int code;
        do
        {
            code = RandomNumberGenerator.GetInt32(10_000_000, 100_000_000);
        }
        while (call.Transaction.FindNote(Kind, Name(code)) != null);
        player.Inheritance = new(code, call.Request.Int("password"), call.Seconds, 0);
        call.Transaction.KeepNote(Kind, Name(code), Name(player.Uid));

        call.Reply["UID"] = player.Uid;
        call.Reply["code"] = code;
        call.Reply["timestamp"] = call.Seconds;
    }

    /// <summary>Clients expect the account in the reply itself, not in a member of it.</summary>
    private static void Use(Call call)
    {
        string? uid = call.Transaction.FindNote(Kind, Name(call.Request.Int("code")));
        Account? owner = uid == null ? null : call.Transaction.Find(int.Parse(uid, CultureInfo.InvariantCulture));
        if (owner?.Inheritance is not { } code || Binding.HasEnded(call, code.Time))
        {
            throw new RefusedException(Texts.BadCode);
        }
        if (code.Password != call.Request.Int("password"))
        {
            CountTry(call, owner, code);
            return;
        }
        foreach ((string name, var value) in Binding.HandOver(call, owner))
        {
            call.Reply[name] = value?.DeepClone();
        }
    }

    /// <summary>Refuses without an exception, which would undo the counting, and allow guessing forever.</summary>
    private static void CountTry(Call call, Account owner, InheritanceCode code)
    {
        owner.Inheritance = code.Tries + 1 < MostTries ? code with { Tries = code.Tries + 1 } : null;
        if (owner.Inheritance == null)
        {
            call.Transaction.DropNote(Kind, Name(code.Code));
        }
        call.Reply["result"] = 0;
        call.Reply["promptMsg"] = call.Say(Texts.BadCode);
    }

    private static string Name(int number) => number.ToString(CultureInfo.InvariantCulture);
}

internal sealed record InheritanceCode(int Code, int Password, long Time, int Tries);

internal sealed partial class Account
{
    public InheritanceCode? Inheritance { get; set; }
}
