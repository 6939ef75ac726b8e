/*
 * Gives a test its own Game over a new temporary directory, and on Dispose ends the game before it
 * deletes that directory.
 */
using Lanterns.Platform;

namespace Lanterns.Tests.App;

/// <summary>A game with a folder of its own, stepped by hand.</summary>
public sealed class TestGame : IDisposable
{
    /// <summary>
    /// The initializer runs before the constructor's body, so the directory exists when the game is
    /// built on it.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;

    public TestGame() => Game = new(new(Folders.Below(folder)));

    public Game Game { get; }

    public Node Root => Game.World.SceneRoot;

    public static implicit operator Game(TestGame test) => test.Game;

    public void Step(int frames = 1, float seconds = 0.1f)
    {
        for (int i = 0; i < frames; i++)
        {
            Game.Step(seconds);
        }
    }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
