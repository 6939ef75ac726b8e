namespace Lanterns.App;

/// <summary>Numbers and words that rise over the field.</summary>
public sealed class HitNumbers : BattlePart
{
    /// <summary>
    /// Where a number can stand beside somebody: at which side, how high as a share of their height, and how much worse that is than
    /// the best.
    /// </summary>
    private static readonly IReadOnlyList<(int Side, float High, float Cost)> Seats =
    [
        (-1, 0.85f, 0), (1, 0.95f, 0.02f), (1, 0.42f, 0.04f), (-1, 0.35f, 0.06f),
        (0, 0.15f, 0.15f), (0, 0.4f, 0.15f), (0, 1.1f, 0.2f), (-1, 0, 0.25f), (1, 0, 0.25f), (-1, 1.3f, 0.3f), (1, 1.35f, 0.3f),
        (0, 1.4f, 0.4f),
    ];

    /// <summary>Over a head are its own word, and the same once or twice higher.</summary>
    private static readonly IReadOnlyList<float> Floors = [0, 1.3f, 2.6f];

    /// <summary>When more are seen than this, or a place costs more, what strikes somebody at the same moment is one number.</summary>
    private const int Many = 24;

    private const float TooMuch = 0.8f;

    /// <summary>Metres between two that stand side by side: without it they read as one.</summary>
    private const float Gap = 0.2f;

    /// <summary>How far beside somebody's middle their own middle is; and half a plain one's height.</summary>
    private const float Aside = 1.7f, HalfHigh = 0.5f;

    /// <summary>What hangs from the window's upper edge, in units.</summary>
    private const float Bars = 225;

    private readonly List<KZ_HitNumber> numbers = [];
    private readonly List<KZ_HitText> words = [];
    private readonly FreeRoom room = new();
    private Pool hitNumPool = null!, hitTextPool = null!;
    private SpriteCollection? pictures;

    /// <param name="place">the feet of whom it concerns; so for all that follow</param>
    public Node ShowHit(int number, Vector3 place, bool isCritical) =>
        ShowBeside(number, place, isCritical ? NumberStyle.Critical : NumberStyle.Hit);

    public Node ShowReflectHit(int number, Vector3 place) => ShowBeside(number, place, NumberStyle.Reflected);

    /// <summary>What heals at the same moment, such as three hearts from the grass, is one number.</summary>
    public Node ShowHeal(int number, Vector3 place) =>
        AddToOther(number, NumberStyle.Heal, LookAt(place)) ?? ShowBefore(number, place, NumberStyle.Heal);

    public Node ShowPoison(int number, Vector3 place, float size) => ShowBefore(number, place, NumberStyle.Poison(size));

    public Node ShowBleed(int number, Vector3 place, float size) => ShowBefore(number, place, NumberStyle.Bleed(size));

    /// <param name="place">somewhere on the body</param>
    /// <returns>the word that is seen over this head now</returns>
    public Node ShowWord(KZ_HitTextType type, Vector3 place)
    {
        FighterLook? look = LookAt(place);
        foreach (KZ_HitText other in words)
        {
            // The same word over two who stand side by side would lie over itself.
            bool isSame = other.Type == type && IsNear(other.Look, look);
            if (isSame || (other.Look == look && WeightOf(other.Type) > WeightOf(type)))
            {
                return other.Node;
            }
            if (other.Look == look)
            {
                other.Node.Active = false;
            }
        }
        KZ_HitText word = hitTextPool.Take().Get<KZ_HitText>()!;
        word.Show(type, pictures?[KZ_HitText.spriteName[(int)type]], look);
        float high = look == null ? 0 : Math.Max(look.Height, 4.1f * SizeOf(look)) + 1;
        Vector3 head = Inside((look?.Node.WorldPosition ?? place) + new Vector3(0, high, 0), word.Half.X);
        LookAround();
        (Vector3 Place, Patch Patch, float Cost) best = (default, default, float.MaxValue);
        foreach (float floor in Floors)
        {
            Vector3 over = head + new Vector3(0, floor, 0);
            Patch patch = PatchOf(over, word.Half);
            float cost = floor + room.CostOf(new(patch, 0));
            best = cost < best.Cost ? (over, patch, cost) : best;
        }
        word.Stand(best.Place, best.Patch);
        words.Add(word);
        return word.Node;
    }

    /// <summary>Makes so many beforehand.</summary>
    public void Prepare(int numbers, int words)
    {
        hitNumPool.Prepare(numbers);
        hitTextPool.Prepare(words);
    }

    /// <summary>Lets go of those that nobody sees.</summary>
    public void Tidy()
    {
        hitNumPool.Tidy();
        hitTextPool.Tidy();
    }

    protected override void OnCreated()
    {
        hitNumPool = new(Game.Layouts.Make("Battle/HitNumber")!, Node);
        hitTextPool = new(Game.Layouts.Make("Battle/HitText")!, Node);
        pictures = ShoutedWord.Pictures;
    }

    protected override void OnFrame()
    {
        numbers.RemoveAll(static one => !one.isActive);
        words.RemoveAll(static one => !one.isActive);
    }

    private static bool IsNear(FighterLook? one, FighterLook? other) => one == other ||
        (one != null && other != null && Vector3.DistanceSquared(one.Node.WorldPosition, other.Node.WorldPosition) < 30);

    private static float SizeOf(FighterLook? look) => Math.Clamp(look?.Size ?? 1, 0.7f, 1.4f);

    /// <summary>Over one head only the weightiest word is seen.</summary>
    private static int WeightOf(KZ_HitTextType type) => type switch
    {
        KZ_HitTextType.OVERKILL => 3,
        KZ_HitTextType.FUSION => 2,
        KZ_HitTextType.CRITICAL => 1,
        _ => 0,
    };

    /// <summary>Several blows stand round whom they struck, so that the face stays free.</summary>
    private Node ShowBeside(int number, Vector3 place, in NumberStyle style)
    {
        FighterLook? look = LookAt(place);
        if (numbers.Count > Many && AddToOther(number, style, look) is { } crowded)
        {
            return crowded;
        }
        LookAround();
        Vector2 half = HalfOf(number, style);
        float aside = Math.Max(Aside * Math.Clamp(SizeOf(look), 1, 1.3f), half.X + Gap);
        (Vector3 Place, float Cost) best = (place, float.MaxValue);
        foreach ((int side, float high, float more) in Seats)
        {
            float above = 0.3f + (high * 4 * SizeOf(look)) + (high > 1 ? half.Y : 0);
            Vector3 seat = Inside(place + new Vector3(side * aside, above, 0), half.X);
            float cost = more + room.CostOf(new(PatchOf(seat, half), UnitsIn(seat) * KZ_HitNumber.Y_MOVE));
            best = cost < best.Cost ? (seat, cost) : best;
        }
        return (best.Cost > TooMuch ? AddToOther(number, style, look) : null) ?? Show(number, best.Place, style, look);
    }

    /// <summary>What isn't a blow stands at the waist.</summary>
    private Node ShowBefore(int number, Vector3 place, in NumberStyle style) =>
        Show(number, Inside(place + new Vector3(0, 1.5f, 0), HalfOf(number, style).X), style, LookAt(place));

    /// <returns>the number that has become larger; null when there is none</returns>
    private Node? AddToOther(int number, in NumberStyle style, FighterLook? look)
    {
        foreach (KZ_HitNumber other in numbers)
        {
            if (other.TakesMore(style, look))
            {
                other.Add(number);
                return other.Node;
            }
        }
        return null;
    }

    /// <param name="place">where it stands when it has risen</param>
    private Node Show(int number, Vector3 place, in NumberStyle style, FighterLook? look)
    {
        KZ_HitNumber shown = hitNumPool.Take().Get<KZ_HitNumber>()!;
        var seen = new Rising(PatchOf(place, HalfOf(number, style)), UnitsIn(place) * KZ_HitNumber.Y_MOVE);
        shown.Show(number, place - new Vector3(0, KZ_HitNumber.Y_MOVE, 0), style, look, seen);
        numbers.Add(shown);
        return shown.Node;
    }

    /// <summary>Of a number that has grown, in metres.</summary>
    private static Vector2 HalfOf(int number, in NumberStyle style) => style.EndScale *
        new Vector2(0.32f * (number > 9999 ? 4.5f : number > 999 ? 4 : number > 99 ? 3 : 2.2f), HalfHigh);

    /// <summary>Sees who stands where, and what is read.</summary>
    private void LookAround()
    {
        room.Clear(0, (Game.Screen.UnitsHigh / 2) - Bars);
        foreach (KZ_HitNumber number in numbers)
        {
            room.Add(number);
        }
        foreach (KZ_HitText word in words)
        {
            room.Add(word);
        }
        for (int slot = 0; slot < 2 * BattleField.Slots; slot++)
        {
            if (FighterAt(slot) is { IsGoing: false } look)
            {
                Vector3 face = look.Node.WorldPosition + new Vector3(0, 0.62f * look.Height, 0);
                room.AddFace(PatchOf(face, look.Height * new Vector2(0.25f, 0.25f)));
            }
        }
    }

    private Patch PatchOf(Vector3 place, Vector2 half) => new(Battle.View.ToUnits(place), half * UnitsIn(place));

    /// <summary>How many units a metre has there.</summary>
    private float UnitsIn(Vector3 place) => Battle.View.ToUnits(place + Vector3.UnitX).X - Battle.View.ToUnits(place).X;

    /// <summary>At the window's edge half of it would be missing.</summary>
    private Vector3 Inside(Vector3 place, float half)
    {
        float units = UnitsIn(place), edge = (Screen.UnitsWide / 2) - (half * units), seen = Battle.View.ToUnits(place).X;
        return place with { X = place.X + ((Math.Clamp(seen, -edge, edge) - seen) / units) };
    }

    /// <summary>Who stands nearest.</summary>
    private FighterLook? LookAt(Vector3 place)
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

    /// <param name="slot">of both sides, the party's first</param>
    private FighterLook? FighterAt(int slot) =>
        Battle.At((KZ_Side)(slot / BattleField.Slots), slot % BattleField.Slots)?.look as FighterLook;
}
