namespace Lanterns.Logic;

/// <summary>Fetches one file. Two are fetched at a time; further ones wait unless they are forced.</summary>
public sealed class KZ_WWWSchedule : Component
{
    /// <summary>How many files may arrive before unused memory is released.</summary>
    private const int MostKept = 20;

    private static Line Shared => Game.Own<Line>();

    /// <summary>How many files are being fetched.</summary>
    public static int WorkingCount { get => Shared.Working; private set => Shared.Working = value; }

    /// <summary>How many files have arrived since memory was released.</summary>
    public static int ReleaseCount { get => Shared.Released; private set => Shared.Released = value; }

    /// <summary>No further file may start now.</summary>
    public static bool IsWorking() => WorkingCount > 1;

    public static void ForceReset() => (WorkingCount, ReleaseCount) = (0, 0);

    public static void Load(string url, KZ_WWW handle, bool force) => Load(url, handle, Game.Current.World.SceneRoot, force);

    public static void Load(string url, KZ_WWW handle, Node parent, bool force) =>
        new Node(nameof(KZ_WWWSchedule), parent).Add<KZ_WWWSchedule>().StartLoad(url, handle, force);

    public void StartLoad(string url, KZ_WWW handle, bool force) => StartTask(Fetch(url, handle, force));

    private IEnumerator Fetch(string url, KZ_WWW handle, bool force)
    {
        while (!force && IsWorking())
        {
            yield return null;
        }
        WorkingCount++;
        Transfer transfer = Game.Web.Get(url);
        float elapsed = 0;
        try
        {
            while (!transfer.IsDone && elapsed < KZ_Define.DEFAULT_READ_TIMEOUT)
            {
                yield return null;
                elapsed += Game.Clock.RealDelta;
            }
        }
        finally
        {
            // Also counts when the object is destroyed before the file comes. The counters may have been reset meanwhile.
            WorkingCount = Math.Max(0, WorkingCount - 1);
        }
        if (!transfer.IsDone || transfer.Error != null)
        {
            KZ_Log.Log("Error or time out : " + transfer.Error);
        }
        if (KZ_GlobalData.instance is { isDebugShowLoadFileLog: true })
        {
            KZ_Log.Log($"Elapased Time: {elapsed} to load: {url}");
        }
        handle.www = transfer;
        Node.Destroy();
        if (++ReleaseCount > MostKept)
        {
            ReleaseCount = 0;
            Game.Current.Assets.ReleaseUnused();
        }
    }

    private sealed class Line
    {
        public int Working { get; set; }

        public int Released { get; set; }
    }
}
