namespace Lanterns.Bench;

/// <summary>
/// The game's own work in the longest frame of a fight between ships, in milliseconds. Also prints the bytes that a
/// usual frame allocates.
/// </summary>
internal sealed class ShipFightBench : IBench
{
    public string Name => "shipfight";

    public string Aim => "at most 1 ms, and 0 bytes";

    public double Measure()
    {
        Stages.Measure("garbage", static () => new ShipFightStage(), GarbageBench.Bytes, GarbageBench.Usual);
        return Stages.Measure("work", static () => new ShipFightStage(), WorkBench.Milliseconds, WorkBench.Longest);
    }
}
