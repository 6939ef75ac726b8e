namespace Lanterns.App;

internal sealed class AchievementsFeature : Feature
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static bool HasMissions => Data.achievementEnabled && Data.dailyAchievementEnabled;

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
        [(HomeTarget.Achievement, new HomeScreen<KZ_AchievementsClass> { HasNews = static () => AchievementPages.HasReward })];

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new AchievementTableStep(),
        new LoginStep<KZ_ClientGetAllAchievement>(LoginTurn.Achievements, static request => request.Execute())
        {
            IsDue = static _ => Data.achievementEnabled,
            Done = static () => KZ_AchievementsTable.Instance.downLoadState = true,
        },
        new LoginStep<KZ_ClientResetDailyAchievement>(LoginTurn.DailyAchievements, static request => request.Execute())
        {
            IsDue = static _ => HasMissions,
            IsOptional = true,
        },
        new LoginStep<KZ_ClientGetAchievementDailyList>(LoginTurn.DailyAchievements, static request => request.Execute())
        {
            IsDue = static _ => HasMissions,
        },
    ];

    /// <summary>A quest counts for the feats of its own day, even if nobody has logged in since yesterday.</summary>
    public override IEnumerable<LoginStep> BattleSteps =>
        Data.achievementEnabled && (!KZ_AchievementsTable.Instance.downLoadState || Data.IsClientDayChanged())
            ? LoginSteps.Where(static step => HasMissions || step.Turn == LoginTurn.Achievements)
            : [];

    public override IEnumerable<(ResultTurn Turn, Func<QuestOutcome, IEnumerator> Tell)> AfterQuest =>
        [(ResultTurn.Deeds, static outcome => new QuestDeeds { HasNewFriend = outcome.HasNewFriend }.Run())];
}
