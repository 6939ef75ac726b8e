using Lanterns.Desktop.Drawing;

namespace Lanterns.Desktop;

/// <summary>The first scene, which is made while the window opens.</summary>
internal sealed class FirstScene
{
    private readonly Task<Platform.Game> making;

    public FirstScene(Start start) => making = Task.Run(() => Make(start));

    public Expected Pictures { get; } = new();

    /// <summary>Waits for it. Meanwhile the card gets ready, and takes the pictures that it will need.</summary>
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
        // Every scene shows something of it. Its large picture takes longest: it is unpacked while the scene is read.
        game.Assets.Sprites(Layouts.Kit);
        game.Step(0);
        // Code is compiled when it first runs. Better here, while the window isn't there yet, than in its first frame.
        game.Step(0);
        game.Stage.Draw();
        return game;
    }
}
