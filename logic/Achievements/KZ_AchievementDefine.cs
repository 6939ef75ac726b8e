namespace Lanterns.Logic;

/// <summary>
/// Something to achieve, and how far the player has come. As news for the server it only says which one, and the new count.
/// </summary>
public sealed class KZ_AchievementDefine
{
    private static readonly JsonFields<KZ_AchievementDefine> Conditions = new()
    {
        { "id", static (define, value) => define.cdID.AddRange(value.Ints()) },
        { "count", static (define, value) => define.cdCount = value.Int },
    };

    private static readonly JsonFields<KZ_AchievementDefine> Fields = new()
    {
        { "id", static (define, value) => define.id = value.Int },
        { "type", static (define, value) => define.type = value.Int },
        { "depend", static (define, value) => define.depend = value.Int },
        { "depand", static (define, value) => define.depend = value.Int },
        Translated.Member<KZ_AchievementDefine>("txt", static (define, value) => define.text = value.Word),
        Translated.Member<KZ_AchievementDefine>("subject", static (define, value) => define.subject = value.Word),
        { "cd", static (define, value) => Conditions.Read(value, define) },
        { "reward", static (define, value) => define.gift = KZ_LoginGiftInfo.Parse(value) },
        { "alwayDisplay", static (define, value) => define.alwayDisplay = value.Flag },
        { "resetDisplay", static (define, value) => define.resetDisplay = value.Flag },
        { "hide", static (define, value) => define.hide = value.Flag },
        { "random", static (define, value) => define.random = value.Flag },
        { "bingo", static (define, value) => define.bingo = value.Flag },
        { "debug", static (define, value) => define.debug = value.Flag },
        { "stamina", static (define, value) => define.stamina = value.Int },
        { "freeGacha", static (define, value) => define.freeGacha = value.Int },
        { "playerTitle", static (define, value) => define.playerTitle = value.Int },
    };

    /// <summary>Its ten millions name its list. With <see cref="version"/> it is unique.</summary>
    public int id;
    public int type;

    /// <summary>Which of several times it is offered.</summary>
    public int version;

    /// <summary>What has to be reached before; below 1: nothing.</summary>
    public int depend;
    public int curCount;

    /// <summary>When the server stamped it as done; 0: not yet.</summary>
    public int completedAt;

    /// <summary>The reward was taken.</summary>
    public bool gain;

    /// <summary>What there is to do.</summary>
    public string text = "";
    public string subject = "";
    public DateTime start;
    public DateTime end;

    /// <summary>The only weekday on which it counts, from Sunday on; 7: every day of this week; -1: it isn't weekly.</summary>
    public int week = -1;

    /// <summary>Counts only while the server has drawn it.</summary>
    public bool random;

    /// <summary>A place of a bingo board.</summary>
    public bool bingo;
    public bool debug;

    /// <summary>How the list of achievements shows it: always, as the first of its kind again, or never.</summary>
    public bool alwayDisplay;
    public bool resetDisplay;
    public bool hide;

    /// <summary>How often, or how many.</summary>
    public int cdCount;

    /// <summary>Which quests, enemies, characters or achievements count.</summary>
    public List<int> cdID = [];
    public KZ_LoginGiftInfo gift = new();

    /// <summary>What it gives besides, or in place of, <see cref="gift"/>.</summary>
    public int stamina;
    public int freeGacha;
    public int playerTitle;

    public bool IsReached => curCount >= cdCount;

    /// <summary>Nothing advances it any more.</summary>
    public bool IsFinished => IsReached && completedAt != 0;

    public static KZ_AchievementDefine ParseJSONObject(Json json) => Fields.Read(json, new());
}
