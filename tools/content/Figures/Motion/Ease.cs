namespace Lanterns.Content.Figures;

/// <summary>How a movement runs from one key to the next.</summary>
public enum Ease
{
    /// <summary>Starts and ends gently.</summary>
    Soft,

    /// <summary>Starts at once and comes to rest: a blow, a jump.</summary>
    Quick,

    /// <summary>Gets faster until it stops abruptly: a fall.</summary>
    Heavy,
}
