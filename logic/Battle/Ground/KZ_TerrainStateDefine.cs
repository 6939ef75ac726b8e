using System.Globalization;

namespace Lanterns.Logic;

/// <summary>What can lie on the ground: fire, mud, a healing spring.</summary>
public sealed class KZ_TerrainStateDefine : KZ_SupportDefine
{
    private static readonly JsonFields<KZ_TerrainStateDefine> Fields = new(Shared<KZ_TerrainStateDefine>())
    {
        { "firstCheck", static (ground, value) => ground.firstCheckCondition.Read(value) },
        { "firstCheckOr", static (ground, value) => ground.firstCheckOrCondition.ReadAll(value) },
        { "effectFile", static (ground, value) => ground.effectFile = value.Word },
        { "pos", static (ground, value) => ground.posList = value.Ints(orOne: true) },
        { "randomPos", static (ground, value) => ground.randomPos = value.Int },
        { "resistChar", static (ground, value) => ground.resistCharList = value.Ints(orOne: true) },
    };

    /// <summary>The places that it covers, counted from 1.</summary>
    public List<int> posList = [];

    /// <summary>Above 0: only so many of them, drawn at random.</summary>
    public int randomPos;

    /// <summary>Characters that it never touches.</summary>
    public List<int> resistCharList = [];

    /// <summary>What is shown on each place.</summary>
    public string effectFile = "";

    public KZ_TerrainStateDefine() => skillType = KZ_SkillType.SUPPORT;

    /// <summary>Its text has {0} for the value of the first effect that always acts; those of each turn come behind.</summary>
    public string Description => string.Format(
        CultureInfo.InvariantCulture, ST.s(ST.GROUND + ID), [.. Modifiers.All.Select(static modifier => (object)modifier.modifyValue)]);

    public static KZ_TerrainStateDefine ParseJSONObject(Json json) => Fields.Read(json, new());

    public bool InResistCharList(int charID) => resistCharList.Contains(charID);
}
