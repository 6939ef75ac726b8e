namespace Lanterns.App;

/// <summary>
/// Life, attack, defence and healing as glasses and numbers, divided into ship and crew. Needs four "Airship/Glass", four
/// "Airship/Figure" and their total.
/// </summary>
public sealed class StrengthGlasses : Component
{
    private const float High = 296;

    [Child("Glass{0}/Total")] private readonly Sprite[] totals = null!;
    [Child("Glass{0}/Base")] private readonly Sprite[] bases = null!;
    [Child("Figure{0}/Base")] private readonly Text[] own = null!;
    [Child("Figure{0}/Crew")] private readonly Text[] added = null!;
    [Child("Sum/PowerTotal")] private readonly RunningNumber PowerTotal = null!;

    /// <param name="scale">the value of a full glass, given the largest of the four</param>
    public void Show(KZ_LevelStat ship, KZ_LevelStat crew, Func<int, int> scale)
    {
        int[] given = [ship.HP, ship.ATK, ship.DEF, ship.HEL], more = [crew.HP, crew.ATK, crew.DEF, crew.HEL];
        int[] sums = [.. given.Zip(more, static (a, b) => a + b)];
        float full = scale(sums.Max());
        for (int i = 0; i < sums.Length; i++)
        {
            Fill(bases[i], given[i] / full);
            Fill(totals[i], sums[i] / full);
            own[i].Write($"{given[i]:#,0}");
            added[i].Words = more[i] < 1 ? "" : $"+{more[i]:#,0}";
        }
        PowerTotal.RunTo(sums.Sum());
    }

    private static void Fill(Sprite oil, float share)
    {
        oil.Enabled = share > 0;
        oil.Size = oil.Size with { Y = High * share };
    }
}
