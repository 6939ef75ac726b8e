namespace Lanterns.App;

/// <summary>
/// Asks the server and sees it through: the overlay, the wait, another try under the same number when no answer comes, the
/// server's refusal, the store when this version is too old. In a screen's task:
/// <code>
/// var sale = new Ask&lt;KZ_ClientSellItem&gt;(request => request.Execute(id, count));
/// yield return sale.Run();
/// if (sale.Reply is { } reply) { ... }
/// </code>
/// </summary>
/// <param name="send">starts the request; called again for each try</param>
public sealed class Ask<T>(Action<T> send)
    where T : KZ_Client, new()
{
    private const int NewerVersion = 15;

    private Hold? overlay;

    /// <summary>The game asks by itself, not for something that the player did: it takes no new number.</summary>
    public bool IsStep { get; init; }

    /// <summary>
    /// Names what must happen only once, "present 7", however often the player gives up waiting and asks again: until the server has
    /// answered, it keeps its number.
    /// </summary>
    public string? Once { get; init; }

    /// <summary>The player can't leave it; only try again.</summary>
    public bool IsMust { get; init; }

    /// <summary>This many answers that make no sense end it without a word; 0: it never gives up.</summary>
    public int MostUnreadable { get; init; }

    /// <summary>Works without the overlay. A failure is then no answer, without a word to the player.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>The game wonders by itself while the player goes on: the overlay is shown only if it fails.</summary>
    public bool StartsQuietly { get; init; }

    /// <summary>Where the overlay is shown, if not at its usual depth.</summary>
    public Vector3? At { get; init; }

    /// <summary>The player has left it after a failure.</summary>
    public Action? Cancelled { get; init; }

    /// <summary>What happens when the server says no. Left out, its words are shown.</summary>
    public Action<T>? Refused { get; init; }

    /// <summary>The answer, once the server has done what was asked; null until then, and when it hasn't.</summary>
    public T? Reply { get; private set; }

    /// <summary>The server has said yes or no. False once the player has left it after a failure.</summary>
    public bool IsAnswered { get; private set; }

    /// <summary>Whoever asks may go before the answer comes. The overlay goes too, or it would stay forever.</summary>
    public IEnumerator Run()
    {
        try
        {
            yield return SeeThrough();
        }
        finally
        {
            overlay?.Dispose();
        }
    }

    private IEnumerator SeeThrough()
    {
        int number = TakeNumber();
        if (!StartsQuietly)
        {
            ShowOverlay();
        }
        int unreadable = 0;
        while (true)
        {
            var request = new T();
            int last = KZ_Client.curSeqNo;
            KZ_Client.curSeqNo = number;
            send(request);
            KZ_Client.curSeqNo = last;
            yield return null;
            bool isAnswered = false;
            while (!request.IsTimeout() && !(isAnswered = request.CheckReply()))
            {
                yield return null;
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
            yield return new Func<bool>(() => again != null);
            if (again == false)
            {
                Cancelled?.Invoke();
                yield break;
            }
        }
    }

    private int TakeNumber()
    {
        Dictionary<string, int> open = Game.Own<Unanswered>().Numbers;
        if (Once != null && open.TryGetValue(Once, out int known))
        {
            return known;
        }
        if (!IsStep)
        {
            KZ_Client.NewSeqNo();
        }
        if (Once != null)
        {
            open[Once] = KZ_Client.curSeqNo;
        }
        return KZ_Client.curSeqNo;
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
        Game.Own<Unanswered>().Numbers.Remove(Once ?? "");
        if (request.result)
        {
            Reply = request;
        }
        else if (request.versionFail && request is not IWithNotice { showNotice: true })
        {
            KZ_MessageDialogClass.Show(request.promptMsg + ST.sys(NewerVersion), null, () => OpenStore(request), true);
        }
        else if (Refused != null)
        {
            Refused(request);
        }
        else if (!IsQuiet)
        {
            KZ_MessageDialogClass.ShowServerError(request.promptMsg, request.backTitle);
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
