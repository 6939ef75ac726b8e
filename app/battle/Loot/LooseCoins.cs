namespace Lanterns.App;

/// <summary>
/// Small loot: coins, souls, stones. Each jumps out of the enemy, lies on the ground, and flies to whoever takes it. There are so
/// many that this one object draws them all.
/// </summary>
public sealed class LooseCoins : Visual
{
    private const float Size = 0.9f, LargeStone = 1.6f, JumpHeight = 3;

    /// <summary>How far they bob up and down on the ground, and in how many seconds.</summary>
    private const float FloatHeight = 0.15f, FloatTime = 3;

    /// <summary>Flat on the ground, as the camera sees it.</summary>
    private static readonly Vector4 ShadowBox = new(-0.55f, -0.14f, 0.55f, 0.14f), GlowBox = new(-1.1f, -1.1f, 1.1f, 1.1f);

    private static readonly uint ShadowColor = DrawList.Pack(new(1, 1, 1, 0.8f)), GlowColor = DrawList.Pack(new(1, 0.88f, 0.54f, 0.6f));

    /// <summary>Sorted from the farthest to the nearest.</summary>
    private readonly List<Coin> all = [];
    private float time;

    public Picture? Shadow { get; set; }

    public Picture? Glow { get; set; }

    public int Count => all.Count;

    /// <summary>Adds a coin, which jumps out of an enemy.</summary>
    public void Drop(Loot loot, Picture picture, Vector3 from, Vector3 to)
    {
        float half = Size / 2 * (loot.Type is KZ_DropType.BS_STONE or KZ_DropType.BR_STONE ? LargeStone : 1);
        int further = all.FindLastIndex(other => other.To.Z >= to.Z);
        all.Insert(further + 1, new(loot, picture, picture.Around(new(-half, -half, half, half)))
        {
            From = from,
            To = to,
            Start = time,
            Seconds = KZ_BattleDrop.dropTime,
            Floating = Game.RandomForShow.Between(0, FloatTime),
        });
    }

    /// <summary>Lets a coin fly off, after the delay.</summary>
    public void Take(Loot loot, Vector3 to, float delay, float seconds)
    {
        if (all.Find(coin => coin.Loot == loot) is { } coin)
        {
            (coin.From, coin.To, coin.Start, coin.Seconds, coin.IsTaken) = (coin.To, to, time + delay, seconds, true);
        }
    }

    public void Remove(Loot loot) => all.RemoveAll(coin => coin.Loot == loot);

    protected override void OnFrame()
    {
        time += Delta;
        foreach (Coin coin in all)
        {
            coin.Move(time);
        }
    }

    protected override void Paint(Painter painter)
    {
        foreach (Coin coin in all)
        {
            painter.MoveTo(coin.Place with { Y = 0 });
            Lay(painter, Shadow!, ShadowBox, ShadowColor);
        }
        foreach (Coin coin in all)
        {
            painter.MoveTo(coin.Place);
            if (coin.IsTaken)
            {
                Lay(painter, Glow!, GlowBox, GlowColor);
            }
            painter.Add(coin.Picture.Texture, coin.Box, coin.Picture.Piece);
        }
    }

    private static void Lay(Painter painter, Picture picture, Vector4 box, uint color)
    {
        ref Quad quad = ref painter.Add(picture.Texture, box, picture.Piece);
        quad.Top = quad.Bottom = color;
    }

    private sealed class Coin(Loot loot, Picture picture, Vector4 box)
    {
        public Loot Loot => loot;

        public Picture Picture => picture;

        public Vector4 Box => box;

        public Vector3 From { get; set; }

        public Vector3 To { get; set; }

        public Vector3 Place { get; private set; }

        /// <summary>When its movement starts, and how long that takes.</summary>
        public float Start { get; set; }

        public float Seconds { get; set; }

        /// <summary>An offset in seconds, so that coins don't bob in step.</summary>
        public float Floating { get; init; }

        public bool IsTaken { get; set; }

        public void Move(float time)
        {
            float done = Math.Clamp((time - Start) / Seconds, 0, 1);
            float jump = IsTaken ? 0 : 4 * done * (1 - done) * JumpHeight;
            float floating = FloatHeight * MathF.Sin((time + Floating) * MathF.Tau / FloatTime);
            Place = Vector3.Lerp(From, To, IsTaken ? Ease.SineInOut.Of(done) : done) + new Vector3(0, jump + floating, 0);
        }
    }
}
