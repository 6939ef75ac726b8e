namespace Lanterns.App;

/// <summary>
/// What a captain hears who has lost a voyage: the colour that the enemy asks for, as long as the ship wears another; and what is left
/// for the next try.
/// </summary>
internal static class Advice
{
    private const int BetterColour = 2306391, MilesAreLeft = 2306401, Elements = 340;

    /// <summary>Wait for the lantern, stop the breath, mind the rooms.</summary>
    private static readonly int[] Others = [2306392, 2306393, 2306395];

    /// <param name="enemy">the element of whoever won; 0 when nobody knows</param>
    public static string After(int enemy, int milesBack = 0) =>
        milesBack > 0 ? $"{Lesson(enemy)}\n{string.Format(ST.s(MilesAreLeft), milesBack)}" : Lesson(enemy);

    private static string Lesson(int enemy)
    {
        int better = KZ_AirshipBattleAIClass.StrongAgainst(enemy);
        return better > 0 && better != AirshipStrength.Element
            ? string.Format(ST.s(BetterColour), ST.sys(Elements + enemy), ST.sys(Elements + better))
            : ST.s(Others[Game.Current.RandomForShow.Whole(0, Others.Length)]);
    }
}
