namespace Lanterns.Logic;

/// <summary>The running event in which battles earn points.</summary>
public sealed class KZ_PointEventTableClass : EventTable<KZ_PointEventTableClass>
{
    private const int LastRank = 10000;

    private static readonly JsonFields<KZ_PointEventTableClass> Fields = new(Shared)
    {
        { "rank", static (table, value) => table.EventRank = value.Word },
        { "help", static (table, value) => table.EventHelp = value.Word },
        { "charList", static (table, value) => table.EventChar = value.Word },
        { "reward", static (table, value) => table.EventReward = value.Word },
        { "ResultNPC", static (table, value) => table.EventResultNPC = value.Word },
        { "RankDisplayLimit", static (table, value) => table.RankDisplayLimit = value.Int },
    };

    /// <summary>Names of pictures: the buttons of the event's screen, and who tells the points after a battle.</summary>
    public string EventRank = "";
    public string EventHelp = "";
    public string EventReward = "";
    public string EventChar = "";
    public string EventResultNPC = "";

    /// <summary>The menu of the board offers no rank beyond this.</summary>
    public int RankDisplayLimit = LastRank;

    public List<KZ_PointEventGiftRank> GiftRankList { get; } = [];

    public List<KZ_PointEventButton> ButtonList { get; } = [];

    public override string NAME => "KZ_PointEvent";

    protected override int Announced => KZ_GlobalData.instance?.pointEventID ?? 0;

    protected override EventTimes Told => KZ_GlobalData.instance?.pointEventTimes ?? new();

    protected override JsonFields<KZ_PointEventTableClass> EventFields => Fields;

    protected override void Clear()
    {
        base.Clear();
        EventRank = EventHelp = EventReward = EventChar = EventResultNPC = "";
        RankDisplayLimit = LastRank;
        GiftRankList.Clear();
        ButtonList.Clear();
    }

    protected override void Parse(Json document)
    {
        base.Parse(document);
        foreach (KZ_PointEventButton button in ButtonList)
        {
            if (KZ_GlobalData.instance?.pointEventQuest.GetValueOrDefault(button.QuestId) is { } times)
            {
                (button.startTime, button.endTime) = (times.Start, times.End);
            }
        }
    }

    protected override void ReadPart(string name, Json value)
    {
        switch (name)
        {
            case "rankgift":
                Fill(GiftRankList, value, KZ_PointEventGiftRank.Parse);
                break;
            case "button":
                Fill(ButtonList, value, KZ_PointEventButton.Parse);
                break;
            default:
                base.ReadPart(name, value);
                break;
        }
    }
}
