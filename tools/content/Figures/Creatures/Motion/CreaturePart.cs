namespace Lanterns.Content.Figures;

/// <param name="Part">the picture</param>
/// <param name="Role">how it moves</param>
/// <param name="Number">counts the parts of the same role, so that they don't move as one</param>
/// <param name="Side">-1 left of the body's middle, 1 right of it</param>
public sealed record CreaturePart(Part Part, Role Role, int Number, int Side);
