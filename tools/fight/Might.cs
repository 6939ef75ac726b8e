using Lanterns.Logic;

namespace Lanterns.FightTool;

/// <summary>
/// Measures how much characters have been improved, including their weapons, compared with their first day. So it doesn't matter
/// whom a player happened to draw.
/// </summary>
internal static class Might
{
    /// <summary>Half of a weapon's value is its ability, which its attributes don't show.</summary>
    private const int Weapons = 2;

    /// <summary>The share of a character's effect that comes from their skill.</summary>
    private const double Skills = 0.35;

    private const int Best = 5;

    /// <summary>The average of the best five of these characters.</summary>
    public static double Of(IEnumerable<KZ_CharData> people) => 100 * people.GroupBy(static one => Design(one).syncGroup)
        .Select(static same => same.Max(Of)).OrderDescending().Take(Best).Average();

    public static double Of(KZ_CharData one)
    {
        KZ_SyncRateDefine sync = KZ_SyncRateTable.Instance.Find(one.ID);
        List<KZ_LevelStat> stats =
        [
            KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[one.level],
            new() { HP = one.addHp + one.addHp2, ATK = one.addAtk + one.addAtk2, DEF = one.addDef + one.addDef2, HEL = one.addHel + one.addHel2 },
            .. Enumerable.Repeat(new KZ_LevelStat { HP = sync.breakHp, ATK = sync.breakAtk, DEF = sync.breakDef, HEL = sync.breakHel }, one.breakMaxSync),
            .. one.weaponSlot.Select(KZ_GlobalData.Instance.GetWeaponData).OfType<JX_WeaponData>()
                .SelectMany(weapon => Enumerable.Repeat(weapon.GetFinishStat(one), Weapons)),
        ];
        KZ_LevelStat start = KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[1];
        double does = Design(one).type1 == KZ_UnitType.HEALER ? Ratio(static stat => stat.HEL) : Ratio(static stat => stat.ATK);
        // Each level of a skill saves one of the points that it takes to get ready.
        double skill = Design(one).SP / (1d + Design(one).SP - one.skillLevel);
        return Crews.Strength(new() { ID = one.ID, level = 1 }) * Math.Sqrt(does * (1 + (Skills * (skill - 1)))
            * Math.Sqrt(Ratio(static stat => stat.HP) * Ratio(static stat => stat.DEF)));

        double Ratio(Func<KZ_LevelStat, int> what) => (double)stats.Sum(what) / what(start);
    }

    private static KZ_CharacterDefine Design(KZ_CharData one) => KZ_CharacterTable.Instance.GetCharDefine(one.ID);
}
