namespace Lanterns.Ordeal.Career.Activities;

/// <summary>An activity that happens once per sitting.</summary>
internal abstract class SittingActivity(Player player) : Activity(player)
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
