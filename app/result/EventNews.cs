namespace Lanterns.App;

/// <summary>What a quest meant for the events that are on.</summary>
internal static class EventNews
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static IEnumerator ShowPoints()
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

    /// <summary>How the boss of a raid took it. One that still stands, others may be called to.</summary>
    public static IEnumerator ShowRaid()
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

    /// <summary>The boss that was met on the way back.</summary>
    public static IEnumerator ShowFound()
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
