namespace Lanterns.App;

/// <summary>Shows who made the game, and goes on to the title.</summary>
public sealed class KZ_LogoClass : Component
{
    [Child("Cover")] private readonly UIEffectColor cover = null!;

    public Node Logo { get; set; } = null!;

    /// <summary>May be left out.</summary>
    public Node? LogoSecond { get; set; }

    protected override void OnCreated()
    {
        Logo.Active = false;
        LogoSecond?.Active = false;
    }

    protected override void OnStart() => StartTask(StartEffect());

    private IEnumerator StartEffect()
    {
        const float FadeIn = 0.25f, FadeOut = 0.15f;
        // Reads the tables after the sky is shown and before the logos start to fade, so that nothing stutters.
        yield return 0.05f;
        Game.Layouts.Make("Start/Tables", Game.World.SceneRoot);
        yield return 0.05f;
        Fade(Logo, FadeIn, 0, 1);
        Fade(LogoSecond, 0.3f, 0, 1);
        yield return FadeIn;
        // Builds the title while the logos stand still, when a long frame goes unnoticed.
        SceneLoad title = Game.World.LoadSceneInBackground(KZ_MessageDialogClass.TitleScene);
        yield return 0.6f;
        Fade(Logo, FadeOut, 1, 0);
        Fade(LogoSecond, FadeOut, 1, 0);
        yield return FadeOut;
        cover.StartAlpha(FadeOut, 0, 1);
        yield return FadeOut + 0.1f;
        title.MayOpen = true;
    }

    private static void Fade(Node? logo, float seconds, float from, float to) =>
        logo?.Get<UIEffectColor>()?.StartAlpha(seconds, from, to);
}
