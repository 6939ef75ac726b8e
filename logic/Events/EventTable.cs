namespace Lanterns.Logic;

/// <summary>
/// What all events have in common: each has a file of its own, named after its number, which the login announces. A screen that
/// needs it calls <see cref="MasterTable{TSelf}.LoadData"/> unless it is current; a patch empties it.
/// </summary>
public abstract class EventTable<TSelf> : MasterTable<TSelf>
    where TSelf : EventTable<TSelf>, new()
{
    public int EventID;

    private (int, EventTimes)? readFor;

    /// <summary>Names of pictures in the player's language.</summary>
    public string EventBG = "";
    public string EventBG2 = "";

    /// <summary>The shortcut on the home screen, while the event runs and after it.</summary>
    public string EventButton = "";
    public string EventEndButton = "";

    /// <summary>Of the server's clock, as "d-M-yyyy H:m:s". What the login says holds before what the file says.</summary>
    public string startTime = "";
    public string endTime = "";

    /// <summary>Rewards for points or for defeated bosses.</summary>
    public List<KZ_PointEventGift> GiftList { get; } = [];

    /// <summary>Pictures.</summary>
    public List<string> HelpList { get; } = [];

    /// <summary>What each of these characters earns on top, by their ids.</summary>
    public Dictionary<int, float> CharList { get; } = [];

    /// <summary>It holds the data of the event that was announced last.</summary>
    public bool IsCurrent => loaded && readFor == (Announced, Told);

    /// <summary>There is an event, and its data.</summary>
    public bool IsRunning => EventID > 0 && Announced > 0;

    /// <summary>Taking part pays now. Home shows it a little earlier, and for some days afterwards.</summary>
    public bool IsOpen => IsRunning && ServerTime.Now >= ServerTime.Read(startTime) && !IsOver;

    public bool IsOver => ServerTime.Now >= ServerTime.Read(endTime);

    /// <summary>A task that ends once the current event's data is there.</summary>
    public IEnumerator Fetch()
    {
        if (!IsCurrent)
        {
            LoadData();
            yield return new Func<bool>(() => loaded);
        }
    }

    /// <summary>The number of the event that the login announced; 0 for none.</summary>
    protected abstract int Announced { get; }

    /// <summary>The times that the login told.</summary>
    protected abstract EventTimes Told { get; }

    /// <summary>Reads the members of "event".</summary>
    protected abstract JsonFields<TSelf> EventFields { get; }

    protected override bool LoadsByItself => false;

    protected override IEnumerable<string> Documents => Announced > 0 ? [NAME + Announced] : [];

    protected static IEnumerable<(string Name, Action<TSelf, Json> Set)> Shared =>
    [
        ("eventID", static (table, value) => table.EventID = value.Int),
        .. Translated.Member<TSelf>("bg", static (table, value) => table.EventBG = value.Word),
        .. Translated.Member<TSelf>("bg2", static (table, value) => table.EventBG2 = value.Word),
        .. Translated.Member<TSelf>("button", static (table, value) => table.EventButton = value.Word),
        .. Translated.Member<TSelf>("endButton", static (table, value) => table.EventEndButton = value.Word),
        ("startTime", static (table, value) => table.startTime = value.Word),
        ("endTime", static (table, value) => table.endTime = value.Word),
    ];

    protected static void Fill<T>(List<T> list, Json from, Func<Json, T> read)
    {
        if (from.IsArray)
        {
            list.Clear();
            list.AddRange(from.Objects.Select(read));
        }
    }

    protected override void Clear()
    {
        (EventID, readFor) = (0, (Announced, Told));
        EventBG = EventBG2 = EventButton = EventEndButton = startTime = endTime = "";
        GiftList.Clear();
        HelpList.Clear();
        CharList.Clear();
    }

    protected override void Parse(Json document)
    {
        foreach ((string name, Json value) in document.Members)
        {
            ReadPart(name.ToLowerInvariant(), value);
        }
        startTime = Told.Start.Length > 0 ? Told.Start : startTime;
        endTime = Told.End.Length > 0 ? Told.End : endTime;
    }

    /// <param name="name">in small letters</param>
    protected virtual void ReadPart(string name, Json value)
    {
        switch (name)
        {
            case "event":
                EventFields.Read(value, (TSelf)this);
                break;
            case "gift":
                Fill(GiftList, value, KZ_PointEventGift.Parse);
                break;
            case "help" when value.IsArray:
                HelpList.Clear();
                HelpList.AddRange(value.Items.Select(static page => page.Word));
                break;
            case "char" when value.IsObject:
                ReadCharacters(value);
                break;
        }
    }

    private void ReadCharacters(Json characters)
    {
        CharList.Clear();
        foreach ((string name, Json bonus) in characters.Members)
        {
            if (!int.TryParse(name, out int id) || id == 0 || !CharList.TryAdd(id, bonus.Float))
            {
                KZ_Log.Error($"Error {typeof(TSelf).Name} , duplicate ID : {id}");
            }
        }
    }
}
