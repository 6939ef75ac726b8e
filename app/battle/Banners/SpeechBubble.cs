namespace Lanterns.App;

/// <summary>Shows what an enemy says, over its head and in the sky: nobody's eyes are covered.</summary>
public sealed class SpeechBubble : BattlePart
{
    /// <summary>How far the tail's tip is from the right end; what is free round the words; and how narrow it gets.</summary>
    private const float Tail = 60, Rim = 46, TailHigh = 34, Narrowest = 400;

    /// <summary>What hangs from the window's upper edge. In a short window the bubble may lie over the target's bar.</summary>
    private const float Bars = 228, TopBar = 122, Short = 1700;

    [Child("Bubble/Normal")] private readonly Sprite normal = null!;
    [Child("Bubble/Shout")] private readonly Sprite shout = null!;
    [Child("Bubble/Text")] private readonly Text text = null!;

    /// <summary>It is seen, and lies where the target's bar is.</summary>
    public bool IsOverBars => Node.Active && Game.Screen.UnitsHigh < Short;

    /// <param name="head">where the speaker's head is on the field</param>
    /// <param name="page">null when all is said</param>
    public void Say(Vector3 head, bool isShout, string? page)
    {
        Node.Active = page != null;
        (normal.Node.Active, shout.Node.Active) = (!isShout, isShout);
        text.Words = page ?? "";
        float high = text.Extent.Y + Rim, wide = Math.Max(Narrowest, text.Extent.X + (2 * Rim)), windowHigh = Game.Screen.UnitsHigh;
        normal.Size = new(wide, high);
        Vector2 place = Battle.View.ToUnits(head);
        float edge = ((Screen.UnitsWide - wide) / 2) - 10, top = (windowHigh / 2) - (windowHigh < Short ? TopBar : Bars);
        Node.Position = new(
            Math.Clamp(place.X + Tail - (wide / 2), -edge, edge), Math.Min(place.Y + TailHigh + (high / 2), top - (high / 2)), Node.Z);
    }

    private void Next() => Battle.SkipMessage();
}
