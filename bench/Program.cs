using System.Globalization;
using Lanterns.Bench;
using Lanterns.Desktop;

if (args is [StartBench.Inside, ..])
{
    return StartBench.Run(args[1]);
}

if (!File.Exists(Path.Combine(Start.RootFolder(), "baked", "data", "KZ_QuestInfo.json")))
{
    Console.Error.WriteLine("The content isn't baked yet. Run first: dotnet run -c Release --project tools/content");
    return 1;
}

// bench [NAME...]
IBench[] benches = [.. typeof(IBench).Assembly.GetTypes()
    .Where(static type => type.IsAssignableTo(typeof(IBench)) && !type.IsAbstract)
    .Select(static type => (IBench)Activator.CreateInstance(type)!)
    .Where(bench => args.Length == 0 || args.Contains(bench.Name))
    .OrderBy(static bench => bench.Name, StringComparer.Ordinal)];
foreach (IBench bench in benches)
{
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{bench.Name} {bench.Measure():0.##}"));
    Console.Error.WriteLine($"    aim: {bench.Aim}");
}
return benches.Length > 0 ? 0 : 1;
