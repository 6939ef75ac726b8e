using System.Globalization;

namespace Lanterns.App;

/// <summary>What a character achieves on an island.</summary>
internal static class ShoreWords
{
    private const int Texts = 1320100, Knacks = 3000000;

    public static string Knack(KZ_CharData? friend, JX_ExploreSkillType place) =>
        friend != null && JX_ExplorePowerClass.Knack(friend.ID, place) is { } knack ? ST.s(Knacks + knack.ID) : ST.s(Texts + 95);

    /// <summary>Empty without a character.</summary>
    /// <param name="money">the money that can be found there</param>
    public static string Power(KZ_CharData? friend, JX_ExploreSkillType place, int money, JX_ExploreData? map)
    {
        if (friend == null)
        {
            return "";
        }
        int power = JX_ExplorePowerClass.Power(friend);
        string words = Format(97, power);
        return place switch
        {
            JX_ExploreSkillType.LEADER => $"{words} {Format(93, JX_ExplorePowerClass.LeaderBonus(power))}",
            JX_ExploreSkillType.MEMBER => $"{words} {Format(94, JX_ExplorePowerClass.Yield(friend, money, map))}",
            _ => words,
        };
    }

    public static string Format(int text, int number) =>
        string.Format(CultureInfo.InvariantCulture, ST.s(Texts + text), number.ToString("#,0", CultureInfo.InvariantCulture));
}
