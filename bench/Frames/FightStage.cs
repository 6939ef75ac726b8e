using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>A game with everything that a fight needs, but without a server.</summary>
internal abstract class FightStage : BakedStage, IStage
{
    protected FightStage()
    {
        new Node("GlobalData", Game.World.Root).Add<KZ_GlobalData>();
        FightHall.Open(Game);
    }

    public abstract void Begin();
}
