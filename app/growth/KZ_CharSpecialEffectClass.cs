namespace Lanterns.App;

/// <summary>
/// One scene for the results of feeding and of evolution, for features other than those two screens. Helpers come down, spin into the
/// middle, and the character has grown.
/// </summary>
public sealed class KZ_CharSpecialEffectClass : ResultScene<KZ_CharSpecialEffectClass>, IWindow
{
    /// <summary>Degrees and units a second.</summary>
    private const float Turn = -750, Pull = 1200;

    [Child("Stage/Magic")] private readonly UIFadeInOut Magic = null!;
    [Child("Stage/Center")] private readonly UIFadeInOut StuffFadeInOut = null!;
    [Child("Stage/Center/Stuff{0}")] private readonly CharacterFace[] Stuff = null!;
    [Child("Stage/Center/Stuff{0}/Light")] private readonly UIFadeInOut[] StuffLight = null!;
    [Child("Stage/CharFull")] private readonly FullPicture CharFull = null!;
    [Child("Stage/Change")] private readonly Metamorphosis change = null!;
    [Child("Stage/Success")] private readonly FeastOutcome SuccessLayer = null!;

    public static string Layout => "CharSpecialEffectLayer";

    /// <inheritdoc cref="KZ_CharEffectUpgradeClass.ShowUpgradeEff"/>
    public static void ShowUpgradeEff(
        int charId, int[] stuffId, int skillLevel, int skillUp, int bigSuccess, int exp, int targetExp, bool sync, int[] add,
        Action callBack)
    {
        if (CreateUI() is { } scene)
        {
            IEnumerator outcome = scene.SuccessLayer.Celebrate(charId, skillLevel, skillUp, bigSuccess, exp, targetExp, sync, add);
            scene.Begin(scene.Feed(charId, stuffId, outcome), callBack);
        }
    }

    /// <inheritdoc cref="KZ_CharEffectEvolveClass.ShowEvolveEff"/>
    public static void ShowEvolveEff(int charId, int[] stuffId, int newCharId, Action callBack)
    {
        if (CreateUI() is { } scene)
        {
            scene.Begin(scene.Evolve(charId, stuffId, newCharId), callBack);
        }
    }

    public void SkipButtonDown() => SuccessLayer.IsHurried = true;

    private IEnumerator Feed(int charId, int[] stuffId, IEnumerator celebration)
    {
        yield return CharFull.Load(charId);
        CharFull.Picture.Enabled = true;
        yield return Gather(stuffId);
        CharFull.Get<UIFadeInOut>()!.ScaleEffect(1, 1.1f, 6.5f);
        yield return 0.25f;
        SuccessLayer.IsHurried = false;
        LetTouch();
        yield return celebration;
        End();
    }

    private IEnumerator Evolve(int charId, int[] stuffId, int newCharId)
    {
        yield return change.Begin(charId, newCharId);
        yield return Gather(stuffId);
        yield return change.Change(charId, newCharId);
        End();
    }

    private IEnumerator Gather(int[] stuffId)
    {
        Runes.Seat(Stuff, [.. stuffId.Where(static id => id > 0)]);
        Magic.Node.Active = StuffFadeInOut.Node.Active = true;
        Magic.ScaleEffect(0.01f, 1.05f, 1);
        StuffFadeInOut.MoveEffectV(1500, 0, 3000, false);
        yield return new Func<bool>(StuffFadeInOut.IsMoveEnd);
        yield return 0.5f;
        foreach (UIFadeInOut light in StuffLight)
        {
            light.Node.Active = true;
            light.ScaleEffect(0.01f, 1.05f, 2);
        }
        yield return 1f;
        sound.Play("light");
        while (Array.Exists(Stuff, static one => one.Node.Active))
        {
            yield return null;
            StuffFadeInOut.Node.Angles += new Vector3(0, 0, Turn * Delta);
            Array.ForEach(Stuff, Approach);
        }
        StuffFadeInOut.Node.Active = false;
    }

    private void Approach(CharacterFace one)
    {
        float far = one.Node.Position.Length(), left = far - Pull * Delta;
        one.Node.Active = one.Node.Active && left > 0;
        one.Node.Position *= Math.Max(0, left) / Math.Max(1, far);
    }
}
