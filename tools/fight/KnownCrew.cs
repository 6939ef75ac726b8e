namespace Lanterns.FightTool;

/// <summary>With whom somebody first tried a quest.</summary>
/// <param name="Level">that of the first enemy</param>
/// <param name="Helper">whom a friend lends for it, as <see cref="KnownPerson"/> notes them; nothing when the crew went alone</param>
/// <param name="Crew">as <see cref="KnownPerson"/> notes them; the first one leads</param>
/// <param name="Bench">of those who stayed at home, who strikes hardest with each element</param>
/// <param name="Bag">ids and counts of what they could use there</param>
internal sealed record KnownCrew(int Quest, int Level, int[][] Helper, int[][][] Crew, int[][][] Bench, int[][] Bag);
