namespace Lanterns.Logic;

/// <summary>When something is on, by the server's clock, as "d-M-yyyy H:m:s". Empty where nobody has said.</summary>
public sealed record EventTimes(string Start = "", string End = "");

/// <content>Files of events are baked once, and can't hold the dates of years to come: the login tells these.</content>
public sealed partial class KZ_GlobalData
{
    public EventTimes pointEventTimes = new(), raidEventTimes = new();

    /// <summary>Of the quests of the running feast, by their ids.</summary>
    public Dictionary<int, EventTimes> pointEventQuest { get; } = [];

    public void ReadPointEventQuests(Json quests)
    {
        pointEventQuest.Clear();
        foreach (Json quest in quests.Objects)
        {
            pointEventQuest[quest["questId"].Int] = new(quest["startTime"].Word, quest["endTime"].Word);
        }
    }
}
