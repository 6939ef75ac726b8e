namespace Lanterns.App;

/// <summary>Numbers and words that rise over the field.</summary>
public sealed class HitNumbers : BattlePart
{
    /// <summary>Where numbers stand in turn when they have risen, round somebody four metres high: the side, and how high.</summary>
    private static readonly IReadOnlyList<Vector2> Corners = [new(-1, 3.7f), new(1, 4.1f), new(1, 2), new(-1, 1.7f)];

    /// <summary>How high they stand where there is only one side; and large ones, for each column of places.</summary>
    private static readonly IReadOnlyList<float> Rows = [2.7f, 1.6f, 0.5f, 3.8f], Heights = [1, 3.2f, 5.4f];

    /// <summary>When more are seen than this, nobody gets more than two.</summary>
    private const int Many = 18;

    /// <summary>Metres between two that stand side by side: without it they read as one.</summary>
    private const float Gap = 0.2f;

    /// <summary>How far beside somebody's middle their own middle is, and where they begin at least.</summary>
    private const float Aside = 1.7f, Shoulder = 0.8f;

    private readonly List<KZ_HitNumber> numbers = [];
    private readonly List<KZ_HitText> words = [];
    private Pool hitNumPool = null!, hitTextPool = null!;
    private SpriteCollection? pictures;

    /// <param name="place">the feet of whom it concerns; so for all that follow</param>
    public Node ShowHit(int number, Vector3 place, bool isCritical) =>
        ShowBeside(number, place, isCritical ? NumberStyle.Critical : NumberStyle.Hit);

    public Node ShowReflectHit(int number, Vector3 place) => ShowBeside(number, place, NumberStyle.Reflected);

    /// <summary>What heals at the same moment, such as three hearts from the grass, is one number.</summary>
    public Node ShowHeal(int number, Vector3 place)
    {
        foreach (KZ_HitNumber other in numbers)
        {
            if (other.TakesMore(NumberStyle.Heal, place))
            {
                other.Add(number);
                return other.Node;
            }
        }
        return ShowBefore(number, place, NumberStyle.Heal);
    }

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
        float high = look == null ? 0 : Math.Max(look.Height, 4.1f * SizeOf(look)) + 1;
        Vector3 head = (look?.Node.WorldPosition ?? place) + new Vector3(0, high, 0);
        word.Show(type, pictures?[KZ_HitText.spriteName[(int)type]], look);
        word.Node.WorldPosition = BelowBars(OverOthers(Inside(head, word.HalfWidth), word.HalfWidth));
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

    /// <summary>Two words side by side would run into each other.</summary>
    private Vector3 OverOthers(Vector3 place, float half)
    {
        const float High = 1.3f;
        foreach (KZ_HitText other in words)
        {
            Vector3 way = place - other.Node.WorldPosition;
            // What is further away is seen higher.
            float higher = way.Y + (way.Z * 0.65f);
            if (Math.Abs(way.X) < half + other.HalfWidth && Math.Abs(higher) < High)
            {
                place.Y += High - higher;
            }
        }
        return place;
    }

    /// <summary>The heads of the largest reach the bars that hang from the window's upper edge.</summary>
    private Vector3 BelowBars(Vector3 place)
    {
        const float Bars = 290;
        float high = Battle.View.ToUnits(place).Y, over = high - ((Game.Screen.UnitsHigh / 2) - Bars);
        return over > 0 ? place - new Vector3(0, over / (high - Battle.View.ToUnits(place - Vector3.UnitY).Y), 0) : place;
    }

    /// <summary>Several blows stand round whom they struck, so that the face stays free.</summary>
    private Node ShowBeside(int number, Vector3 place, in NumberStyle style)
    {
        FighterLook? look = LookAt(place);
        bool isLarge = style.EndScale > 1, isBetween = look?.HasNeighbour == true;
        int count = numbers.Count > Many ? 2 : isLarge ? 3 : Corners.Count, corner = FreeCorner(look, count);
        float half = HalfWidth(number, style), size = SizeOf(look);
        float aside = Math.Max(Aside * Math.Clamp(size, 1, 1.3f), half + Gap);
        Vector2 risen = Corners[corner] * new Vector2(aside, size);
        // Between others there is only room below the face; where the field ends, only on the other side.
        if (isBetween || Math.Abs(place.X) + aside > Edge(place, half))
        {
            risen = isBetween
                // Large ones are wider than a place: each of a row has a height of its own, where they lie behind each other.
                ? new(0, isLarge ? Heights[look!.Column] - (0.3f * corner) : Rows[(corner + 1) % count])
                : new(-MathF.CopySign(half + Shoulder, place.X), Rows[corner] * (isLarge ? 1.7f : 1));
        }
        return Show(number, place + new Vector3(risen.X, risen.Y - KZ_HitNumber.Y_MOVE, 0), style, (look, corner));
    }

    /// <summary>What isn't a blow stands at the waist.</summary>
    private Node ShowBefore(int number, Vector3 place, in NumberStyle style) =>
        Show(number, place - new Vector3(0, 0.5f, 0), style, default);

    private Node Show(int number, Vector3 from, in NumberStyle style, (FighterLook? Look, int Corner) seat)
    {
        KZ_HitNumber shown = hitNumPool.Take().Get<KZ_HitNumber>()!;
        shown.Show(number, Inside(from, HalfWidth(number, style)), style, seat);
        numbers.Add(shown);
        return shown.Node;
    }

    /// <summary>Of a number that has grown, in metres.</summary>
    private static float HalfWidth(int number, in NumberStyle style) =>
        0.32f * style.EndScale * (number > 999 ? number > 9999 ? 4.5f : 4 : 3);

    /// <summary>When all are taken, the oldest number gives way.</summary>
    private int FreeCorner(FighterLook? look, int count)
    {
        int taken = 0;
        KZ_HitNumber? oldest = null;
        foreach (KZ_HitNumber other in numbers)
        {
            if (other.Seat.Look == look && look != null)
            {
                oldest ??= other;
                taken |= 1 << other.Seat.Corner;
            }
        }
        for (int i = 0; i < count; i++)
        {
            if ((taken >> i & 1) == 0)
            {
                return i;
            }
        }
        int corner = oldest!.Seat.Corner;
        oldest.GiveWay();
        return corner;
    }

    /// <summary>At the edge of the field half of it would be missing.</summary>
    private static Vector3 Inside(Vector3 place, float half)
    {
        float edge = Edge(place, half);
        return place with { X = Math.Clamp(place.X, -edge, edge) };
    }

    /// <summary>How far from the middle something so wide can stand: the field is wider where it is further away.</summary>
    private static float Edge(Vector3 place, float half) => 8.5f + (place.Z / 4) - half;

    /// <summary>Who stands nearest.</summary>
    private FighterLook? LookAt(Vector3 place)
    {
        (FighterLook? Look, float Distance) nearest = (null, 2.5f);
        for (int slot = 0; slot < 2 * BattleField.Slots; slot++)
        {
            if (Battle.At((KZ_Side)(slot / BattleField.Slots), slot % BattleField.Slots) is { look: FighterLook look } one)
            {
                Vector3 way = one.Node.WorldPosition - place;
                float distance = Math.Abs(way.X) + Math.Abs(way.Z);
                if (distance < nearest.Distance)
                {
                    nearest = (look, distance);
                }
            }
        }
        return nearest.Look;
    }
}
