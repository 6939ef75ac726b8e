using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>
/// An event in which quests give points. The player plays its own quests once, and has a look at it after each new reward.
/// </summary>
internal sealed class Feasts(Player player) : QuestActivity(player)
{
    private string lastLook = "";

    public override int Order => 130;

    public override bool HasSign => Data.pointEventID > 0 && (lastLook != Progress || (IsOn && base.HasSign));

    protected override IEnumerable<KZ_QuestInfo> Wishes => Data.eventList.Where(quest =>
        Table.ButtonList.Exists(button => button.QuestId == quest.ID) && Data.IsPlayable(quest) && !Data.CheckQuestClear(quest.ID));

    private static KZ_PointEventTableClass Table => KZ_PointEventTableClass.Instance;

    private static bool IsOn => Table.IsRunning && ServerTime.Read(Table.startTime) <= ServerTime.Now && ServerTime.Now < ServerTime.Read(Table.endTime);

    private string Progress => $"{Data.pointEventID} {Data.pointEventTimes.Start} {Steps.Count()}";

    private IEnumerable<KZ_PointEventGift> Steps => Table.GiftList.Where(step => step.Condition <= Data.PointEventPoint);

    /// <summary>Some characters bring more points.</summary>
    public static float Liking(KZ_CharData one) => 1 + (IsOn ? Table.CharList.GetValueOrDefault(one.ID) : 0);

    public override bool HasSent(KZ_Gift present) => present.subject.Contains("event", StringComparison.OrdinalIgnoreCase);

    public override bool Visit()
    {
        if (lastLook == Progress)
        {
            return base.Visit();
        }
        Session.Do(Table.Fetch());
        Session.Ask<KZ_ClientGetPointEvent>(request => request.Execute(Data.pointEventID));
        lastLook = Progress;
        string name = Table.EventButton.Split('-')[0];
        Player.Meet(name);
        foreach (KZ_PointEventGift step in Steps.ToList())
        {
            Player.Meet($"{name}: {step.Condition} points");
        }
        return true;
    }
}
