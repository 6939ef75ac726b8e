namespace Lanterns.App;

/// <summary>Marks a debug build or another server, so that nobody takes it for the real game.</summary>
public sealed class DebugNotice : Component
{
    private const string Usual = "DEBUG MODE";

    [Child] private readonly Text words = null!;

    /// <summary>Also marks the test server, even outside debug mode.</summary>
    public bool TellsServer { get; set; }

    /// <summary>Call it when the player has typed a code, which may have changed it.</summary>
    public void Refresh()
    {
        if (KZ_GlobalData.instance is { } data)
        {
            bool isTest = TellsServer && KZ_ProjectSetting.Instance.server == KZ_ServerType.TestServer;
            string notice = !isTest && !data.isDebug ? "" : data.debugNotice.Length > 0 ? data.debugNotice : Usual;
            words.Words = notice + (isTest ? "\nTEST SERVER" : "");
        }
    }

    protected override void OnStart() => Refresh();
}
