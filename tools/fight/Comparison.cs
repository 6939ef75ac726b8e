using Lanterns.Content;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>
/// Shows how much each habit of a player matters in some quests: how many more fights out of a hundred are lost without it.
/// </summary>
internal static class Comparison
{
    /// <summary>With less, the habit doesn't matter in a quest; with more, nothing else does.</summary>
    private const double Least = 8, Most = 35;

    private static readonly Habits[] Choices = Enum.GetValues<Habits>()[..^1];

    /// <param name="fight">plays one fight with these habits</param>
    public static void Print(Larder larder, IReadOnlyList<QuestPlan> quests, int count, Func<Game, QuestPlan, Habits, bool> fight)
    {
        // All players together, so that no thread has to wait between them.
        List<bool[][]> rounds = Simulator.Many(larder, count, game => quests
            .Select(quest => Choices.Select(one => Habits.All & ~one).Append(Habits.All).Select(habits => fight(game, quest, habits)).ToArray())
            .ToArray());
        double[][] won = [.. quests.Select((_, quest) => Choices.Append(Habits.All)
            .Select((_, player) => rounds.Average(round => round[quest][player] ? 100d : 0)).ToArray())];
        double[][] worth = [.. won.Select(static one => one[..^1].Select(without => one[^1] - without).ToArray())];
        Console.WriteLine($"quest  won   lost without {string.Join("  ", Choices)}");
        for (int i = 0; i < quests.Count; i++)
        {
            Write($"{quests[i].Id}", won[i][^1], worth[i], quests[i].Name);
        }
        Write("all", won.Average(static one => one[^1]), PerChoice(static values => values.Average()), "on average");
        Write($"{Least} to {Most}", quests.Count, PerChoice(static values => values.Count(static one => one is >= Least and <= Most)), "so many");

        double[] PerChoice(Func<IEnumerable<double>, double> sum) =>
            [.. Choices.Select((_, choice) => sum(worth.Select(one => one[choice])))];
    }

    private static void Write(string quest, double won, double[] worth, string name) =>
        Console.WriteLine($"{quest,7}{won,4:0}        {string.Concat(worth.Select(static one => $"{one,9:0}"))}   {name}");
}
