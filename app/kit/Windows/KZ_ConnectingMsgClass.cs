namespace Lanterns.App;

/// <summary>
/// Covers the screen while somebody waits for the server, and offers another try when it doesn't answer. The buttons are off at
/// once; what the game waits for is said only when it takes long enough to wonder:
/// <code>using (KZ_ConnectingMsgClass.Show(this)) { yield return ... }</code>
/// </summary>
public sealed class KZ_ConnectingMsgClass : Window<KZ_ConnectingMsgClass>, IWindow
{
    private const int FailureText = 10;

    /// <summary>Seconds until it is said, at first and after another try.</summary>
    private const float Patience = 0.5f, AfterChoice = 0.1f;

    [Child("MainLayer")] private readonly UIFadeInOut sign = null!;
    [Child("FailLayer")] private readonly Node FailLayer = null!;
    [Child("FailLayer2")] private readonly Node FailLayer2 = null!;
    [Child("FailLayer/Text")] private readonly Text failText = null!;
    [Child("FailLayer2/Text")] private readonly Text failText2 = null!;

    private readonly Switch<bool> isWaiting = new(false);
    private string code = "";

    /// <summary>Of everybody who has failed since the player last chose.</summary>
    private Action? retryCallback;
    private Action? cancelCallback;
    private bool isAsking, isMust;
    private double signTime;

    private Hold? input;

    public static string Layout => "MessageConnect";

    private Node Connecting => sign.Node;

    /// <summary>Shows it until the last of those has let go who wait.</summary>
    /// <param name="pos">before layers that lie further in front than usual</param>
    public static Hold Show(object owner, Vector3? pos = null)
    {
        if (CreateUI() is not { } overlay)
        {
            return new(owner);
        }
        overlay.Node.Position = pos ?? overlay.Node.Position;
        // Whoever has failed and waits for the player's choice goes first.
        if (!overlay.isAsking)
        {
            overlay.ShowConnecting(Patience);
        }
        return overlay.isWaiting.Set(owner, true);
    }

    /// <summary>Moves the sign to the upper edge, where it doesn't cover a loading picture.</summary>
    public static void AnchorTop()
    {
        if (instance != null)
        {
            instance.Connecting.Position = new(0, ScreenCmd.HightUI() * 0.5f - 120, 0);
        }
    }

    /// <summary>Offers another try, or to leave it. Whoever failed goes on waiting for the player's choice.</summary>
    public static void ReConnecting(Action? retryCallback, Action? cancelCallback) => Fail(retryCallback, cancelCallback, true);

    /// <summary>Offers another try only: for what must not be given up.</summary>
    public static void ReConnecting(Action? retryCallback) => Fail(retryCallback, null, false);

    /// <summary>It is shown, whatever it says.</summary>
    public static bool IsConnection() => instance is { isWaiting.Value: true };

    /// <summary>The player reads what the game waits for.</summary>
    public static bool IsTold() => instance is { Connecting.IsActiveInTree: true };

    /// <summary>Adds a line to the next failure's text.</summary>
    public static void SetMessage(string msg)
    {
        if (instance != null)
        {
            instance.code = msg;
        }
    }

    public void TryAgainButtonClick() => Choose(retryCallback);

    /// <summary>Others may still wait for their answers.</summary>
    public void CancelButtonClick() => Choose(cancelCallback);

    protected override void OnFrame()
    {
        if (!isAsking && !Connecting.Active && Game.Clock.RealTime >= signTime)
        {
            Connecting.Active = true;
            sign.ScaleEffect(0.7f, 1.05f, 5);
        }
    }

    /// <summary>Here, so that nobody sees it go and come between two requests of the same frame.</summary>
    protected override void OnLateFrame()
    {
        if (!isWaiting.Value)
        {
            Game.Stage.FadeOut(Connecting);
            Forget();
            Node.Active = false;
        }
    }

    private static void Fail(Action? retry, Action? cancel, bool mayCancel)
    {
        if (CreateUI() is not { } overlay)
        {
            return;
        }
        overlay.retryCallback += retry;
        overlay.cancelCallback += cancel;
        overlay.isMust |= !mayCancel;
        overlay.isAsking = true;
        Node layer = overlay.isMust ? overlay.FailLayer2 : overlay.FailLayer;
        (overlay.FailLayer.Active, overlay.FailLayer2.Active, overlay.Connecting.Active) = (!overlay.isMust, overlay.isMust, false);
        layer.Get<UIFadeInOut>()?.ScaleEffect(0.1f, false);
        string text = ST.sys(FailureText) + (overlay.code.Length > 0 ? "\n" + overlay.code : "");
        overlay.failText.Words = overlay.failText2.Words = StringCommand.Unescape(text);
        overlay.code = "";
        overlay.Lock(false);
        Chime.Play("Error");
    }

    private void Choose(Action? answer)
    {
        Game.Stage.LetGo(isMust ? FailLayer2 : FailLayer);
        Forget();
        Node.Active = false;
        ShowConnecting(AfterChoice);
        answer?.Invoke();
    }

    private void Forget()
    {
        Lock(false);
        (retryCallback, cancelCallback, isAsking, isMust) = (null, null, false, false);
    }

    private void ShowConnecting(float patience)
    {
        if (!Node.Active)
        {
            signTime = Game.Clock.RealTime + patience;
            (Node.Active, Connecting.Active, FailLayer.Active, FailLayer2.Active) = (true, false, false, false);
        }
        Lock(true);
    }

    private void Lock(bool isLocked)
    {
        input?.Dispose();
        input = isLocked ? Game.Input.Lock(this) : null;
    }
}
