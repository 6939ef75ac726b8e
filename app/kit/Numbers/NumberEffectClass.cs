namespace Lanterns.App;

/// <summary>
/// Lets a number float away, such as damage. At the end it switches itself off, and can be used again. Set the number before you
/// start an effect.
/// </summary>
public sealed class NumberEffectClass : Component
{
    /// <summary>Between two digits, in seconds.</summary>
    private const float Pause = 0.05f;

    private float duration;

    /// <summary>How long it is visible. The negative number of seconds, which counts up to 0.</summary>
    public float DURATION { get; set; } = -0.6f;

    private NumberClass Number => Get<NumberClass>()!;

    /// <summary>Rises straight up to this height.</summary>
    public void StraightEffect(float target, float speed)
    {
        Begin(DURATION);
        Node.GetOrAdd<UIFadeInOut>().MoveEffectV(target, speed, false);
    }

    /// <summary>Flies off in a curve, to the right or to the left.</summary>
    public void CurveEffect(bool right)
    {
        Begin(DURATION + 0.13f);
        StartTask(coCurveEffect(right ? 1 : -1));
    }

    /// <summary>The digits slide in, the leading one first.</summary>
    public void DigitMoveEffect()
    {
        Begin(DURATION);
        int leading = Number.Length - 1;
        for (int i = 0; i < leading; i++)
        {
            Number.NumberObj[i].Node.Active = false;
        }
        StartTask(OneByOne(leading, coOneDigitMoveEffect));
    }

    /// <summary>The digits pop up, the leading one first.</summary>
    public void DigitScaleEffect()
    {
        int leading = Number.Length - 1;
        Begin(2 * DURATION + Pause * leading);
        StartTask(OneByOne(leading, coOneDigitScaleEffect));
    }

    protected override void OnFrame()
    {
        duration += Delta;
        // Older numbers lie behind newer ones.
        Node.Z = duration;
        if (duration >= 0)
        {
            Node.Active = false;
        }
    }

    private void Begin(float life)
    {
        Number.ResetPos();
        duration = life;
    }

    private IEnumerator OneByOne(int leading, Func<Node, IEnumerator> effect)
    {
        for (int digit = leading; digit >= 0; digit--)
        {
            StartTask(effect(Number.NumberObj[digit].Node));
            yield return Pause;
        }
    }

    private IEnumerator coCurveEffect(int side)
    {
        Vector3 start = Node.Position;
        float t = 0;
        while (t < 1.1f)
        {
            t = MathF.Min(t + 2.5f * Delta, 1.1f);
            Node.Position = new(start.X + 120 * t * side, start.Y + 200 * (2 * t - t * t), duration);
            yield return null;
        }
    }

    private IEnumerator coOneDigitMoveEffect(Node digit)
    {
        Vector3 rest = digit.Position;
        digit.Active = true;
        float t = 1;
        while (t > 0)
        {
            t = MathF.Max(t - 10 * Delta, 0);
            digit.Position = new(rest.X - 5 * t, rest.Y - 15 * t, 0);
            yield return null;
        }
    }

    private IEnumerator coOneDigitScaleEffect(Node digit)
    {
        float t = 0.3f;
        while (t < 2)
        {
            t = MathF.Min(t + 10 * Delta, 2);
            float size = 1 + 2 * t - t * t;
            digit.Scale = new(size, size, 1);
            yield return null;
        }
    }
}
