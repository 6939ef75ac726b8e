namespace Lanterns.Logic;

/// <summary>
/// What a build is given from outside: keys, which the server shares, and the addresses of its servers. They come from the
/// shipped file "settings.json"; whoever starts the game may replace them before the first scene.
/// </summary>
public sealed record Settings
{
    /// <summary>Values of <see cref="Phone"/>.</summary>
    public const int Android = 1, Apple = 2;

    private const int AppleDevice = 8, AndroidDevice = 11;

    public string ApiKey { get; init; } = "";

    public string ApiVector { get; init; } = "";

    public string SaveKey { get; init; } = "";

    public string SaveVector { get; init; } = "";

    public string BaseKey { get; init; } = "";

    public string BaseVector { get; init; } = "";

    /// <summary>For the content of the quest that is being fought.</summary>
    public string QuestKey { get; init; } = "";

    public string QuestVector { get; init; } = "";

    public string SnapshotKey { get; init; } = "";

    public string SnapshotVector { get; init; } = "";

    /// <summary>An address without a slash at its end, as the others are.</summary>
    public string MainHost { get; init; } = "";

    public string JapaneseHost { get; init; } = "";

    public string JapaneseTestHost { get; init; } = "";

    /// <summary>Where patches come from.</summary>
    public string ResourceHost { get; init; } = "";

    /// <summary>What the server is told that the game runs on. 0 and 7 are developers' machines.</summary>
    public int Platform { get; init; } = 7;

    /// <summary>As news, banners and receipts count them; 0 on everything that isn't a phone.</summary>
    public int Phone => Platform switch { AndroidDevice => Android, AppleDevice => Apple, _ => 0 };

    /// <summary>Those of the running game.</summary>
    public static Settings Current
    {
        get => Game.Own<Holder>().Settings ??= Read(Game.Current.Folders.Shipped);
        set => Game.Own<Holder>().Settings = value;
    }

    private static Settings Read(Folder shipped)
    {
        Json json = Json.Parse(shipped.Read("settings.json"));
        if (!json.IsObject)
        {
            KZ_Log.Error("There is no readable settings.json: nothing can be saved or sent.");
        }
        string Of(string name) => json[name].Word;
        return new()
        {
            ApiKey = Of("apiKey"),
            ApiVector = Of("apiVector"),
            SaveKey = Of("saveKey"),
            SaveVector = Of("saveVector"),
            BaseKey = Of("baseKey"),
            BaseVector = Of("baseVector"),
            QuestKey = Of("questKey"),
            QuestVector = Of("questVector"),
            SnapshotKey = Of("snapshotKey"),
            SnapshotVector = Of("snapshotVector"),
            MainHost = Of("mainHost"),
            JapaneseHost = Of("japaneseHost"),
            JapaneseTestHost = Of("japaneseTestHost"),
            ResourceHost = Of("resourceHost"),
            Platform = json["platform"].IsNumber ? json["platform"].Int : 7,
        };
    }

    private sealed class Holder
    {
        public Settings? Settings { get; set; }
    }
}
