using System.Reflection;

namespace Lanterns.App;

/// <summary>
/// The screens to which buttons at home can lead. Every feature names its own, in a file in its folder; its <see cref="Feature"/>
/// says what opens there.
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
