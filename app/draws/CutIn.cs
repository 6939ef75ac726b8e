namespace Lanterns.App;

/// <summary>Eyes that rush in, rest, and leave before a warm light.</summary>
public sealed class CutIn : Component
{
    private const float Outside = 1300, Speed = 2000, Width = 1280;

    [Child] private readonly TextureLoaderClass loader = null!;
    [Child("BG0")] private readonly Node night = null!;
    [Child("BG1")] private readonly Node light = null!;
    [Child("CutIn")] private readonly UIFadeInOut slide = null!;
    [Child("CutIn/Face")] private readonly TextureQuad face = null!;

    /// <summary>Seconds that it rests, and that the light stays afterwards.</summary>
    public float Rest { get; set; } = 0.5f;

    public float After { get; set; } = 0.75f;

    public IEnumerator Show(int charID)
    {
        loader.CharCutInFace(charID);
        yield return new Func<bool>(() => loader.Loaded);
        face.Texture = loader.texture;
        if (face.Texture is { } texture)
        {
            face.Size = new(Width, Width * texture.Height / texture.Width);
        }
        loader.Reset();
        (Node.Active, night.Active, light.Active) = (true, true, false);
        slide.MoveEffect(ScreenCmd.Outside(Outside), 0, Speed, false);
        yield return new Func<bool>(slide.IsMoveEnd);
        yield return Rest;
        (night.Active, light.Active) = (false, true);
        slide.MoveEffect(0, -ScreenCmd.Outside(Outside), Speed, false);
        yield return After;
        Node.Active = false;
    }
}
