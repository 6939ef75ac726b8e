namespace Lanterns.App;

/// <summary>A scene that keeps things ready for later. It carries this on its "Main Camera".</summary>
public interface IMemoryHolder
{
    /// <summary>Called when the device runs short of memory. Frees everything that isn't in use.</summary>
    void MemoryWarningClear();
}
