namespace Lanterns.Logic;

/// <summary>
/// A list that the server changes now and then. The device keeps its last copy with the server's digest of it, so that it is
/// fetched again only when it has changed.
/// </summary>
public abstract class CachedTable<TSelf> : Lasting<TSelf>, IGameTable
    where TSelf : CachedTable<TSelf>, new()
{
    /// <summary>The digest of the list.</summary>
    public string md5 = "";

    /// <summary>A list was read.</summary>
    public bool loaded;

    /// <summary>There is no readable copy, or the server refused.</summary>
    public bool notExist;

    /// <summary>The copy's name on the device.</summary>
    public abstract string FILENAME { get; }

    bool IGameTable.loaded => loaded || notExist;

    bool IGameTable.LoadsByItself => true;

    /// <summary>Patches don't bring it.</summary>
    bool IGameTable.Reads(string file) => false;

    /// <summary>Reads the copy.</summary>
    public virtual void LoadData()
    {
        Reset();
        string? text = Game.Folders.Saved.ReadText(FILENAME);
        if (text == null)
        {
            KZ_Log.Log("There is no " + FILENAME + " yet");
            notExist = true;
            return;
        }
        Json json = Json.Parse(text);
        if (json.IsObject)
        {
            ReadFile(text, json);
        }
        else
        {
            KZ_Log.Error("ERROR: Fail to parse JSON file:" + FILENAME);
            notExist = true;
        }
        loaded = true;
    }

    /// <summary>Fetches the server's file if its digest isn't that of the copy here. Nobody has to wait for it.</summary>
    public void Refresh(string digest)
    {
        if (digest.Length > 0 && digest != md5)
        {
            StartTask(KZ_DataFileLoader.Load(FILENAME, LoadData));
        }
    }

    public virtual void Reset() => loaded = notExist = false;

    public void SaveData()
    {
        try
        {
            Game.Folders.Saved.Write(FILENAME, JsonWriter.Write(Write, forPeople: true));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("Exception:" + error.Message);
        }
    }

    protected override void OnStart() => LoadData();

    protected abstract void ReadFile(string text, Json json);

    protected abstract void Write(JsonWriter file);
}
