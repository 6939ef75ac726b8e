using System.Diagnostics;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>Whole fights on one core, with the game's own tables, which have to be baked first.</summary>
internal sealed class FightsBench : IBench
{
    private const int Count = 200;

    public string Name => "fights";

    public string Aim => "fights a second, the more the better";

    public double Measure()
    {
        string folder = Directory.CreateTempSubdirectory("fights").FullName;
        using var game = new Game(new(new Folders(new(folder), new("baked/data"), new("baked/builtin"))));
        FightHall.Open(game);
        FightHall.RunRandom(game, 1);
        long start = Stopwatch.GetTimestamp();
        for (int seed = 1; seed <= Count; seed++)
        {
            FightHall.RunRandom(game, (ulong)seed);
        }
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        Directory.Delete(folder, recursive: true);
        return Count / seconds;
    }
}
