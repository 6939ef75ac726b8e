namespace Lanterns.Server;

/// <summary>
/// Leaves Ctrl+C and similar signals to the program that hosts the server, which may be a whole game.
/// </summary>
internal sealed class NoLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
