namespace Lanterns.App;

/// <summary>The result of feeding: the eaten turn into lights, the eater appears in their flash, and the level rises.</summary>
public sealed class KZ_CharEffectUpgradeClass : ResultScene<KZ_CharEffectUpgradeClass>, IWindow
{
    [Child("Stage/Ball5")] private readonly MaterialLights Ball5 = null!;
    [Child("Stage/CharFull")] private readonly FullPicture CharFull = null!;
    [Child("Stage/CharFull")] private readonly UIFadeInOut charFade = null!;
    [Child("Stage/Flash")] private readonly Node flash = null!;
    [Child("Stage/Speed")] private readonly Node SpeedEffect = null!;
    [Child("Stage/Glory")] private readonly Node BGEffect = null!;
    [Child("Stage/Success")] private readonly FeastOutcome SuccessLayer = null!;

    public static string Layout => "CharEffectUpgradeLayer";

    /// <param name="charId">the eater's design</param>
    /// <param name="stuffId">the designs of the eaten, without gaps</param>
    /// <param name="callBack">runs when the player closes the scene</param>
    /// <inheritdoc cref="FeastOutcome.Celebrate"/>
    public static void ShowUpgradeEff(
        int charId, int[] stuffId, int skillLevel, int skillUp, int bigSuccess, int exp, int targetExp, bool sync, int[] add,
        Action callBack)
    {
        if (CreateUI() is { } scene)
        {
            IEnumerator outcome = scene.SuccessLayer.Celebrate(charId, skillLevel, skillUp, bigSuccess, exp, targetExp, sync, add);
            scene.Begin(scene.Play(charId, stuffId, outcome), callBack);
        }
    }

    /// <summary>A tap anywhere hurries the scene.</summary>
    public void SkipButtonDown() => SuccessLayer.IsHurried = true;

    private IEnumerator Play(int charId, int[] stuffId, IEnumerator celebration)
    {
        Ball5.Seat(stuffId);
        Game.Assets.ReleaseUnused();
        yield return CharFull.Load(charId);
        SuccessLayer.IsHurried = false;
        LetTouch();
        yield return SuccessLayer.WaitTime(0.25f);
        if (!SuccessLayer.IsHurried)
        {
            Ball5.Come();
        }
        yield return SuccessLayer.WaitTime(0.95f);
        if (!SuccessLayer.IsHurried)
        {
            Ball5.Play();
            sound.Play("light");
        }
        yield return SuccessLayer.WaitTime(1.2f);
        SpeedEffect.Active = !SuccessLayer.IsHurried;
        yield return SuccessLayer.WaitTime(0.75f);
        yield return StepOut();
        yield return new Func<bool>(() => SuccessLayer.IsHurried || !Ball5.IsPlaying);
        Ball5.Hide();
        SpeedEffect.Active = false;
        yield return SuccessLayer.WaitTime(0.5f);
        yield return celebration;
        End();
    }

    /// <summary>The eater appears out of a flash.</summary>
    private IEnumerator StepOut()
    {
        flash.Active = true;
        flash.Get<ClipPlayer>()!.Play("Flash");
        yield return SuccessLayer.WaitTime(0.25f);
        CharFull.Picture.Enabled = BGEffect.Active = true;
        charFade.ScaleEffect(0.2f, 1.08f, 4.5f);
    }
}
