namespace Lanterns.Bench;

/// <summary>The longest frame while a screen opens, in milliseconds.</summary>
internal sealed class OpeningBench : IBench
{
    public string Name => "opening";

    public string Aim => "at most 100 ms";

    public double Measure()
    {
        (string screen, double longest) = Evening.Worst(EveningWindow.Opening);
        Console.Error.WriteLine($"    {screen}");
        return longest;
    }
}
