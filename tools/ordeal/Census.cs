using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>What a game holds after a full collection.</summary>
internal sealed record Census(long Memory, int Objects, int Components, int Tasks, int Assets)
{
    public static Census Take(Game game)
    {
        // What has a finalizer goes with the second one.
        for (int i = 0; i < 3; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
        }
        return new(
            GC.GetTotalMemory(forceFullCollection: true),
            Count(game.World.Root),
            game.World.Root.GetAll<Component>().Count(),
            game.Tasks.Count,
            game.Assets.Saved.Count + game.Assets.BuiltIn.Count);
    }

    public override string ToString() =>
        $"{Memory / 1e6:0.00} MB, {Objects} objects, {Components} components, {Tasks} tasks, {Assets} files in use";

    private static int Count(Node node) => 1 + node.Children.Sum(Count);
}
