using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>An error that nobody expected: in the log it comes with the calls that led to it.</summary>
internal static class Crash
{
    private const string Call = "\n   at ";

    public static bool IsIn(string line) => line.Contains(Call, StringComparison.Ordinal);

    /// <summary>Tells of each from now on.</summary>
    public static void Report(Log log, Action<string> tell) => log.Written += (_, text) =>
    {
        if (IsIn(text))
        {
            tell(text);
        }
    };
}
