namespace Lanterns.FightTool;

/// <summary>The crew with which a simulated player first tried a quest.</summary>
/// <param name="Level">the first enemy's level</param>
/// <param name="Helper">the friend's character, as written by <see cref="KnownPerson"/>; empty if there was none</param>
/// <param name="Crew">its members, as written by <see cref="KnownPerson"/>, leader first</param>
/// <param name="Bench">the strongest attacker of each element who wasn't in the party</param>
/// <param name="Bag">IDs and counts of the items they carried</param>
internal sealed record KnownCrew(int Quest, int Level, int[][] Helper, int[][][] Crew, int[][][] Bench, int[][] Bag);
