using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// The server's side of one part of the game: the requests that it answers, and its share of events such as logins and
/// quests. Every class that derives from this one is found automatically, so a new feature is a new file, and no other
/// file has to change. Features are called in the order of their names, and must not rely on that.
/// </summary>
internal abstract class Feature
{
    /// <summary>Registers the requests that it answers.</summary>
    public virtual void AddTo(Verbs verbs)
    {
    }

    /// <summary>
    /// The switches that make clients show it to everybody. Listed once the feature works on both sides.
    /// </summary>
    public virtual IEnumerable<string> Switches => [];

    /// <summary>For a feature that opens for each player individually: its switch, and when it opens.</summary>
    public virtual IEnumerable<Unlock> Unlocks => [];

    /// <summary>
    /// Called at a login, to update the account: counts the day, fills the present box, ends what has expired.
    /// </summary>
    public virtual void Greet(Call call)
    {
    }

    /// <summary>Adds to the reply to a login. All features have finished <see cref="Greet"/> by then.</summary>
    public virtual void TellLogin(Call call)
    {
    }

    /// <summary>
    /// Adds to the player's profile, which is sent with a login, a new account, and an account that moves to another
    /// device.
    /// </summary>
    /// <param name="player">whose profile it is; not always the player who sent the request</param>
    public virtual void Describe(Call call, Account player, JsonObject profile)
    {
    }

    /// <summary>
    /// Called when a player wants to enter a quest. A feature with quests of its own checks here whether it is open,
    /// and takes its price. All other quests follow the story and cost stamina.
    /// </summary>
    /// <returns>true if the quest belongs to this feature</returns>
    /// <exception cref="RefusedException">It isn't open, or can't be paid.</exception>
    public virtual bool LetIn(Call call, QuestRow quest) => false;

    /// <summary>
    /// Called when a party has entered a quest. Can add to the reply, and to the player's <see cref="Sortie"/> what
    /// will be needed when the quest ends.
    /// </summary>
    public virtual void EnterQuest(Call call, QuestRow quest)
    {
    }

    /// <summary>Called when a quest is over, won or not: only once, however often the client reports it.</summary>
    public virtual void EndQuest(Call call)
    {
    }

    /// <summary>
    /// Called once when a quest was won. Whatever it brings is also noted in the spoils, as the client may ask for them
    /// again.
    /// </summary>
    public virtual void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
    }

    /// <summary>Adds to the reply that ends a quest, however it ended.</summary>
    public virtual void TellEnd(Call call)
    {
    }

    /// <summary>Adds to the reply what a quest has brought; the spoils are all 0 if it wasn't won.</summary>
    public virtual void TellSpoils(Call call, Spoils spoils)
    {
    }

    /// <summary>
    /// Called when a sample account is made from its file: sets the times that depend on the current one.
    /// </summary>
    public virtual void Prepare(Account sample, Tables tables, DateTimeOffset now)
    {
    }
}
