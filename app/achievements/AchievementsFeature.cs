namespace Lanterns.App;

internal sealed class AchievementsFeature : Feature
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
        [(HomeTarget.Achievement, new HomeScreen<KZ_AchievementsClass>())];

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new AchievementTableStep(),
        new LoginStep<KZ_ClientGetAllAchievement>(LoginTurn.Achievements, static request => request.Execute())
        {
            IsDue = static _ => Data.achievementEnabled,
            Done = static () => KZ_AchievementsTable.Instance.downLoadState = true,
        },
        new LoginStep<KZ_ClientGetAchievementDailyList>(LoginTurn.DailyAchievements, static request => request.Execute())
        {
            IsDue = static _ => Data.achievementEnabled && Data.dailyAchievementEnabled,
        },
    ];
}
