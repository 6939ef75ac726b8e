namespace Lanterns.Bench;

/// <summary>One figure to watch. "bench NAME" measures it, "bench" all of them.</summary>
internal interface IBench
{
    string Name { get; }

    /// <summary>What is good enough, in words.</summary>
    string Aim { get; }

    double Measure();
}
