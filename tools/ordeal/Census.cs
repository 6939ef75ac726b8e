using Lanterns.Desktop.Letters;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>What a game holds after a full collection, but for the letters it has drawn.</summary>
internal sealed record Census(long Memory, int Objects, int Components, int Tasks, int Assets)
{
    /// <summary>The share by which memory may grow. It shrinks a little: the first download's buffers go with time.</summary>
    private const double Tolerance = 0.02;

    /// <summary>Who greets at home, and what a tip shows, isn't always the same.</summary>
    private const int OtherFiles = 2;

    /// <summary>Tells whether something has stayed behind in between.</summary>
    /// <returns>whether nothing has</returns>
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
        // What has a finalizer goes with the second one.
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
