namespace Lanterns.Logic;

/// <summary>How the dice of skills, abilities and critical hits fall.</summary>
public static class Chance
{
    /// <param name="percent">100 always succeeds; even 0 does once in ten thousand</param>
    public static bool Roll(float percent) => Game.Current.Random.Whole(0, 10000) <= (int)(percent * 100);
}
