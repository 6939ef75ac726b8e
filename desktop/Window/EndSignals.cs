using System.Runtime.InteropServices;

namespace Lanterns.Desktop;

/// <summary>
/// Receives the system's signals to end, as when somebody logs out or presses Ctrl+C in the terminal. The game then
/// ends and saves as if its window were closed. After a second signal it ends at once, as it may be hanging.
/// </summary>
internal sealed class EndSignals : IDisposable
{
    private readonly PosixSignalRegistration[] signals;
    private volatile bool wereGiven;

    public EndSignals() => signals =
    [
        .. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }
            .Select(signal => PosixSignalRegistration.Create(signal, Hear)),
    ];

    public bool WereGiven => wereGiven;

    public void Dispose() => Array.ForEach(signals, static signal => signal.Dispose());

    private void Hear(PosixSignalContext signal)
    {
        signal.Cancel = !wereGiven;
        wereGiven = true;
    }
}
