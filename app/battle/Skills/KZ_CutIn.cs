namespace Lanterns.App;

/// <summary>The strip that shows who calls on a skill, and on which.</summary>
public sealed class KZ_CutIn : Component
{
    /// <summary>Seconds of the slide.</summary>
    private const float moveTime = 0.3f, High = 300;

    [Child("Window")] private readonly Mask window = null!;
    [Child("Window/Slide")] private readonly Node slide = null!;
    [Child("Window/Slide/Face")] private readonly TextureQuad face = null!;
    [Child("SkillName")] private readonly Text skillName = null!;

    private float curTime;

    public void ShowMove(KZ_BattleCharacterClass user)
    {
        var loader = Node.GetOrAdd<KZ_AssetsBundleLoaderClass>();
        loader.CharCutInFace(user.charID);
        face.Texture = loader.texture;
        loader.Reset();
        skillName.Id = ST.SUPER_SKILL_NAME + user.action2SkillID;
        curTime = 0;
        Slide();
    }

    protected override void OnFrame()
    {
        curTime += Delta;
        Slide();
    }

    /// <summary>By itself: all tweens stand still meanwhile.</summary>
    private void Slide() => slide.X = Screen.UnitsWide * (1 - Ease.SineOut.Of(Math.Min(1, curTime / moveTime)));

    /// <summary>Takes its part of the strip.</summary>
    public void Fit(float left, float right)
    {
        Node.X = (left + right) / 2;
        window.Box = new((left - right) / 2, -High / 2, (right - left) / 2, High / 2);
        skillName.Node.X = 40 + ((left - right) / 2);
        skillName.Width = right - left - 80;
    }
}
