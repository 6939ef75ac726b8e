namespace Lanterns.App;

/// <summary>
/// Knows who stands on the field and what is read over it, and so how well something else could be read at a place. It looks ahead:
/// whoever has gone when a number has grown isn't in its way.
/// </summary>
internal sealed class FreeRoom(KZ_BattleMainClass battle)
{
    /// <summary>
    /// How bad it is to lie over something that is read, against somebody's face; to be cut off; and to come up from behind the deck.
    /// </summary>
    private const float OverWords = 5, CutOff = 20, Emerging = 0.4f;

    /// <summary>What hangs from the window's upper edge, in units.</summary>
    private const float Bars = 225;

    /// <summary>Seconds after it has appeared.</summary>
    private static readonly IReadOnlyList<float> Moments = [0.25f, 0.5f, 0.8f];

    private readonly List<(int Moment, Patch Patch)> read = [];
    private readonly List<Patch> faces = [];
    private double lookedAt = -1;

    /// <summary>Sees who stands where, once a frame.</summary>
    /// <returns>true when it has forgotten what is read</returns>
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

    /// <returns>0 for a place where it covers nothing</returns>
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

    /// <param name="half">half as wide and half as high as it is, in metres</param>
    public Patch PatchOf(Vector3 place, Vector2 half) => new(battle.View.ToUnits(place), half * UnitsIn(place));

    /// <summary>How many units a metre has there.</summary>
    public float UnitsIn(Vector3 place) => battle.View.ToUnits(place + Vector3.UnitX).X - battle.View.ToUnits(place).X;

    /// <summary>At the window's edge half of it would be missing.</summary>
    public Vector3 Inside(Vector3 place, float half)
    {
        float units = UnitsIn(place), edge = (Screen.UnitsWide / 2) - (half * units), seen = battle.View.ToUnits(place).X;
        return place with { X = place.X + ((Math.Clamp(seen, -edge, edge) - seen) / units) };
    }

    /// <summary>Who stands nearest.</summary>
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

    /// <param name="slot">of both sides, the party's first</param>
    private FighterLook? FighterAt(int slot) =>
        battle.At((KZ_Side)(slot / BattleField.Slots), slot % BattleField.Slots)?.look as FighterLook;
}
