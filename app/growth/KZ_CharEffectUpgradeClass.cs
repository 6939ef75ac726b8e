namespace Lanterns.App;

/// <summary>What has come of a feast: the guests become lights, who ate steps out of their flash, and the level runs up.</summary>
public sealed class KZ_CharEffectUpgradeClass : ResultScene<KZ_CharEffectUpgradeClass>, IWindow
{
    private const int Stats = 4;

    [Child("Stage/Ball5")] private readonly GuestLights Ball5 = null!;
    [Child("Stage/CharFull")] private readonly FullPicture CharFull = null!;
    [Child("Stage/CharFull")] private readonly UIFadeInOut charFade = null!;
    [Child("Stage/Flash")] private readonly Node flash = null!;
    [Child("Stage/Speed")] private readonly Node SpeedEffect = null!;
    [Child("Stage/Glory")] private readonly Node BGEffect = null!;
    [Child("Stage/Success")] private readonly Node SuccessLayer = null!;
    [Child("Stage/Success/TextSuccess")] private readonly Node SuccessText = null!;
    [Child("Stage/Success/TextSuccess/Great")] private readonly Node great = null!;
    [Child("Stage/Success/TextSuccess/Normal")] private readonly Node normal = null!;
    [Child("Stage/Success/TextLevelUp")] private readonly UIFadeInOut SuccessLevelUp = null!;
    [Child("Stage/Success/TextSkillUp")] private readonly UIFadeInOut SuccessSkillUp = null!;
    [Child("Stage/Success/TextSkillUp/SkillLevel")] private readonly Text TextMeshSkill = null!;
    [Child("Stage/Success/TextSync")] private readonly UIFadeInOut SuccessSyncRate = null!;
    [Child("Stage/Success/TextAdd")] private readonly GainChips SuccessAdd = null!;
    [Child("Stage/Success/Exp")] private readonly ClimbingBar ExpEffect = null!;
    [Child("Stage/Success/Exp")] private readonly UIFadeInOut expSlide = null!;

    private bool isSkipClick;

    public static string Layout => "CharEffectUpgradeLayer";

    /// <param name="charId">who has eaten</param>
    /// <param name="stuffId">who was eaten, without gaps</param>
    /// <param name="skillLevel">before</param>
    /// <param name="exp">before, and <paramref name="targetExp"/> after</param>
    /// <param name="sync">a limit was broken</param>
    /// <param name="add">boosts: HP, attack, defence, healing, and the same of the second kind</param>
    /// <param name="callBack">runs when the player has seen it</param>
    public static void ShowUpgradeEff(
        int charId, int[] stuffId, int skillLevel, int skillUp, int bigSuccess, int exp, int targetExp, bool sync, int[] add, Action callBack)
    {
        if (CreateUI() is { } scene)
        {
            KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(charId);
            scene.Begin(scene.Play(design, stuffId, () => scene.Celebrate(design, skillLevel, skillUp, bigSuccess, exp, targetExp, sync, add)), callBack);
        }
    }

    /// <summary>Touched anywhere, it hurries.</summary>
    public void SkipButtonDown() => isSkipClick = true;

    private IEnumerator Play(KZ_CharacterDefine design, int[] stuffId, Func<IEnumerator> celebrate)
    {
        Ball5.Seat(stuffId);
        Game.Assets.ReleaseUnused();
        yield return CharFull.Load(design.ID);
        yield return 0.6f;
        isSkipClick = false;
        LetTouch();
        yield return WaitTime(0.6f);
        if (!isSkipClick)
        {
            Ball5.Come();
        }
        yield return WaitTime(0.95f);
        if (!isSkipClick)
        {
            Ball5.Play();
            sound.Play("light");
        }
        yield return WaitTime(1.2f);
        SpeedEffect.Active = !isSkipClick;
        yield return WaitTime(1);
        yield return StepOut();
        yield return new Func<bool>(() => isSkipClick || !Ball5.IsPlaying);
        Ball5.Hide();
        SpeedEffect.Active = false;
        yield return WaitTime(0.5f);
        yield return celebrate();
        End();
    }

    /// <summary>Out of the flash.</summary>
    private IEnumerator StepOut()
    {
        flash.Active = true;
        flash.Get<ClipPlayer>()!.Play("Flash");
        yield return WaitTime(0.25f);
        CharFull.Picture.Enabled = BGEffect.Active = true;
        charFade.ScaleEffect(0.2f, 1.08f, 4.5f);
    }

    private IEnumerator Celebrate(KZ_CharacterDefine design, int skillLevel, int skillUp, int bigSuccess, int exp, int targetExp, bool sync, int[] add)
    {
        SuccessLayer.Active = true;
        (great.Active, normal.Active) = (bigSuccess != 0, bigSuccess == 0);
        SuccessText.Get<UIFadeInOut>()!.ScaleEffect(0.2f, 1.18f, 6);
        sound.Play(bigSuccess != 0 ? "Comp_Good" : "Comp_Normal");
        expSlide.MoveEffectV(-1060, expSlide.Node.Y, 4000, false);
        ExpEffect.Show(design, Math.Min(exp, targetExp));
        yield return ExpEffect.Run(design, exp, targetExp, () => isSkipClick, LevelUp);
        isSkipClick = false;
        yield return skillUp > 0 || sync ? 0.5f : null;
        StopTask(nameof(Shout));
        SuccessLevelUp.Node.Active = false;
        for (int i = 1; i <= skillUp; i++)
        {
            yield return SkillUp(skillLevel + i);
        }
        if (sync)
        {
            yield return Shout(SuccessSyncRate, 0.7f);
        }
        yield return SuccessAdd.Come(add[..Stats]);
        if (add[Stats..].Any(static gain => gain > 0))
        {
            yield return WaitTime(0.75f);
            yield return SuccessAdd.Come(add[Stats..], isSecond: true);
        }
        yield return WaitTime(0.75f);
        yield return SuccessAdd.Come(Better(design, exp, targetExp, add));
    }

    /// <summary>All that has become better, by levels and boosts; and if that is nothing yet, the experience.</summary>
    private static int[] Better(KZ_CharacterDefine design, int exp, int targetExp, int[] add)
    {
        int before = LevelAt(exp), after = LevelAt(targetExp);
        int[] then = GrowthFigures.Of(design.ID, before), now = GrowthFigures.Of(design.ID, after);
        int[] all = [.. Enumerable.Range(0, Stats).Select(i => now[i] - then[i] + add[i] + add[i + Stats])];
        return [.. all, all.All(static gain => gain <= 0) ? targetExp - exp : 0];

        int LevelAt(int points) => Math.Clamp(KZ_CharacterExpTable.Instance.FindNextLevel(design.expTableID, 1, points), 1, design.maxLevel);
    }

    private void LevelUp()
    {
        sound.Play("LevelUp");
        StopTask(nameof(Shout));
        StartTask(Shout(SuccessLevelUp, 1.17f));
    }

    private IEnumerator SkillUp(int level)
    {
        TextMeshSkill.Write($"Lv {level}");
        sound.Play("LevelUp");
        yield return Shout(SuccessSkillUp, 1.2f);
    }

    /// <summary>A word that pops up, stays for a while and goes; at once when the player hurries.</summary>
    private IEnumerator Shout(UIFadeInOut word, float seconds)
    {
        word.Node.Active = true;
        word.ScaleEffect(0.5f, 1.12f, 7);
        yield return WaitTime(seconds);
        word.Node.Active = false;
    }

    /// <summary>A pause that the player can cut short.</summary>
    private IEnumerator WaitTime(float seconds)
    {
        do
        {
            yield return null;
            seconds -= Delta;
        }
        while (seconds > 0 && !isSkipClick);
    }
}
