namespace Lanterns.Logic;

/// <summary>One bingo board: a square of things to achieve.</summary>
public sealed class KZ_TicTacToeDef
{
    private static readonly JsonFields<KZ_TicTacToeDef> Fields = new()
    {
        { "startTime", static (page, value) => page.start = ServerTime.Read(value.Text) },
        { "endTime", static (page, value) => page.end = ServerTime.Read(value.Text) },
        { "depend", static (page, value) => page.depend = value.Int },
        { "line", static (page, value) => page.line = value.Int },
        { "achievement", static (page, value) => page.achievement.AddRange(value.Ints()) },
        Translated.Member<KZ_TicTacToeDef>("banner", static (page, value) => page.Banner = value.Word),
    };

    /// <summary>A page that starts when it ends has no time, and is always open.</summary>
    public DateTime start;
    public DateTime end;

    /// <summary>What has to be achieved before it opens; 0: nothing.</summary>
    public int depend;

    /// <summary>How many places a side has.</summary>
    public int line;

    /// <summary>Row by row, from the upper left on.</summary>
    public List<int> achievement { get; } = [];

    /// <summary>The file of its picture.</summary>
    public string Banner = "";

    public bool IsOpen => (start == end || (start < ServerTime.Now && ServerTime.Now < end))
        && (depend == 0 || KZ_AchievementsCheck.GetComplete(depend, 1) != null);

    public static KZ_TicTacToeDef Parse(Json json) => Fields.Read(json, new());
}
