namespace Lanterns.Logic;

/// <summary>An episode: its script, and the conditions that open it.</summary>
public sealed class JX_CharDramaCondition
{
    private static readonly JsonFields<JX_CharDramaCondition> Fields = new()
    {
        { "id", static (episode, value) => episode.id = value.Int },
        { "group", static (episode, value) => episode.group = value.Int },
        { "name", static (episode, value) => episode.name = value.Word },
        { "drama", static (episode, value) => episode.drama = value.Word },
        { "hide", static (episode, value) => episode.hide = value.ExactFlag },
        { "depend", static (episode, value) => episode.depend = value.Ints() },
        { "quest", static (episode, value) => episode.quest = value.Int },
        { "skin", static (episode, value) => episode.Skin = value.Int },
        { "heartLevel", static (episode, value) => episode.heartLevel = value.Int },
        { "level", static (episode, value) => episode.level = value.Int },
        { "rare", static (episode, value) => episode.rare = value.Int },
        { "powerUp", static (episode, value) => episode.powerUp = value.Int },
        { "gainChar", static (episode, value) => episode.gainChar = value.Int },
        { "gainCharHeartLevel", static (episode, value) => episode.gainCharHeartLevel = value.Int },
        { "gainCharLevel", static (episode, value) => episode.gainCharLevel = value.Int },
        { "gift", static (episode, value) => episode.Reward = new KZ_Gift().ParseJSONObject(value) },
    };

    public int id { get; private set; }

    public int group { get; private set; }

    public string name { get; private set; } = "";

    /// <summary>The name of its script.</summary>
    public string drama { get; private set; } = "";

    public bool hide { get; private set; }

    public List<int> depend { get; private set; } = [];

    /// <summary>The quest that has to be cleared. Here and below, 0 stands for no condition.</summary>
    public int quest { get; private set; }

    public int Skin { get; private set; }

    public int heartLevel { get; private set; }

    public int level { get; private set; }

    public int rare { get; private set; }

    public int powerUp { get; private set; }

    /// <summary>A character whom the player has to have.</summary>
    public int gainChar { get; private set; }

    public int gainCharHeartLevel { get; private set; }

    public int gainCharLevel { get; private set; }

    public KZ_Gift? Reward { get; private set; }

    /// <param name="value">"name" and "drama" may have versions in the player's language; the last one counts</param>
    public void ParseCondition(Json value)
    {
        Fields.Read(value, this);
        string language = KZ_Define.GetLocalizationPath();
        foreach ((string key, Json text) in value.Members)
        {
            if (Is(key, "name", language))
            {
                name = text.Word;
            }
            else if (Is(key, "drama", language))
            {
                drama = text.Word;
            }
        }
    }

    /// <summary>Whether the episode is open for this character.</summary>
    public bool Check(KZ_CharData data)
    {
        KZ_GlobalData player = KZ_GlobalData.Instance;
        return data.level >= level
            && (gainChar == 0 || (player.FindCharByID(gainChar) is { } friend && friend.level >= gainCharLevel))
            && (quest == 0 || player.CheckQuestClear(quest));
    }

    /// <summary>Whether the episode opens at this level of affection.</summary>
    public bool CheckTargetHeartLevel(KZ_CharData data, int targetHeartLevel) =>
        (heartLevel < 1 || targetHeartLevel == heartLevel) && Check(data);

    private static bool Is(string key, string name, string language) =>
        key.Equals(name, StringComparison.OrdinalIgnoreCase) || key.Equals(name + language, StringComparison.OrdinalIgnoreCase);
}
