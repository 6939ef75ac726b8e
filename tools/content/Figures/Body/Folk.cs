namespace Lanterns.Content.Figures;

/// <summary>
/// The features of one race, such as ears or wings. Characters with two races have both. Ears and what grows on the head are
/// drawn in the head frame, tails in the chest frame.
/// </summary>
public abstract class Folk(Subject subject) : Painter(subject)
{
    /// <summary>One wing, from its root at 0,0 to the right.</summary>
    public virtual Action? Wing => null;

    public virtual Action? Tail => null;

    /// <summary>Under the front hair, whose cap hides the roots.</summary>
    public virtual void Ears() { }

    public virtual void FaceMarks() { }

    public virtual void OnHead() { }

    /// <summary>Small things that float around the figure, only in pictures.</summary>
    public virtual void Wisps() { }

    protected Tones Scales => Element.Mix(Hair.Base, .25f);

    /// <summary>Draws the same on both sides of the head: mirrored and a little smaller on the far one.</summary>
    protected void OnBothSides(
        float farX, float nearX, float y, Action draw, float farTurn = 0, float nearTurn = 0, float farSize = .9f)
    {
        Ink.At(farX, y, farTurn, -farSize, farSize, draw);
        Ink.At(nearX, y, nearTurn, draw);
    }

    /// <summary>Hair parts around the root of a horn.</summary>
    protected void HairAround(float x, float y, float size, float turn) => Ink.At(x, y, turn, size, size, () =>
    {
        Ink.Flat("-27,12! -22,-12! -10,2! -1,-17! 8,2! 20,-12! 28,12! 24,24 0,30 -22,22", Hair.Base.Mix(Hair.Light, .25f));
        Ink.Cord("-22,-12 -10,2", 2.6f, Hair.Line);
        Ink.Cord("-10,2 -1,-17", 2.6f, Hair.Line);
        Ink.Cord("-1,-17 8,2", 2.6f, Hair.Line);
        Ink.Cord("8,2 20,-12", 2.6f, Hair.Line);
    });
}
