namespace Lanterns.App;

/// <summary>Frees unused graphics and sounds when the device runs short of memory, and writes a log of these moments.</summary>
public sealed class KZ_MemoryManager : Component
{
    private const string LogFile = "/KZ_MemoryLog.log";

    protected override void OnCreated() => Game.MemoryRunsShort += ReceivedMemoryWarning;

    protected override void OnDestroyed() => Game.MemoryRunsShort -= ReceivedMemoryWarning;

    private void ReceivedMemoryWarning()
    {
        try
        {
            Game.Folders.Saved.Append(LogFile, $"Memory Manager RECEIVED LOW MEMORY WARNING! : {Game.Clock.Now}\r\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error(error.Message);
        }
        Game.World.Find("Main Camera")?.Get<IMemoryHolder>()?.MemoryWarningClear();
        Game.Assets.ReleaseUnused(all: true);
        GC.Collect();
    }
}
