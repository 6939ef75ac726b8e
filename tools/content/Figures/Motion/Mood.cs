namespace Lanterns.Content.Figures;

/// <summary>What a face shows. Own is the person's usual expression.</summary>
public enum Mood
{
    Own,
    Blink,
    Fierce,
    Joy,
    Hurt,
    Gone,

    /// <summary>Only in full pictures: the mouth while speaking.</summary>
    Speaking,
}
