using System.Globalization;

namespace Lanterns.Logic;

/// <summary>A state of the ground, such as fire, mud or a healing spring.</summary>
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

    /// <summary>The positions that it covers, counted from 1.</summary>
    public List<int> posList = [];

    /// <summary>Above 0: it covers only this many of them, at random.</summary>
    public int randomPos;

    /// <summary>Characters whom it doesn't affect.</summary>
    public List<int> resistCharList = [];

    /// <summary>The effect that is visible on each position.</summary>
    public string effectFile = "";

    public KZ_TerrainStateDefine() => skillType = KZ_SkillType.SUPPORT;

    /// <summary>The text, with the values of its effects for {0}, {1} and so on. Those that always act come first.</summary>
    public string Description => string.Format(
        CultureInfo.InvariantCulture, ST.s(ST.GROUND + ID), [.. Modifiers.All.Select(static modifier => (object)modifier.modifyValue)]);

    public static KZ_TerrainStateDefine ParseJSONObject(Json json) => Fields.Read(json, new());

    public bool InResistCharList(int charID) => resistCharList.Contains(charID);
}
