namespace Lanterns.Logic;

/// <summary>A title that a player can wear.</summary>
public sealed class KZ_PlayerTitleDefine
{
    private static readonly JsonFields<KZ_PlayerTitleDefine> Fields = new()
    {
        { "id", static (title, value) => title.id = value.Int },
        { "skill", static (title, value) => title.playerSkillId = value.Int },
        { "hide", static (title, value) => title.hideFromPlayer = value.Number > 0 },
    };

    public int id;

    /// <summary>What it does for the party in battle; below 1: nothing.</summary>
    public int playerSkillId;

    /// <summary>The list of titles leaves it out.</summary>
    public bool hideFromPlayer;

    public static KZ_PlayerTitleDefine ParseJSONObject(Json json) => Fields.Read(json, new());
}
