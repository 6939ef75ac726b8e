/*
 * Keeps a quest's entry limits as plain data, while PartyCheck reads the fields and does the
 * judging. ParseJSONObject fills the object through the table of setters, one for each JSON name.
 */
namespace Lanterns.Logic;

/// <summary>What a party must be to enter a quest. A list that is missing or empty asks for nothing.</summary>
public sealed class KZ_QuestCondition
{
    /// <summary>
    /// In "charInList", entries that aren't arrays are dropped: [[1,2],5,[3]] gives two groups.
    /// </summary>
    private static readonly JsonFields<KZ_QuestCondition> Fields = new()
    {
        { "elementOnly", static (condition, value) => condition.elementOnly = value.Ints() },
        { "raceOnly", static (condition, value) => condition.raceOnly = value.Ints() },
        { "typeOnly", static (condition, value) => condition.typeOnly = value.Ints() },
        { "charNeed", static (condition, value) => condition.charNeed = value.Ints() },
        { "charBan", static (condition, value) => condition.charBan = value.Ints() },
        {
            "charInList", static (condition, value) =>
                condition.charInList = [.. value.Items.Where(static list => list.IsArray).Select(static list => list.Ints())]
        },
        { "maxRare", static (condition, value) => condition.maxRare = value.Int },
        { "totalCost", static (condition, value) => condition.totalCost = value.Int },
        { "noItem", static (condition, value) => condition.noItem = value.Flag },
        { "noFrdSupport", static (condition, value) => condition.noFrdSupport = value.Flag },
    };

    public List<int>? elementOnly;
    /// <summary>
    /// A character passes if either race or race2 of its design is in the list.
    /// </summary>
    public List<int>? raceOnly;
    public List<int>? typeOnly;
    /// <summary>
    /// PartyCheck applies it only while charInList is missing or empty.
    /// </summary>
    public List<int>? charNeed;
    public List<int>? charBan;

    /// <summary>Of each inner list at least one must be there.</summary>
    public List<List<int>>? charInList;
    /// <summary>
    /// Zero or less sets no limit; with 4, a rare of 4 passes and 5 fails.
    /// </summary>
    public int maxRare;
    /// <summary>
    /// Compared with the cost of the whole party, and ignored when zero or less.
    /// </summary>
    public int totalCost;
    public bool noItem;
    public bool noFrdSupport;

    public void ParseJSONObject(Json json) => Fields.Read(json, this);
}
