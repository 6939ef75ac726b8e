namespace Lanterns.Bench;

/// <summary>The megabytes that the game holds when each screen was open twice.</summary>
internal sealed class MemoryBench : IBench
{
    public string Name => "memory";

    public string Aim => "at most 900 MB";

    public double Measure() => Evening.Figure(EveningWindow.Memory);
}
