using System.Diagnostics;
using Lanterns.App;
using Lanterns.Platform;
using Lanterns.Server;

namespace Lanterns.Bench;

/// <summary>
/// Downloading 2,000 small files from this machine, compared to a plain HTTP client with as many connections.
/// </summary>
internal sealed class PatchDownloadBench : IBench
{
    private const int Count = 2000, Lanes = 4;

    public string Name => "patch-download";

    public string Aim => "near a plain client's time";

    public double Measure()
    {
        using var files = new ManyFiles(Count, "content/bundles");
        File.WriteAllText(Path.Combine(files.Root, "content", "settings.json"), """{"apiKey":"","apiVector":""}""");
        using GameServer server = GameServer.Start(new()
        {
            Data = Path.Combine(files.Root, "server"),
            Content = Path.Combine(files.Root, "content"),
            Cipher = new(new string('k', 32), new string('v', 16)),
        });
        double game = double.MaxValue, plain = double.MaxValue;
        for (int i = 0; i < 3; i++)
        {
            plain = Math.Min(plain, Plain(server.Url + "/resources/", files).GetAwaiter().GetResult());
            game = Math.Min(game, Play(server.Url + "/resources", files));
        }
        return game / plain;
    }

    /// <summary>Downloads them in a game that runs at its usual frame rate.</summary>
    private static double Play(string address, ManyFiles files)
    {
        Directory.Delete(Path.Combine(files.Root, "saved"), recursive: true);
        using Game game = files.Start();
        Logic.KZ_GlobalData.Instance.patchPath = address;
        JX_DownLoadPatchClass engine = game.World.SceneRoot.Add<JX_DownLoadPatchClass>();
        engine.StartTask(new PatchRefresh().Run());
        while (!KZ_PatchListClass.Instance.sourceValid)
        {
            Step(game);
        }
        long start = Stopwatch.GetTimestamp();
        GameTask download = engine.DownLoadAll();
        while (!download.IsDone)
        {
            Step(game);
        }
        return engine.downLoadCount == Count
            ? Stopwatch.GetElapsedTime(start).TotalSeconds
            : throw new InvalidDataException($"Only {engine.downLoadCount} files have arrived.");
    }

    private static void Step(Game game)
    {
        game.Step(0.016f);
        Thread.Sleep(16);
    }

    private static async Task<double> Plain(string address, ManyFiles files)
    {
        using var client = new HttpClient();
        string target = Directory.CreateDirectory(Path.Combine(files.Root, "saved")).FullName;
        string source = Path.Combine(files.Root, "content", "bundles");
        string[] names = [.. Directory.EnumerateFiles(source, "*" + Bundle.Extension, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(source, file))];
        long start = Stopwatch.GetTimestamp();
        await Parallel.ForEachAsync(names, new ParallelOptions { MaxDegreeOfParallelism = Lanes }, async (name, end) =>
            await File.WriteAllBytesAsync(Path.Combine(target, Path.GetFileName(name)), await client.GetByteArrayAsync(address + name, end), end));
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
