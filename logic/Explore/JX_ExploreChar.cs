namespace Lanterns.Logic;

/// <summary>A character at its place on an exploration map.</summary>
public sealed class JX_ExploreChar
{
    private static readonly JsonFields<JX_ExploreChar> Fields = new()
    {
        { "UID", static (character, value) => character.UID = value.Int },
        { "ID", static (character, value) => character.ID = value.Int },
        { "type", static (character, value) => character.type = value.Int },
        { "updatedTime", static (character, value) => character.updatedTime = value.Long },
        { "moneyTime", static (character, value) => character.moneyTime = value.Number },
        { "itemTime", static (character, value) => character.itemTime = value.Number },
    };

    public int UID;
    public int ID;
    public int type;
    public long updatedTime;

    /// <summary>The time from which money is counted, in seconds since 1970 by the server's clock.</summary>
    public double moneyTime;
    public double itemTime;

    /// <summary>The character's current id: they may evolve in the meantime.</summary>
    public int CurrentID => KZ_GlobalData.Instance.FindCharByUID(UID)?.ID ?? ID;

    public static JX_ExploreChar ParseJSONObject(Json json) => Fields.Read(json, new());
}
