namespace Lanterns.App;

/// <summary>Covers the screen while the server is asked, and offers another try when it doesn't answer.</summary>
public sealed class KZ_ConnectingMsgClass : Window<KZ_ConnectingMsgClass>, IWindow
{
    private const int FailureText = 10;

    [Child("MainLayer")] private readonly Node Connecting = null!;
    [Child("FailLayer")] private readonly Node FailLayer = null!;
    [Child("FailLayer2")] private readonly Node FailLayer2 = null!;
    [Child("FailLayer/Text")] private readonly Text failText = null!;
    [Child("FailLayer2/Text")] private readonly Text failText2 = null!;

    private string code = "";

    /// <summary>Of everybody who has failed since the player last chose.</summary>
    private Action? retryCallback;
    private Action? cancelCallback;
    private bool isMust;

    private InputLock? input;

    public static string Layout => "MessageConnect";

    public static void Show() => CreateUI()?.ShowConnecting();

    /// <summary>Shows it before layers that lie further in front than usual.</summary>
    public static void Show(Vector3 pos)
    {
        Show();
        if (instance != null)
        {
            instance.Node.Position = pos;
        }
    }

    /// <summary>Moves the sign to the upper edge, where it doesn't cover a loading picture.</summary>
    public static void AnchorTop()
    {
        if (instance != null)
        {
            instance.Connecting.Position = new(0, ScreenCmd.HightUI() * 0.5f - 250, 0);
        }
    }

    public static void hide() => HideImmediately();

    public static void HideImmediately()
    {
        if (instance != null)
        {
            instance.Node.Active = false;
            instance.Lock(false);
        }
    }

    /// <summary>Offers another try, or to leave it.</summary>
    public static void ReConnecting(Action? retryCallback, Action? cancelCallback) => Fail(retryCallback, cancelCallback, true);

    /// <summary>Offers another try only: for what must not be given up.</summary>
    public static void ReConnecting(Action? retryCallback) => Fail(retryCallback, null, false);

    /// <summary>It is shown, whatever it says.</summary>
    public static bool IsConnection() => instance is { Node.Active: true };

    /// <summary>Adds a line to the next failure's text.</summary>
    public static void SetMessage(string msg)
    {
        if (instance != null)
        {
            instance.code = msg;
        }
    }

    public void TryAgainButtonClick()
    {
        ShowConnecting();
        Choose(retryCallback);
    }

    public void CancelButtonClick()
    {
        HideImmediately();
        Choose(cancelCallback);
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
        Node layer = overlay.isMust ? overlay.FailLayer2 : overlay.FailLayer;
        (overlay.FailLayer.Active, overlay.FailLayer2.Active, overlay.Connecting.Active) = (!overlay.isMust, overlay.isMust, false);
        layer.Get<UIFadeInOut>()?.ScaleEffect(0.1f, false);
        string text = ST.sys(FailureText) + (overlay.code.Length > 0 ? "\n" + overlay.code : "");
        overlay.failText.Words = overlay.failText2.Words = StringCommand.Unescape(text);
        overlay.code = "";
        overlay.Lock(false);
    }

    private void Choose(Action? answer)
    {
        (retryCallback, cancelCallback, isMust) = (null, null, false);
        answer?.Invoke();
    }

    private void ShowConnecting()
    {
        (Node.Active, Connecting.Active, FailLayer.Active, FailLayer2.Active) = (true, true, false, false);
        Lock(true);
    }

    private void Lock(bool isLocked)
    {
        input?.Dispose();
        input = isLocked ? Game.Input.Lock(this) : null;
    }
}
