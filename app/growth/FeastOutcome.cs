namespace Lanterns.App;

/// <summary>
/// Shows the result of feeding step by step: how well it went, the level, the skill, broken limits, boosts, and the total gain.
/// </summary>
public sealed class FeastOutcome : Component
{
    private const int Stats = 4;

    [Child("TextSuccess")] private readonly UIFadeInOut SuccessText = null!;
    [Child("TextSuccess/Great")] private readonly Node great = null!;
    [Child("TextSuccess/Normal")] private readonly Node normal = null!;
    [Child("TextLevelUp")] private readonly UIFadeInOut SuccessLevelUp = null!;
    [Child("TextSkillUp")] private readonly UIFadeInOut SuccessSkillUp = null!;
    [Child("TextSkillUp/SkillLevel")] private readonly Text TextMeshSkill = null!;
    [Child("TextSync")] private readonly UIFadeInOut SuccessSyncRate = null!;
    [Child("TextAdd")] private readonly GainChips SuccessAdd = null!;
    [Child("Exp")] private readonly ClimbingBar ExpEffect = null!;
    [Child("Exp")] private readonly UIFadeInOut expSlide = null!;
    [Child] private readonly KZ_SoundPlayer sound = null!;

    /// <summary>The player has tapped to hurry. It is reset after the level bar, so the rest takes another tap.</summary>
    public bool IsHurried { get; set; }

    /// <param name="skillLevel">before</param>
    /// <param name="exp">before, and <paramref name="targetExp"/> after</param>
    /// <param name="sync">a limit was broken</param>
    /// <param name="add">boosts: HP, attack, defence, healing, and the same of the second kind</param>
    public IEnumerator Celebrate(
        int charId, int skillLevel, int skillUp, int bigSuccess, int exp, int targetExp, bool sync, int[] add)
    {
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(charId);
        Node.Active = true;
        (great.Active, normal.Active) = (bigSuccess != 0, bigSuccess == 0);
        SuccessText.ScaleEffect(0.2f, 1.18f, 6);
        sound.Play(bigSuccess != 0 ? "Comp_Good" : "Comp_Normal");
        expSlide.MoveEffectV(-1060, expSlide.Node.Y, 4000, false);
        yield return ExpEffect.Run(design, exp, targetExp, () => IsHurried, LevelUp);
        IsHurried = false;
        yield return skillUp > 0 || sync ? 0.5f : null;
        StopTask(nameof(Shout));
        SuccessLevelUp.Node.Active = false;
        for (int i = 1; i <= skillUp; i++)
        {
            TextMeshSkill.Write($"Lv {skillLevel + i}");
            sound.Play("LevelUp");
            yield return Shout(SuccessSkillUp, 1.2f);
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

    /// <summary>A pause that the player can cut short.</summary>
    public IEnumerator WaitTime(float seconds)
    {
        do
        {
            yield return null;
            seconds -= Game.Clock.Delta;
        }
        while (seconds > 0 && !IsHurried);
    }

    /// <summary>The total gain in each stat, by levels and boosts. If there is none yet, the gained experience comes last.</summary>
    private static int[] Better(KZ_CharacterDefine design, int exp, int targetExp, int[] add)
    {
        int[] then = GrowthFigures.Of(design.ID, LevelAt(exp)), now = GrowthFigures.Of(design.ID, LevelAt(targetExp));
        int[] all = [.. Enumerable.Range(0, Stats).Select(i => now[i] - then[i] + add.Where((_, kind) => kind % Stats == i).Sum())];
        return [.. all, all.All(static gain => gain <= 0) ? targetExp - exp : 0];

        int LevelAt(int points) =>
            Math.Clamp(KZ_CharacterExpTable.Instance.FindNextLevel(design.expTableID, 1, points), 1, design.maxLevel);
    }

    private void LevelUp()
    {
        sound.Play("LevelUp");
        StopTask(nameof(Shout));
        StartTask(Shout(SuccessLevelUp, 1.17f));
    }

    /// <summary>A word that pops up and stays for a while, or until the player hurries.</summary>
    private IEnumerator Shout(UIFadeInOut word, float seconds)
    {
        word.Node.Active = true;
        word.ScaleEffect(0.5f, 1.12f, 7);
        yield return WaitTime(seconds);
        word.Node.Active = false;
    }
}
