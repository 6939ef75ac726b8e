namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>A room that is visited once per sitting.</summary>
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

    /// <returns>whether anything happened</returns>
    protected abstract bool LookIn();
}
