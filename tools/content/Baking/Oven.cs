using System.Collections.Concurrent;
using System.Security.Cryptography;
using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>Bakes whatever has changed, on all cores, and deletes files that no longer have a recipe.</summary>
public sealed class Oven(Larder larder, string output)
{
    /// <summary>Every bundle depends on how bundles are written.</summary>
    private static readonly string[] Tools = ["BundleWriter.cs", "SpritePacker.cs", "Skyline.cs", "PixelBox.cs"];

    /// <summary>Lists more bundles to be shipped with the program.</summary>
    private const string ShippedList = "art/comes-with-the-program.txt";

    private readonly Folder output = new(output);
    private readonly Pantry pantry = new(Path.Combine(larder.Root, "..", ".pantry"));
    private readonly ConcurrentBag<string> failures = [];

    /// <summary>Called while baking, with the number of finished files and the number of all.</summary>
    public Action<int, int>? Progress { get; init; }

    /// <summary>Bakes all books. A broken recipe only loses its own file.</summary>
    /// <param name="only">limits this to recipes whose path starts with it</param>
    public Batch Bake(IEnumerable<Cookbook> books, string only = "")
    {
        failures.Clear();
        var notes = new Notes(output);
        List<Order> orders = [.. Read(books)];
        if (failures.IsEmpty)
        {
            TakeOut([.. notes.Files.Select(file => file.File).Except(orders.SelectMany(order => order.Files))], notes);
        }

        List<Order> wanted = [.. orders.Where(order => order.Name.StartsWith(only, StringComparison.Ordinal))];
        List<Order> due = [.. wanted.Where(order => !notes.IsCurrent(order))];
        // Until a file is done it counts as missing: if baking is interrupted, no old file is taken for a new one.
        notes.Remove(due.SelectMany(order => order.Files));
        notes.Save();
        // Hand them out one by one: a song takes a hundred times as long as a button.
        int done = 0;
        Parallel.ForEach(Partitioner.Create(due, EnumerablePartitionerOptions.NoBuffering), order =>
        {
            Bake(order, notes);
            Progress?.Invoke(Interlocked.Increment(ref done), due.Count);
        });
        notes.Save();
        PatchLists.Write(output, notes.Files);
        return new(wanted.Count, due.Count(notes.IsCurrent), [.. failures.Order(StringComparer.Ordinal)]);
    }

    internal static string Digest(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    private List<Order> Read(IEnumerable<Cookbook> books)
    {
        var fingerprint = new Fingerprint(larder.Root);
        var orders = new Dictionary<string, Order>();
        HashSet<string> shipped = [.. larder.Files("art", Path.GetFileName(ShippedList)).SelectMany(file => larder.Text(file).Split('\n'))];
        foreach (Cookbook book in books)
        {
            try
            {
                string sources = fingerprint.Of([.. Tools.Select(tool => "tools/content/Baking/" + tool), .. book.Sources]);
                string Origin(string ingredients) => Fingerprint.Of($"{sources}\n{ingredients}");
                IEnumerable<Order> found =
                [
                    .. book.Recipes(larder).Select(recipe => shipped.Contains(recipe.Path) ? recipe with { Ships = true } : recipe)
                        .Select(recipe => Order.Of(recipe, Origin($"{recipe.Ships} {recipe.Ingredients}"))),
                    .. book.PlainFiles(larder).Select(file => Order.Of(file, Origin(file.Ingredients))),
                ];
                foreach (Order order in found.Where(order => !orders.TryAdd(order.Name, order)))
                {
                    failures.Add($"{order.Name}: two recipes make this file");
                }
            }
            catch (Exception error)
            {
                Fail(book.GetType().Name, error);
            }
        }
        return [.. orders.Values];
    }

    private void Bake(Order order, Notes notes)
    {
        try
        {
            byte[] bytes = pantry.Take(order) ?? pantry.Keep(order, order.Make());
            foreach (string file in order.Files)
            {
                output.Write(file, bytes);
                notes.Add(file, order.Origin, Digest(bytes));
            }
        }
        catch (Exception error)
        {
            Fail(order.Name, error);
            TakeOut(order.Files, notes);
        }
    }

    private void TakeOut(IReadOnlyList<string> files, Notes notes)
    {
        foreach (string file in files)
        {
            output.Delete(file);
        }
        notes.Remove(files);
    }

    /// <summary>A mistake in an edited file needs no stack trace: its message says where it is.</summary>
    private void Fail(string name, Exception error)
    {
        Exception cause = error;
        while (cause is not FormatException && cause.InnerException != null)
        {
            cause = cause.InnerException;
        }
        failures.Add($"{name}: {(cause is FormatException ? cause.Message : cause)}");
    }
}

/// <param name="Total">number of recipes that were asked for</param>
/// <param name="Baked">number of those that were baked again without an error</param>
/// <param name="Failures">a text for each recipe or book that failed</param>
public sealed record Batch(int Total, int Baked, IReadOnlyList<string> Failures);
