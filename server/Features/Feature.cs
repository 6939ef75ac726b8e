using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// A part of the game, with all that it has to say on the server: the requests that it answers, and its share of what
/// belongs to nobody alone. Every class that derives from this one is found by itself: a new feature is a new file, and
/// has no line in anybody else's. They take their turns in the order of their names; none relies on another's.
/// </summary>
internal abstract class Feature
{
    /// <summary>The requests that it answers.</summary>
    public virtual void AddTo(Verbs verbs)
    {
    }

    /// <summary>The switches by which clients show it to everybody. They go on when the feature works at both ends.</summary>
    public virtual IEnumerable<string> Switches => [];

    /// <summary>What each captain finds in their own time.</summary>
    public virtual IEnumerable<Room> Rooms => [];

    /// <summary>Somebody logs in: counts the day, fills the present box, ends what is over.</summary>
    public virtual void Greet(Call call)
    {
    }

    /// <summary>Adds to the reply to a login. Everybody's greetings are done by then.</summary>
    public virtual void TellLogin(Call call)
    {
    }

    /// <summary>Adds to the player's own record, which comes with a login, with a new account and with one that moves.</summary>
    /// <param name="player">whose record it is; not always the one who asks</param>
    public virtual void Describe(Call call, Account player, JsonObject profile)
    {
    }

    /// <summary>
    /// Somebody wants to enter a quest. Whoever has quests of their own sees here whether this one is open, and takes what it
    /// costs; others cost stamina, and are open as the story wants it.
    /// </summary>
    /// <returns>true for a quest of one's own</returns>
    /// <exception cref="RefusedException">It isn't open, or can't be paid.</exception>
    public virtual bool LetIn(Call call, QuestRow quest) => false;

    /// <summary>
    /// The party is in. What the end of the quest will have to know goes to the player's <see cref="Sortie"/>, what the client
    /// has to know now to the reply.
    /// </summary>
    public virtual void EnterQuest(Call call, QuestRow quest)
    {
    }

    /// <summary>A quest is over, won or not. Comes once, however often the client reports it.</summary>
    public virtual void EndQuest(Call call)
    {
    }

    /// <summary>A quest was won. Comes once; what it brings is written down in the spoils, to be told as often as it is asked for.</summary>
    public virtual void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
    }

    /// <summary>Adds to the reply that ends a quest, however it ended.</summary>
    public virtual void TellEnd(Call call)
    {
    }

    /// <summary>Adds to the reply that tells what a quest has brought; nothing but zeros when it wasn't won.</summary>
    public virtual void TellSpoils(Call call, Spoils spoils)
    {
    }

    /// <summary>An account to look at screens with begins its life: times that it holds count from now.</summary>
    public virtual void Prepare(Account sample, Tables tables, DateTimeOffset now)
    {
    }
}
