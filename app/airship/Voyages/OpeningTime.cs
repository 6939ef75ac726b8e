namespace Lanterns.App;

/// <summary>How long a voyage is still available. Empty if there is no limit.</summary>
public sealed class OpeningTime : Component
{
    public const string Over = "Time Out";

    [Child("TimeEnd")] private readonly Countdown TimeEnd = null!;
    [Child("Over")] private readonly Text over = null!;

    public void Show(KZ_AirShipQuestDefine quest)
    {
        Node.Active = quest.timeList.Count > 0;
        TimeEnd.Ended = () => over.Node.Active = true;
        int left = Node.Active ? quest.GetEndTime() : 0;
        (over.Node.Active, over.Words) = (left < 1, Over);
        TimeEnd.For(left);
    }
}
