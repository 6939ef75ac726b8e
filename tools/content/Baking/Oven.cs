using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>Bakes what has changed, on all cores. Beside each file it keeps a note of what the file was made from.</summary>
public sealed class Oven(Larder larder, string output)
{
    private readonly string notes = Path.Combine(output, ".notes");

    /// <summary>The files made from these books, and what failed. One broken recipe costs its own file only.</summary>
    public Batch Bake(IEnumerable<Cookbook> books, Func<Recipe, bool>? wanted = null)
    {
        var failures = new ConcurrentBag<string>();
        int baked = 0;
        var work = books.SelectMany(book =>
        {
            string sources = HashOf(book.Sources);
            return book.Recipes(larder).Select(recipe => (Recipe: recipe, Note: Hash($"{sources}\n{recipe.Ingredients}")));
        }).Where(job => wanted?.Invoke(job.Recipe) ?? true).ToList();
        // One by one: a song takes a hundred times as long as a button.
        Parallel.ForEach(Partitioner.Create(work, EnumerablePartitionerOptions.NoBuffering), job =>
        {
            try
            {
                if (Bake(job.Recipe, job.Note))
                {
                    Interlocked.Increment(ref baked);
                }
            }
            catch (Exception error)
            {
                failures.Add($"{job.Recipe.Path}: {error.Message}\n{error.StackTrace}");
            }
        });
        return new([.. work.Select(job => job.Recipe)], baked, [.. failures.Order()]);
    }

    public string FileOf(Recipe recipe) => Path.Combine(output, recipe.Path + Bundle.Extension);

    private bool Bake(Recipe recipe, string made)
    {
        string file = FileOf(recipe), note = Path.Combine(notes, recipe.Path);
        if (File.Exists(file) && File.Exists(note) && File.ReadAllText(note) == made)
        {
            return false;
        }
        using var bytes = new MemoryStream();
        using (var bundle = new BundleWriter(bytes))
        {
            recipe.Make(bundle);
        }
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Directory.CreateDirectory(Path.GetDirectoryName(note)!);
        File.Delete(note);
        File.WriteAllBytes(file, bytes.ToArray());
        File.WriteAllText(note, made);
        return true;
    }

    private string HashOf(IEnumerable<string> sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        IEnumerable<string> files = sources.Select(source => Path.Combine(larder.Root, source)).SelectMany(source =>
            Directory.Exists(source) ? Directory.EnumerateFiles(source, "*", SearchOption.AllDirectories) : [source]);
        foreach (string file in files.Order(StringComparer.Ordinal))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(larder.Root, file)));
            hash.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    private static string Hash(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}

/// <param name="Recipes">everything that belongs to the output</param>
/// <param name="Baked">how many files were made anew</param>
/// <param name="Failures">a text for each recipe that failed</param>
public sealed record Batch(IReadOnlyList<Recipe> Recipes, int Baked, IReadOnlyList<string> Failures);
