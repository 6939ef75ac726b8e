namespace Lanterns.Logic;

public enum KZ_AIRSHIP_DEVICE
{
    AIRSHIP = 0,
    CONSOLE = 1,
    ENGINE = 2,
    FORT = 3,
    OBSERVATORY = 4,
    DECK_A = 5,
    WAREHOUSE = 6,
    DECK_B = 7,
    LOUNGE = 8,
}

/// <summary>The player's ship: its crew, its levels, and its current voyage.</summary>
public sealed class KZ_AirShipData
{
    private readonly List<int> hitPoints = [];

    public int QuestID;
    public bool QuestComplete;

    /// <summary>When the voyage began, by the server's clock. It distinguishes two attempts at the same voyage.</summary>
    public long CastOff { get; private set; }

    /// <summary>The experience of each device; 99 is the ship itself.</summary>
    public Dictionary<int, int> shipDeviceExp { get; } = [];

    public Dictionary<int, int> shipSkillExp { get; } = [];

    /// <summary>The crew of each device, as UIDs.</summary>
    public Dictionary<int, List<int>> party { get; } = [];

    /// <summary>The completed voyages; key and value are both the id.</summary>
    public Dictionary<int, int> questClearData { get; } = [];

    /// <summary>What the server has drawn for each station.</summary>
    public Dictionary<int, int> RandomID { get; } = [];

    /// <summary>The reward at each station.</summary>
    public Dictionary<int, KZ_Gift> QuestReward { get; } = [];

    /// <summary>The ship's life after the last fight of a voyage. Each value that is set is kept.</summary>
    public int AirshipHP
    {
        get => hitPoints.Count > 0 ? hitPoints[^1] : 0;
        set => hitPoints.Add(value);
    }

    /// <summary>A voyage has begun and not ended. The game may have been closed in between.</summary>
    public bool IsUnderWay => QuestID != 0 && !QuestComplete;

    /// <summary>Ends the voyage.</summary>
    /// <param name="isFlown">it was completed, which unlocks the next one</param>
    public void ComeHome(int quest, bool isFlown)
    {
        QuestComplete = true;
        if (isFlown)
        {
            questClearData[quest] = quest;
        }
    }

    public void AirshipHPClear() => hitPoints.Clear();

    /// <summary>Crews and skills that the reply leaves out stay as they are; devices are replaced.</summary>
    public void ParseJsonReply(Json json)
    {
        foreach ((int device, Json crew) in json.AllOf("party").SelectMany(static crews => crews.ByNumber)
            .Where(static one => one.Number >= 1))
        {
            party[device] = [.. crew.Ints().Where(static uid => uid >= 1)];
        }
        foreach (Json devices in json.AllOf("device"))
        {
            shipDeviceExp.Clear();
            ReadExperience(devices, shipDeviceExp, "device");
        }
        foreach (Json skills in json.AllOf("skill"))
        {
            ReadExperience(skills, shipSkillExp, "skill");
        }
        // If this isn't an object, there is no voyage: it may have ended on another device.
        foreach (Json quest in json.AllOf("quest"))
        {
            ReadFlight(quest);
        }
    }

    /// <summary>An object contains the current voyage, an array the completed ones.</summary>
    public void ParseQuestJsonReply(Json json)
    {
        if (json.IsArray)
        {
            questClearData.Clear();
            foreach (int id in json.Numbers)
            {
                questClearData[id] = id;
            }
        }
        else if (json.IsObject)
        {
            ReadFlight(json);
        }
    }

    private static void ReadExperience(Json list, Dictionary<int, int> experience, string what)
    {
        if (list.IsArray && list.Count > 0)
        {
            KZ_Log.Error($"Airship {what} list not a object list! {list.Count}");
        }
        foreach ((int id, Json value) in list.ByNumber)
        {
            if (value.AllOf("exp").LastOrDefault() is { Exists: true } exp)
            {
                experience[id] = exp.Int;
            }
        }
    }

    private void ReadFlight(Json json)
    {
        QuestID = json.AllOf("id").LastOrDefault().Int;
        QuestComplete = json.AllOf("complete").LastOrDefault().Number > 0;
        CastOff = json["castOff"].Long;
        QuestReward.Clear();
        RandomID.Clear();
        foreach ((int station, Json value) in json.AllOf("randomID").SelectMany(static draws => draws.ByNumber))
        {
            RandomID[station] = value.Int;
        }
        foreach ((int station, Json value) in json.AllOf("reward").SelectMany(static rewards => rewards.ByNumber))
        {
            QuestReward[station] = new KZ_Gift().ParseJSONObject(value);
        }
    }
}
