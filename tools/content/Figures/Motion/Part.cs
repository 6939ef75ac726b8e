namespace Lanterns.Content.Figures;

/// <summary>
/// A piece of a figure that moves as a whole. It is drawn where it lies at rest, in the figure's own frame: 0,0 on the ground.
/// It turns around its pivot and goes along with its parent. A part without paint is only a joint.
/// </summary>
public sealed record Part(string Name, string? Parent, Vector2 Pivot, Action<Mood>? Paint)
{
    /// <summary>Faces look different in each mood.</summary>
    public bool HasMoods { get; init; }
}
