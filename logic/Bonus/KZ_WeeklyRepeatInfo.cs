namespace Lanterns.Logic;

/// <summary>On which days, and in which of two alternating weeks, something is shown: "sun", "sat_sun", "odd_mon", "even".</summary>
public sealed class KZ_WeeklyRepeatInfo
{
    public enum RepeatType
    {
        EVEN_WEEK = 0,
        ODD_WEEK = 1,
        EVERYWEEK = 99,
        NOT_REPEAT = 100,
    }

    private static readonly IReadOnlyList<string> Days = ["sun", "mon", "tue", "wed", "thu", "fri", "sat"];

    public KZ_WeeklyRepeatInfo() => SetDefault();

    public RepeatType repeatType { get; private set; }

    /// <summary>Starting with Sunday.</summary>
    public bool[] repeatDays { get; } = new bool[7];

    /// <summary>Always.</summary>
    public void SetDefault() => Set(RepeatType.NOT_REPEAT, "alldays");

    /// <summary>Sets the rule that a record names.</summary>
    public void Read(Json value, string record)
    {
        if (!Assign(value.Text))
        {
            KZ_Log.Error("Failed to parse weekly repeat detail : " + record);
        }
    }

    /// <summary>Sets the rule that a word describes. An unknown word changes nothing.</summary>
    public bool Assign(string? weeklyRepeatStr)
    {
        if (weeklyRepeatStr == null)
        {
            KZ_Log.Error("NULL weeklyRepeatStr");
            return false;
        }
        if (weeklyRepeatStr.Length == 0)
        {
            SetDefault();
            return true;
        }
        string word = weeklyRepeatStr.ToLowerInvariant();
        (RepeatType type, string days) = word switch
        {
            "odd" => (RepeatType.ODD_WEEK, "alldays"),
            "even" => (RepeatType.EVEN_WEEK, "alldays"),
            _ when word.StartsWith("odd_", StringComparison.Ordinal) => (RepeatType.ODD_WEEK, word[4..]),
            _ when word.StartsWith("even_", StringComparison.Ordinal) => (RepeatType.EVEN_WEEK, word[5..]),
            _ => (RepeatType.EVERYWEEK, word),
        };
        bool isKnown = Days.Contains(days) || days == "sat_sun" || (days == "alldays" && word is "odd" or "even" or "alldays");
        if (!isKnown)
        {
            KZ_Log.Error($"Undefined weeklyRepeatStr : [{weeklyRepeatStr}]");
            return false;
        }
        Set(type, days);
        return true;
    }

    public bool IsTargetedWeekday(int weeknum, int weekday) => repeatType switch
    {
        RepeatType.NOT_REPEAT => true,
        RepeatType.ODD_WEEK when weeknum % 2 == 0 => false,
        RepeatType.EVEN_WEEK when weeknum % 2 != 0 => false,
        _ => weekday is >= 0 and < 7 && repeatDays[weekday],
    };

    /// <summary>Whether something with this rule is shown today.</summary>
    /// <param name="week">the older rule, for a server that doesn't tell the week's number: a weekday, or -1 for every day</param>
    public bool IsToday(int week)
    {
        KZ_GlobalData data = KZ_GlobalData.Instance;
        if (data.weekNumber >= 1)
        {
            return IsTargetedWeekday(data.weekNumber, data.weekDay);
        }
        return week < 0 || week == (int)ServerTime.Now.DayOfWeek;
    }

    private void Set(RepeatType type, string days)
    {
        repeatType = type;
        for (int day = 0; day < Days.Count; day++)
        {
            repeatDays[day] = days == "alldays" || days == Days[day] || (days == "sat_sun" && day is 0 or 6);
        }
    }
}
