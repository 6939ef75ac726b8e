namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Where a player looks in once a sitting.</summary>
internal abstract class SittingRoom(Player player) : Room(player)
{
    private int last;

    public sealed override bool HasSign => last != Player.Sittings && IsWorthALook;

    protected virtual bool IsWorthALook => true;

    public sealed override bool Visit()
    {
        last = Player.Sittings;
        return LookIn();
    }

    /// <returns>whether anything came of it</returns>
    protected abstract bool LookIn();
}
