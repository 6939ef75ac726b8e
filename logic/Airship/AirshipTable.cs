namespace Lanterns.Logic;

/// <summary>A table of records by id. The id is the record's name in the file or, if that isn't a number, its own field.</summary>
public abstract class AirshipTable<TSelf, TRecord> : MasterTable<TSelf>
    where TSelf : AirshipTable<TSelf, TRecord>, new()
    where TRecord : class
{
    public Dictionary<int, TRecord> dataMap { get; } = [];

    protected sealed override bool IsPacked => true;

    /// <summary>How the log names a record.</summary>
    protected abstract string What { get; }

    /// <summary>The member of the file that contains the records.</summary>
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
