namespace Lanterns.App;

/// <summary>Shows what an enemy says, above all heads, so that no face is covered.</summary>
public sealed class SpeechBubble : BattlePart
{
    /// <summary>
    /// The distance of the tail's tip from the right end, the margin round the text, the tail's height, and the least width.
    /// </summary>
    private const float Tail = 60, Rim = 46, TailHigh = 34, Narrowest = 400;

    /// <summary>
    /// The height of the bars at the window's upper edge. In a window lower than Short, the bubble may cover the target's bar.
    /// </summary>
    private const float Bars = 228, TopBar = 122, Short = 1700;

    private const float HeadWide = 60;

    [Child("Bubble/Normal")] private readonly Sprite normal = null!;
    [Child("Bubble/Shout")] private readonly Sprite shout = null!;
    [Child("Bubble/Text")] private readonly Text text = null!;

    /// <summary>It is visible, and covers the target's bar.</summary>
    public bool IsOverBars => Node.Active && Game.Screen.UnitsHigh < Short;

    /// <param name="head">the position of the speaker's head on the field</param>
    /// <param name="page">null closes the bubble</param>
    public void Say(Vector3 head, bool isShout, string? page)
    {
        Node.Active = page != null;
        (normal.Node.Active, shout.Node.Active) = (!isShout, isShout);
        text.Words = page ?? "";
        Vector2 words = text.Extent, size = isShout
            ? new(Math.Max(Narrowest, words.X * 1.46f), 76 + (words.Y * 1.5f))
            : new(Math.Max(Narrowest, words.X + (2 * Rim)), words.Y + Rim);
        (normal.Size, shout.Size) = (size, size);
        // From the middle of the bubble to the tip of its tail: to the right and down.
        Vector2 tip = isShout ? new(0.31f * size.X, 0.6f * size.Y) : new((size.X / 2) - Tail, (size.Y / 2) + TailHigh);
        Vector2 place = Battle.View.ToUnits(head);
        float windowHigh = Game.Screen.UnitsHigh, edge = ((Screen.UnitsWide - size.X) / 2) - 10;
        float top = (windowHigh / 2) - (windowHigh < Short ? TopBar : Bars);
        float middle = Math.Clamp(place.X - tip.X, -edge, edge);
        // Small enemies speak from below the party's heads. Their bubble moves up, above all of them.
        float above = Math.Max(place.Y + tip.Y, HighestHead(middle, size.X / 2) + (size.Y / 2));
        Node.Position = new(middle, Math.Min(above, top - (size.Y / 2)), Node.Z);
    }

    /// <summary>The highest head of the party in the columns that the bubble would cover.</summary>
    private float HighestHead(float middle, float half) => Battle.Living(KZ_Side.PLAYER_SIDE)
        .Select(one => Battle.View.ToUnits(KZ_BattleMainClass.HeightOf(one, 1)))
        .Where(head => Math.Abs(head.X - middle) < half + HeadWide)
        .Select(static head => head.Y)
        .DefaultIfEmpty(0)
        .Max();

    private void Next() => Battle.SkipMessage();
}
