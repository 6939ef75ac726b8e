using Lanterns.Content;

namespace Lanterns.FightTool;

/// <summary>Simulates all voyages, and shows how much each habit of a player matters there.</summary>
internal static class Fleet
{
    private static readonly ShipHabits[] Players =
        [ShipHabits.All, ShipHabits.Quick, ShipHabits.All & ~ShipHabits.Timing, ShipHabits.All & ~ShipHabits.Breaking, ShipHabits.All & ~ShipHabits.Elements, ShipHabits.All | ShipHabits.Late];

    /// <param name="only">the ID of a single voyage, or 0 for all</param>
    public static void Print(Larder larder, int count, int only)
    {
        // For each round: all voyages, and for each of them all players.
        var rounds = Simulator.Many(larder, count, game =>
        {
            ulong state = game.Random.State;
            return Voyage.All(larder).FindAll(voyage => only is 0 || voyage.Id == only).ConvertAll(voyage =>
                (voyage.Id, Flights: Array.ConvertAll(Players, habits =>
                {
                    // All players get the same ship.
                    game.Random.State = state;
                    return voyage.Fly(game, habits);
                })));
        });
        Console.WriteLine("voyage  flown  when quick   lost without timing  breaking  elements  when late   seconds a fight  life left   who wins");
        for (int i = 0; i < rounds[0].Count; i++)
        {
            var flights = rounds.ConvertAll(round => round[i].Flights);
            double[] won = [.. Players.Select((_, player) =>
                flights.Average(flight => flight[player][^1].IsWon ? 100d : 0))];
            var fights = flights.SelectMany(static flight => flight[0]).ToList();
            string losses = string.Join(", ", fights.GroupBy(static fight => fight.Enemy)
                .Select(static same => $"{same.Key}: {same.Average(static fight => fight.IsWon ? 0 : 100d):0}"));
            Console.WriteLine($"{rounds[0][i].Id,5}{won[0],8:0}{won[1],12:0}{won[0] - won[2],20:0}{won[0] - won[3],10:0}{won[0] - won[4],10:0}{won[0] - won[5],11:0}"
                + $"{fights.Average(static fight => fight.Seconds),18:0}{fights.Average(static fight => fight.Left) * 100,10:0}      {losses}");
        }
    }
}
