using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>How strong a crew is, by its figures and weapons.</summary>
internal static class Might
{
    /// <summary>Half of what a weapon is worth is its ability, and no figure tells that.</summary>
    private const int Weapons = 2;

    public static double Of(KZ_GlobalData player, IEnumerable<KZ_CharData> crew) => crew.Sum(one => Of(player, one));

    private static double Of(KZ_GlobalData player, KZ_CharData one)
    {
        KZ_LevelStat own = KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[one.level];
        List<KZ_LevelStat> stats = [own, .. one.weaponSlot.Select(player.GetWeaponData).OfType<JX_WeaponData>()
            .SelectMany(weapon => Enumerable.Repeat(weapon.GetFinishStat(one), Weapons))];
        double does = stats.Sum(stat => Crew.Design(one).type1 == KZ_UnitType.HEALER ? stat.HEL : stat.ATK);
        return Math.Sqrt(does * Math.Sqrt((double)stats.Sum(static stat => stat.HP) * stats.Sum(static stat => stat.DEF)));
    }
}
