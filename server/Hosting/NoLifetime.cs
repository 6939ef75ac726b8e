namespace Lanterns.Server;

/// <summary>
/// Leaves Ctrl+C and the like to the program that hosts the server: it may be a game with more to close.
/// </summary>
internal sealed class NoLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
