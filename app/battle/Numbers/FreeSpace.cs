namespace Lanterns.App;

/// <summary>
/// Finds room for numbers and words over the field: rates a position by the faces and texts that would be covered there. It looks
/// ahead, so texts that disappear before a new number is full-size don't count.
/// </summary>
internal sealed class FreeSpace(KZ_BattleMainClass battle)
{
    /// <summary>
    /// The costs of covering a text, of being cut off at the window's edge, and of rising from behind the deck. Covering a face
    /// costs 1.
    /// </summary>
    private const float OverWords = 5, CutOff = 20, Emerging = 0.4f;

    /// <summary>The height of the bars at the window's upper edge, in units.</summary>
    private const float Bars = 225;

    /// <summary>The moments to compare, in seconds after a text has appeared.</summary>
    private static readonly IReadOnlyList<float> Moments = [0.25f, 0.5f, 0.8f];

    private readonly List<(int Moment, Patch Patch)> read = [];
    private readonly List<Patch> faces = [];
    private double lookedAt = -1;

    /// <summary>Updates the positions of all faces, once a frame.</summary>
    /// <returns>true if it did, and now needs all visible texts again</returns>
    public bool LookAround()
    {
        if (lookedAt == battle.Game.Clock.Time)
        {
            return false;
        }
        lookedAt = battle.Game.Clock.Time;
        read.Clear();
        faces.Clear();
        for (int slot = 0; slot < 2 * BattleField.Slots; slot++)
        {
            if (FighterAt(slot) is { IsGoing: false } look)
            {
                Vector3 face = look.Node.WorldPosition + new Vector3(0, 0.62f * look.Height, 0);
                faces.Add(PatchOf(face, look.Height * new Vector2(0.25f, 0.25f)));
            }
        }
        return true;
    }

    public void Add(IReadable one)
    {
        for (int i = 0; i < Moments.Count; i++)
        {
            if (one.SeenIn(Moments[i]) is { Half.X: > 0 } patch)
            {
                read.Add((i, patch));
            }
        }
    }

    /// <returns>0 if it covers nothing</returns>
    public float CostOf(in Rising one)
    {
        Patch end = one.End;
        Span<Patch> seen = stackalloc Patch[Moments.Count];
        for (int i = 0; i < seen.Length; i++)
        {
            seen[i] = one.At(Moments[i]);
        }
        float cost = IsCutOff(end) ? CutOff : IsCutOff(seen[0]) ? Emerging : 0;
        foreach (Patch face in faces)
        {
            cost += face.Shares(end);
        }
        foreach ((int moment, Patch other) in read)
        {
            cost += OverWords / Moments.Count * other.Shares(seen[moment]);
        }
        return cost;
    }

    /// <param name="half">half of its width and height, in metres</param>
    public Patch PatchOf(Vector3 place, Vector2 half) => new(battle.View.ToUnits(place), half * UnitsIn(place));

    /// <summary>How many units a metre has at this point.</summary>
    public float UnitsIn(Vector3 place) => battle.View.ToUnits(place + Vector3.UnitX).X - battle.View.ToUnits(place).X;

    /// <summary>Moves a position inwards if a text there would be cut off at the side of the window.</summary>
    public Vector3 Inside(Vector3 place, float half)
    {
        float units = UnitsIn(place), edge = (Screen.UnitsWide / 2) - (half * units), seen = battle.View.ToUnits(place).X;
        return place with { X = place.X + ((Math.Clamp(seen, -edge, edge) - seen) / units) };
    }

    /// <summary>The fighter nearest to a position.</summary>
    public FighterLook? LookAt(Vector3 place)
    {
        (FighterLook? Look, float Distance) nearest = (null, 2.5f);
        for (int slot = 0; slot < 2 * BattleField.Slots; slot++)
        {
            if (FighterAt(slot) is { } look)
            {
                Vector3 way = look.Node.WorldPosition - place;
                float distance = Math.Abs(way.X) + Math.Abs(way.Z);
                nearest = distance < nearest.Distance ? (look, distance) : nearest;
            }
        }
        return nearest.Look;
    }

    private bool IsCutOff(in Patch patch) =>
        patch.Middle.Y < patch.Half.Y || patch.Middle.Y + patch.Half.Y > (battle.Game.Screen.UnitsHigh / 2) - Bars;

    /// <param name="slot">counts through both sides, starting with the party's</param>
    private FighterLook? FighterAt(int slot) =>
        battle.At((KZ_Side)(slot / BattleField.Slots), slot % BattleField.Slots)?.look as FighterLook;
}
