namespace Lanterns.Bench;

/// <summary>The seconds until a player with forty characters sees the home screen.</summary>
internal sealed class HomeBench : IBench
{
    public string Name => "home";

    public string Aim => "at most 4 s";

    public double Measure() => Evening.Figure(Evening.Home);
}
