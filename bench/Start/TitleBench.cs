namespace Lanterns.Bench;

/// <summary>The seconds until a new player sees the title.</summary>
internal sealed class TitleBench : IBench
{
    public string Name => "title";

    public string Aim => "at most 4 s, of which the logo takes 2.4";

    public double Measure() => Evening.Figure(Evening.Title);
}
