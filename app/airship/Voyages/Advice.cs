namespace Lanterns.App;

/// <summary>
/// A hint after a lost voyage: a better element against this enemy, or a general one. Also says how many miles were returned.
/// </summary>
internal static class Advice
{
    /// <summary>The numbers of texts.</summary>
    private const int BetterElement = 2306391, MilesAreLeft = 2306401, Elements = 340;

    /// <summary>Use the skill at the right time, interrupt the enemy's charge, look after the devices.</summary>
    private static readonly int[] Others = [2306392, 2306393, 2306395];

    /// <param name="enemy">the enemy's element; 0 if unknown</param>
    public static string After(int enemy, int milesBack = 0) =>
        milesBack > 0 ? $"{Lesson(enemy)}\n{string.Format(ST.s(MilesAreLeft), milesBack)}" : Lesson(enemy);

    private static string Lesson(int enemy)
    {
        int better = KZ_AirshipBattleAIClass.StrongAgainst(enemy);
        return better > 0 && better != AirshipStrength.Element
            ? string.Format(ST.s(BetterElement), ST.sys(Elements + enemy), ST.sys(Elements + better))
            : ST.s(Others[Game.Current.RandomForShow.Whole(0, Others.Length)]);
    }
}
