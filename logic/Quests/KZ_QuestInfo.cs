/*
 * Turns the JSON of one quest into fields, and answers from them what the quest costs now and whom
 * it lets in. ParseJSONObject runs the table of setters, which hands nested rewards to
 * KZ_QuestReward and the entry limits to ReadCondition. The boost and the stamina cost are worked
 * out from the fields and the server's clock at each access, so they change as time passes without
 * another parse. PartyCheck takes the condition from here to judge parties.
 */
using System.Globalization;

namespace Lanterns.Logic;

/// <summary>A quest as the quest lists show it. What is fought in it comes from the server when it is entered.</summary>
public sealed class KZ_QuestInfo
{
    /// <summary>
    /// The members "once", "group", "showIcon" and "noCont" are numbers that count as set only
    /// above zero, so -1 means false, while "singleEnter" is read as a flag.
    /// </summary>
    private static readonly JsonFields<KZ_QuestInfo> Fields = new()
    {
        { "id", static (quest, value) => quest.ID = value.Int },
        { "chapter", static (quest, value) => quest.chapter = value.Int },
        { "zone", static (quest, value) => quest.zone = value.Int },
        { "stage", static (quest, value) => quest.stage = value.Int },
        { "name", static (quest, value) => quest.name = value.Text },
        { "maxSection", static (quest, value) => quest.maxSection = value.Int },
        { "stamina", static (quest, value) => quest.stamina = value.Int },
        { "depend", static (quest, value) => quest.depend = value.Int },
        { "reward", static (quest, value) => quest.reward = KZ_QuestReward.ParseJSONObject(value) },
        { "firstReward", static (quest, value) => quest.firstReward = KZ_QuestReward.ParseJSONObject(value) },
        { "groupName", static (quest, value) => quest.groupName = value.Int },
        { "groupIcon", static (quest, value) => quest.groupIcon = value.Int },
        { "icon", static (quest, value) => quest.icon = value.Int },
        { "timeLeft", static (quest, value) => quest.timeLeft = value.Int },
        { "moneyUp", static (quest, value) => quest.moneyUp = value.Int },
        { "dropUp", static (quest, value) => quest.dropUp = value.Int },
        { "rexpUp", static (quest, value) => quest.rexpUp = value.Int },
        { "staminaHalf", static (quest, value) => quest.staminaHalf = value.Int },
        { "upStartTime", static (quest, value) => quest.upStartTime = ServerTime.Read(value.Text) },
        { "upEndTime", static (quest, value) => quest.upEndTime = ServerTime.Read(value.Text) },
        { "once", static (quest, value) => quest.Once = value.Number > 0 },
        { "group", static (quest, value) => quest.Group = value.Number > 0 },
        { "buyQuestID", static (quest, value) => quest.buyQuestID = value.Int },
        { "singleEnter", static (quest, value) => quest.singleEnter = value.Flag },
        { "type", static (quest, value) => quest.Type = value.Int },
        { "Hints", static (quest, value) => quest.Hints = value.Text },
        { "showIcon", static (quest, value) => quest.ShowIcon = value.Number > 0 },
        { "condition", static (quest, value) => quest.ReadCondition(value) },
        { "noCont", static (quest, value) => quest.noCont = value.Number > 0 },
        { "dropChar", static (quest, value) => quest.dropChar = value.Ints() },
        { "recommendChar", static (quest, value) => quest.recommendChar = value.Ints() },
        Translated.Member<KZ_QuestInfo>("banner", static (quest, value) => quest.banner = value.Text),
    };

    /// <summary>
    /// KZ_QuestInfoTable uses it as the key, so it must not change once the quest is in questMap.
    /// </summary>
    public int ID;
    public int chapter;
    public int zone;
    public int stage;
    public string? name;
    /// <summary>
    /// The full cost. StaminaNow halves it during a boost and rounds up: 15 gives 7 + 1 = 8, and 1
    /// stays 1, so halving never makes a quest with a positive cost free.
    /// </summary>
    public int stamina;

    /// <summary>The quest that must be cleared before this one is listed.</summary>
    public int depend;
    public int maxSection;
    public int groupName;
    public int groupIcon;
    public int icon;

    /// <summary>Seconds, counted from when the event list came.</summary>
    public int timeLeft = -1;
    public KZ_QuestReward? reward;
    public KZ_QuestReward? firstReward;
    /// <summary>
    /// Only a switch: any value above zero halves the cost while IsBoosted holds, and its size
    /// doesn't matter.
    /// </summary>
    public int staminaHalf;
    public int moneyUp;
    public int dropUp;
    public int rexpUp;

    /// <summary>The boosts above run from here to <see cref="upEndTime"/>, both included, by the server's clock.</summary>
    public DateTime upStartTime;
    /// <summary>
    /// While neither time has been set, both are DateTime's default in year 1, so IsBoosted is
    /// false at any present-day time.
    /// </summary>
    public DateTime upEndTime;
    public bool Once;
    /// <summary>
    /// Starts as true, unlike the other flags here; a "group" of zero or less turns it off.
    /// </summary>
    public bool Group = true;
    public int buyQuestID;
    public bool singleEnter;
    public int Type;
    public string? Hints;
    public bool ShowIcon;
    /// <summary>
    /// Null means that the quest asks for nothing: PartyCheck then admits all parties, and
    /// IsFriendSupportAllowed returns true.
    /// </summary>
    public KZ_QuestCondition? condition;

    /// <summary>A defeat can't be bought back.</summary>
    public bool noCont;
    /// <summary>
    /// Null and empty count the same for HasPeople, which needs an entry here or in recommendChar.
    /// </summary>
    public List<int>? dropChar;
    public List<int>? recommendChar;
    public string? banner;

    /// <summary>The boosts hold right now.</summary>
    public bool IsBoosted => ServerTime.Now is var now && upStartTime <= now && now <= upEndTime;

    /// <summary>What it costs right now.</summary>
    public int StaminaNow => staminaHalf > 0 && IsBoosted ? stamina / 2 + stamina % 2 : stamina;

    /// <summary>There is something to tell of who is good at it, or may join there.</summary>
    public bool HasPeople => dropChar is { Count: > 0 } || recommendChar is { Count: > 0 };

    /// <summary>
    /// The pattern also copes with a missing condition: null doesn't match it, so only a condition
    /// with noFrdSupport set forbids support.
    /// </summary>
    public bool IsFriendSupportAllowed() => condition is not { noFrdSupport: true };

    public void ParseJSONObject(Json json) => Fields.Read(json, this);

    private void ReadCondition(Json value)
    {
        // Anything but an object leaves the condition as it was, which is null for a new quest.
        if (value.IsObject)
        {
            // A new object keeps limits from an earlier read from mixing with these.
            condition = new();
            condition.ParseJSONObject(value);
        }
    }
}
