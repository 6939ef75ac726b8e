/*
 * Shows a scene's background on two quads: meshBG holds the current picture, meshBGNext the one
 * that fades in above it. SetBG puts a picture on meshBGNext, and ShowNextBG, called at once or
 * when the fade ends, hands it down to meshBG and empties meshBGNext. ClearBG finishes a fade the
 * same way before it hides meshBG.
 */
namespace Lanterns.App;

/// <summary>The background of a scene. A new picture fades in over the old one, the first one over black.</summary>
public sealed class JX_DramaBGClass : Component
{
    private const float Wide = 1980;

    [Child("BlackBG")] private readonly Node BlackBG = null!;
    [Child("BG")] private readonly TextureQuad meshBG = null!;
    [Child("Next")] private readonly TextureQuad meshBGNext = null!;

    public float FadeTime { get; set; } = 0.3f;

    public string BGName { get; private set; } = "";

    public bool IsShown => meshBG.Node.Active || meshBGNext.Node.Active;

    public void SetBG(string bg, Texture texture, bool effect)
    {
        // For a quick reader the picture before may still be fading in.
        if (meshBGNext.Node.Active)
        {
            ShowNextBG();
        }
        BGName = bg;
        Put(meshBGNext, texture);
        BlackBG.Active = meshBG.Texture == null;
        if (!effect)
        {
            ShowNextBG();
            return;
        }
        meshBGNext.Color = Color.White with { A = 0 };
        Game.Tweens.Fade(meshBGNext, 1, FadeTime).Then(ShowNextBG);
    }

    public void ShowNextBG()
    {
        Game.Tweens.Stop(meshBGNext);
        // Without a waiting picture, as when ClearBG runs between fades, meshBG keeps its own.
        if (meshBGNext.Texture is { } texture)
        {
            Put(meshBG, texture);
        }
        meshBGNext.Texture = null;
        meshBGNext.Node.Active = BlackBG.Active = false;
    }

    public void ClearBG()
    {
        ShowNextBG();
        meshBG.Node.Active = false;
    }

    /// <summary>
    /// The width is fixed and the height follows: 1000 by 500 becomes 1980 by 990.
    /// </summary>
    private static void Put(TextureQuad quad, Texture texture)
    {
        (quad.Texture, quad.Size, quad.Color) = (texture, new(Wide, Wide * texture.Height / texture.Width), Color.White);
        quad.Node.Active = true;
    }
}
