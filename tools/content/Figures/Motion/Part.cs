namespace Lanterns.Content.Figures;

/// <summary>
/// A piece of a figure that moves as a whole. It is drawn at its place in the resting figure, which stands at 0,0. It turns
/// around its pivot and moves along with its parent. A part without paint is only a joint.
/// </summary>
public sealed record Part(string Name, string? Parent, Vector2 Pivot, Action<Mood>? Paint)
{
    /// <summary>Faces look different in each mood.</summary>
    public bool HasMoods { get; init; }
}
