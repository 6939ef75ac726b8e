namespace Lanterns.Platform;

/// <content>
/// Lets something that closes stay visible for a moment, so that nothing vanishes from one frame to the next. It is only a picture:
/// nothing in it can be touched or found. A game without a window skips this.
/// </content>
public sealed partial class Stage
{
    private const float SceneSeconds = 0.25f, WindowSeconds = 0.15f, SlideSeconds = 0.25f, WindowSize = 0.8f;

    /// <summary>The highest bit: nothing else lies there.</summary>
    private const int SceneLayer = 31;

    /// <summary>How much nearer than before it is drawn, as what replaces it may have parts that stand out.</summary>
    private const float BeforeNext = 20;

    /// <summary>The last scene is still fading.</summary>
    public bool IsChanging => changing is { IsDestroyed: false };

    private Node? changing;

    /// <summary>The last scene hasn't begun to fade, and still covers everything.</summary>
    private bool IsCovered => IsChanging && changing!.Get<Afterimage>() is { IsWhole: true };

    /// <summary>Shows a window shrinking and fading. To be called right before it is closed.</summary>
    public void ShrinkOut(Node window) => Close(window, WindowSeconds, WindowSize, BeforeNext);

    /// <summary>The same for a part of a screen, which only fades.</summary>
    /// <param name="before">how much nearer than before it is drawn: in front of everything that replaces it</param>
    public void FadeOut(Node part, float before = BeforeNext) => Close(part, WindowSeconds, 1, before);

    /// <summary>The same for something that leaves over an edge of the screen.</summary>
    /// <param name="way">how far, in units</param>
    public void SlideOut(Node part, Vector2 way) => Close(part, SlideSeconds, 1, BeforeNext, new(way, 0));

    /// <summary>
    /// Lets the whole screen fade out over whatever replaces it right after this: another scene, or a screen that
    /// covers everything. Nothing can be touched meanwhile.
    /// </summary>
    public void FadeOutScreen()
    {
        if (Darkroom == null)
        {
            return;
        }
        Draw();
        changing?.Destroy();
        changing = new("Afterimage", game.World.Root) { Layer = SceneLayer };
        changing.Add(new Camera { Order = int.MaxValue, Layers = 1 << SceneLayer });
        changing.Add(new Afterimage(List, default, SceneSeconds, 1, holds: true));
        game.Input.Lock(changing);
    }

    private void Close(Node node, float seconds, float size, float before, Vector3 way = default)
    {
        if (Darkroom == null || !node.IsActiveInTree || Cameras.LastOrDefault(camera => camera.Sees(node)) is not { } camera)
        {
            return;
        }
        if (Draw(node).Count == 0)
        {
            return;
        }
        var image = new Node("Afterimage") { Position = node.Position - new Vector3(0, 0, before) };
        Vector2 middle = camera.ToPixels(node.WorldPosition);
        image.Add(new Afterimage(List, middle, seconds, size) { Way = camera.ToPixels(node.WorldPosition + way) - middle });
        node.Parent!.Add(image);
        image.Layer = node.Layer;
    }
}
