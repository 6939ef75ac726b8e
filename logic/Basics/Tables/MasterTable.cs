namespace Lanterns.Logic;

/// <summary>
/// A table of the game's design data, loaded once at the start and again after a patch. It keeps small records, never the
/// text they came from. A load always ends with <see cref="loaded"/> true, even when the table stays empty: whoever waits for it
/// goes on.
/// </summary>
public abstract class MasterTable<TSelf> : Lasting<TSelf>, IGameTable
    where TSelf : MasterTable<TSelf>, new()
{
    /// <summary>The name of its data file.</summary>
    public abstract string NAME { get; }

    public bool loaded { get; protected set; }

    /// <summary>The document that is being read.</summary>
    protected string Reading { get; private set; } = "";

    /// <summary>The tables that its records refer to are loaded.</summary>
    protected virtual bool CanLoad => true;

    /// <summary>Some tables only load when a battle asks for them.</summary>
    protected virtual bool LoadsByItself => true;

    protected virtual bool IsPacked => false;

    protected virtual IEnumerable<string> Documents => [NAME];

    bool IGameTable.LoadsByItself => LoadsByItself;

    bool IGameTable.Reads(string file) => Documents.Contains(file);

    public void LoadData()
    {
        loaded = false;
        StopTask(nameof(WaitDataAndStart));
        StartTask(WaitDataAndStart());
    }

    /// <summary>Empties the table.</summary>
    public virtual void Reset()
    {
        Clear();
        loaded = false;
    }

    public void Reload()
    {
        Reset();
        LoadData();
    }

    /// <summary>At once: whoever asks for it first wants an answer, not an empty table.</summary>
    protected override void OnFirst()
    {
        if (LoadsByItself)
        {
            LoadData();
        }
    }

    protected abstract void Clear();

    /// <summary>Reads one document. What it throws ends that document; the records before it stay.</summary>
    protected abstract void Parse(Json document);

    /// <summary>For tables too large to be read at once.</summary>
    protected virtual void Parse(ReadOnlyMemory<byte> text)
    {
        Json document = Json.Parse(text);
        if (document.IsObject)
        {
            Parse(document);
        }
        else
        {
            KZ_Log.Error("ERROR: Fail to parse JSON file:" + Reading);
        }
    }

    /// <summary>Reads a file at once. One that is missing or broken costs a line in the log.</summary>
    protected void Read(string name)
    {
        Reading = name;
        try
        {
            if (Document.Read(name, IsPacked) is { } text)
            {
                Parse(text);
            }
        }
        catch (Exception error)
        {
            KZ_Log.Error("ERROR: Data parsing error. File:" + name);
            KZ_Log.Error("Exception:" + error.Message);
        }
    }

    /// <summary>Called after the last document.</summary>
    protected virtual void Link()
    {
    }

    /// <summary>The name of a group that stands for a number.</summary>
    /// <exception cref="FormatException">It isn't one.</exception>
    protected static int Number(string name) =>
        int.TryParse(name, System.Globalization.CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new FormatException($"\"{name}\" is no number.");

    /// <summary>The records of a group whose names are their numbers. A remark may stand among them.</summary>
    protected static IEnumerable<(int Number, Json Record)> Numbered(Json from, string group) => from.AllOf(group)
        .SelectMany(static records => records.Members)
        .Where(static record => record.Value.IsObject)
        .Select(static record => (Number(record.Name), record.Value));

    /// <summary>The first record of an id stays.</summary>
    protected void AddOnce<T>(Dictionary<int, T> map, int id, T record)
    {
        if (!map.TryAdd(id, record))
        {
            KZ_Log.Error($"{NAME}: {id} is there twice");
        }
    }

    /// <summary>
    /// The records of all lists of a document, whose names only help whoever writes them. The first record of an id stays;
    /// those without one are left out.
    /// </summary>
    protected static void AddAll<T>(Dictionary<int, T> map, Json document, Func<Json, T> read, Func<T, int> idOf)
    {
        foreach (Json json in document.Members.SelectMany(static list => list.Value.Objects))
        {
            T record = read(json);
            if (idOf(record) is > 0 and int id && !map.TryAdd(id, record))
            {
                KZ_Log.Log($"{typeof(TSelf).Name} : ID={id}alreadys exists");
            }
        }
    }

    /// <summary>None for an unknown id, and a line in the log.</summary>
    /// <param name="complaint">that line, with {0} for the id</param>
    /// <param name="log">left out, only whoever reads everything gets to see it</param>
    protected static T? Found<T>(IDictionary<int, T> map, int id, string complaint, Action<string>? log = null)
        where T : class
    {
        if (map.TryGetValue(id, out T? record))
        {
            return record;
        }
        (log ?? KZ_Log.Log)(string.Format(complaint, id));
        return null;
    }

    private bool IsReady() => CanLoad && KZ_GlobalData.instance is not { tipsWait: true };

    private IEnumerator WaitDataAndStart()
    {
        string table = typeof(TSelf).Name;
        if (!IsReady())
        {
            KZ_Log.Log(table + ": Wait...");
            yield return new Func<bool>(IsReady);
            KZ_Log.Log(table + ": Start load");
        }
        KZ_Tracer? trace = KZ_GlobalData.instance is { isDebugShowLoadFileLog: true } ? new(table) : null;
        Clear();
        foreach (string name in Documents)
        {
            Read(name);
            trace?.TakeTime(name);
        }
        Link();
        trace?.Exit();
        loaded = true;
    }
}
