using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>
/// Stores a character of a crew as groups of numbers: their levels and skills, then the attributes gained from food, then each
/// weapon with its ID, level and random attributes. Zeros at the end of a group are left out.
/// </summary>
internal static class KnownPerson
{
    private static readonly string[] Self = ["ID", "level", "skillLevel", "breakMaxSync", "terrainSkillID", "terrainSkillLevel"];

    private static readonly string[] Gains = ["addHp", "addAtk", "addDef", "addHel", "addHp2", "addAtk2", "addDef2", "addHel2"];

    public static int[][] Note(KZ_CharData one)
    {
        Json json = Json.Parse(JsonWriter.Write(one.Write));
        int[] gains = Numbers(Gains);
        int[][] weapons = [.. one.weaponSlot.Select(KZ_GlobalData.Instance.GetWeaponData).OfType<JX_WeaponData>().Select(Note)];
        return gains is [] && weapons is [] ? [Numbers(Self)] : [Numbers(Self), gains, .. weapons];

        int[] Numbers(string[] names)
        {
            int[] all = [.. names.Select(name => json[name].Int)];
            return all[..(Array.FindLastIndex(all, static number => number != 0) + 1)];
        }
    }

    /// <summary>Restores the character, and adds their weapons to the player's.</summary>
    public static KZ_CharData Come(int[][] known)
    {
        KZ_CharData one = new KZ_CharData().ParseJSONObject(Json.Parse(JsonWriter.Write(json =>
        {
            foreach ((string name, int number) in Self.Zip(known[0]).Concat(Gains.Zip(known.ElementAtOrDefault(1) ?? [])))
            {
                json.Add(name, number);
            }
        })));
        foreach ((int hand, int[] weapon) in known.Skip(2).Index())
        {
            one.weaponSlot[hand] = Forge(weapon).UID;
        }
        return one;
    }

    private static int[] Note(JX_WeaponData weapon) =>
        [weapon.ID, weapon.level, .. weapon.stat.Concat(weapon.addStat).SelectMany(static roll => new[] { roll.ID, roll.rate })];

    private static JX_WeaponData Forge(int[] known)
    {
        List<JX_WeaponData> all = KZ_GlobalData.Instance.weaponData;
        JX_WeaponStatData[] rolls = [.. known[2..].Chunk(2).Select(static roll => new JX_WeaponStatData { ID = roll[0], rate = roll[1] })];
        int own = JX_WeaponTable.Instance.Find(known[0])!.baseStat.Count;
        all.Add(new() { UID = all.Count + 1, ID = known[0], level = known[1], stat = [.. rolls[..own]], addStat = [.. rolls[own..]] });
        return all[^1];
    }
}
