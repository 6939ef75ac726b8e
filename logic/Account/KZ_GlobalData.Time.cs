namespace Lanterns.Logic;

/// <content>The server's clock and calendar.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>What the server counts seconds from.</summary>
    public static readonly DateTime dateTimeZero = DateTime.UnixEpoch;

    /// <summary>How far the device's clock is ahead of the server's, its time zone included.</summary>
    public int serverTSOffset;
    public int serverTimeZoneOffset;

    /// <summary>The server's date when the game was entered, and the one last heard of.</summary>
    public int enterYear;
    public int enterMonth;
    public int enterDay;
    public int curYear;
    public int curMonth;
    public int curDay;

    /// <summary>-1: not known yet.</summary>
    public int weekDay = -1;
    public int weekNumber;

    /// <summary>Days on which the player came, before and after today.</summary>
    public int monthLoginCount;
    public int newMonthLoginCount;
    public bool isWelcomeBackPeriod;
    public int welcomeBackDayCount;
    public int welcomeBackDayCountNew;
    public int eventLoginCount;
    public int eventLoginCountNew;
    public KZ_LoginGift eventLoginGift = new();

    /// <summary>Seconds a point.</summary>
    public int staminaRecoverTime = 360;
    public int energyRecoverTime = 120;

    /// <summary>The server's stamps on its notices and its quests: when one has changed, the list is fetched again.</summary>
    public uint contentTS;
    public uint patchTS;

    public void UpdateServerTime(uint serverTS, bool isFirstUpdate)
    {
        DateTime time = dateTimeZero.AddSeconds(serverTS);
        serverTSOffset = (int)(Game.Current.Clock.Now - time).TotalSeconds;
        if (isFirstUpdate)
        {
            (enterYear, enterMonth, enterDay) = (time.Year, time.Month, time.Day);
        }
        SetCurrentDate(time);
    }

    public void UpdateServerTimeZoneOffset(int tzOffset) => serverTimeZoneOffset = tzOffset;

    /// <summary>The server has told another day than when the game was entered.</summary>
    public bool IsDayChanged() => (curYear, curMonth, curDay) != (enterYear, enterMonth, enterDay);

    /// <summary>The same, by the device's clock.</summary>
    public bool IsClientDayChanged()
    {
        SetCurrentDate(ServerTime.Now);
        return IsDayChanged();
    }

    private void SetCurrentDate(DateTime time)
    {
        (curYear, curMonth, curDay) = (time.Year, time.Month, time.Day);
        KZ_Log.Log($"Server year: {time.Year} month: {time.Month} day: {time.Day}  {time.Hour}:{time.Minute}:{time.Second}");
    }
}
