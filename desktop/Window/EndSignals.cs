using System.Runtime.InteropServices;

namespace Lanterns.Desktop;

/// <summary>
/// Hears that the computer wants the game to end: somebody logs out, or presses Ctrl+C in its terminal. It then ends as if its
/// window were closed, and saves. Told a second time, it ends at once: it may hang.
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
