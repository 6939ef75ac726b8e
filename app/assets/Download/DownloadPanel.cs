namespace Lanterns.App;

/// <summary>Shows the progress of a download, and its errors.</summary>
public sealed class DownloadPanel : Component
{
    private const int FailedText = 10;

    /// <summary>The bar's greatest speed, in lengths a second.</summary>
    private const float BarSpeed = 1.5f;

    private static readonly string[] Points = ["", " ‧", " ‧‧", " ‧‧‧"];

    [Child("DownLoad")] private readonly Node progress = null!;
    [Child("DownLoad/Bar")] private readonly Gauge bar = null!;
    [Child("DownLoad/Count")] private readonly Text percentage = null!;
    [Child("DownLoad/Files")] private readonly Text files = null!;
    [Child("DownLoad/Text")] private readonly Text status = null!;
    [Child("FailLayer")] private readonly Node failLayer = null!;
    [Child("FailLayer/Text")] private readonly Text failText = null!;
    [Child("FailLayer/Reason")] private readonly Text reason = null!;
    [Child("DebugText")] private readonly DownloadLog log = null!;

    private Arrival? failure;
    private string message = "";
    private float seconds;

    /// <summary>The scene that follows the download.</summary>
    public static string NextScene => KZ_GlobalData.Instance.nextScene switch
    {
        KZ_NextScene.NEW_GAME => Scenes.NewGame,
        KZ_NextScene.BATTLE => Scenes.Battle,
        _ => Scenes.Home,
    };

    /// <summary>What is being done now. An empty text hides the panel.</summary>
    public string Message
    {
        get => message;
        set
        {
            status.Words = message = value;
            progress.Active = value.Length > 0;
        }
    }

    /// <summary>Shows this download until everything is there.</summary>
    /// <param name="download">the task that the engine has returned</param>
    public IEnumerator Follow(JX_DownLoadPatchClass engine, GameTask download)
    {
        double start = Game.Clock.RealTime;
        (engine.Failed, log.Engine) = (Ask, engine);
        yield return new Func<bool>(() => engine.isBuildList);
        while (!download.IsDone || bar.Value < Share(engine))
        {
            bar.Value = MathF.Min(Share(engine), bar.Value + BarSpeed * Delta);
            percentage.Words = $"{bar.Value * 100:0.0}%";
            files.Words = $"{(int)(bar.Value * engine.downLoadTotal + 0.01f)} / {engine.downLoadTotal}";
            yield return null;
        }
        KZ_Log.Log($"# Download Patch Time {Game.Clock.RealTime - start:0.0}");
    }

    /// <summary>Call it before the download. It never ends if a tester skips that.</summary>
    public IEnumerator AskToSkip() => log.AskToSkip();

    public void RetryButton()
    {
        failLayer.Active = false;
        failure?.Retry();
    }

    public void CancelButton() => KZ_MessageDialogClass.BackTitleFunc();

    protected override void OnCreated()
    {
        bar.Value = 0;
        failLayer.Active = progress.Active = false;
    }

    /// <summary>Adds a point each second, to show that something is happening.</summary>
    protected override void OnFrame()
    {
        seconds = (seconds + Delta) % Points.Length;
        status.Words = message + Points[(int)seconds];
    }

    private static float Share(JX_DownLoadPatchClass engine) =>
        engine.downLoadTotal == 0 ? 1 : (float)engine.downLoadCount / engine.downLoadTotal;

    private void Ask(Arrival failure)
    {
        this.failure = failure;
        failLayer.Active = true;
        failLayer.Get<UIFadeInOut>()?.ScaleEffect(0.2f, 1.15f, 5);
        failText.Words = JX_DownLoadPatchClass.TextOf(failure, FailedText);
        reason.Words = $"{Path.ChangeExtension(failure.File.Name, null)} {JX_DownLoadPatchClass.CodeOf(failure)}";
    }
}
