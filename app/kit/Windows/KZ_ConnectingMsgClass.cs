namespace Lanterns.App;

/// <summary>
/// Covers the screen during a request, and offers another try when the server doesn't answer. It turns the buttons off at once,
/// but shows its sign only if the wait is long enough to be noticed:
/// <code>using (KZ_ConnectingMsgClass.Show(this)) { yield return ... }</code>
/// </summary>
public sealed class KZ_ConnectingMsgClass : Window<KZ_ConnectingMsgClass>, IWindow
{
    private const int FailureText = 10;

    /// <summary>Seconds until the sign appears, at first and after another try.</summary>
    private const float Patience = 0.5f, AfterChoice = 0.1f;

    [Child("MainLayer")] private readonly UIFadeInOut sign = null!;
    [Child("FailLayer")] private readonly Node FailLayer = null!;
    [Child("FailLayer2")] private readonly Node FailLayer2 = null!;
    [Child("FailLayer/Text")] private readonly Text failText = null!;
    [Child("FailLayer2/Text")] private readonly Text failText2 = null!;

    private readonly HeldValue<bool> isWaiting = new(false);
    private string code = "";

    /// <summary>The actions of all requests that have failed since the player last chose.</summary>
    private Action? retryCallback;
    private Action? cancelCallback;
    private bool isAsking, isMust;
    private double signTime;

    private Hold? input;

    public static string Layout => "MessageConnect";

    private Node Connecting => sign.Node;

    /// <summary>Shows it until the last holder lets go.</summary>
    /// <param name="pos">a place in front of layers that are nearer than usual</param>
    public static Hold Show(object owner, Vector3? pos = null)
    {
        if (CreateUI() is not { } overlay)
        {
            return new(owner);
        }
        overlay.Node.Position = pos ?? overlay.Node.Position;
        // If another request has failed, its question stays.
        if (!overlay.isAsking)
        {
            overlay.ShowConnecting(Patience);
        }
        return overlay.isWaiting.Set(owner, true);
    }

    /// <summary>Moves the sign to the upper edge, where it doesn't cover the loading picture.</summary>
    public static void AnchorTop()
    {
        if (instance != null)
        {
            instance.Connecting.Position = new(0, ScreenCmd.HightUI() * 0.5f - 120, 0);
        }
    }

    /// <summary>Offers another try or to give up. The caller keeps its hold until the player has chosen.</summary>
    public static void ReConnecting(Action? retryCallback, Action? cancelCallback) => Fail(retryCallback, cancelCallback, true);

    /// <summary>Only offers another try, for requests that mustn't be given up.</summary>
    public static void ReConnecting(Action? retryCallback) => Fail(retryCallback, null, false);

    /// <summary>It covers the screen, even if nothing is visible yet.</summary>
    public static bool IsConnection() => instance is { isWaiting.Value: true };

    /// <summary>Its sign is visible.</summary>
    public static bool IsTold() => instance is { Connecting.IsActiveInTree: true };

    /// <summary>Adds a line to the text of the next failure.</summary>
    public static void SetMessage(string msg)
    {
        if (instance != null)
        {
            instance.code = msg;
        }
    }

    public void TryAgainButtonClick() => Choose(retryCallback);

    /// <summary>Stays open, as other requests may still be waiting.</summary>
    public void CancelButtonClick() => Choose(cancelCallback);

    protected override void OnFrame()
    {
        if (!isAsking && !Connecting.Active && Game.Clock.RealTime >= signTime)
        {
            Connecting.Active = true;
            sign.ScaleEffect(0.7f, 1.05f, 5);
        }
    }

    /// <summary>Hides it only at the end of a frame, so that it doesn't blink between two requests.</summary>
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
        Game.Stage.ShrinkOut(isMust ? FailLayer2 : FailLayer);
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
