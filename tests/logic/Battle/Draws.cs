namespace Lanterns.Tests.Logic;

/// <summary>A random source whose numbers the test decides.</summary>
internal sealed class Draws() : RandomSource(1)
{
    /// <summary>The next whole numbers. After them, always <see cref="Usual"/>.</summary>
    public Queue<int> Next { get; } = [];

    /// <summary>The next fractional numbers. After them, always the middle of the range.</summary>
    public Queue<float> NextBetween { get; } = [];

    public int Usual { get; set; } = 5000;

    public override int Whole(int from, int below) =>
        Math.Clamp(Next.TryDequeue(out int next) ? next : Usual, from, Math.Max(from, below - 1));

    public override float Between(float from, float to) => NextBetween.TryDequeue(out float next) ? next : (from + to) / 2;
}
