namespace Lanterns.App;

/// <summary>All features of the game.</summary>
internal sealed class Features
{
    private readonly List<Feature> all =
    [
        .. typeof(Feature).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Feature)))
            .Select(static type => (Feature)Activator.CreateInstance(type)!),
    ];

    private readonly Dictionary<HomeTarget, (Feature Feature, HomeScreen Screen)> screens = [];

    public Features() => all.ForEach(AddScreens);

    /// <summary>The ones that are open to this account.</summary>
    private IEnumerable<Feature> Open => all.Where(IsOpen);

    /// <summary>All requests of a login, in their order.</summary>
    public IEnumerable<LoginStep> LoginSteps =>
        Open.SelectMany(static feature => feature.LoginSteps).OrderBy(static step => step.Turn);

    public IEnumerable<LoginStep> BattleSteps =>
        Open.SelectMany(static feature => feature.BattleSteps).OrderBy(static step => step.Turn);

    public IEnumerable<IGameTable> BattleTables => all.SelectMany(static feature => feature.BattleTables);

    /// <summary>The tables of all features that are open to the account.</summary>
    public IEnumerable<IGameTable> Tables => Open.SelectMany(static feature => feature.Tables);

    /// <summary>Whether there is such a screen, open to this account or not.</summary>
    public bool Has(HomeTarget target) => screens.ContainsKey(target);

    /// <summary>The sample account that shows it best.</summary>
    public string AccountFor(HomeTarget target) => screens[target].Screen.Account;

    /// <summary>Null if it isn't open to this account.</summary>
    public HomeScreen? FindScreen(HomeTarget target) =>
        screens.TryGetValue(target, out (Feature Feature, HomeScreen Screen) found) && IsOpen(found.Feature) ? found.Screen : null;

    /// <summary>The same, but also a closed screen that can tell the player how to open it.</summary>
    public HomeScreen? FindOpenable(HomeTarget target) =>
        FindScreen(target) ?? (screens.GetValueOrDefault(target).Screen is { Opener: not null } closed ? closed : null);

    /// <summary>The switch that keeps it closed to this account; null if it opens.</summary>
    public string? FindClosingSwitch(HomeTarget target) => FindOpenable(target) == null ? screens[target].Feature.Switch : null;

    /// <summary>The layouts that all features add to a place.</summary>
    public IEnumerable<string> PartsFor(string place) =>
        Open.SelectMany(static feature => feature.Parts).Where(part => part.Place == place).Select(static part => part.Layout);

    public Feature? FindBySwitch(string name) => all.Find(feature => feature.Switch == name);

    /// <summary>For a feature that isn't found automatically, such as a test's.</summary>
    public void Add(Feature feature)
    {
        all.Add(feature);
        AddScreens(feature);
    }

    public void ReadLogin(Json reply)
    {
        foreach (Feature feature in Open)
        {
            feature.ReadLogin(reply);
        }
    }

    /// <summary>Plays all greetings, one after another.</summary>
    public IEnumerator Greet()
    {
        foreach ((_, Func<IEnumerator> greet) in Open.SelectMany(static feature => feature.Greetings)
            .OrderBy(static greeting => greeting.Turn))
        {
            yield return greet();
        }
    }

    /// <param name="isLeaving">the player has seen all and wants to go on</param>
    public IEnumerator TellAfterQuest(QuestOutcome outcome, bool isLeaving)
    {
        foreach ((_, Func<QuestOutcome, IEnumerator> tell) in Open.SelectMany(static feature => feature.AfterQuest)
            .Where(word => word.Turn == ResultTurn.Leaving == isLeaving).OrderBy(static word => word.Turn))
        {
            yield return tell(outcome);
        }
    }

    private void AddScreens(Feature feature)
    {
        foreach ((HomeTarget target, HomeScreen screen) in feature.Screens)
        {
            screens.Add(target, (feature, screen));
        }
    }

    private static bool IsOpen(Feature feature) => feature.Switch == null || KZ_GlobalData.Instance.IsOn(feature.Switch);
}
