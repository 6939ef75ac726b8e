namespace Lanterns.Platform;

/// <content>
/// Scenes: a scene holds the objects of one part of the game. Loading one destroys the last, except for what was kept.
/// </content>
public sealed partial class World
{
    private SceneLoad? opening;

    /// <summary>The name of the scene that is open.</summary>
    public string Scene { get; private set; } = "";

    /// <summary>The parent of the open scene's objects, and of new ones that have no other parent.</summary>
    public Node SceneRoot { get; private set; }

    /// <summary>Opens a scene at the beginning of the next frame.</summary>
    public void LoadScene(string name) => opening = new(name) { MayOpen = true };

    /// <summary>Prepares a scene. It opens when its <see cref="SceneLoad.MayOpen"/> is set.</summary>
    public SceneLoad LoadSceneInBackground(string name) => opening = new(name);

    internal void OpenScene()
    {
        if (opening is not { } load)
        {
            return;
        }
        load.Template ??= Build(load.Name);
        if (!load.MayOpen)
        {
            return;
        }
        opening = null;
        Game.Stage.FadeOutScreen();
        SceneRoot.Destroy();
        Scene = load.Name;
        // The name is known and the objects of the last scene are gone before the first object of the new one is created.
        SceneRoot = load.Template;
        Root.Add(SceneRoot);
        load.IsOpen = true;
    }

    private Node Build(string name)
    {
        try
        {
            return Game.Layouts.Build(name) ?? throw new FileNotFoundException("There is no such scene.");
        }
        catch (Exception error)
        {
            Game.Log.Error($"Scene {name}: {error.Message}");
            return new("Scene");
        }
    }
}
