namespace Lanterns.Platform;

/// <summary>
/// Many small pictures that fly and fade: sparks, petals, coins. Starts again whenever its object is enabled. Where a
/// property has two numbers, they are the least and the most, and each particle draws its own value.
/// </summary>
public sealed class Particles : Visual
{
    private Particle[] alive = [];
    private int count;
    private float time;
    private float due;

    public Picture? Sprite { get; set; }

    /// <summary>How many new ones there are in a second.</summary>
    public float Rate { get; set; }

    /// <summary>How many there are at once at the beginning.</summary>
    public int Burst { get; set; }

    /// <summary>For how many seconds there are new ones.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Begins again after <see cref="Duration"/>.</summary>
    public bool Loops { get; set; }

    /// <summary>How many seconds each one lives.</summary>
    public Vector2 Life { get; set; } = Vector2.One;

    /// <summary>Units a second.</summary>
    public Vector2 Speed { get; set; } = new(100, 200);

    /// <summary>The direction in which they fly, in degrees: 0 is to the right, 90 up.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>How many degrees they spread over.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>Their acceleration, in units per second squared.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>The share of their speed that they lose in a second.</summary>
    public float Drag { get; set; }

    /// <summary>The box that they start in.</summary>
    public Vector2 Area { get; set; }

    /// <summary>Their size at the beginning and at the end, as a factor.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>A random factor for the size of each one.</summary>
    public Vector2 Grain { get; set; } = Vector2.One;

    /// <summary>Turns them to where they fly, as for streaks.</summary>
    public bool Along { get; set; }

    /// <summary>By how many degrees they are turned at the beginning.</summary>
    public Vector2 Turn { get; set; }

    /// <summary>How fast they turn, in degrees per second.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>The colours that they change through while they live.</summary>
    public Color[] Colors { get; set; } = [Color.White, Color.Clear];

    public bool Glows { get; set; }

    /// <summary>Whether new ones are still coming.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Whether there are any, or new ones are still coming.</summary>
    public bool IsAlive => IsPlaying || count > 0;

    /// <summary>Called when the last one is gone and no new ones are coming.</summary>
    public Action? Ended { get; set; }

    /// <summary>Begins again; those that are still flying stay.</summary>
    public void Play()
    {
        (time, due, IsPlaying) = (0, 0, true);
        Emit(Burst);
    }

    /// <summary>Makes no new ones; the others fly on.</summary>
    public void Stop() => IsPlaying = false;

    public void Emit(int more)
    {
        RandomSource random = Game.RandomForShow;
        for (; more > 0 && Sprite != null; more--)
        {
            if (count == alive.Length)
            {
                Array.Resize(ref alive, Math.Max(16, count * 2));
            }
            float angle = (Direction + random.Between(-Spread / 2, Spread / 2)) * MathF.PI / 180;
            alive[count++] = new()
            {
                Place = Area * new Vector2(random.Between(-0.5f, 0.5f), random.Between(-0.5f, 0.5f)),
                Speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Draw(random, Speed),
                Life = Draw(random, Life),
                Turn = Draw(random, Turn),
                Spin = Draw(random, Spin),
                Grain = Grain == Vector2.One ? 1 : Draw(random, Grain),
            };
        }
        IsEmpty = count == 0;
    }

    protected internal override void OnEnabled()
    {
        count = 0;
        Play();
    }

    protected internal override void OnCopied() => (alive, count, IsEmpty) = ([], 0, true);

    protected internal override void OnFrame()
    {
        if (!IsAlive)
        {
            return;
        }
        float seconds = Delta, slower = MathF.Pow(1 - Math.Clamp(Drag, 0, 1), seconds);
        for (int i = 0; i < count; i++)
        {
            ref Particle one = ref alive[i];
            one.Age += seconds;
            if (one.Age >= one.Life)
            {
                one = alive[--count];
                i--;
                continue;
            }
            one.Speed = one.Speed * slower + Gravity * seconds;
            one.Place += one.Speed * seconds;
            one.Turn += one.Spin * seconds;
        }
        if (IsPlaying)
        {
            time += seconds;
            due += Rate * seconds;
            Emit((int)due);
            due -= (int)due;
            if (time >= Duration)
            {
                IsPlaying = Loops;
                time = 0;
                Emit(Loops ? Burst : 0);
            }
        }
        IsEmpty = count == 0;
        if (!IsAlive)
        {
            Ended?.Invoke();
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (Sprite == null)
        {
            return;
        }
        Vector2 half = Sprite.Size / 2;
        foreach (ref readonly Particle one in alive.AsSpan(0, count))
        {
            float age = one.Age / one.Life, size = float.Lerp(Size.X, Size.Y, age) * one.Grain;
            float turn = Along ? MathF.Atan2(one.Speed.Y, one.Speed.X) - MathF.PI / 2 : one.Turn * MathF.PI / 180;
            (float sin, float cos) = MathF.SinCos(turn);
            Vector2 x = new Vector2(cos, sin) * size, y = new Vector2(-x.Y, x.X) * half.Y;
            x *= half.X;
            ref Quad quad = ref painter.AddUnplaced(Sprite.Texture, Sprite.Piece, DrawList.Pack(ColorAt(age) * Color));
            painter.Lay(ref quad, one.Place - x + y, x * 2, y * -2);
            quad.Glows = Glows;
        }
    }

    private static float Draw(RandomSource random, Vector2 range) => random.Between(range.X, range.Y);

    private Color ColorAt(float age)
    {
        float place = age * (Colors.Length - 1);
        int from = Math.Min((int)place, Colors.Length - 1), to = Math.Min(from + 1, Colors.Length - 1);
        return Colors[from] + (Colors[to] - Colors[from]) * (place - from);
    }

    private struct Particle
    {
        public Vector2 Place, Speed;
        public float Age, Life, Turn, Spin, Grain;
    }
}
