using System.Diagnostics;
using Lanterns.Content;
using Lanterns.Content.Sound;

// content [--root DIR] [--out DIR] [--only PATH-START]
// content report sound [NAME ...]
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and int i && i + 1 < args.Length ? args[i + 1] : null;

string root = Option("--root") ?? FindRoot();
string output = Option("--out") ?? Path.Combine(root, "baked");
string only = Option("--only") ?? "";

if (args is ["report", "sound", .. var names])
{
    SoundReport.Print(new(root), names);
    return 0;
}

var watch = Stopwatch.StartNew();
Batch batch = new Oven(new(root), Path.Combine(output, "bundles"))
    .Bake(Cookbook.All, recipe => recipe.Path.StartsWith(only, StringComparison.Ordinal));
foreach (string failure in batch.Failures)
{
    Console.Error.WriteLine(failure);
}
Console.WriteLine($"{batch.Baked} of {batch.Recipes.Count} files baked in {watch.Elapsed.TotalSeconds:0.0} s");
return batch.Failures.Count == 0 ? 0 : 1;

static string FindRoot()
{
    string? folder = Environment.CurrentDirectory;
    while (folder != null && !File.Exists(Path.Combine(folder, "Lanterns.slnx")))
    {
        folder = Path.GetDirectoryName(folder);
    }
    return folder ?? throw new DirectoryNotFoundException("Run this inside the project, or say --root DIR.");
}
