namespace Lanterns.App;

/// <summary>One thing that the game asks the server for while the player comes in.</summary>
internal abstract class LoginStep
{
    public LoginTurn Turn { get; protected init; }

    /// <summary>Whether this login needs it, by the reply that let the player in. Looked at when its turn has come.</summary>
    public Func<KZ_ClientEnterGame, bool> IsDue { get; init; } = static _ => true;

    /// <summary>The player may come in without it: it isn't waited for in plain sight, and a refusal is only told.</summary>
    public bool IsOptional { get; init; }

    /// <summary>What else follows from its success.</summary>
    public Action? Done { get; init; }

    /// <summary>The way may go on. It stays false when the player is led back to the title.</summary>
    public bool IsOver { get; protected set; }

    public abstract IEnumerator Run();
}

/// <param name="send">starts the request</param>
internal sealed class LoginStep<T>(Action<T> send) : LoginStep
    where T : KZ_Client, new()
{
    private const int Failed = 12;

    public LoginStep(LoginTurn turn, Action<T> send)
        : this(send) => Turn = turn;

    public override IEnumerator Run()
    {
        var ask = new Ask<T>(send)
        {
            IsStep = true,
            StartsQuietly = IsOptional,
            Cancelled = KZ_MessageDialogClass.BackTitleFunc,
            Refused = Refuse,
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Done?.Invoke();
            IsOver = true;
        }
    }

    private void Refuse(T request)
    {
        KZ_Log.Error($"{typeof(T).Name} was refused: {request.promptMsg}");
        IsOver = IsOptional;
        if (!IsOptional)
        {
            string text = request.promptMsg.Length > 0 ? request.promptMsg : ST.sys(Failed);
            KZ_MessageDialogClass.Show(text, null, KZ_MessageDialogClass.BackTitleFunc);
        }
        else if (request.promptMsg.Length > 0)
        {
            KZ_MessageClass.Show(request.promptMsg);
        }
    }
}
