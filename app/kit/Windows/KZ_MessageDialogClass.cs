namespace Lanterns.App;

/// <summary>The dialog in which the game says something or asks for a decision.</summary>
public sealed class KZ_MessageDialogClass : Window<KZ_MessageDialogClass>, IWindow
{
    public const string TitleScene = "KZ_TitleScene";

    /// <summary>The space above and below the text, and the least height of the box.</summary>
    private const float Around = 330, Lowest = 480;

    /// <summary>The widths of the two buttons, and where their outer ends are.</summary>
    private const float Wide = 436, Narrow = 316, Side = 388;

    /// <summary>The warning's ribbon on the upper edge: how deep it hangs, and the space it takes from the text.</summary>
    private const float RibbonSunk = 4, RibbonRoom = 44;

    private const float WordsSeconds = 0.1f;

    [Child("Text")] private readonly Text TextMeshMsg = null!;
    [Child("Panel")] private readonly Sprite panel = null!;
    [Child("BuyButton")] private readonly Node ButtonBuy = null!;
    [Child("OKButton")] private readonly Node ButtonOK = null!;
    [Child("CancelButton")] private readonly Node ButtonCancel = null!;
    [Child("CloseButton")] private readonly Node ButtonClose = null!;
    [Child("CloseOKButton")] private readonly Node ButtonCloseOK = null!;
    [Child("Loss")] private readonly Node loss = null!;
    [Child] private readonly UIFadeInOut DlgFadeInOut = null!;

    private string MSG = "";
    private float textHeight;
    private Action? CallBack;
    private Action? CloseCallBack;
    private Hold? input;

    public static string Layout => "MessageDialog";

    protected override bool KeepsBackKey => true;

    /// <param name="okCallback">with it there are two buttons, without it only one</param>
    /// <param name="closeOK">the only button says "OK" instead of "Close"</param>
    public static void Show(string? msg, Action? okCallback = null, Action? closeCallback = null, bool closeOK = false) =>
        CreateUI()?.Set(msg, okCallback, closeCallback, closeOK);

    /// <summary>
    /// Asks before something is lost for good. Players who tap without reading keep it. For characters there is
    /// <see cref="KZ_CharSellDialogClass"/>.
    /// </summary>
    public static void AskLoss(string msg, Action okCallback, Action? closeCallback = null)
    {
        Show(msg, okCallback, closeCallback);
        instance?.Warn(true);
    }

    /// <summary>Shows why the server has refused a request.</summary>
    /// <param name="backTitle">the game has to start again afterwards</param>
    public static void ShowServerError(string promptMsg, bool backTitle)
    {
        Chime.Play("Error");
        Show(promptMsg, null, backTitle ? BackTitleFunc : null, true);
    }

    public static void BackTitleFunc() => Game.Current.World.LoadScene(TitleScene);

    public void Set(string? msg, Action? callback, Action? closeCallback, bool closeOK)
    {
        input?.Dispose();
        Node.Active = true;
        input = Game.Input.Unlock(this);
        Game.Finger.Forget();
        DlgFadeInOut.ScaleEffect(0.2f, 1.15f, 5, true);
        (CallBack, CloseCallBack) = (callback, closeCallback);

        ButtonBuy.Active = false;
        ButtonOK.Active = ButtonCancel.Active = callback != null;
        ButtonClose.Active = callback == null && !closeOK;
        ButtonCloseOK.Active = callback == null && closeOK;

        Warn(false);

        MSG = StringCommand.Unescape(msg ?? "");
        FitTo(MSG);
        StopTask(nameof(SetMsgText));
        StartTask(SetMsgText());
    }

    /// <summary>Offers to buy stones instead of "OK".</summary>
    public void ShowBuyButton()
    {
        if (ButtonOK.Active)
        {
            (ButtonOK.Active, ButtonBuy.Active) = (false, true);
        }
    }

    public void SetPos(Vector3 pos) => Node.Position = pos;

    public bool IsEnable() => Node.Active;

    public void OKButtonClick() => Close(CallBack);

    public void CloseButtonClick() => Close(CloseCallBack);

    /// <summary>Gives the input back before the action runs, since the action may want to switch it off again.</summary>
    private void Close(Action? action)
    {
        ShrinkOut();
        Node.Active = false;
        input?.Dispose();
        input = null;
        action?.Invoke();
    }

    /// <summary>Makes "Cancel" the wide button, so that it is hit more easily.</summary>
    private void Warn(bool isLoss)
    {
        loss.Active = isLoss;
        float more = isLoss ? MathF.Max(0, textHeight + Around + RibbonRoom - panel.Size.Y) : 0;
        panel.Size = panel.Size with { Y = panel.Size.Y + more };
        panel.Node.Y = more / 2;
        loss.Y = panel.Node.Y + panel.Size.Y / 2 - RibbonSunk;
        Dress(ButtonCancel, isLoss ? "button-teal" : "button-brown", isLoss ? Wide : Narrow, -1);
        Dress(ButtonOK, isLoss ? "button-red" : "button-teal", isLoss ? Narrow : Wide, 1);
    }

    private void Dress(Node node, string paper, float width, int side)
    {
        Button button = node.Get<Button>()!;
        Sprite face = button.Graphic!.Get<Sprite>()!;
        (button.Size, face.Size) = (button.Size with { X = width }, face.Size with { X = width });
        face.Picture = Game.Layouts.PictureOf(paper);
        node.X = side * (Side - width / 2);
    }

    /// <summary>The box is as high as its text needs.</summary>
    private void FitTo(string text)
    {
        TextMeshMsg.Words = text;
        textHeight = TextMeshMsg.Extent.Y;
        float high = MathF.Max(Lowest, textHeight + Around);
        TextMeshMsg.Words = "";
        panel.Size = panel.Size with { Y = high };
        foreach (Node button in new[] { ButtonBuy, ButtonOK, ButtonCancel, ButtonClose, ButtonCloseOK })
        {
            button.Y = 122 - high / 2;
        }
    }

    /// <summary>Shows the text once the box has popped up.</summary>
    private IEnumerator SetMsgText()
    {
        while (!DlgFadeInOut.IsScaleEnd())
        {
            yield return null;
        }
        TextMeshMsg.Words = MSG;
        TextMeshMsg.Color = TextMeshMsg.Color with { A = 0 };
        Game.Tweens.Fade(TextMeshMsg, 1, WordsSeconds);
    }
}
