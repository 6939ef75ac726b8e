namespace Lanterns.App;

/// <summary>A present that flies up to the character, followed by a burst of hearts and the points it was worth.</summary>
public sealed class GiftFlight : Component
{
    [Child] private readonly ClipPlayer clips = null!;
    [Child("Gift/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Points")] private readonly Text points = null!;

    public void Play(int item, int worth)
    {
        // Restarts a flight that is still under way.
        Node.Active = false;
        Node.Active = true;
        icon.SetTicketIcon(item);
        points.Words = $"+{worth}";
        clips.Play(Game.RandomForShow.Whole(0, 10) > 4 ? "HeartItem" : "HeartItem2");
    }
}
