namespace Lanterns.App;

/// <summary>A present flies up to her in a bow; then hearts burst, and its points rise.</summary>
public sealed class GiftFlight : Component
{
    [Child] private readonly ClipPlayer clips = null!;
    [Child("Gift/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Points")] private readonly Text points = null!;

    public void Play(int item, int worth)
    {
        // What still flies there begins again.
        Node.Active = false;
        Node.Active = true;
        icon.SetTicketIcon(item);
        points.Words = $"+{worth}";
        clips.Play(Game.RandomForShow.Whole(0, 10) > 4 ? "HeartItem" : "HeartItem2");
    }
}
