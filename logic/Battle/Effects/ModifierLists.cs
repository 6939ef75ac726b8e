namespace Lanterns.Logic;

/// <summary>The effects of a skill, an item or an ability, sorted by when they act.</summary>
public sealed class ModifierLists
{
    public List<KZ_Modifier> Always { get; } = [];

    public List<KZ_Modifier> Turn { get; } = [];

    public List<KZ_Modifier> Section { get; } = [];

    public List<KZ_Modifier> Once { get; } = [];

    public bool IsEmpty => Always.Count + Turn.Count + Section.Count + Once.Count == 0;

    /// <summary>All states that they cause.</summary>
    public ulong States => All.Aggregate(KZ_Modifier.NONE, static (states, modifier) => states | modifier.stateType);

    public IEnumerable<KZ_Modifier> All => [.. Always, .. Turn, .. Section, .. Once];

    /// <summary>Adds the effects of a JSON object.</summary>
    public void Add(Json json)
    {
        foreach ((string key, Json value) in json.Members)
        {
            if (KZ_Modifier.NewModifierFromJSONObject(key, value) is { } modifier)
            {
                ListOf(modifier.applyTime).Add(modifier);
            }
        }
    }

    /// <summary>Adds the effects of a JSON object, or of all objects in an array.</summary>
    public void AddAll(Json json)
    {
        if (!json.IsObject && !json.IsArray)
        {
            KZ_Log.Error("ERROR modifier define");
        }
        Add(json);
        foreach (Json item in json.Items)
        {
            Add(item);
        }
    }

    private List<KZ_Modifier> ListOf(KZ_ModifierApplyTime time) => time switch
    {
        KZ_ModifierApplyTime.SECTION => Section,
        KZ_ModifierApplyTime.TURN => Turn,
        KZ_ModifierApplyTime.ONCE => Once,
        _ => Always,
    };
}
