namespace Lanterns.Bench;

/// <summary>The megabytes that the game uses after each screen was opened twice.</summary>
internal sealed class MemoryBench : IBench
{
    public string Name => "memory";

    public string Aim => "at most 900 MB";

    public double Measure() => Evening.Figure(EveningWindow.Memory);
}
