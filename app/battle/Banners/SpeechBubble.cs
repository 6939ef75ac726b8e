namespace Lanterns.App;

/// <summary>Shows what an enemy says, over its head.</summary>
public sealed class SpeechBubble : BattlePart
{
    private const float Half = 330;

    [Child("Normal")] private readonly Node normal = null!;
    [Child("Shout")] private readonly Node shout = null!;
    [Child("Text")] private readonly Text text = null!;

    /// <param name="head">where the speaker's head is on the field</param>
    /// <param name="page">null when all is said</param>
    public void Say(Vector3 head, bool isShout, string? page)
    {
        Node.Active = page != null;
        (normal.Active, shout.Active) = (!isShout, isShout);
        text.Words = page ?? "";
        Vector2 place = Battle.View.ToUnits(head);
        float edge = (Screen.UnitsWide / 2) - Half;
        Node.Position = new(Math.Clamp(place.X, -edge, edge), place.Y, Node.Z);
    }
}
