using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>An action of a character in battle: how it gets to its target, and its hits.</summary>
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

    /// <summary>The character to whose actions this belongs.</summary>
    public int charID;
    public int actionID;
    public KZ_ActionPos position = KZ_ActionPos.NORMAL_MOVE;
    public string actionAniName = "";

    /// <summary>How many frames the way to the target takes.</summary>
    public int moveFrame = 30;

    /// <summary>The length of the animation in frames. The character doesn't return before it has ended.</summary>
    public int clipFrame;

    /// <summary>In percent.</summary>
    public float power = 100;
    public KZ_ActionType actionType = KZ_ActionType.ATTACK;
    public KZ_ActionArea actionArea = KZ_ActionArea.SINGLE;
    public bool dimBG;
    public KZ_HitDefine[] hit = [];

    /// <summary>The sum of the shares of all hits that do damage.</summary>
    public float totalRatio = 1;

    public static List<KZ_ActionDefine> ParseJSONArray(ref Utf8JsonReader list) =>
        Fields.ReadAll(ref list, static () => new());

    /// <summary>A copy, including the hits.</summary>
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
