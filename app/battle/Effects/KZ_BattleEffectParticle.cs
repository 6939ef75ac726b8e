namespace Lanterns.App;

/// <summary>An effect that is used again and again: it switches itself off when it is over.</summary>
public sealed class KZ_BattleEffectParticle : Component
{
    private float left;
    private bool loops;

    /// <summary>How long it is seen.</summary>
    public float Seconds { get; set; } = 1;

    /// <summary>It plays, or waits for its start.</summary>
    public bool isActive { get; private set; }

    /// <summary>Nobody else gets it until it is over.</summary>
    public void Take() => (isActive, left) = (true, Seconds);

    public void StartEffect() => Start(loops: false);

    /// <summary>Until <see cref="Stop"/>.</summary>
    public void StartLoop() => Start(loops: true);

    public void Stop() => isActive = Node.Active = false;

    /// <summary>Colours what is called after the light and the deep colour of an element.</summary>
    public void Tint(Color light, Color deep)
    {
        foreach (Visual visual in Node.GetAll<Visual>())
        {
            visual.Color = visual.Node.Name switch { "Light" or "Ring" => light, "Deep" => deep, _ => visual.Color };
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

    private void Start(bool loops)
    {
        (this.loops, left, isActive) = (loops, Seconds, true);
        Node.Active = true;
    }
}
