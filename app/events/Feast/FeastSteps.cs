namespace Lanterns.App;

/// <summary>What grows with the rewards that are reached: the rings of a great firework, letters on a line.</summary>
public sealed class FeastSteps : Component
{
    private const float Apart = 0.12f, BloomSeconds = 0.25f, SpringSeconds = 0.35f;

    [Child("Step{0}")] private readonly Node[] steps = null!;

    /// <summary>This many are lit before anything is reached.</summary>
    public int Always { get; set; }

    /// <summary>How many are shown.</summary>
    public int Lit { get; private set; }

    /// <summary>How many are lit for this many rewards. The last one comes with the last reward, not before.</summary>
    public int For(int reached, int all)
    {
        int most = reached < all ? steps.Length - 1 : steps.Length;
        return all == 0 ? Always : Math.Max(Always, Math.Min(most, (int)MathF.Ceiling((float)steps.Length * reached / all)));
    }

    public void Show(int lit)
    {
        Lit = lit;
        for (int i = 0; i < steps.Length; i++)
        {
            steps[i].Active = i < lit;
        }
    }

    /// <summary>They open one after another.</summary>
    public void Bloom(int lit)
    {
        Show(lit);
        for (int i = 0; i < lit; i++)
        {
            Node step = steps[i];
            step.Scale = Vector3.Zero;
            string sound = i == lit - 1 ? "GreatLight" : i == 0 ? "light" : "";
            Game.Tweens.Add(step, BloomSeconds, done => step.Scale = new(float.Lerp(0.6f, 1, done)))
                .After(i * Apart).Then(() => Sound(sound));
        }
    }

    /// <summary>One more springs up. When none is due, those that are there flare up once.</summary>
    public IEnumerator Grow(int lit)
    {
        bool isNew = lit > Lit;
        Node[] moved = isNew ? steps[Lit..lit] : steps[..Lit];
        Show(lit);
        Sound("GreatLight");
        yield return Game.Tweens.Add(this, SpringSeconds, done =>
        {
            float size = isNew ? done < 0.7f ? float.Lerp(0.7f, 1.08f, done / 0.7f) : float.Lerp(1.08f, 1, (done - 0.7f) / 0.3f)
                : 1 + 0.06f * MathF.Sin(done * MathF.PI);
            Array.ForEach(moved, step => step.Scale = new(size));
        });
    }

    private static void Sound(string name)
    {
        if (name.Length > 0)
        {
            Chime.Play(name);
        }
    }
}
