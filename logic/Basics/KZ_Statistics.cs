namespace Lanterns.Logic;

[Flags]
public enum KZ_StatisticsType
{
    TRACKER_A = 1,
    TRACKER_B = 2,
    BOTH = 3,
    SOCIAL = 4,
    ALL = 7,
}

/// <summary>Names what players do, for those who count it: a phone's social network. Elsewhere only the log hears of it.</summary>
public static class KZ_Statistics
{
    public static void SendEvent(KZ_StatisticsType sendType, string key)
    {
        Game.Current.Log.Debug("#### KZ_Statistics : " + key);
        if (sendType.HasFlag(KZ_StatisticsType.SOCIAL) && Game.Current.SocialNetwork is { IsInitialized: true } network)
        {
            network.LogEvent(key);
        }
    }
}
