namespace Lanterns.App;

/// <summary>
/// Resets the random numbers until the battle opens, so that the same seed gives the same fight however long loading takes.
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
