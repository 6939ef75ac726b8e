namespace Lanterns.Content.Figures;

/// <summary>What a face shows at one moment of a clip. Own is the face someone usually makes.</summary>
public enum Mood
{
    Own,
    Blink,
    Fierce,
    Joy,
    Hurt,
    Gone,

    /// <summary>In pictures only: the mouth between two sounds.</summary>
    Speaking,
}
