namespace Lanterns.App;

/// <summary>
/// An effect that is used again and again: it switches itself off when it is over. By their names its parts wear the element of
/// whoever strikes: "Light..." and "Deep..." its colours, "Cooling..." both in turn, and "Bits..." are what it throws about.
/// </summary>
public sealed class KZ_BattleEffectParticle : Component
{
    /// <summary>On smaller bodies nobody would see it.</summary>
    internal const float Smallest = 0.75f;

    [Child("Look")] private readonly Node look = null!;

    private List<Visual> parts = [];
    private EffectPool? home;
    private float left;
    private bool loops;
    private IWrapped? body;

    /// <summary>How long it is seen.</summary>
    public float Seconds { get; set; } = 1;

    /// <summary>By how many degrees it may be turned, so that no two are the same.</summary>
    public float Turns { get; set; }

    /// <summary>Whom it struck.</summary>
    public object? Target { get; set; }

    /// <summary>It plays, or waits for its start.</summary>
    public bool isActive => Node.Active;

    public void StartEffect() => (loops, left) = (false, Seconds);

    /// <summary>Until <see cref="Stop"/>.</summary>
    public void StartLoop() => loops = true;

    public void Stop() => Node.Active = false;

    /// <summary>Effects are drawn for somebody who strikes to the right.</summary>
    public void SetSide(KZ_Side side) => Node.Scale = new(side == KZ_Side.PLAYER_SIDE ? 1 : -1, 1, 1);

    /// <summary>It hangs on this body, and goes along with it.</summary>
    public void Wrap(IWrapped body)
    {
        this.body = body;
        look.Scale = new((home?.Scale ?? 1) * Math.Max(body.Size, Smallest));
    }

    /// <param name="tone">null leaves it as it is painted</param>
    /// <param name="power">more of it makes it larger, with more sparks</param>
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

    /// <summary>This time without some of its parts. It is over when none is left.</summary>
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
