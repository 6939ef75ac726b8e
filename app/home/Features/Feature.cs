namespace Lanterns.App;

/// <summary>
/// What the rest of the game has to know about a feature. Classes that derive from this one are found automatically, so a new
/// feature only adds files to its own folder.
/// </summary>
internal abstract class Feature
{
    /// <summary>
    /// The server's switch that opens the feature to an account, such as "airshipEnabled". Until then its buttons
    /// are hidden. Null if everybody has it.
    /// </summary>
    public virtual string? Switch => null;

    /// <summary>Who tells the player that a quest has opened it, and in which words.</summary>
    public virtual (int Character, int Text) Opening => default;

    /// <summary>Tables that only this feature uses. Once it is open to the account, home waits for them.</summary>
    public virtual IEnumerable<IGameTable> Tables => [];

    /// <summary>Its screens at home. Buttons that lead to them appear by themselves.</summary>
    public virtual IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens => [];

    /// <summary>Reads its part of the login's reply, before anything else is requested.</summary>
    public virtual void ReadLogin(Json reply)
    {
    }

    /// <summary>What it requests at each login.</summary>
    public virtual IEnumerable<LoginStep> LoginSteps => [];

    /// <summary>What it requests on the way into a battle.</summary>
    public virtual IEnumerable<LoginStep> BattleSteps => [];

    /// <summary>Tables that aren't read before the first battle.</summary>
    public virtual IEnumerable<IGameTable> BattleTables => [];

    /// <summary>What greets the player at home. Each greeting waits until the one before it has ended.</summary>
    public virtual IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [];

    /// <summary>What comes after the finds of a quest, won or lost. Each waits until the one before it has ended.</summary>
    public virtual IEnumerable<(ResultTurn Turn, Func<QuestOutcome, IEnumerator> Tell)> AfterQuest => [];

    /// <summary>
    /// Layouts that it adds to other features' screens, by the name of the place: see <see cref="FeatureParts"/>.
    /// </summary>
    public virtual IEnumerable<(string Place, string Layout)> Parts => [];
}
