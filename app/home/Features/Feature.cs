namespace Lanterns.App;

/// <summary>
/// What the rest of the game has to know of a feature. Every class that derives from this one is found by itself: a new
/// feature is a new file, in its own folder.
/// </summary>
internal abstract class Feature
{
    /// <summary>What it shows between home's two bars. Buttons that lead there wake up by themselves.</summary>
    public virtual IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens => [];

    /// <summary>What a login asks the server for.</summary>
    public virtual IEnumerable<LoginStep> LoginSteps => [];

    /// <summary>Tables that are read for the first battle, not before.</summary>
    public virtual IEnumerable<IGameTable> BattleTables => [];
}
