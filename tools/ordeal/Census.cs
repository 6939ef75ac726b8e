using Lanterns.Desktop.Letters;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>What a game holds in memory after a full garbage collection, not counting the letters it has drawn.</summary>
internal sealed record Census(long Memory, int Objects, int Components, int Tasks, int Assets)
{
    /// <summary>
    /// How much memory may grow, as a share. Normally it shrinks a little, as the buffers of the first download are freed.
    /// </summary>
    private const double Tolerance = 0.02;

    /// <summary>Who greets the player at home, and what a tip shows, differs from time to time.</summary>
    private const int OtherFiles = 2;

    /// <summary>Compares two looks at the same game, and prints whether anything leaked in between.</summary>
    /// <returns>true if nothing leaked</returns>
    public static bool Compare(Census early, Census late)
    {
        bool isSame = late.Memory <= early.Memory * (1 + Tolerance) &&
            late.Assets <= early.Assets + OtherFiles &&
            late with { Memory = 0, Assets = 0 } == early with { Memory = 0, Assets = 0 };
        Console.WriteLine(isSame ? "Nothing is left behind." : "Something stays behind.");
        return isSame;
    }

    public static Census Take(Game game)
    {
        // Objects with a finalizer are only freed by the second collection.
        for (int i = 0; i < 3; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
        }
        return new(
            GC.GetTotalMemory(forceFullCollection: true) - ((SystemFonts)game.Fonts).Held,
            Count(game.World.Root),
            game.World.Root.GetAll<Component>().Count(),
            game.Tasks.Count,
            game.Assets.Saved.Count + game.Assets.BuiltIn.Count);
    }

    public override string ToString() =>
        $"{Memory / 1e6:0.00} MB, {Objects} objects, {Components} components, {Tasks} tasks, {Assets} files in use";

    private static int Count(Node node) => 1 + node.Children.Sum(Count);
}
