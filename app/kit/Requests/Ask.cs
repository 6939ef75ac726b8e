namespace Lanterns.App;

/// <summary>
/// Sends a request and takes care of all that can happen: it shows the overlay and waits, offers another try under the same number
/// when no answer comes, shows a refusal, and opens the store when this version is too old. Nothing is done twice: if the player gives
/// up and asks for the same again, the request keeps its number until the server has answered. In a screen's task:
/// <code>
/// var sale = new Ask&lt;KZ_ClientSellItem&gt;(request => request.Execute(id, count));
/// yield return sale.Run();
/// if (sale.Reply is { } reply) { ... }
/// </code>
/// </summary>
/// <param name="send">starts the request; runs again for each try</param>
public sealed class Ask<T>(Action<T> send)
    where T : KZ_Client, new()
{
    private const int NewerVersion = 15;

    private readonly Unanswered unanswered = Game.Own<Unanswered>();

    private Hold? overlay;
    private T? sent;

    /// <summary>The game sends it by itself, not for something that the player did, so it takes no new number.</summary>
    public bool IsStep { get; init; }

    /// <summary>
    /// Looked at right before it is sent, when the game knows what became of all that was asked for earlier: if true, it isn't sent.
    /// </summary>
    public Func<bool>? Unless { get; init; }

    /// <summary>Runs before each try.</summary>
    public Func<IEnumerator>? Before { get; init; }

    /// <summary>If the game is killed before the answer comes, the next one still knows the number.</summary>
    public bool OutlivesGame { get; init; }

    /// <summary>The player can't give up, only try again.</summary>
    public bool IsMust { get; init; }

    /// <summary>Gives up silently after this many unreadable answers; 0: never.</summary>
    public int MostUnreadable { get; init; }

    /// <summary>Never shows the overlay. A failure ends it silently.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Lets the player go on meanwhile. The overlay appears only after a failure.</summary>
    public bool StartsQuietly { get; init; }

    /// <summary>The overlay's place, if not the usual one.</summary>
    public Vector3? At { get; init; }

    /// <summary>Runs when the player gives up after a failure.</summary>
    public Action? Cancelled { get; init; }

    /// <summary>Runs when the server refuses. If left out, its message is shown.</summary>
    public Action<T>? Refused { get; init; }

    /// <summary>The answer if the server has done what was asked, else null.</summary>
    public T? Reply { get; private set; }

    /// <summary>The server has answered, yes or no. Stays false when the player gives up.</summary>
    public bool IsAnswered { get; private set; }

    /// <summary>The task may be ended before the answer comes. Then the overlay has to go, too.</summary>
    public IEnumerator Run()
    {
        try
        {
            yield return SendUntilAnswered();
        }
        finally
        {
            overlay?.Dispose();
            if (sent != null && !IsAnswered && !IsStep)
            {
                unanswered.Add(sent);
            }
        }
    }

    private IEnumerator SendUntilAnswered()
    {
        if (!StartsQuietly)
        {
            ShowOverlay();
        }
        int unreadable = 0;
        while (true)
        {
            if (Before != null)
            {
                yield return Before();
            }
            T request = Prepare();
            if (!IsStep && unanswered.HasOthers(request))
            {
                yield return unanswered.FindOut(request);
                request = Prepare(); // With what the player has now.
            }
            bool isAnswered = false;
            if (IsStep || !unanswered.HasOthers(request))
            {
                if (Unless?.Invoke() == true)
                {
                    yield break;
                }
                Send(request);
                yield return null;
                while (!request.IsTimeout() && !(isAnswered = request.CheckReply()))
                {
                    yield return null;
                }
            }
            if (isAnswered && request.isUndone)
            {
                unanswered.Remove(request);
                sent = null;
                continue;
            }
            if (isAnswered && !request.ParseError())
            {
                Answered(request);
                yield break;
            }
            if (IsQuiet || (isAnswered && ++unreadable == MostUnreadable))
            {
                yield break;
            }

            bool? again = null;
            ShowOverlay();
            if (IsMust)
            {
                KZ_ConnectingMsgClass.ReConnecting(() => again = true);
            }
            else
            {
                KZ_ConnectingMsgClass.ReConnecting(() => again = true, () => again = false);
            }
            KZ_ConnectingMsgClass? question = KZ_ConnectingMsgClass.instance;
            yield return new Func<bool>(() => again != null || KZ_ConnectingMsgClass.instance != question);
            if (again == null)
            {
                // The dialog disappeared with its scene, but the caller still waits. So the game tries again by itself.
                overlay?.Dispose();
                overlay = null;
            }
            else if (again == false)
            {
                Cancelled?.Invoke();
                yield break;
            }
        }
    }

    private T Prepare()
    {
        var request = new T();
        request.Prepare(() => send(request));
        return request;
    }

    private void Send(T request)
    {
        int number = sent?.seqNo ?? unanswered.NumberOf(request);
        if (number == 0)
        {
            if (!IsStep)
            {
                KZ_Client.NewSeqNo();
            }
            number = KZ_Client.curSeqNo;
        }
        request.Send(number);
        sent = request;
        if (OutlivesGame)
        {
            unanswered.Keep(request);
        }
    }

    private void ShowOverlay()
    {
        if (!IsQuiet)
        {
            overlay ??= KZ_ConnectingMsgClass.Show(Game.Current.Tasks.Current!, At);
        }
    }

    private void Answered(T request)
    {
        overlay?.Dispose();
        IsAnswered = true;
        unanswered.Remove(request);
        if (request.result)
        {
            Reply = request;
        }
        else if (request.versionFail && request is not IWithNotice { showNotice: true })
        {
            KZ_MessageDialogClass.Show(request.promptMsg + ST.sys(NewerVersion), null, () => OpenStore(request), true);
        }
        else if (request is { backTitle: true } and not IWithNotice && !IsQuiet)
        {
            // Nothing else can be done before the next login, whatever the screen makes of refusals.
            KZ_MessageDialogClass.ShowServerError(request.promptMsg, backTitle: true);
        }
        else if (Refused != null)
        {
            Refused(request);
        }
        else if (!IsQuiet)
        {
            KZ_MessageDialogClass.ShowServerError(request.promptMsg, backTitle: false);
        }
    }

    private static void OpenStore(T request)
    {
        int store = KZ_ProjectSetting.Instance.buildLocalization switch
        {
            KZ_Localization.English => 562,
            KZ_Localization.Japanese => 563,
            _ => 561,
        };
        Game.Current.OpenPage(request.androidURL.Length > 0 ? request.androidURL : ST.sys(store));
        KZ_MessageDialogClass.BackTitleFunc();
    }
}
