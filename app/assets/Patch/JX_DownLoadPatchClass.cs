namespace Lanterns.App;

/// <summary>
/// Fetches files from the resource server, if the device doesn't have them yet. Wait for the task that is returned, or compare
/// <see cref="downLoadCount"/> and <see cref="downLoadTotal"/> once a frame.
/// </summary>
public sealed class JX_DownLoadPatchClass : Component
{
    private const int FailedText = 12, NoRoomText = 991;

    /// <summary>
    /// The list of files is saved after this many. If the game is stopped in between, the next start has to check these files.
    /// </summary>
    private const int FilesASave = 500;

    private Dictionary<string, List<string>> queue = [];
    private readonly Queue<Arrival> failed = new();
    private Download? running;
    private bool isAsking;

    /// <summary>It is known which files are missing.</summary>
    public bool isBuildList { get; private set; }

    /// <summary>How many files have arrived.</summary>
    public int downLoadCount { get; private set; }

    public int downLoadTotal { get; private set; } = 1;

    /// <summary>The files that are being downloaded now.</summary>
    public IReadOnlyList<FileToFetch> OnTheWay { get; private set; } = [];

    /// <summary>Tells the player about a failed file, and later calls its Retry. If null, a message dialog does this.</summary>
    public Action<Arrival>? Failed { get; set; }

    /// <summary>Shows no errors, and gives up when a file fails.</summary>
    public bool IsQuiet { get; set; }

    private static KZ_PatchListClass List => KZ_PatchListClass.Instance;

    public GameTask DownLoadAll() => Begin(static () => FileSets.All);

    /// <summary>Without the art of characters that the player doesn't have.</summary>
    public GameTask DownLoadAllMini() => Begin(static () => FileSets.Mini);

    /// <summary>The art of the player's characters, and of those who are hosts on a screen.</summary>
    public GameTask DownLoadCrew() => Begin(static () => FileSets.Crew);

    /// <summary>What the first hour of the game needs.</summary>
    public GameTask DownLoadTutorial() => Begin(static () => FileSets.Tutorial);

    /// <param name="patchList">"BGM/Title", with or without an extension</param>
    public GameTask DownLoad(IEnumerable<string> patchList) => Begin(() => FileSets.Named(patchList));

    /// <summary>The tables in this download.</summary>
    public IReadOnlyList<string> GetGameDataList() => queue.GetValueOrDefault("GameData") ?? [];

    /// <summary>The text that says what the player can do about an error.</summary>
    /// <param name="usual">the text for errors of the network or the server</param>
    public static string TextOf(Arrival failure, int usual) => ST.sys(failure.HasNoRoom ? NoRoomText : usual);

    /// <summary>The error's code, for the support.</summary>
    public static string CodeOf(Arrival failure) => failure.IsLate ? "( 1011 )" : "( 1012 )";

    protected override void OnDestroyed() => running?.Dispose();

    private GameTask Begin(Func<IEnumerable<(string, IEnumerable<string>)>> choose)
    {
        (isBuildList, downLoadCount, downLoadTotal, queue) = (false, 0, 1, []);
        failed.Clear();
        isAsking = false;
        StopTask(nameof(Run));
        return StartTask(Run(choose));
    }

    private IEnumerator Run(Func<IEnumerable<(string, IEnumerable<string>)>> choose)
    {
        yield return new Func<bool>(static () => KZ_CharacterTable.Instance.loaded);
        queue = JX_PatchCheckClass.Missing(choose()).ToDictionary();
        foreach ((string folder, List<string> files) in queue)
        {
            // If the game is stopped meanwhile, the next start checks these files to see which have arrived.
            files.ForEach(file => List.PatchTableLocal.Of(folder)[file] = "");
        }
        downLoadTotal = queue.Values.Sum(static files => files.Count);
        isBuildList = true;
        if (downLoadTotal == 0)
        {
            yield break;
        }
        List.Save();
        using Hold awake = Game.StaysAwake.Set(this, true);
        yield return Fetch();
        List.Save();
        Game.Assets.ReleaseUnused();
    }

    private IEnumerator Fetch()
    {
        running?.Dispose();
        var groups = new Queue<FileToFetch[]>(Lanes.Order([.. queue.Keys]).SelectMany(Groups));
        running = Game.Web.Download(Game.Folders.Saved, [.. groups]);
        int saved = 0, begun = 0;
        while (!running.IsDone && !(IsQuiet && failed.Count > 0))
        {
            // A group starts when all earlier ones have arrived.
            while (begun <= downLoadCount && groups.TryDequeue(out FileToFetch[]? group))
            {
                begun += group.Length;
                OnTheWay = group;
            }
            foreach (Arrival arrival in running.Take())
            {
                Take(arrival);
            }
            if (!IsQuiet && failed.Count > 0 && !isAsking && KZ_MessageDialogClass.instance is not { Node.Active: true })
            {
                Ask(failed.Dequeue());
            }
            if (downLoadCount >= saved + FilesASave)
            {
                saved = downLoadCount;
                List.Save();
            }
            yield return null;
        }
        OnTheWay = [];
        running.Dispose();
    }

    private IEnumerable<FileToFetch[]> Groups(string folder) => queue[folder]
        .Select(file => $"{folder}/{file}{Bundle.Extension}")
        .Select(static name => new FileToFetch(PatchAddress.Of(name), name))
        .Chunk(Lanes.Of(folder));

    private void Ask(Arrival failure)
    {
        isAsking = true;
        var asked = failure with
        {
            Retry = () =>
            {
                isAsking = false;
                failure.Retry();
            },
        };
        if (Failed != null)
        {
            Failed(asked);
        }
        else
        {
            KZ_MessageDialogClass.Show(TextOf(failure, FailedText) + CodeOf(failure), null, asked.Retry, closeOK: true);
        }
    }

    private void Take(Arrival arrival)
    {
        if (arrival.Error != null)
        {
            KZ_Log.Warning($"{arrival.File.Address}: {arrival.Error}");
            failed.Enqueue(arrival);
            return;
        }
        string name = arrival.File.Name[..^Bundle.Extension.Length];
        int slash = name.LastIndexOf('/');
        (string folder, string file) = (name[..slash], name[(slash + 1)..]);
        List.PatchTableLocal.Of(folder)[file] = arrival.Digest;
        downLoadCount++;
        if (arrival.Digest != List.PatchTable.Of(folder).GetValueOrDefault(file))
        {
            KZ_Log.Warning($"{name} isn't what the patch list names. The next login fetches it again.");
        }
    }
}
