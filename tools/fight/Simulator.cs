using Lanterns.Content;
using Lanterns.Content.Tables;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>A game without a window that uses the current tables of content/data.</summary>
internal sealed class Simulator : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("fight").FullName;

    public Simulator(Larder larder)
    {
        Game = new(new(Folders.Below(folder)));
        foreach (Document document in TableBook.Documents(larder))
        {
            Game.Folders.Shipped.Write(document.Name + ".json", document.Text);
        }
        KZ_CharacterExpTable.Instance.LoadData();
        FightHall.Open(Game);
    }

    public Game Game { get; }

    /// <summary>Fights once for each seed, on several threads. Each seed always gives the same fight.</summary>
    public static List<T> Many<T>(Larder larder, int count, Func<Game, T> fight)
    {
        const int Threads = 4;
        return [.. Enumerable.Range(0, Math.Min(Threads, count))
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Threads)
            .SelectMany(first =>
            {
                using var simulator = new Simulator(larder);
                var results = new List<T>();
                for (int seed = first + 1; seed <= count; seed += Threads)
                {
                    simulator.Game.Enter();
                    simulator.Game.Random.State = (ulong)seed;
                    results.Add(fight(simulator.Game));
                }
                return results;
            })];
    }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
