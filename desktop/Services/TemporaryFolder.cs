namespace Lanterns.Desktop.Services;

/// <summary>For a game that keeps nothing: that of whoever works here stays as it is, and each start finds the same.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("lanterns").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
