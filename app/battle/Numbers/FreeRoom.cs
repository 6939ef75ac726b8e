namespace Lanterns.App;

/// <summary>
/// Knows what is read over the field and whose faces are there, and so how well something else could be read at a place. It looks
/// ahead: whoever has gone when a number has grown isn't in its way.
/// </summary>
internal sealed class FreeRoom
{
    /// <summary>
    /// How bad it is to lie over something that is read, against somebody's face; to be cut off; and to come up from behind the deck.
    /// </summary>
    private const float OverWords = 3, CutOff = 20, Emerging = 0.4f;

    /// <summary>Seconds after it has appeared.</summary>
    private static readonly IReadOnlyList<float> Moments = [0.25f, 0.5f, 0.8f];

    private readonly List<(float Moment, Patch Patch)> read = [];
    private readonly List<Patch> faces = [];
    private float lower, upper;

    /// <summary>Begins anew.</summary>
    /// <param name="lower">where the field ends</param>
    /// <param name="upper">where the bars above it begin</param>
    public void Clear(float lower, float upper)
    {
        read.Clear();
        faces.Clear();
        (this.lower, this.upper) = (lower, upper);
    }

    public void AddFace(in Patch face) => faces.Add(face);

    public void Add(IReadable one)
    {
        foreach (float moment in Moments)
        {
            if (one.SeenIn(moment) is { Half.X: > 0 } patch)
            {
                read.Add((moment, patch));
            }
        }
    }

    /// <returns>0 for a place where it covers nothing</returns>
    public float CostOf(in Rising one)
    {
        Patch end = one.End;
        float cost = IsCutOff(end) ? CutOff : IsCutOff(one.At(Moments[0])) ? Emerging : 0;
        foreach (Patch face in faces)
        {
            cost += face.Shares(end);
        }
        foreach ((float moment, Patch other) in read)
        {
            cost += OverWords / Moments.Count * other.Shares(one.At(moment));
        }
        return cost;
    }

    private bool IsCutOff(in Patch patch) => patch.Middle.Y - patch.Half.Y < lower || patch.Middle.Y + patch.Half.Y > upper;
}
