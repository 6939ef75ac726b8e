namespace Lanterns.Logic;

/// <summary>What a player can take out of the present box at once.</summary>
public enum PresentKind
{
    All,
    Item,
    Character,

    /// <summary>Neither items nor characters.</summary>
    Other,
}
