namespace Lanterns.App;

/// <summary>A ring that fills like a clock's hand goes round.</summary>
public sealed class HoldRing : Visual
{
    private const int Beads = 60;

    private const float Radius = 78, Thick = 13;

    /// <summary>Drawn again and again along the ring.</summary>
    public Picture? Bead { get; set; }

    /// <summary>From 0 to 1.</summary>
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
