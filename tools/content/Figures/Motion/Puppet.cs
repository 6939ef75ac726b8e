/*
 * Places, fades and paints the parts of a figure for a given stance. Place and Alpha climb from a
 * part through its parents, so a movement or fade of a parent carries over to everything attached
 * to it.
 */
namespace Lanterns.Content.Figures;

/// <summary>The parts of a figure in drawing order, from back to front.</summary>
public sealed class Puppet(IReadOnlyList<Part> parts)
{
    /// <summary>
    /// Names must be unique, or this throws. Each parent must be in the list as well, and the chain
    /// of parents must end.
    /// </summary>
    private readonly Dictionary<string, Part> byName = parts.ToDictionary(part => part.Name);

    public IReadOnlyList<Part> Parts { get; } = parts;

    /// <summary>Maps the place where the part was drawn to where it is now.</summary>
    public SKMatrix Place(Part part, Stance stance)
    {
        SKMatrix own = stance[part.Name].Around(part.Pivot);
        // The part's own movement applies first, then its parent's, so pivots stay in the
        // coordinates of the drawing.
        return part.Parent == null ? own : Place(byName[part.Parent], stance).PreConcat(own);
    }

    public float Alpha(Part part, Stance stance) =>
        stance[part.Name].Alpha * (part.Parent == null ? 1 : Alpha(byName[part.Parent], stance));

    public void Paint(Ink ink, Stance stance, IEnumerable<Part>? order = null)
    {
        foreach (Part part in order ?? Parts)
        {
            float alpha = Alpha(part, stance);
            if (part.Paint == null || alpha <= 0)
            {
                continue;
            }
            ink.Within(Place(part, stance), () =>
            {
                if (alpha < 1)
                {
                    // The layer fades the finished part as a whole; otherwise its overlapping
                    // shapes would show through each other.
                    ink.Layer(ink.Canvas.LocalClipBounds, alpha, () => part.Paint(stance.Mood));
                }
                else
                {
                    part.Paint(stance.Mood);
                }
            });
        }
    }
}
