namespace Lanterns.App;

/// <summary>
/// What the rest of the game has to know of a feature. Every class that derives from this one is found by itself: a new
/// feature is a new file, in its own folder.
/// </summary>
internal abstract class Feature
{
    /// <summary>
    /// The server's switch that opens it to an account, such as "airshipEnabled". Until then its buttons sleep, and it has
    /// nothing to say. Null for what everybody has.
    /// </summary>
    public virtual string? Switch => null;

    /// <summary>Who tells the player that a quest has opened it, and in which words.</summary>
    public virtual (int Character, int Text) Opening => default;

    /// <summary>Tables that only it uses. Home waits for them, once it is open to the account.</summary>
    public virtual IEnumerable<IGameTable> Tables => [];

    /// <summary>What it shows between home's two bars. Buttons that lead there wake up by themselves.</summary>
    public virtual IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens => [];

    /// <summary>Takes its share of the reply to a login, before anything else is asked for.</summary>
    public virtual void ReadLogin(Json reply)
    {
    }

    /// <summary>What a login asks the server for.</summary>
    public virtual IEnumerable<LoginStep> LoginSteps => [];

    /// <summary>What the way into a battle asks the server for, now.</summary>
    public virtual IEnumerable<LoginStep> BattleSteps => [];

    /// <summary>Tables that are read for the first battle, not before.</summary>
    public virtual IEnumerable<IGameTable> BattleTables => [];

    /// <summary>What greets the player at home, one after another; each goes on when it has ended.</summary>
    public virtual IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [];

    /// <summary>What follows from a quest, won or lost, once its finds are told; each goes on when it has ended.</summary>
    public virtual IEnumerable<(ResultTurn Turn, Func<QuestOutcome, IEnumerator> Tell)> AfterQuest => [];

    /// <summary>
    /// Layouts that it adds to the screens of others, by the name of a place there: see <see cref="FeatureParts"/>.
    /// </summary>
    public virtual IEnumerable<(string Place, string Layout)> Parts => [];
}
