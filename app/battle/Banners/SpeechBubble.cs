namespace Lanterns.App;

/// <summary>Shows what an enemy says, over its head and in the sky: nobody's eyes are covered.</summary>
public sealed class SpeechBubble : BattlePart
{
    /// <summary>How far the tail's tip is from the middle, to the right; and what is free round the words.</summary>
    private const float Tail = 310, Rim = 46, TailHigh = 34;

    /// <summary>What hangs from the window's upper edge. In a short window the bubble may lie over the target's bar.</summary>
    private const float Bars = 228, TopBar = 122, Short = 1700;

    [Child("Bubble/Normal")] private readonly Sprite normal = null!;
    [Child("Bubble/Shout")] private readonly Sprite shout = null!;
    [Child("Bubble/Text")] private readonly Text text = null!;

    /// <param name="head">where the speaker's head is on the field</param>
    /// <param name="page">null when all is said</param>
    public void Say(Vector3 head, bool isShout, string? page)
    {
        Node.Active = page != null;
        (normal.Node.Active, shout.Node.Active) = (!isShout, isShout);
        text.Words = page ?? "";
        float high = text.Extent.Y + Rim, windowHigh = Game.Screen.UnitsHigh;
        normal.Size = normal.Size with { Y = high };
        Vector2 place = Battle.View.ToUnits(head);
        float edge = ((Screen.UnitsWide - normal.Size.X) / 2) - 10, top = (windowHigh / 2) - (windowHigh < Short ? TopBar : Bars);
        Node.Position = new(
            Math.Clamp(place.X - Tail, -edge, edge), Math.Min(place.Y + TailHigh + (high / 2), top - (high / 2)), Node.Z);
    }

    private void Next() => Battle.SkipMessage();
}
