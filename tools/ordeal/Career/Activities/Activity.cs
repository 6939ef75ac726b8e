using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>
/// Something that a player can do in the game. All subclasses are found automatically; <c>--without NAME</c> leaves one out for a whole
/// career.
/// </summary>
internal abstract class Activity(Player player)
{
    private const double Share = 0.2;

    /// <summary>Money above this amount may be spent on anything.</summary>
    private const int Plenty = 60000;

    public string Name => GetType().Name.ToLowerInvariant();

    /// <summary>Activities with lower numbers come first. Quests start at 100.</summary>
    public abstract int Order { get; }

    /// <summary>Whether home highlights this activity.</summary>
    public abstract bool HasSign { get; }

    protected Player Player => player;

    protected Session Session => player.Session;

    protected KZ_GlobalData Data => player.Session.Data;

    /// <summary>Whether a present comes from this activity, which is then credited with it.</summary>
    public virtual bool HasSent(KZ_Gift present) => false;

    /// <summary>Whether the player can afford an extra: a fifth of the whole income, and everything above plenty.</summary>
    protected bool CanSpare(int money) => money <= Data.playerData.playerMoney
        && (money + Plenty <= Data.playerData.playerMoney || Session.Ledger.CostOf(Name) + money <= Share * Session.Ledger.Gain.Money);

    /// <summary>
    /// Does everything that can be done now. Each request takes a few seconds; longer activities have to add their time to the
    /// ledger.
    /// </summary>
    /// <returns>false if nothing happened: the player only comes back after doing something else</returns>
    public abstract bool Visit();
}
