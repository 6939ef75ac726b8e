namespace Lanterns.App;

/// <summary>A decoration that grows with the player's rewards, such as the rings of a firework.</summary>
public sealed class FeastSteps : Component
{
    private const float Apart = 0.12f, BloomSeconds = 0.25f, SpringSeconds = 0.35f;

    [Child("Step{0}")] private readonly Node[] steps = null!;

    /// <summary>How many parts are visible from the start.</summary>
    public int Always { get; set; }

    /// <summary>How many parts are visible.</summary>
    public int Lit { get; private set; }

    /// <summary>How many parts belong to a number of rewards. The last part only comes with the last reward.</summary>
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

    /// <summary>Lets the parts open one after another.</summary>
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

    /// <summary>Adds the parts for a new reward. If there are none, the visible ones light up.</summary>
    public IEnumerator Grow(int lit)
    {
        bool isNew = lit > Lit;
        Node[] moved = isNew ? steps[Lit..lit] : steps[..Lit];
        Show(lit);
        Sound("GreatLight");
        yield return Game.Tweens.Add(this, SpringSeconds, done =>
        {
            float size = isNew ? Spring(done) : 1 + 0.06f * MathF.Sin(done * MathF.PI);
            Array.ForEach(moved, step => step.Scale = new(size));
        });
    }

    /// <summary>The size of a new part: it grows a little too large, and then shrinks to its full size.</summary>
    private static float Spring(float done) =>
        done < 0.7f ? float.Lerp(0.7f, 1.08f, done / 0.7f) : float.Lerp(1.08f, 1, (done - 0.7f) / 0.3f);

    private static void Sound(string name)
    {
        if (name.Length > 0)
        {
            Chime.Play(name);
        }
    }
}
