namespace Lanterns.App;

/// <summary>The names of a weapon's values, the most important first.</summary>
internal static class FigureNames
{
    private const int BeforeNames = 2307281;

    public static IEnumerable<(string Name, int Value)> Of(KZ_LevelStat stat) =>
    [
        (NameOf(JX_WeaponStatType.ATK), stat.ATK), (NameOf(JX_WeaponStatType.HP), stat.HP),
        (NameOf(JX_WeaponStatType.DEF), stat.DEF), (NameOf(JX_WeaponStatType.HEl), stat.HEL),
    ];

    private static string NameOf(JX_WeaponStatType type) => ST.s(BeforeNames + (int)type);
}
