namespace Lanterns.App;

/// <summary>
/// A pooled effect, which deactivates itself when it is over. Parts with certain names take on the attacker's element: "Light..."
/// and "Deep..." get its two colours, "Cooling..." fades through both, and "Bits..." gets its sprite, such as leaves or drops.
/// </summary>
public sealed class KZ_BattleEffectParticle : Component
{
    /// <summary>On smaller bodies it keeps this size, to stay visible.</summary>
    internal const float Smallest = 0.75f;

    [Child("Look")] private readonly Node look = null!;

    private List<Visual> parts = [];
    private EffectPool? home;
    private float left;
    private bool loops;
    private IWrapped? body;

    /// <summary>Its duration.</summary>
    public float Seconds { get; set; } = 1;

    /// <summary>It is turned at random by up to this many degrees, so that no two look the same.</summary>
    public float Turns { get; set; }

    /// <summary>The fighter who was hit.</summary>
    public object? Target { get; set; }

    /// <summary>In use: it is playing, or about to start.</summary>
    public bool isActive => Node.Active;

    public void StartEffect() => (loops, left) = (false, Seconds);

    /// <summary>Until <see cref="Stop"/>.</summary>
    public void StartLoop() => loops = true;

    public void Stop() => Node.Active = false;

    /// <summary>Effects are designed for attacks to the right, and mirrored for those to the left.</summary>
    public void SetSide(KZ_Side side) => Node.Scale = new(side == KZ_Side.PLAYER_SIDE ? 1 : -1, 1, 1);

    /// <summary>Attaches it to a body, which it then follows.</summary>
    public void Wrap(IWrapped body)
    {
        this.body = body;
        look.Scale = new((home?.Scale ?? 1) * Math.Max(body.Size, Smallest));
    }

    /// <param name="tone">null keeps the colours of its layout</param>
    /// <param name="power">makes it larger; above 1 it also has more sparks</param>
    internal void Begin(EffectPool pool, ElementTone? tone, float power)
    {
        home = pool;
        body = null;
        look.Position = default;
        pool.Busy++;
        look.Scale = new(pool.Scale * power);
        look.Angles = new(0, 0, Game.RandomForShow.Between(-Turns, Turns));
        foreach (Visual part in parts)
        {
            if (tone != null)
            {
                Wear(part, part.Node.Name, tone);
            }
            if (power > 1 && part is Particles sparks)
            {
                sparks.Emit((int)(sparks.Burst * (power - 1)));
            }
        }
    }

    /// <summary>Hides some of its parts this time. If none is left, it ends.</summary>
    public void LeaveOut(Predicate<Visual> which)
    {
        bool isSeen = false;
        foreach (Visual part in parts)
        {
            part.Enabled &= !which(part);
            isSeen |= part.Enabled;
        }
        Node.Active &= isSeen;
    }

    protected override void OnCreated() => parts = Node.GetAll<Visual>();

    protected override void OnEnabled() => StartEffect();

    protected override void OnDisabled()
    {
        if (home != null)
        {
            home.Busy--;
            home = null;
        }
    }

    protected override void OnFrame()
    {
        left -= Delta;
        if (!loops && left <= 0)
        {
            Stop();
        }
    }

    protected override void OnLateFrame()
    {
        if (body != null)
        {
            look.WorldPosition = Node.WorldPosition + body.Away;
        }
    }

    private void Wear(Visual part, string name, ElementTone tone)
    {
        if (name.StartsWith("Light", StringComparison.Ordinal))
        {
            part.Color = tone.Light with { A = part.Color.A };
        }
        else if (name.StartsWith("Deep", StringComparison.Ordinal))
        {
            part.Color = tone.Deep with { A = part.Color.A };
        }
        else if (part is Particles sparks)
        {
            if (name.StartsWith("Cooling", StringComparison.Ordinal))
            {
                sparks.Colors = tone.Cooling;
            }
            else if (name.StartsWith("Bits", StringComparison.Ordinal))
            {
                sparks.Sprite = Game.Layouts.PictureOf(tone.Bit);
            }
        }
    }
}
