namespace Lanterns.Logic;

/// <summary>The dice for skills, abilities and critical hits.</summary>
public static class Chance
{
    /// <param name="percent">100 always succeeds, and even 0 does once in ten thousand rolls</param>
    public static bool Roll(float percent) => Game.Current.Random.Whole(0, 10000) <= (int)(percent * 100);
}
