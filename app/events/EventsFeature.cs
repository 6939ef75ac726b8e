namespace Lanterns.App;

/// <summary>Point events ("feasts") and raid events ("hunts"), and their results after a quest.</summary>
internal sealed class EventsFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Event, new HomeScreen<KZ_PointEventMainClass>
        {
            Account = "hunter", Music = "BGM/GrandFinale", Prepare = static () => KZ_PointEventTableClass.Instance.Fetch(),
        }),
        (HomeTarget.RaidBoss, new HomeScreen<KZ_RaidBossMainClass>
        {
            Account = "hunter", Music = "BGM/SleepingWhale", Prepare = static () => KZ_RaidEventTableClass.Instance.Fetch(),
        }),
    ];

    public override IEnumerable<(ResultTurn Turn, Func<QuestOutcome, IEnumerator> Tell)> AfterQuest =>
    [
        (ResultTurn.Points, static _ => ShowPoints()),
        (ResultTurn.Raids, static _ => ShowRaid()),
        (ResultTurn.Leaving, static _ => ShowFound()),
    ];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static IEnumerator ShowPoints()
    {
        if (Data.PointEventGet < 1)
        {
            yield break;
        }
        yield return KZ_PointEventTableClass.Instance.Fetch();
        if (KZ_PointEventTableClass.Instance.EventID > 0)
        {
            KZ_PointEventResultClass.Show();
            yield return KZ_PointEventResultClass.IsGone;
        }
    }

    /// <summary>Shows the result for the boss of a hunt. If it isn't defeated, the player can call friends.</summary>
    private static IEnumerator ShowRaid()
    {
        if (Data.raidQuestComplete == 0)
        {
            yield break;
        }
        yield return KZ_RaidEventTableClass.Instance.Fetch();
        if (KZ_RaidEventTableClass.Instance.EventID < 1)
        {
            yield break;
        }
        KZ_RaidBossResultClass.Show();
        yield return KZ_RaidBossResultClass.IsGone;
        if (Data.raidQuestInfo is { state: 0, shared: false })
        {
            KZ_RaidBossShareListClass.Show();
            yield return KZ_RaidBossShareListClass.IsGone;
        }
    }

    /// <summary>Shows a boss that the player has found after a quest.</summary>
    private static IEnumerator ShowFound()
    {
        if (Data.raidQuestComplete != 0 || Data.newRaidQuestUID < 1)
        {
            yield break;
        }
        yield return KZ_RaidEventTableClass.Instance.Fetch();
        if (KZ_RaidEventTableClass.Instance.EventID > 0)
        {
            KZ_RaidBossRaidClass.Show();
            yield return KZ_RaidBossRaidClass.IsGone;
        }
    }
}
