namespace Lanterns.Platform;

public enum LogLevel
{
    Debug,
    Warning,
    Error,
}

/// <summary>The log of the whole program. Keeps the last lines for tests to look at.</summary>
public sealed class Log
{
    private const int Kept = 1000;

    private readonly Queue<string> lines = new();

    public event Action<LogLevel, string>? Written;

    public IReadOnlyList<string> Lines
    {
        get
        {
            lock (lines)
            {
                return [.. lines];
            }
        }
    }

    public void Debug(string text) => Write(LogLevel.Debug, text);

    public void Warn(string text) => Write(LogLevel.Warning, text);

    public void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>
    /// Can be called from any thread: while the window opens, the first scene is made on another one.
    /// </summary>
    public void Write(LogLevel level, string text)
    {
        lock (lines)
        {
            lines.Enqueue($"{level}: {text}");
            if (lines.Count > Kept)
            {
                lines.Dequeue();
            }
        }
        Written?.Invoke(level, text);
    }
}
