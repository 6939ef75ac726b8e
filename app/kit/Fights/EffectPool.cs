namespace Lanterns.App;

/// <summary>
/// Shows the effects of all kinds of fights: flashes where a hit lands, glows on a fighter, signs on the ground. Each has a
/// layout in BattleEffect. If "EffectParticle_SlashFire" has none, "EffectParticle_Slash" is shown in the colours of fire.
/// </summary>
public sealed class EffectPool : Component
{
    /// <summary>The effects are designed for a field where a metre has this many units.</summary>
    private const float Painted = 58;

    /// <summary>Shown instead of an effect that doesn't exist.</summary>
    private const string Usual = "Blow", Default = "Effect01Prefab";

    /// <summary>
    /// When more effects than this are visible, new ones have no stars. Beyond the second number they have no particles at all, and
    /// beyond the third they aren't shown.
    /// </summary>
    private const int Many = 36, VeryMany = 48, TooMany = 64;

    private readonly Dictionary<string, Pool> pools = [];
    private readonly Dictionary<string, (Pool Pool, ElementTone? Tone)> kinds = [];

    /// <summary>Returned in place of effects that aren't shown.</summary>
    private Node nothing = null!;

    /// <summary>How many units a metre has in this fight. Effects scale with it.</summary>
    public float UnitsPerMetre { get; set; } = Painted;

    /// <summary>How many degrees the camera looks down on the field; 0 for a field that is as flat as the interface.</summary>
    public float Pitch { get; set; }

    /// <summary>Says which side is attacking. Effects are designed for the player's side, and mirrored for the enemy's.</summary>
    public Func<KZ_Side> Striking { get; set; } = static () => KZ_Side.PLAYER_SIDE;

    /// <summary>The scale of all effects in this fight.</summary>
    internal float Scale => UnitsPerMetre / Painted;

    /// <summary>How many effects are visible.</summary>
    internal int Busy { get; set; }

    /// <summary>
    /// Gets an effect by the name that the rules use. Call <see cref="Start"/> once it is in its place. The result is never null,
    /// since shots fly on their effect and hit when it arrives.
    /// </summary>
    /// <param name="lasts">it shows a state for as long as that lasts, so it can't be left out</param>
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

    /// <summary>Gets an effect that has several clips, and plays one of them.</summary>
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

    /// <summary>Shows an effect at once, by the name of its layout and in an element's colours.</summary>
    /// <param name="power">1 for a normal hit; more makes it larger</param>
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
            // Mirrored when the enemy attacks.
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

    /// <summary>Ends an effect and takes it back from the object that it was attached to.</summary>
    public void Stop(Node effect)
    {
        if (effect != nothing && !effect.IsDestroyed)
        {
            effect.Active = false;
            effect.SetParent(Node);
        }
    }

    /// <summary>Makes effects in advance: this many for each name.</summary>
    public void Prepare(IReadOnlyDictionary<string, int> counts)
    {
        foreach (IGrouping<Pool, int> kind in counts.GroupBy(one => KindOf(one.Key).Pool, static one => one.Value))
        {
            kind.Key.Prepare(kind.Sum());
        }
    }

    /// <summary>Destroys the effects that aren't in use. Shots in flight stay, since they have yet to hit.</summary>
    public void Tidy()
    {
        foreach (Pool pool in pools.Values)
        {
            pool.Tidy();
        }
    }

    /// <summary>Makes all further effects from their files again. The log says how many there were.</summary>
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

    /// <summary>Fits a new effect to this fight. The layouts are designed for a field that is seen from above.</summary>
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
