namespace Lanterns.App;

/// <summary>A ring that fills clockwise.</summary>
public sealed class HoldRing : Visual
{
    private const int Beads = 60;

    private const float Radius = 78, Thick = 13;

    /// <summary>The picture that is repeated along the ring.</summary>
    public Picture? Bead { get; set; }

    /// <summary>How much of the ring is filled, from 0 to 1.</summary>
    public float Share { get; set; }

    protected override void Paint(Painter painter)
    {
        for (int i = 0; i < Beads * Share && Bead != null; i++)
        {
            (float x, float y) = MathF.SinCos(i * MathF.Tau / Beads);
            Vector2 place = new Vector2(x, y) * Radius;
            painter.Add(
                Bead.Texture, new(place - new Vector2(Thick / 2), place.X + (Thick / 2), place.Y + (Thick / 2)), Bead.Piece);
        }
    }
}
