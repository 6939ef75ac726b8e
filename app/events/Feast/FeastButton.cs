namespace Lanterns.App;

/// <summary>A button of a feast, whose label is part of its picture. A quest that hasn't started yet shows its date.</summary>
public sealed class FeastButton : Component
{
    private const float Larger = 1.1f;

    [Child("ButtonGraphic/Icon")] private readonly EventPicture icon = null!;
    [Child("ButtonGraphic/Lock")] private readonly Node tag = null!;
    [Child("ButtonGraphic/Lock/Day")] private readonly Text day = null!;

    [Child] public readonly UIFadeInOut Slide = null!;

    /// <param name="quest">null for a page</param>
    public void Show(string picture, KZ_PointEventButton? quest, bool isNewest)
    {
        icon.Show(picture);
        icon.Node.Scale = new(quest != null && isNewest ? Larger : 1);
        DateTime start = ServerTime.Read(quest?.startTime);
        tag.Active = ServerTime.Now < start;
        day.Words = start.Day();
    }
}
