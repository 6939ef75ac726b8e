using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>A busy moment of the game.</summary>
internal interface IStage : IDisposable
{
    Game Game { get; }

    /// <summary>Called before each measured second, to prepare it.</summary>
    void Begin()
    {
    }
}
