namespace Lanterns.Tests.Logic;

/// <summary>Dice that fall as a test says.</summary>
internal sealed class Draws() : RandomSource(1)
{
    /// <summary>The next whole numbers; then always <see cref="Usual"/>.</summary>
    public Queue<int> Next { get; } = [];

    /// <summary>The next other numbers; then the middle.</summary>
    public Queue<float> NextBetween { get; } = [];

    public int Usual { get; set; } = 5000;

    public override int Whole(int from, int below) =>
        Math.Clamp(Next.TryDequeue(out int next) ? next : Usual, from, Math.Max(from, below - 1));

    public override float Between(float from, float to) => NextBetween.TryDequeue(out float next) ? next : (from + to) / 2;
}
