namespace Lanterns.Ordeal.Career;

/// <summary>How many of a hundred flights reach the end on the first evening on which a player can start a voyage.</summary>
/// <param name="Careful">with each skill at the best moment</param>
/// <param name="Late">with skills up to eight seconds late, as most people use them</param>
/// <param name="Upgraded">the same after one more upgrade of each device</param>
internal sealed record VoyageTrial(int Voyage, int Day, double Careful, double Late, double Upgraded)
{
    public static void Print(IEnumerable<VoyageTrial> trials)
    {
        Console.WriteLine("voyage   first tried on day   won without mistakes   late   late, but upgraded");
        foreach (IGrouping<int, VoyageTrial> same in trials.GroupBy(static one => one.Voyage).OrderBy(static same => same.Key))
        {
            Console.WriteLine($"{same.Key,6}{same.Min(static one => one.Day),12} to {same.Max(static one => one.Day),2}"
                + $"{same.Average(static one => one.Careful),22:0}{same.Average(static one => one.Late),10:0}{same.Average(static one => one.Upgraded),12:0}");
        }
    }
}
