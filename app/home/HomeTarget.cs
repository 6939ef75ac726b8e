using System.Reflection;

namespace Lanterns.App;

/// <summary>
/// Where the buttons of home and of its screens can lead. Every feature names its own, in a file of its own folder, and its
/// <see cref="Feature"/> tells what is there; the buttons to all others sleep.
/// </summary>
public sealed partial record HomeTarget(string Name)
{
    private const BindingFlags Names = BindingFlags.Public | BindingFlags.Static | BindingFlags.IgnoreCase;

    public static IEnumerable<HomeTarget> All => typeof(HomeTarget).GetProperties(Names)
        .Where(static name => name.PropertyType == typeof(HomeTarget)).Select(static name => (HomeTarget)name.GetValue(null)!);

    /// <exception cref="FormatException">No feature has such a name.</exception>
    public static HomeTarget Parse(string name) => typeof(HomeTarget).GetProperty(name, Names)?.GetValue(null) as HomeTarget
        ?? throw new FormatException($"There is no screen \"{name}\".");

    public override string ToString() => Name;
}
