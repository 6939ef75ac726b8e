using System.Globalization;
using System.Security.Cryptography;

namespace Lanterns.Server;

/// <summary>Moves an account as <see cref="Binding"/> does, by a number from the server and a password from the old device.</summary>
internal sealed class Inheritance : Feature
{
    private const string Kind = "inheritance";

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("create_inheritance_code", Create);
        verbs.ActAsGuest("use_inheritance_code", Use);
    }

    public static void Clear(Call call)
    {
        Account player = call.Player;
        if (player.Inheritance is { } code && (player.IsMoving || Binding.HasEnded(call, code.Time)))
        {
            call.Visit.DropNote(Kind, Name(code.Code));
            player.Inheritance = null;
        }
    }

    private static void Create(Call call)
    {
        Account player = call.Player;
        if (player.Inheritance is { } old)
        {
            call.Visit.DropNote(Kind, Name(old.Code));
        }
        int code;
        do
        {
            code = RandomNumberGenerator.GetInt32(10_000_000, 100_000_000);
        }
        while (call.Visit.FindNote(Kind, Name(code)) != null);
        player.Inheritance = new(code, call.Request.Int("password"), call.Seconds);
        call.Visit.KeepNote(Kind, Name(code), Name(player.Uid));

        call.Reply["UID"] = player.Uid;
        call.Reply["code"] = code;
        call.Reply["timestamp"] = call.Seconds;
    }

    /// <summary>Here the account stands in the reply itself.</summary>
    private static void Use(Call call)
    {
        string? uid = call.Visit.FindNote(Kind, Name(call.Request.Int("code")));
        Account? owner = uid == null ? null : call.Visit.Find(int.Parse(uid, CultureInfo.InvariantCulture));
        if (owner?.Inheritance is not { } code || code.Password != call.Request.Int("password") || Binding.HasEnded(call, code.Time))
        {
            throw new RefusedException(Texts.BadCode);
        }
        foreach ((string name, var value) in Binding.HandOver(call, owner))
        {
            call.Reply[name] = value?.DeepClone();
        }
    }

    private static string Name(int number) => number.ToString(CultureInfo.InvariantCulture);
}

internal sealed record InheritanceCode(int Code, int Password, long Time);

internal sealed partial class Account
{
    public InheritanceCode? Inheritance { get; set; }
}
