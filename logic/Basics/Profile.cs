using System.Globalization;
using System.Text;

namespace Lanterns.Logic;

/// <summary>Sums up how long stretches of work take that come again and again. To be used while looking for slow places.</summary>
public static class Profile
{
    private static State Own => Game.Own<State>();

    public static void StartProfile(string tag) =>
        Own.Points[tag] = Own.Points.GetValueOrDefault(tag) with { Started = Clock.Watch };

    public static void EndProfile(string tag)
    {
        if (!Own.Points.TryGetValue(tag, out Point point))
        {
            KZ_Log.Error($"Can only end profiling for a tag which has already been started (tag was {tag})");
            return;
        }
        Own.Points[tag] = point with { Total = point.Total + Clock.Watch - point.Started, Calls = point.Calls + 1 };
    }

    public static void Reset()
    {
        Own.Points.Clear();
        Own.Start = Clock.Watch;
    }

    /// <summary>Tells all stretches in the log.</summary>
    public static void PrintResults()
    {
        string line = new('=', 28);
        var text = new StringBuilder($"{line}\n\t\t\t\tProfile results:\n{line}");
        foreach ((string tag, Point point) in Own.Points.Where(static pair => pair.Value.Calls > 0))
        {
            text.Append(CultureInfo.InvariantCulture, $"\nProfile {tag} took {point.Total:F9} seconds to complete over ")
                .Append(CultureInfo.InvariantCulture, $"{point.Calls} iteration{(point.Calls == 1 ? "" : "s")}, ")
                .Append(CultureInfo.InvariantCulture, $"averaging {point.Total / point.Calls:F9} seconds per call");
        }
        text.Append(CultureInfo.InvariantCulture, $"\n\n{line}\n\t\tTotal runtime: {Clock.Watch - Own.Start:F3} seconds\n{line}");
        KZ_Log.Log(text.ToString());
    }

    private readonly record struct Point(double Started, double Total, int Calls);

    private sealed class State
    {
        public Dictionary<string, Point> Points { get; } = [];

        public double Start { get; set; } = Clock.Watch;
    }
}
