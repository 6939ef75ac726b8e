using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>
/// A part of the game where a player can do something. Its class is found by itself; to leave it out for a whole career, say
/// <c>--without</c> and its name.
/// </summary>
internal abstract class Room(Player player)
{
    private const double Share = 0.2;

    /// <summary>What is above this may be spent on anything.</summary>
    private const int Plenty = 60000;

    public string Name => GetType().Name.ToLowerInvariant();

    /// <summary>Of several signs the one with the lowest number is followed first. Quests begin at 100.</summary>
    public abstract int Turn { get; }

    /// <summary>Something at home says that a visit is worth it.</summary>
    public abstract bool HasSign { get; }

    protected Player Player => player;

    protected Berth Berth => player.Berth;

    protected KZ_GlobalData Data => player.Berth.Data;

    /// <summary>Whether a present comes from here. What it holds then counts for this room.</summary>
    public virtual bool HasSent(KZ_Gift present) => false;

    /// <summary>Whether there is money for something that nobody needs: a fifth of all that comes in, and whatever is more than plenty.</summary>
    protected bool CanSpare(int money) => money <= Data.playerData.playerMoney
        && (money + Plenty <= Data.playerData.playerMoney || Berth.Ledger.CostOf(Name) + money <= Share * Berth.Ledger.Gain.Money);

    /// <summary>Does what there is to do now. Each request counts as some seconds; whatever takes longer is told to the ledger.</summary>
    /// <returns>false when nothing came of it: the player doesn't look in again before something else has happened</returns>
    public abstract bool Visit();
}
