namespace Lanterns.App;

/// <summary>
/// A scene over everything that celebrates what has come of somebody's growing. The player can't touch anything until it allows it;
/// in the end there is one button, which leads back, or a choice.
/// </summary>
public abstract class ResultScene<TSelf> : Window<TSelf>
    where TSelf : ResultScene<TSelf>, IWindow
{
    [Child] protected readonly KZ_SoundPlayer sound = null!;
    [Child("CloseButton", Optional = true)] private readonly Node? CloseButton = null;

    private Action? ReturnCallBack;
    private Hold? input;

    protected override bool KeepsBackKey => true;

    /// <summary>It begins in silence.</summary>
    protected override string OpeningSound => "";

    /// <summary>The player has seen it. Whoever has opened it goes on before it is gone.</summary>
    public void CloseButtonClick()
    {
        Action? callback = ReturnCallBack;
        ReturnCallBack = null;
        Game.Stage.LetGo();
        ShowBars();
        callback?.Invoke();
        Node.Destroy();
    }

    protected void Begin(IEnumerator scene, Action callBack)
    {
        ReturnCallBack = callBack;
        Game.Stage.LetGo();
        Node.Active = true;
        CloseButton?.Active = false;
        KZ_TopBarClass.instance?.Hide();
        KZ_MainButtonBarClass.instance?.Hide();
        input?.Dispose();
        input = Game.Input.Lock(this);
        StartTask(scene);
    }

    /// <summary>From now on the player can touch something.</summary>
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
