namespace Lanterns.Logic;

/// <summary>A kind of presents that the player can collect together.</summary>
public enum PresentKind
{
    All,
    Item,
    Character,

    /// <summary>Neither items nor characters.</summary>
    Other,
}
