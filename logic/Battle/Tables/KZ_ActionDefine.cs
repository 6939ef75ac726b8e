using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>One move of a character in battle: how it goes to its target and what it does there.</summary>
public sealed class KZ_ActionDefine
{
    private static readonly JsonRows<KZ_ActionDefine> Fields = new()
    {
        { "name", static (action, ref value) => action.name = value.Word() },
        { "charID", static (action, ref value) => action.charID = value.Int() },
        { "actionID", static (action, ref value) => action.actionID = value.Int() },
        { "position", static (action, ref value) => action.position = (KZ_ActionPos)value.Int() },
        { "aniName", static (action, ref value) => action.actionAniName = value.Word() },
        { "moveFrame", static (action, ref value) => action.moveFrame = value.Int() },
        { "clipFrame", static (action, ref value) => action.clipFrame = value.Int() },
        { "power", static (action, ref value) => action.power = value.Float() },
        { "actionType", static (action, ref value) => action.actionType = (KZ_ActionType)value.Int() },
        { "actionArea", static (action, ref value) => action.actionArea = (KZ_ActionArea)value.Int() },
        { "dimBG", static (action, ref value) => action.dimBG = value.Flag() },
        { "hit", static (action, ref value) => action.ReadHits(ref value) },
    };

    public string name = "";

    /// <summary>The character whose set of actions this belongs to.</summary>
    public int charID;
    public int actionID;
    public KZ_ActionPos position = KZ_ActionPos.NORMAL_MOVE;
    public string actionAniName = "";

    /// <summary>How long the way to the target takes.</summary>
    public int moveFrame = 30;

    /// <summary>How long the body moves there, at the least: it follows its last blow through.</summary>
    public int clipFrame;

    /// <summary>In percent.</summary>
    public float power = 100;
    public KZ_ActionType actionType = KZ_ActionType.ATTACK;
    public KZ_ActionArea actionArea = KZ_ActionArea.SINGLE;
    public bool dimBG;
    public KZ_HitDefine[] hit = [];

    /// <summary>The shares of all hits that do damage, summed up.</summary>
    public float totalRatio = 1;

    public static List<KZ_ActionDefine> ParseJSONArray(ref Utf8JsonReader list) =>
        Fields.ReadAll(ref list, static () => new());

    /// <summary>A copy that shares nothing.</summary>
    public KZ_ActionDefine Clone()
    {
        var copy = (KZ_ActionDefine)MemberwiseClone();
        copy.hit = [.. hit.Select(static hit => hit.Clone())];
        return copy;
    }

    private void ReadHits(ref Utf8JsonReader list)
    {
        hit = KZ_HitDefine.ParseJSONArray(ref list);
        totalRatio = 0;
        foreach (KZ_HitDefine one in hit)
        {
            totalRatio += one.type is KZ_HitType.SELF_EFFECT or KZ_HitType.TEAM_EFFECT ? 0 : one.ratio;
        }
    }
}
