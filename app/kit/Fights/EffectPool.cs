namespace Lanterns.App;

/// <summary>
/// Everything that flashes where a blow lands, glows on somebody or lies on the ground; each has a layout in BattleEffect. The
/// rules call an effect "EffectParticle_SlashFire": EffectParticle_Slash shows it in the colours of fire. It knows a side, and
/// nothing else of who fights.
/// </summary>
public sealed class EffectPool : Component
{
    /// <summary>Effects are painted for a field on which a metre has this many units.</summary>
    private const float Painted = 58;

    /// <summary>Shown instead of an effect that doesn't exist.</summary>
    private const string Usual = "Blow", Default = "Effect01Prefab";

    /// <summary>
    /// When more are seen than this, new ones come without stars; beyond the next number with nothing that flies about, and
    /// beyond the last not at all.
    /// </summary>
    private const int Many = 36, VeryMany = 48, TooMany = 64;

    private readonly Dictionary<string, Pool> pools = [];
    private readonly Dictionary<string, (Pool Pool, ElementTone? Tone)> kinds = [];

    /// <summary>Stands for all that aren't seen.</summary>
    private Node nothing = null!;

    /// <summary>How many units a metre has here. Half of them make all effects half as large.</summary>
    public float UnitsPerMetre { get; set; } = Painted;

    /// <summary>How many degrees the eye looks down on the field. 0 when it is as flat as the interface.</summary>
    public float Pitch { get; set; }

    /// <summary>Tells which side strikes right now: effects are made for the player's, and the other one has them mirrored.</summary>
    public Func<KZ_Side> Striking { get; set; } = static () => KZ_Side.PLAYER_SIDE;

    /// <summary>What a unit of the painted effects measures here.</summary>
    internal float Scale => UnitsPerMetre / Painted;

    /// <summary>How many are seen.</summary>
    internal int Busy { get; set; }

    /// <summary>
    /// A free one of this name, which starts when it stands in its place. There always is one: shots fly on it, and strike only
    /// when they arrive.
    /// </summary>
    /// <param name="lasts">it tells something for as long as it is there, so it has to be seen</param>
    public Node Spawn(string name, bool lasts = false)
    {
        if (Busy > TooMany && !lasts)
        {
            return nothing;
        }
        (Pool pool, ElementTone? tone) = KindOf(name);
        KZ_BattleEffectParticle effect = Take(pool, tone, 1);
        return effect.isActive ? effect.Node : nothing;
    }

    /// <summary>One that is a clip of several.</summary>
    public Node SpawnClip(KZ_Side side, string name, int clip, bool isLoop)
    {
        if (clip < 0 || name.Length == 0)
        {
            KZ_Log.Error($"Effect file or ID not found! Fall back to default: fileName:{name}, effectID:{clip}");
            (name, clip) = (Default, 0);
        }
        Node effect = KindOf(name).Pool.Take();
        effect.Get<KZ_BattleEffect>()?.StartEffect(side, clip, isLoop);
        return effect;
    }

    /// <summary>Shows one by its own name, in an element's colours.</summary>
    /// <param name="power">1 is that of a plain blow</param>
    public KZ_BattleEffectParticle Show(string name, KZ_Element element, Vector3 place, float power = 1)
    {
        KZ_BattleEffectParticle effect = Take(PoolOf(name), ElementTone.All[(int)element], power);
        effect.Node.WorldPosition = place;
        Start(effect.Node, isLoop: false);
        return effect;
    }

    public void Start(Node effect, bool isLoop)
    {
        if (effect.Get<KZ_BattleEffectParticle>() is { } particle)
        {
            // Whoever strikes to the left does it the other way round.
            particle.SetSide(Striking());
            if (effect.Parent!.Get<IWrapped>() is { } body)
            {
                particle.Wrap(body);
            }
            if (isLoop)
            {
                particle.StartLoop();
            }
            else
            {
                particle.StartEffect();
            }
        }
    }

    /// <summary>It comes back from whom it hung on.</summary>
    public void Stop(Node effect)
    {
        if (effect != nothing && !effect.IsDestroyed)
        {
            effect.Active = false;
            effect.SetParent(Node);
        }
    }

    /// <summary>Makes in advance what will be needed at once: so many of each name.</summary>
    public void Prepare(IReadOnlyDictionary<string, int> counts)
    {
        foreach (IGrouping<Pool, int> kind in counts.GroupBy(one => KindOf(one.Key).Pool, static one => one.Value))
        {
            kind.Key.Prepare(kind.Sum());
        }
    }

    /// <summary>Lets go of those that nobody uses. A shot that flies has yet to strike.</summary>
    public void Tidy()
    {
        foreach (Pool pool in pools.Values)
        {
            pool.Tidy();
        }
    }

    /// <summary>The next ones are made from their files again. The log tells how many there were.</summary>
    public void Forget()
    {
        foreach ((string name, Pool pool) in pools)
        {
            KZ_Log.Log($"### {name}: {pool.Count}");
            pool.Tidy();
        }
        pools.Clear();
        kinds.Clear();
    }

    protected override void OnCreated() => nothing = new("Nothing", Node);

    private KZ_BattleEffectParticle Take(Pool pool, ElementTone? tone, float power)
    {
        KZ_BattleEffectParticle effect = pool.Take().Get<KZ_BattleEffectParticle>()!;
        effect.Begin(this, tone, power);
        if (Busy > Many)
        {
            effect.LeaveOut(static part => part is Particles && part.Node.Name == "Stars");
        }
        if (Busy > VeryMany)
        {
            effect.LeaveOut(static part => part is Particles);
        }
        return effect;
    }

    private (Pool Pool, ElementTone? Tone) KindOf(string name)
    {
        if (!kinds.TryGetValue(name, out (Pool Pool, ElementTone? Tone) kind))
        {
            ElementTone? tone = ElementTone.All.Skip(1).FirstOrDefault(one => name.EndsWith(one.Name, StringComparison.Ordinal));
            bool isOwn = Game.Layouts.Has(PathOf(name));
            kinds.Add(name, kind = (PoolOf(isOwn ? name : name[..^(tone?.Name.Length ?? 0)]), tone));
        }
        return kind;
    }

    private Pool PoolOf(string name)
    {
        if (!pools.TryGetValue(name, out Pool? pool))
        {
            bool isThere = Game.Layouts.Has(PathOf(name));
            if (!isThere)
            {
                KZ_Log.Error($"There is no effect \"{name}\".");
            }
            pools.Add(name, pool = new(Fit(Game.Layouts.Make(PathOf(isThere ? name : Usual))!), Node));
        }
        return pool;
    }

    /// <summary>They are painted standing on a field that is seen from above.</summary>
    private Node Fit(Node template)
    {
        template.Find("Look")!.Scale = new(Scale);
        if (Pitch == 0)
        {
            template.Angles = default;
        }
        template.Get<FliesAhead>()?.Pitch = Pitch;
        return template;
    }

    private static string PathOf(string name) => "BattleEffect/" + name;
}
