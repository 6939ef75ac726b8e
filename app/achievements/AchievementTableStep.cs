namespace Lanterns.App;

/// <summary>
/// Reads the achievements again at each login: some are offered since today, another player may have come, or the same one with
/// another language.
/// </summary>
internal sealed class AchievementTableStep : LoginStep
{
    public AchievementTableStep() =>
        (Turn, IsDue) = (LoginTurn.Achievements, static _ => KZ_GlobalData.Instance.achievementEnabled);

    public override IEnumerator Run()
    {
        KZ_AchievementsTable table = KZ_AchievementsTable.Instance;
        table.downLoadState = false;
        table.Reload();
        yield return new Func<bool>(() => table.loaded);
        IsOver = true;
    }
}
