namespace Lanterns.Desktop.Services;

/// <summary>
/// For a game that keeps nothing: each start begins anew, and the player's own saved game isn't touched.
/// </summary>
internal sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("lanterns").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
