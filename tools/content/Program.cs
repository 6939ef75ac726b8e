using System.Diagnostics;
using Lanterns.Content;
using Lanterns.Content.Sound;

const string Usage = """
    content [--only PATH-START]        bakes what has changed
    content report sound [NAME ...]    measures sounds
    content sheet NAME                 draws art side by side

    --root DIR    the project, when the current folder isn't in it
    --out DIR     where to, instead of "baked"; sheets go to "out"
    """;
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and int i && i + 1 < args.Length ? args[i + 1] : null;

if ((Option("--root") ?? Larder.FindRoot(Environment.CurrentDirectory)) is not { } root)
{
    Console.Error.WriteLine("Run this inside the project, or say --root DIR.");
    return 1;
}
string output = Option("--out") ?? Path.Combine(root, args is ["sheet", ..] ? "out" : "baked");

if (args is [var first, ..] && !first.StartsWith("--") && first is not ("report" or "sheet"))
{
    Console.Error.WriteLine(Usage);
    return 1;
}

if (args is ["report", "sound", .. var names])
{
    SoundReport.Print(Found.All<SoundBook>(), new(root), names);
    return 0;
}

if (args is ["sheet", ..])
{
    List<ISheet> sheets = [.. Found.All<ISheet>()];
    if (args.Length < 2 || sheets.Find(sheet => sheet.Name == args[1]) is not { } wanted)
    {
        Console.Error.WriteLine("Sheets: " + string.Join(", ", sheets.Select(sheet => sheet.Name)));
        return 1;
    }
    Directory.CreateDirectory(output);
    wanted.Save(new(root), output);
    Console.WriteLine($"Drawn into {output}");
    return 0;
}

var watch = Stopwatch.StartNew();
var oven = new Oven(new(root), output)
{
    // The first bake takes minutes, so show the progress, but not in a log file.
    Progress = Console.IsErrorRedirected ? null : static (done, due) => Console.Error.Write($"\r{done} of {due} files\r"),
};
Batch batch = oven.Bake(Found.All<Cookbook>(), Option("--only") ?? "");
foreach (string failure in batch.Failures)
{
    Console.Error.WriteLine(failure);
}
Console.WriteLine($"{batch.Baked} of {batch.Total} files baked in {watch.Elapsed.TotalSeconds:0.0} s");
return batch.Failures.Count == 0 ? 0 : 1;
