using Lanterns.Desktop.Drawing;

namespace Lanterns.Desktop;

/// <summary>Makes the first scene while the window opens.</summary>
internal sealed class FirstScene
{
    private readonly Task<Platform.Game> making;

    public FirstScene(Start start) => making = Task.Run(() => Make(start));

    public Expected Pictures { get; } = new();

    /// <summary>Waits for it. Meanwhile the graphics card gets ready, and its pictures are copied there.</summary>
    public Platform.Game Await(Renderer renderer)
    {
        renderer.DrawNight();
        while (!making.IsCompleted)
        {
            if (!Pictures.CopyNext(renderer))
            {
                Thread.Sleep(1);
            }
        }
        return making.GetAwaiter().GetResult();
    }

    private Platform.Game Make(Start start)
    {
        Platform.Game game = start.Game(new(1080, 1920), new());
        game.Assets.TextureRead = Pictures.Add;
        game.Assets.ArePicturesComing = () => Pictures.AreComing;
        // Every scene uses this collection. Its large picture takes longest to unpack, so that starts before the scene
        // is read.
        game.Assets.Sprites(Layouts.Kit);
        game.Step(0);
        // Code is compiled when it first runs: better here, before there is a window, than in its first frame.
        game.Step(0);
        game.Stage.Draw();
        return game;
    }
}
