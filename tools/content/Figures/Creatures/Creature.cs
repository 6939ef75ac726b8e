namespace Lanterns.Content.Figures;

/// <summary>
/// An enemy: its parts, each with a role. It stands at 0,0 and looks to the left. Small ones fit into 400 x 400 units, bosses
/// into 900 x 900. Each combines an everyday thing with a surprise.
/// </summary>
public abstract class Creature : IActor
{
    public const string Shadow = "shadow", Root = "all", Body = "body", Head = "head";
    private static readonly SKColor ShadowColour = SKColor.Parse("#2A2350").Fade(.22f);
    private readonly List<CreaturePart> moving = [];
    private readonly List<Part> parts = [];
    private readonly BodyPlan plan;
    private Puppet? puppet;
    private IReadOnlyList<Clip>? clips;

    protected Creature(Ink ink, BodyPlan plan, float shadow)
    {
        Ink = ink;
        Face = new CreatureFace(ink);
        this.plan = plan;
        parts.Add(new(Shadow, null, Vector2.Zero, _ => Ink.Spot(10, 2, shadow, 10 + shadow * .06f, ShadowColour)));
        parts.Add(new(Root, null, Vector2.Zero, null));
    }

    public Puppet Puppet => puppet ??= new(parts);

    public IReadOnlyList<Clip> Clips => clips ??= new CreatureClips(plan, moving).All();

    public float Height => plan.Height;

    protected Ink Ink { get; }

    protected CreatureFace Face { get; }

    /// <summary>Adds a part in front of the others. Legs stand on the ground, everything else is attached to the body.</summary>
    protected void Add(Role role, string name, float x, float y, Action paint, string? parent = null) =>
        Add(role, name, x, y, _ => paint(), parent, moods: false);

    /// <summary>Eyes and mouth, which change with the mood.</summary>
    protected void AddFace(Action paint, string parent = Head) => Add(Role.Fixed, "face", 0, 0, mood =>
    {
        Face.Mood = mood;
        paint();
    }, parent, moods: true);

    private void Add(Role role, string name, float x, float y, Action<Mood> paint, string? parent, bool moods)
    {
        parent ??= role is Role.Body or Role.Leg ? Root : Body;
        int number = moving.Count(part => part.Role == role);
        var added = new Part(name, parent, new(x, y), paint) { HasMoods = moods };
        parts.Add(added);
        moving.Add(new(added, role, number, x < 0 ? -1 : 1));
    }
}
