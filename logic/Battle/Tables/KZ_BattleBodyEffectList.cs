using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>The effects for a character's body. Those of ID 0 are for all characters.</summary>
public sealed class KZ_BattleBodyEffectList
{
    private static readonly JsonRows<KZ_BattleBodyEffectList> Fields = new()
    {
        { "effect", static (list, ref value) => list.dataList.AddRange(KZ_BattleBodyEffect.ParseJSONArray(ref value)) },
        { "effectFile1", static (list, ref value) => list.effectFile[1] = value.Word() },
        { "effectFile2", static (list, ref value) => list.effectFile[2] = value.Word() },
    };

    private readonly string[] effectFile = ["Effect01Prefab", "", ""];

    public int id;

    public List<KZ_BattleBodyEffect> dataList { get; } = [];

    public static KZ_BattleBodyEffectList ParseJSONObject(int id, ref Utf8JsonReader json) =>
        Fields.Read(ref json, new() { id = id });

    /// <summary>Empty if there is no such file.</summary>
    public string GetEffectFile(int i) => (uint)i < (uint)effectFile.Length ? effectFile[i] : "";

    public void SetEffectFile(int i, string file) => effectFile[i] = file;

    /// <summary>Null if this mode has no effect.</summary>
    public KZ_BattleBodyEffect? GetData(int modeID) => dataList.Find(effect => effect.mode == modeID);

    public void Reset() => dataList.Clear();
}
