namespace Lanterns.Logic;

/// <summary>Records by their numbers, which are the names under which they stand, or else their own.</summary>
public abstract class AirshipRoll<TSelf, TRecord> : MasterTable<TSelf>
    where TSelf : AirshipRoll<TSelf, TRecord>, new()
    where TRecord : class
{
    public Dictionary<int, TRecord> dataMap { get; } = [];

    protected sealed override bool IsPacked => true;

    /// <summary>What the log calls a record.</summary>
    protected abstract string What { get; }

    /// <summary>The member of the file that holds them.</summary>
    protected abstract string Group { get; }

    public TRecord? Find(int id)
    {
        if (!dataMap.TryGetValue(id, out TRecord? record))
        {
            KZ_Log.Error($"No Find {What} Define ID {id}");
        }
        return record;
    }

    protected abstract (int ID, TRecord Record) Make(Json json);

    protected sealed override void Clear() => dataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json json) in document[Group].Members)
        {
            (int own, TRecord record) = Make(json);
            AddOnce(dataMap, int.TryParse(name, out int id) && id != 0 ? id : own, record);
        }
    }
}
