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

/// <summary>The player's airship: who crews it, how good it is and where it flies.</summary>
public sealed class KZ_AirShipData
{
    private readonly List<int> hitPoints = [];

    public int QuestID;
    public bool QuestComplete;

    /// <summary>When that was, by the server's clock. It tells two flights of the same voyage apart.</summary>
    public long CastOff { get; private set; }

    /// <summary>By device; 99 is the ship itself.</summary>
    public Dictionary<int, int> shipDeviceExp { get; } = [];

    public Dictionary<int, int> shipSkillExp { get; } = [];

    /// <summary>The crew of each device, by their UIDs.</summary>
    public Dictionary<int, List<int>> party { get; } = [];

    /// <summary>Each quest stands for itself.</summary>
    public Dictionary<int, int> questClearData { get; } = [];

    /// <summary>What the server drew for each station of the flight.</summary>
    public Dictionary<int, int> RandomID { get; } = [];

    /// <summary>What each station gives.</summary>
    public Dictionary<int, KZ_Gift> QuestReward { get; } = [];

    /// <summary>What the ship has left from one battle of a flight to the next. Each value that is set is kept.</summary>
    public int AirshipHP
    {
        get => hitPoints.Count > 0 ? hitPoints[^1] : 0;
        set => hitPoints.Add(value);
    }

    /// <summary>She has cast off and not come home: the game may have ended on the way.</summary>
    public bool IsUnderWay => QuestID != 0 && !QuestComplete;

    /// <summary>The voyage is over.</summary>
    /// <param name="isFlown">to its end; it opens the next</param>
    public void ComeHome(int quest, bool isFlown)
    {
        QuestComplete = true;
        if (isFlown)
        {
            questClearData[quest] = quest;
        }
    }

    public void AirshipHPClear() => hitPoints.Clear();

    /// <summary>Crews and skills that the reply leaves out stay; devices don't.</summary>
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
        // No object: none is under way. She may have come home on another device.
        foreach (Json quest in json.AllOf("quest"))
        {
            ReadFlight(quest);
        }
    }

    /// <summary>Takes the flight that is on, from an object, or the quests that are cleared, from an array.</summary>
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
