namespace Lanterns.App;

/// <summary>
/// For testers: shows a download's log, and lets them skip it. With other accounts, one tap in the upper left corner and five in
/// the right one show the log.
/// </summary>
public sealed class DownloadLog : Component
{
    private const int MostLines = 15, Taps = 6;

    [Child("Lines")] private readonly Text lines = null!;

    private int taps;
    private KZ_LogLevel usual;

    /// <summary>The component that downloads the files.</summary>
    public JX_DownLoadPatchClass? Engine { get; set; }

    private static bool IsForTester => KZ_GlobalData.Instance.IsForTester;

    /// <summary>Asks testers whether to skip the download. If they do, another scene opens, and this never ends.</summary>
    public IEnumerator AskToSkip()
    {
        if (IsForTester)
        {
            bool goesOn = false;
            KZ_MessageDialogClass.Show("Skip Update?", () => Game.World.LoadScene(DownloadPanel.NextScene), () => goesOn = true);
            yield return new Func<bool>(() => goesOn);
        }
    }

    public void DebugButton01() => Tap(isNext: taps == 0);

    public void DebugButton02() => Tap(isNext: taps > 0);

    protected override void OnStart()
    {
        usual = KZ_Log.logLevel;
        if (IsForTester)
        {
            Show();
        }
    }

    protected override void OnFrame()
    {
        if (lines.Node.Active)
        {
            IEnumerable<string> files = Engine?.OnTheWay.Select(static file => "download: " + file.Name) ?? [];
            lines.Words = string.Join('\n', Game.Log.Lines.TakeLast(MostLines).Concat(files));
        }
    }

    protected override void OnDestroyed()
    {
        if (lines.Node.Active)
        {
            KZ_Log.logLevel = usual;
        }
    }

    private void Tap(bool isNext)
    {
        if (taps < Taps)
        {
            taps = isNext ? taps + 1 : 0;
            if (taps == Taps)
            {
                Show();
            }
        }
    }

    private void Show()
    {
        lines.Node.Active = true;
        KZ_Log.logLevel = KZ_LogLevel.DEBUG;
    }
}
