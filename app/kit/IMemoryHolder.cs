namespace Lanterns.App;

/// <summary>A scene that keeps things ready for later. It carries this on its "Main Camera".</summary>
public interface IMemoryHolder
{
    /// <summary>The device runs short of memory: what nobody uses now has to go.</summary>
    void MemoryWarningClear();
}
