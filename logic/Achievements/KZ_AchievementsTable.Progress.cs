namespace Lanterns.Logic;

/// <content>How far the player has come, as the server tells it.</content>
public sealed partial class KZ_AchievementsTable
{
    private const int IdsOfAList = 10_000_000;

    /// <summary>When the daily missions begin again, in the server's seconds.</summary>
    public double DailyEndTime { get; set; }

    /// <summary>Those of the random missions that the server has drawn.</summary>
    public List<int> DailyList { get; } = [];

    /// <summary>The server has told the player's progress. Before that, nothing the player does is counted.</summary>
    public bool downLoadState { get; set; }

    /// <returns>none when there is no such achievement</returns>
    public KZ_AchievementDefine? SetState(int id, int ver, int count, int completedAt, bool gain)
    {
        KZ_AchievementDefine? define = Find(id, ver);
        if (define != null)
        {
            (define.curCount, define.completedAt, define.gain) = (count, completedAt, gain);
        }
        return define;
    }

    public void SetState(int id, int ver, bool gain)
    {
        if (Find(id, ver) is { } define)
        {
            define.gain = gain;
        }
    }

    public KZ_AchievementDefine? GetAchievement(int id, int ver) => Find(id, ver);

    /// <summary>Forgets events that are over, unless their reward still waits.</summary>
    public void valiOldData()
    {
        DateTime now = ServerTime.Now;
        achEvent.RemoveAll(define => define.week == -1 && define.end < now && (define.gain || !define.IsReached));
    }

    /// <summary>The server groups them; here they are one list.</summary>
    public void ParseDailyJSONObject(Json groups)
    {
        DailyList.Clear();
        foreach (Json group in groups.Items)
        {
            if (group.IsArray)
            {
                DailyList.AddRange(group.Ints());
            }
            else
            {
                KZ_Log.Error($"The day's missions hold {group}, which is no group");
            }
        }
    }

    public void ParseResetDailyJSONObject(Json ids)
    {
        foreach (int id in ids.Ints().Where(static id => id > 0))
        {
            SetState(id, 0, 0, 0, false);
        }
    }

    private KZ_AchievementDefine? Find(int id, int ver)
    {
        if (id / IdsOfAList is < 1 or > 3)
        {
            KZ_Log.Error("ERROR: Achievement id " + id);
            return null;
        }
        KZ_AchievementDefine? define = ListOf(id / IdsOfAList).Find(define => define.id == id && define.version == ver);
        if (define == null)
        {
            KZ_Log.Log("No Achievement :" + id);
        }
        return define;
    }
}
