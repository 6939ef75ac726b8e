namespace Lanterns.Platform;

/// <summary>The result of downloading one file.</summary>
public sealed record Arrival(FileToFetch File)
{
    /// <summary>The MD5 digest of what was received.</summary>
    public string Digest { get; init; } = "";

    /// <summary>Why it failed; null if it didn't.</summary>
    public string? Error { get; init; }

    /// <summary>The server took too long.</summary>
    public bool IsLate { get; init; }

    /// <summary>It was received, but couldn't be saved.</summary>
    public bool HasNoRoom { get; init; }

    /// <summary>Fetches the file once more. The next files wait until it has come.</summary>
    public Action Retry { get; init; } = static () => { };
}
