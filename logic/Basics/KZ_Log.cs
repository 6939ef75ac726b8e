namespace Lanterns.Logic;

public enum KZ_LogLevel
{
    DEBUG = 0,
    WARNING = 1,
    ERROR = 2,
}

/// <summary>The log with its level and, once the server asks for it, its file on the device.</summary>
public static class KZ_Log
{
    public const string logFilePath = "/KZ_Log.log";

    /// <summary>The lowest level that is written.</summary>
    public static KZ_LogLevel logLevel
    {
        get => Game.Own<State>().Level;
        set => Game.Own<State>().Level = value;
    }

    /// <summary>The lines also go to the file.</summary>
    public static bool writeFile
    {
        get => Game.Own<State>().WriteFile;
        set => Game.Own<State>().WriteFile = value;
    }

    /// <summary>Ask it first where a line that nobody reads would cost too much.</summary>
    public static bool IsVerbose => logLevel == KZ_LogLevel.DEBUG;

    public static void Log(string msg) => Write(KZ_LogLevel.DEBUG, msg);

    public static void Warning(string msg) => Write(KZ_LogLevel.WARNING, msg);

    public static void Error(string msg) => Write(KZ_LogLevel.ERROR, msg);

    public static void WriteLogFile(string line)
    {
        if (!writeFile)
        {
            return;
        }
        try
        {
            Game.Current.Folders.Saved.Append(logFilePath, line + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Game.Current.Log.Error("WriteLogFile Exception:" + error.Message);
        }
    }

    public static void DeleteLogFile()
    {
        try
        {
            Game.Current.Folders.Saved.Delete(logFilePath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Error("DeleteLogFile Exception:" + error.Message);
        }
    }

    private static void Write(KZ_LogLevel level, string msg)
    {
        // The server may name a level above all others. Errors are told even then.
        if (level >= logLevel || level == KZ_LogLevel.ERROR)
        {
            Game.Current.Log.Write((LogLevel)level, msg);
            WriteLogFile(msg);
        }
    }

    private sealed class State
    {
        public KZ_LogLevel Level { get; set; } = KZ_LogLevel.WARNING;

        public bool WriteFile { get; set; }
    }
}
