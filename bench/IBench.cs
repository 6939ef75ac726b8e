namespace Lanterns.Bench;

/// <summary>One figure that is worth watching. "bench NAME" measures it, "bench" all of them.</summary>
internal interface IBench
{
    string Name { get; }

    /// <summary>Describes a good result.</summary>
    string Aim { get; }

    double Measure();
}
