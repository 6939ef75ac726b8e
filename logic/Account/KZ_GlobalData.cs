namespace Lanterns.Logic;

/// <summary>
/// The state of the account between two calls to the server: every screen reads it, every reply writes it. It lies in the
/// first scene and lives as long as the game.
/// </summary>
public sealed partial class KZ_GlobalData : Lasting<KZ_GlobalData>
{
    private static readonly IReadOnlyList<string> DownloadFolders =
    [
        "Data", "Image", "CharFull", "CharBox", "CutIn", "CutInNew", "BattleChar", "GameData", "BattleEffect", "QuestIcon",
        "QuestLayer", "BGM", "ZoneMap", "BattleBG", "Event", "Other", "Voice", "Sound", "Drama",
        "TC/UI", "JP/UI", "SC/UI", "EN/UI",
    ];

    /// <summary>The save is good: it was read, taken over or newly made. Nothing is saved before that.</summary>
    public bool loaded;

    /// <summary>The account's identity was read or written.</summary>
    public bool baseLoaded;

    /// <summary>Home has to show the player's figures anew. Every reply sets it, see <see cref="KZ_Client"/>.</summary>
    public bool isDirty;

    /// <summary>The files of this device are read. Screens wait for it.</summary>
    public bool started;

    /// <summary>Before the first scene there is none: it is never made by being asked for.</summary>
    public static new KZ_GlobalData Instance => instance!;

    /// <summary>What this device is called when it talks to the server.</summary>
    public string DeviceID { get; private set; } = "";

    public KZ_PlayerData playerData { get; } = new();

    /// <summary>Makes the account that of a new player. Addresses of servers, receipts and locks stay.</summary>
    public void Reset()
    {
        playerData.Reset();
        ResetParties();
        ResetItems();
        ResetCharacters();
        ResetPeople();
        ResetQuests();
        ResetOptions();
        ResetBattle();
        ResetFeatures();
        DeviceID = ReadDeviceID();
    }

    protected override void OnFirst()
    {
        KZ_Client.ResetClientLog();
        ChooseLanguage();
        InitServerPath();
        MakeFolders();
        Reset();
        Load();
    }

    protected override void OnStart()
    {
        isDebugSkipLoadFileError = true;
        started = true;
    }

    /// <summary>What the player has set is heard at once, wherever it was set.</summary>
    protected override void OnFrame()
    {
        Game.Speaker.Volume = mainVolume;
        Game.Own<ButtonSounds>().Volume = sfxVolume;
    }

    /// <summary>The player may never come back from a pause.</summary>
    protected override void OnPaused(bool paused)
    {
        KZ_Log.Warning("OnApplicationPause");
        if (paused)
        {
            Keep();
        }
    }

    protected override void OnQuit()
    {
        KZ_Log.Warning("OnApplicationQuit");
        Keep();
    }

    /// <summary>Whoever has no account yet has nothing to keep, and that is no error.</summary>
    private void Keep()
    {
        if (loaded)
        {
            BackupSave();
            Save();
        }
    }

    private static void MakeFolders()
    {
        try
        {
            foreach (string folder in DownloadFolders)
            {
                Directory.CreateDirectory(Path.Combine(Game.Current.Folders.Saved.Root, folder));
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("Exception:" + error.Message);
        }
    }

    /// <summary>Drawn once for each device; not from the game's own chance, which two devices may share.</summary>
    private static string ReadDeviceID()
    {
        Preferences preferences = Game.Current.Preferences;
        if (!preferences.Has("deviceID"))
        {
            preferences.Set("deviceID", Guid.NewGuid().ToString("N"));
        }
        return preferences.Get("deviceID", "");
    }
}
