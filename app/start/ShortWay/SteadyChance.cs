namespace Lanterns.App;

/// <summary>
/// Keeps the chance at its beginning until the battle opens: the same seed gives the same fight, however long the way there takes.
/// </summary>
internal sealed class SteadyChance : Component
{
    public ulong Seed { get; set; }

    protected override void OnLateFrame()
    {
        if (Game.World.Scene == Scenes.Battle)
        {
            Node.Destroy();
        }
        else
        {
            Game.Random.State = Seed;
        }
    }
}
