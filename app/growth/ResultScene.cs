namespace Lanterns.App;

/// <summary>
/// The base of the scenes that show the result of growing. They cover everything, and block the player's touches until
/// <see cref="LetTouch"/>. At the end there is a button that leads back, or a choice.
/// </summary>
public abstract class ResultScene<TSelf> : Window<TSelf>
    where TSelf : ResultScene<TSelf>, IWindow
{
    [Child] protected readonly KZ_SoundPlayer sound = null!;
    [Child("CloseButton", Optional = true)] private readonly Node? CloseButton = null;

    private Action? ReturnCallBack;
    private Hold? input;

    protected override bool KeepsBackKey => true;

    /// <summary>None: the scene has sounds of its own.</summary>
    protected override string OpeningSound => "";

    /// <summary>Closes the scene. The screen that opened it is back before the scene is gone.</summary>
    public void CloseButtonClick()
    {
        Action? callback = ReturnCallBack;
        ReturnCallBack = null;
        Game.Stage.FadeOutScreen();
        ShowBars();
        callback?.Invoke();
        Node.Destroy();
    }

    protected void Begin(IEnumerator scene, Action callBack)
    {
        ReturnCallBack = callBack;
        Game.Stage.FadeOutScreen();
        Node.Active = true;
        CloseButton?.Active = false;
        KZ_TopBarClass.instance?.Hide();
        KZ_MainButtonBarClass.instance?.Hide();
        input?.Dispose();
        input = Game.Input.Lock(this);
        StartTask(scene);
    }

    /// <summary>Lets the player touch the scene from now on.</summary>
    protected void LetTouch()
    {
        input?.Dispose();
        input = null;
    }

    protected void End()
    {
        LetTouch();
        CloseButton?.Active = true;
        CloseButton?.Get<UIFadeInOut>()!.ScaleEffect(0.1f, 1.1f, 5);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        ShowBars();
    }

    private static void ShowBars()
    {
        KZ_TopBarClass.instance?.Show();
        KZ_MainButtonBarClass.instance?.ShowfromHide();
    }
}
