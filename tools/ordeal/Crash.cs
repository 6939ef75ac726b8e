using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>Finds unexpected errors in the log: they are written with their stack trace.</summary>
internal static class Crash
{
    private const string Call = "\n   at ";

    public static bool IsIn(string line) => line.Contains(Call, StringComparison.Ordinal);

    /// <summary>Passes on every unexpected error that is logged from now on.</summary>
    public static void Report(Log log, Action<string> tell) => log.Written += (_, text) =>
    {
        if (IsIn(text))
        {
            tell(text);
        }
    };
}
