using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>A busy moment of the game.</summary>
internal interface IStage : IDisposable
{
    Game Game { get; }

    /// <summary>What comes before each second of it, and isn't measured.</summary>
    void Begin()
    {
    }
}
