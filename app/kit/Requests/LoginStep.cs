namespace Lanterns.App;

/// <summary>One of the requests that follow a login.</summary>
internal abstract class LoginStep
{
    public LoginTurn Turn { get; protected init; }

    /// <summary>Whether this login needs it, judged by the login's reply. Checked only when its turn comes.</summary>
    public Func<KZ_ClientEnterGame, bool> IsDue { get; init; } = static _ => true;

    /// <summary>The game can go on without it: it runs without the overlay, and a refusal doesn't end the login.</summary>
    public bool IsOptional { get; init; }

    /// <summary>Runs after its success.</summary>
    public Action? Done { get; init; }

    /// <summary>The login may go on. Stays false when the player is sent back to the title.</summary>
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
