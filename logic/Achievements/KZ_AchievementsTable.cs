namespace Lanterns.Logic;

/// <summary>All that can be achieved, each with what the server last said of it.</summary>
public sealed partial class KZ_AchievementsTable : MasterTable<KZ_AchievementsTable>
{
    public const string FILENAME = "KZ_AchievementsDefine";
    public const string FILENAME2 = "KZ_AchievementsCharLimit";
    public const string FILENAME2_o = "KZ_AchievementsTimeLimit";
    public const string FILENAME3 = "KZ_AchievementsEvent";
    public const string FILENAME3_2 = "KZ_AchievementsDaily";

    public List<KZ_AchievementDefine> normal { get; } = [];

    /// <summary>Those of the crew, or else those for a time.</summary>
    public List<KZ_AchievementDefine> CharLimit { get; } = [];

    /// <summary>Events, and the daily missions.</summary>
    public List<KZ_AchievementDefine> achEvent { get; } = [];

    public override string NAME => FILENAME;

    /// <summary>The three lists, in the order in which players see them.</summary>
    internal IReadOnlyList<List<KZ_AchievementDefine>> Lists => [normal, CharLimit, achEvent];

    /// <summary>Each is asked for when those before it were read.</summary>
    protected override IEnumerable<string> Documents
    {
        get
        {
            yield return FILENAME;
            yield return FILENAME2;
            // A device whose clock is years behind finds nothing of the crew's, either: their time hasn't come.
            if (CharLimit.Count == 0 && Document.Exists(FILENAME2_o))
            {
                yield return FILENAME2_o;
            }
            yield return FILENAME3;
            yield return FILENAME3_2;
        }
    }

    /// <summary>The list of a group; anything unknown is the usual one.</summary>
    internal List<KZ_AchievementDefine> ListOf(int group) => group switch
    {
        KZ_AchievementType.GROUP_T => CharLimit,
        KZ_AchievementType.GROUP_E => achEvent,
        _ => normal,
    };

    protected override void Clear()
    {
        Lists.ToList().ForEach(static list => list.Clear());
        DailyList.Clear();
    }

    /// <summary>A file holds one block, or several under "schedule".</summary>
    protected override void Parse(Json document)
    {
        List<KZ_AchievementDefine> list = Reading switch
        {
            FILENAME => normal,
            FILENAME2 or FILENAME2_o => CharLimit,
            _ => achEvent,
        };
        IEnumerable<Json> blocks = document["schedule"] is { Exists: true } schedule ? schedule.Objects : [document];
        foreach (Json block in blocks)
        {
            Json time = block["time"];
            foreach (Json window in time.IsObject ? [time] : time.Objects)
            {
                list.AddRange(Offer(window, block["data"]));
            }
        }
    }

    /// <summary>What is offered for some time. Nobody learns of it before it begins.</summary>
    private static IEnumerable<KZ_AchievementDefine> Offer(Json window, Json entries)
    {
        Window time = Window.Fields.Read(window, new());
        return time.Start > ServerTime.Now ? [] : entries.Objects.Select(entry =>
        {
            KZ_AchievementDefine define = KZ_AchievementDefine.ParseJSONObject(entry);
            (define.version, define.start, define.end, define.week) = (time.Version, time.Start, time.End, time.Week);
            return define;
        });
    }

    private sealed class Window
    {
        public static readonly JsonFields<Window> Fields = new()
        {
            { "start", static (window, value) => window.Start = ServerTime.Read(value.Text) },
            { "end", static (window, value) => window.End = ServerTime.Read(value.Text) },
            { "v", static (window, value) => window.Version = value.Int },
            { "weekday", static (window, value) => window.Week = value.Int },
        };

        public DateTime Start { get; private set; }

        public DateTime End { get; private set; }

        public int Version { get; private set; }

        public int Week { get; private set; } = -1;
    }
}
