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

    /// <summary>The party's bonus in battle; none if it is below 1.</summary>
    public int playerSkillId;

    /// <summary>It isn't shown in the list of titles.</summary>
    public bool hideFromPlayer;

    public static KZ_PlayerTitleDefine ParseJSONObject(Json json) => Fields.Read(json, new());
}
