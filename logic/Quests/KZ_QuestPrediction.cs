namespace Lanterns.Logic;

/// <summary>What the quest holds that is fought now, as the server told it when the quest was entered.</summary>
public sealed class KZ_QuestPrediction : Lasting<KZ_QuestPrediction>
{
    /// <summary>The server's answer, kept on the device so that a battle can be taken up again.</summary>
    public const string PREDICTION_SAVE = "/KZ_TempData1.dat";

    /// <summary>A fight that comes with the game, for whoever opens the battle without having entered a quest.</summary>
    public const string FILENAME = "KZ_QuestPrediction";

    private static readonly JsonFields<KZ_QuestPrediction> Fields = new()
    {
        { "id", static (quest, value) => quest.ID = value.Int },
        { "timestamp", static (quest, value) => quest.timestamp = value.Long },
        { "bg", static (quest, value) => quest.BGID = value.Int },
        { "BGM", static (quest, value) => quest.BGM = value.Word },
        { "bossBGM", static (quest, value) => quest.bossBGM = value.Word },
        { "exBossBGM", static (quest, value) => quest.exBossBGM = value.Int },
        { "finishDrama", static (quest, value) => quest.finishDrama = value.Int },
        { "maxSection", static (quest, value) => quest.maxSection = value.Int },
        { "reward", static (quest, value) => quest.reward = KZ_QuestReward.ParseJSONObject(value) },
        { "drop", static (quest, value) => quest.drop = KZ_QuestDrop.ParseJSONObject(value) },
        {
            "section", static (quest, value) => quest.sectionList.AddRange(
                value.Objects.Select(KZ_QuestSection.ParseJSONObject))
        },
        { "noCont", static (quest, value) => quest.noCont = value.Number > 0 },
        { "noItem", static (quest, value) => quest.noItem = value.Number > 0 },
        { "battleTimeLimit", static (quest, value) => quest.battleTimeLimit = value.Int },
        { "spFull", static (quest, value) => quest.isSpFull = value.Flag },
        { "boss", static (quest, value) => quest.boss = value.Int },
        { "ownerUID", static (quest, value) => quest.ownerUID = value.Int },
        { "raidUID", static (quest, value) => quest.raidUID = value.Int },
        { "raidQuestLevel", static (quest, value) => quest.raidQuestLevel = value.Int },
        { "raidBossHP", static (quest, value) => quest.raidBossHP = value.Int },
        { "raidBossMaxHP", static (quest, value) => quest.raidBossMaxHP = value.Int },
        { "raidBattleCount", static (quest, value) => quest.raidBattleCount = value.Int },
        { "bossCharID", static (quest, value) => quest.bossCharID = value.Int },
        { "enemyGrowth", static (quest, value) => quest.enemyGrowth.ParseJSONObject(value) },
        { "bossGrowth", static (quest, value) => quest.bossGrowth.ParseJSONObject(value) },
    };

    public bool loaded;

    /// <summary>It came from the device: an interrupted battle goes on.</summary>
    public bool isSnapshot;
    public int ID;
    public int BGID;
    public string BGM = "";
    public string bossBGM = "";
    public int exBossBGM;
    public int finishDrama;
    public int maxSection;
    public KZ_QuestReward? reward;
    public KZ_QuestDrop? drop;

    /// <summary>A defeat can't be bought back.</summary>
    public bool noCont;
    public bool noItem;

    /// <summary>In seconds; 0: none.</summary>
    public int battleTimeLimit;

    /// <summary>The fight begins with all skills ready.</summary>
    public bool isSpFull;
    public int boss;
    public int ownerUID;
    public int raidUID;
    public int raidQuestLevel;
    public int raidBossHP;
    public int raidBossMaxHP;
    public int raidBattleCount;
    public int bossCharID;

    /// <summary>Ties a battle that is taken up again to this quest.</summary>
    public long timestamp;

    public List<KZ_QuestSection> sectionList { get; } = [];

    /// <summary>What the enemies of a raid gain with its level.</summary>
    public KZ_EnemyStatGrowth enemyGrowth { get; } = new();

    public KZ_EnemyStatGrowth bossGrowth { get; } = new();

    /// <summary>How many of each enemy wait in it, by their ids.</summary>
    public Dictionary<int, int> EnemyCounts => sectionList.SelectMany(static section => section.enemyList)
        .CountBy(static enemy => enemy.ID).ToDictionary();

    public bool IsValid() => ID != 0 && maxSection > 0;

    public void Reset()
    {
        loaded = isSnapshot = noCont = noItem = isSpFull = false;
        timestamp = ID = BGID = exBossBGM = finishDrama = maxSection = battleTimeLimit = 0;
        boss = ownerUID = raidUID = raidQuestLevel = raidBossHP = raidBossMaxHP = raidBattleCount = bossCharID = 0;
        BGM = bossBGM = "";
        reward = null;
        drop = null;
        sectionList.Clear();
        enemyGrowth.Reset();
        bossGrowth.Reset();
    }

    public void ParsePredictionJSONObject(Json json)
    {
        Fields.Read(json, this);
        loaded = true;
    }

    /// <summary>Reads the fight that comes with the game. Without one nothing is waited for, and the battle leads back.</summary>
    public void LoadData()
    {
        Reset();
        if (Document.Read(FILENAME, isPacked: false) is { } text)
        {
            Fields.Read(Json.Parse(text), this);
        }
        loaded = true;
    }

    /// <summary>Keeps the server's answer on the device.</summary>
    public static void SaveJSONFile(Json reply, bool isDecode) =>
        SecretFile.Write(PREDICTION_SAVE, reply.Indented(), isDecode ? null : Key);

    /// <summary>Reads what <see cref="SaveJSONFile"/> wrote.</summary>
    public void LoadJSONFile(string path)
    {
        Reset();
        Json json = SecretFile.Read(Game.Folders.Saved, path, Key);
        if (json.IsObject)
        {
            ParsePredictionJSONObject(json);
        }
        else
        {
            KZ_Log.Error("ERROR: Fail to load save file: " + path);
        }
    }

    private static (string Key, string Vector) Key => (Settings.Current.QuestKey, Settings.Current.QuestVector);
}
