namespace Lanterns.App;

/// <summary>Says that this isn't the usual game: nobody should take one on other servers for the real one.</summary>
public sealed class DebugNotice : Component
{
    private const string Usual = "DEBUG MODE";

    [Child] private readonly Text words = null!;

    /// <summary>It also tells of the test server, which needs nothing else to be told.</summary>
    public bool TellsServer { get; set; }

    /// <summary>A code that the player types can change it at any moment.</summary>
    protected override void OnFrame()
    {
        if (KZ_GlobalData.instance is { } data)
        {
            bool isTest = TellsServer && KZ_ProjectSetting.Instance.server == KZ_ServerType.TestServer;
            string notice = !isTest && !data.isDebug ? "" : data.debugNotice.Length > 0 ? data.debugNotice : Usual;
            words.Write($"{notice}{(isTest ? "\nTEST SERVER" : "")}");
        }
    }
}
