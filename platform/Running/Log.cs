namespace Lanterns.Platform;

public enum LogLevel
{
    Debug,
    Warning,
    Error,
}

/// <summary>Where every part of the program tells what went on. Keeps the last lines, so that a test can ask for them.</summary>
public sealed class Log
{
    private const int Kept = 1000;

    private readonly Queue<string> lines = new();

    public event Action<LogLevel, string>? Written;

    public IEnumerable<string> Lines => lines;

    public void Debug(string text) => Write(LogLevel.Debug, text);

    public void Warn(string text) => Write(LogLevel.Warning, text);

    public void Error(string text) => Write(LogLevel.Error, text);

    public void Write(LogLevel level, string text)
    {
        lines.Enqueue($"{level}: {text}");
        if (lines.Count > Kept)
        {
            lines.Dequeue();
        }
        Written?.Invoke(level, text);
    }
}
