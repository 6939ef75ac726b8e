namespace Lanterns.App;

/// <summary>All features of the game.</summary>
internal sealed class Features
{
    private readonly Feature[] all =
    [
        .. typeof(Feature).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Feature)))
            .Select(static type => (Feature)Activator.CreateInstance(type)!),
    ];

    private readonly Dictionary<HomeTarget, HomeScreen> screens;

    public Features() => screens = all.SelectMany(static feature => feature.Screens)
        .ToDictionary(static entry => entry.Target, static entry => entry.Screen);

    /// <summary>In the order in which they have to come.</summary>
    public IEnumerable<LoginStep> LoginSteps =>
        all.SelectMany(static feature => feature.LoginSteps).OrderBy(static step => step.Turn);

    public IEnumerable<IGameTable> BattleTables => all.SelectMany(static feature => feature.BattleTables);

    /// <summary>Null for what isn't built yet.</summary>
    public HomeScreen? FindScreen(HomeTarget target) => screens.GetValueOrDefault(target);
}
