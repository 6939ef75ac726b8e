using System.Numerics;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

/// <summary>A game with its own folder, whose frames are advanced by the test.</summary>
public sealed class TestGame : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;

    public TestGame(ISpeaker? speaker = null, RandomSource? random = null, IFonts? fonts = null) => Game = new(new(Folders.Below(folder))
    {
        Random = random ?? new(1),
        ComponentAssemblies = [typeof(TestGame).Assembly],
        Speaker = speaker ?? new SilentSpeaker(),
        Fonts = fonts ?? new PlainFonts(),
    });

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

    /// <summary>Writes a file into the built-in folder.</summary>
    public void Write(string name, string text) => Game.Folders.BuiltIn.Write(name, text);

    /// <summary>Taps the middle of an area.</summary>
    public void Tap(TouchArea area)
    {
        Vector2 pixels = Picker.MiddleOf(area) ?? throw new InvalidOperationException($"{area.Node.Path} can't be seen.");
        Game.Input.Post(new(InputKind.Down, pixels));
        Game.Input.Post(new(InputKind.Up, pixels));
        Step(2);
    }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
