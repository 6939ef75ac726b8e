namespace Lanterns.App;

/// <summary>A character's eyes rush in, rest, and leave in front of a light: warm for rare characters, blue for others.</summary>
public sealed class CutIn : Component
{
    private const float Outside = 1300, Speed = 2600, Width = 1280, FadeSeconds = 0.2f;

    [Child] private readonly TextureLoaderClass loader = null!;
    [Child("BG0")] private readonly Node night = null!;
    [Child("BG1")] private readonly Node warm = null!;
    [Child("BG2")] private readonly Node blue = null!;
    [Child("CutIn")] private readonly UIFadeInOut slide = null!;
    [Child("CutIn/Face")] private readonly TextureQuad face = null!;

    /// <summary>Seconds that the eyes rest, and that the light stays after them.</summary>
    public float Rest { get; set; } = 0.6f;

    public float After { get; set; } = 0.6f;

    /// <param name="cover">covers everything, except while the eyes are shown</param>
    public IEnumerator Show(int charID, UIEffectColor cover)
    {
        Node light = DrawnCharacter.IsGreat(charID) ? warm : blue;
        loader.CharCutInFace(charID);
        yield return new Func<bool>(() => loader.Loaded);
        face.Texture = loader.texture;
        if (face.Texture is { } texture)
        {
            face.Size = new(Width, Width * texture.Height / texture.Width);
        }
        loader.Reset();
        (Node.Active, night.Active, warm.Active, blue.Active) = (true, true, false, false);
        cover.FadeOut(FadeSeconds);
        slide.MoveEffect(ScreenCmd.Outside(Outside), 0, Speed, false);
        yield return new Func<bool>(slide.IsMoveEnd);
        yield return Rest;
        Game.Stage.FadeOut(night);
        (night.Active, light.Active) = (false, true);
        slide.MoveEffect(0, -ScreenCmd.Outside(Outside), Speed, false);
        yield return After - FadeSeconds;
        cover.FadeIn(FadeSeconds);
        yield return FadeSeconds;
        Node.Active = false;
    }
}
