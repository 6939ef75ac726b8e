namespace Lanterns.Logic;

/// <summary>The running event in which players hunt bosses together.</summary>
public sealed class KZ_RaidEventTableClass : EventTable<KZ_RaidEventTableClass>
{
    private const int UsualCutIn = 6;

    private static readonly JsonFields<KZ_RaidEventTableClass> Fields = new(Shared)
    {
        Translated.Member<KZ_RaidEventTableClass>("name", static (table, value) => table.EventName = value.Word),
        { "banner", static (table, value) => table.EventBanner = KZ_BannerDefine.Parse(value) },
        { "cutInID", static (table, value) => table.EventCutInID = value.Int },
        { "exTicketID", static (table, value) => table.exTicketID = value.Int },
    };

    public string EventName = "";

    /// <summary>The character who announces a boss.</summary>
    public int EventCutInID = UsualCutIn;
    public KZ_BannerDefine EventBanner = new();

    /// <summary>The event's own ticket for lantern draws.</summary>
    public int exTicketID;

    public override string NAME => "KZ_RaidEvent";

    protected override int Announced => KZ_GlobalData.instance?.raidEventID ?? 0;

    protected override EventTimes Told => KZ_GlobalData.instance?.raidEventTimes ?? new();

    protected override JsonFields<KZ_RaidEventTableClass> EventFields => Fields;

    protected override void Clear()
    {
        base.Clear();
        (EventName, EventBanner, EventCutInID, exTicketID) = ("", new(), UsualCutIn, 0);
    }
}
