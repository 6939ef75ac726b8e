using System.Diagnostics;
using System.Text.Json;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>Loading the largest tables, against only parsing their files; and what they keep, against the files' size.</summary>
internal static class TablesBench
{
    public static double Time()
    {
        using var set = new FullSizeSet();
        double load = Best(() => Load(set).Dispose());
        double parse = Best(() =>
        {
            foreach (byte[] file in set.Files)
            {
                JsonDocument.Parse(file).Dispose();
            }
        });
        Console.WriteLine($"load {load * 1000:0} ms, parse {parse * 1000:0} ms");
        return load / parse;
    }

    public static double Memory()
    {
        using var set = new FullSizeSet();
        long size = set.Files.Sum(static file => (long)file.Length);
        long before = Used();
        using Game game = Load(set);
        long kept = Used() - before;
        GC.KeepAlive(game);
        Console.WriteLine($"kept {kept >> 20} MB of {size >> 20} MB");
        return (double)kept / size;
    }

    private static long Used()
    {
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        return GC.GetTotalMemory(forceFullCollection: false);
    }

    private static double Best(Action work)
    {
        double best = double.MaxValue;
        for (int i = 0; i < 5; i++)
        {
            GC.Collect();
            long start = Stopwatch.GetTimestamp();
            work();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        return best;
    }

    private static Game Load(FullSizeSet set)
    {
        var game = new Game(new(set.Folders));
        _ = KZ_CharacterTable.Instance;
        _ = KZ_StringTable.Instance;
        _ = KZ_LevelTable.Instance;
        KZ_ActionTable.Instance.LoadData();
        while (!KZ_ActionTable.Instance.loaded)
        {
            game.Step(0.02f);
        }
        if (KZ_ActionTable.Instance.actionMap.Count != 60000 || ST.s(20000).Length == 0)
        {
            throw new InvalidDataException("The tables are not complete.");
        }
        return game;
    }
}
