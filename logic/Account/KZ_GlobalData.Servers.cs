namespace Lanterns.Logic;

/// <content>The player's language, and where its servers are.</content>
public sealed partial class KZ_GlobalData
{
    private const string LanguageKey = "Localization";

    /// <summary>Where the game's requests go.</summary>
    public string serverPath = "";
    public string eventDataPath = "";
    public string patchPath = "";

    /// <summary>When not empty, they take the places of the three above.</summary>
    public string debugServerPath = "";
    public string debugEventDataPath = "";
    public string debugPatchPath = "";
    public string debugNotice = "";

    public bool isDebugSkill;
    public bool isDebugDamageNotFinalize;
    public bool isDebugNoHitSound;
    public bool isDebugShowLoadFileLog;
    public bool isDebugSkipLoadFileError;
    public bool isShowBattleDebugPanel;
    public bool isDebugEditorDownloadAssetBundle;
    public bool isDebugIPhoneAssetBundle;

    /// <summary>It isn't the usual game, and says so on the screen.</summary>
    public bool isDebug =>
        isDebugSkill || isDebugDamageNotFinalize || debugServerPath.Length > 0 || debugNotice.Length > 0;

    /// <summary>Whoever plays is looking for faults, and gets tools for it.</summary>
    public bool IsForTester => isDebug || isShowBattleDebugPanel;

    /// <summary>The keys of the base file, the save file and the requests, each with its vector.</summary>
    public string debug1 => Settings.Current.BaseKey;

    public string debug2 => Settings.Current.BaseVector;

    public string debug3 => Settings.Current.SaveKey;

    public string debug4 => Settings.Current.SaveVector;

    public string e1 => Settings.Current.ApiKey;

    public string e2 => Settings.Current.ApiVector;

    /// <summary>Follows the language that the player reads, not the one that the build was made for.</summary>
    public void InitServerPath()
    {
        Settings settings = Settings.Current;
        KZ_ProjectSetting project = KZ_ProjectSetting.Instance;
        string host = project.localization != KZ_Localization.Japanese ? settings.MainHost
            : project.server == KZ_ServerType.TestServer ? settings.JapaneseTestHost
            : settings.JapaneseHost;
        serverPath = host + "/kzserver";
        eventDataPath = host + "/kzevent";
        patchPath = settings.ResourceHost + (isDebugIPhoneAssetBundle ? "/KZ/ResourcesIOS/4.0" : "/KZ/Resources/4.0");
    }

    public void CheckUsingDebugServerPath()
    {
        Override(ref serverPath, debugServerPath, nameof(debugServerPath));
        Override(ref eventDataPath, debugEventDataPath, nameof(debugEventDataPath));
        Override(ref patchPath, debugPatchPath, nameof(debugPatchPath));
    }

    private static void Override(ref string path, string other, string name)
    {
        if (other.Length > 0)
        {
            path = other;
            KZ_Log.Warning($"DEBUG: {name}: {other}");
        }
    }

    /// <summary>The player's choice goes before the build's language, except in Japanese builds, which offer none.</summary>
    private static void ChooseLanguage()
    {
        KZ_ProjectSetting project = KZ_ProjectSetting.Instance;
        Preferences preferences = Game.Current.Preferences;
        if (project.localization == KZ_Localization.Japanese)
        {
            return;
        }
        if (!preferences.Has(LanguageKey))
        {
            preferences.Set(LanguageKey, (int)project.localization);
        }
        project.localization = (KZ_Localization)preferences.Get(LanguageKey);
    }
}
