namespace Lanterns.App;

/// <summary>Shows numbers and words over the field.</summary>
public sealed class HitNumbers : BattlePart
{
    /// <summary>
    /// Possible positions for a number beside a fighter: the side, the height as a share of the fighter's, and a cost, which is
    /// lower for better positions.
    /// </summary>
    private static readonly IReadOnlyList<(int Side, float High, float Cost)> Seats =
    [
        (-1, 0.85f, 0), (1, 0.95f, 0.02f), (1, 0.42f, 0.04f), (-1, 0.35f, 0.06f),
        (0, 0.15f, 0.15f), (0, 0.4f, 0.15f), (0, 1.1f, 0.2f), (-1, 0, 0.25f), (1, 0, 0.25f), (-1, 1.3f, 0.3f), (1, 1.35f, 0.3f),
        (0, 1.4f, 0.4f),
    ];

    /// <summary>
    /// Possible heights for a word, relative to a position over the head. With very large fighters, only lower ones fit.
    /// </summary>
    private static readonly IReadOnlyList<float> Floors = [0, 1.3f, 2.6f, -1.3f, -2.6f, -3.9f, -5.2f, -6.5f];

    /// <summary>What a metre away from the head costs, for words and for names of skills. Covering a face costs 1.</summary>
    private const float WordAway = 1, NameAway = 0.2f;

    /// <summary>
    /// With more numbers than this, or if the best position costs more, simultaneous hits on a fighter are added up.
    /// </summary>
    private const int Many = 24;

    private const float TooMuch = 0.8f;

    /// <summary>Metres between two numbers, which could otherwise be read as one.</summary>
    private const float Gap = 0.3f;

    /// <summary>The least distance from the middle of a fighter to the middle of a number.</summary>
    private const float Aside = 1.7f;

    private readonly List<KZ_HitNumber> numbers = [];
    private readonly List<KZ_HitText> words = [];
    private readonly List<SkillName> names = [];
    private Pool hitNumPool = null!, hitTextPool = null!, namePool = null!;
    private SpriteCollection? pictures;

    private FreeSpace Room => field ??= new(Battle);

    /// <param name="place">the fighter's feet, as in the following methods</param>
    /// <param name="by">the attacker. All hits of one attack on the same fighter are added up in one number</param>
    public Node ShowHit(int number, Vector3 place, bool isCritical, object? by = null)
    {
        NumberStyle style = isCritical ? NumberStyle.Critical : NumberStyle.Hit;
        if (by != null && Room.LookAt(place) is { } look)
        {
            foreach (KZ_HitNumber other in numbers)
            {
                if (other.IsOf(by, look, style))
                {
                    other.Add(number);
                    return other.Node;
                }
            }
        }
        Node shown = ShowBeside(number, place, style);
        shown.Get<KZ_HitNumber>()!.By = by;
        return shown;
    }

    public Node ShowReflectHit(int number, Vector3 place) => ShowBeside(number, place, NumberStyle.Reflected);

    /// <summary>Simultaneous healing, such as by three hearts, is added up in one number.</summary>
    public Node ShowHeal(int number, Vector3 place) =>
        AddToOther(number, NumberStyle.Heal, Room.LookAt(place)) ?? ShowBefore(number, place, NumberStyle.Heal);

    public Node ShowPoison(int number, Vector3 place, float size) => ShowBefore(number, place, NumberStyle.Poison(size));

    public Node ShowBleed(int number, Vector3 place, float size) => ShowBefore(number, place, NumberStyle.Bleed(size));

    /// <param name="place">somewhere on the body</param>
    /// <returns>the word that is now visible over this fighter</returns>
    public Node ShowWord(KZ_HitTextType type, Vector3 place)
    {
        FighterLook? look = Room.LookAt(place);
        foreach (KZ_HitText other in words)
        {
            // Over two fighters side by side, the same word would overlap.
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
        (Vector3 over, Patch patch) = Over(look?.Node.WorldPosition ?? place, high, word.Half, WordAway);
        word.Stand(over, patch);
        words.Add(word);
        Room.Add(word);
        return word.Node;
    }

    /// <summary>Shows the name of an enemy's skill.</summary>
    public void ShowSkill(int skill, Vector3 place)
    {
        SkillName shown = namePool.Take().Get<SkillName>()!;
        shown.Write(skill);
        (Vector3 over, Patch patch) = Over(place, (Room.LookAt(place)?.Height ?? 0) + 0.8f, shown.Half, NameAway);
        shown.Stand(over, patch);
        names.Add(shown);
        Room.Add(shown);
    }

    /// <summary>Makes this many objects in advance.</summary>
    public void Prepare(int numbers, int words)
    {
        hitNumPool.Prepare(numbers);
        hitTextPool.Prepare(words);
    }

    /// <summary>Destroys the objects that aren't in use.</summary>
    public void Tidy()
    {
        hitNumPool.Tidy();
        hitTextPool.Tidy();
        namePool.Tidy();
    }

    protected override void OnCreated()
    {
        hitNumPool = new(Game.Layouts.Make("Battle/HitNumber")!, Node);
        hitTextPool = new(Game.Layouts.Make("Battle/HitText")!, Node);
        namePool = new(Game.Layouts.Make("Battle/SkillName")!, Node);
        pictures = ShoutedWord.Pictures;
    }

    protected override void OnFrame()
    {
        numbers.RemoveAll(static one => !one.isActive);
        words.RemoveAll(static one => !one.isActive);
        names.RemoveAll(static one => !one.isActive);
    }

    private static bool IsNear(FighterLook? one, FighterLook? other) => one == other ||
        (one != null && other != null && Vector3.DistanceSquared(one.Node.WorldPosition, other.Node.WorldPosition) < 30);

    private static float SizeOf(FighterLook? look) => Math.Clamp(look?.Size ?? 1, 0.7f, 1.4f);

    /// <summary>Only the most important word is shown over a fighter.</summary>
    private static int WeightOf(KZ_HitTextType type) => type switch
    {
        KZ_HitTextType.OVERKILL => 3,
        KZ_HitTextType.FUSION => 2,
        KZ_HitTextType.CRITICAL => 1,
        _ => 0,
    };

    /// <summary>Finds a position over a fighter's head that covers no other text.</summary>
    private (Vector3 Place, Patch Patch) Over(Vector3 feet, float high, Vector2 half, float away)
    {
        LookAround();
        Vector3 head = Room.Inside(feet + new Vector3(0, high, 0), half.X);
        (Vector3 Place, Patch Patch, float Cost) best = (default, default, float.MaxValue);
        foreach (float floor in Floors)
        {
            Vector3 over = head + new Vector3(0, floor, 0);
            Patch patch = Room.PatchOf(over, half);
            float cost = (away * Math.Abs(floor)) + Room.CostOf(new(patch, 0));
            best = cost < best.Cost ? (over, patch, cost) : best;
        }
        return (best.Place, best.Patch);
    }

    /// <summary>Finds a position beside the fighter, so that the face stays visible.</summary>
    private Node ShowBeside(int number, Vector3 place, in NumberStyle style)
    {
        FighterLook? look = Room.LookAt(place);
        if (numbers.Count > Many && AddToOther(number, style, look) is { } crowded)
        {
            return crowded;
        }
        LookAround();
        Vector2 half = style.HalfOf(number);
        float aside = Math.Max(Aside * Math.Clamp(SizeOf(look), 1, 1.3f), half.X + Gap);
        (Vector3 Place, float Cost) best = (place, float.MaxValue);
        foreach ((int side, float high, float more) in Seats)
        {
            float above = 0.3f + (high * 4 * SizeOf(look)) + (high > 1 ? half.Y : 0);
            Vector3 seat = Room.Inside(place + new Vector3(side * aside, above, 0), half.X);
            float cost = more + Room.CostOf(new(Room.PatchOf(seat, half + new Vector2(Gap * style.EndScale, 0)), Room.UnitsIn(seat) * KZ_HitNumber.Y_MOVE));
            best = cost < best.Cost ? (seat, cost) : best;
        }
        return (best.Cost > TooMuch ? AddToOther(number, style, look) : null) ?? Show(number, best.Place, style, look);
    }

    /// <summary>Numbers that aren't from hits appear at the waist.</summary>
    private Node ShowBefore(int number, Vector3 place, in NumberStyle style) =>
        Show(number, Room.Inside(place + new Vector3(0, 1.5f, 0), style.HalfOf(number).X), style, Room.LookAt(place));

    /// <returns>the number that it was added to; null if there is none</returns>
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

    /// <param name="place">the final position, after rising</param>
    private Node Show(int number, Vector3 place, in NumberStyle style, FighterLook? look)
    {
        KZ_HitNumber shown = hitNumPool.Take().Get<KZ_HitNumber>()!;
        shown.Show(number, place - new Vector3(0, KZ_HitNumber.Y_MOVE, 0), style, look);
        shown.Arrives(Battle.View.ToUnits(place), Room.UnitsIn(place));
        numbers.Add(shown);
        Room.Add(shown);
        return shown.Node;
    }

    private void LookAround()
    {
        if (!Room.LookAround())
        {
            return;
        }
        foreach (KZ_HitNumber number in numbers)
        {
            Room.Add(number);
        }
        foreach (KZ_HitText word in words)
        {
            Room.Add(word);
        }
        foreach (SkillName name in names)
        {
            Room.Add(name);
        }
    }
}
