namespace Lanterns.App;

/// <summary>Numbers and words that rise over the field. They are used again and again.</summary>
public sealed class HitNumbers : BattlePart
{
    private static readonly Color
        Critical = new(1, 0, 0), Healed = new(0.5f, 1, 0.5f), Poisoned = new(1, 0.5f, 1), Reflected = new(1, 0.5f, 0.5f);

    private const float WordsEdge = 6;

    private readonly List<KZ_HitNumber> hitNumPool = [];
    private readonly List<KZ_HitText> hitTextPool = [];

    public Node ShowHit(int number, Vector3 place, bool isCritical) =>
        Show(number, Beside(place), isCritical ? Critical : Color.White, isCritical ? 2 : 1);

    public Node ShowReflectHit(int number, Vector3 place) => Show(number, Beside(place), Reflected, 2);

    public Node ShowHeal(int number, Vector3 place) => Show(number, place, Healed, 1);

    public Node ShowPoison(int number, Vector3 place, float size) => Show(number, place, Poisoned, size);

    public Node ShowBleed(int number, Vector3 place, float size) => Show(number, place, Critical, size);

    public Node ShowWord(KZ_HitTextType type, Vector3 place)
    {
        KZ_HitText word = Free(hitTextPool, static one => one.isActive, "Battle/HitText");
        // At the edge of the field half of it would be missing.
        word.Show(type, place with { X = Math.Clamp(place.X, -WordsEdge, WordsEdge) });
        return word.Node;
    }

    private Node Show(int number, Vector3 place, Color color, float endScale)
    {
        KZ_HitNumber shown = Free(hitNumPool, static one => one.isActive, "Battle/HitNumber");
        shown.Show(number, place, color, endScale);
        return shown.Node;
    }

    private T Free<T>(List<T> pool, Predicate<T> isBusy, string layout)
        where T : Component
    {
        if (pool.Find(one => !isBusy(one)) is { } free)
        {
            return free;
        }
        pool.Add(Game.Layouts.Make(layout, Node)!.Get<T>()!);
        return pool[^1];
    }

    /// <summary>Several blows stand round whom they struck.</summary>
    private Vector3 Beside(Vector3 place)
    {
        RandomSource random = Game.RandomForShow;
        return place + new Vector3(random.Between(-2, 2), random.Between(0, 2.5f), 0);
    }
}
