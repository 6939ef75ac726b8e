namespace Lanterns.Platform;

/// <summary>What became of one file of a download.</summary>
public sealed record Arrival(FileToFetch File)
{
    /// <summary>The MD5 digest of what was received.</summary>
    public string Digest { get; init; } = "";

    /// <summary>Why it didn't come; null when it did.</summary>
    public string? Error { get; init; }

    /// <summary>The server took too long.</summary>
    public bool IsLate { get; init; }

    /// <summary>It came, but the disk didn't take it.</summary>
    public bool HasNoRoom { get; init; }

    /// <summary>Fetches the file once more. The next files wait until it has come.</summary>
    public Action Retry { get; init; } = static () => { };
}
