using Lanterns.Logic;

namespace Lanterns.FightTool;

/// <summary>Assigns the crew to the ship's devices.</summary>
internal static class CrewPlan
{
    /// <summary>More than half of the devices: if one element has the majority in these, it becomes the ship's.</summary>
    private static readonly int[] Own = [1, 2, 4, 7, 8];

    /// <summary>Assigns the strongest first, each to the free device where they help most.</summary>
    /// <param name="element">the element that the ship should get, or 0 for any</param>
    /// <returns>UIDs by device</returns>
    public static Dictionary<int, List<int>> Fill(IEnumerable<KZ_CharData> people, int element)
    {
        var crews = Enumerable.Range(1, AirshipStrength.DeviceCount).ToDictionary(static device => device, static _ => new List<int>());
        int[] own = element == 0 ? [] : Own;
        KZ_CharData[] best = [.. people.OrderByDescending(static one => Worth(one, [1, 1, 1, 1]))];
        KZ_CharData[] fitting = [.. best.Where(one => (int)KZ_CharacterTable.Instance.GetCharDefine(one.ID).element1 == element)];
        foreach ((int i, KZ_CharData one) in fitting.Take(own.Length * AirshipStrength.CrewSize).Index())
        {
            crews[own[i % own.Length]].Add(one.UID);
        }
        foreach (KZ_CharData one in best.Where(one => element == 0 || !fitting.Contains(one)))
        {
            int chosen = crews.Keys.Where(HasRoom).OrderByDescending(device =>
                Worth(one, KZ_AirShipDeviceTable.Instance.FindDevice(device)!.charRate)).FirstOrDefault();
            if (chosen > 0)
            {
                crews[chosen].Add(one.UID);
            }
        }
        return crews;

        bool HasRoom(int device)
        {
            int there = crews[device].Count;
            int fit = crews[device].Count(uid => fitting.Any(one => one.UID == uid));
            return there < AirshipStrength.CrewSize && (!own.Contains(device) || (fit * 2) > there + 1);
        }
    }

    /// <summary>The element that is strongest against these enemies on average.</summary>
    public static int StrongAgainst(IReadOnlyCollection<KZ_AirShipEnemyDefine> enemies) => Enumerable.Range(1, 5)
        .OrderByDescending(element => enemies.Sum(enemy => KZ_ElementPower.power((KZ_Element)element, (KZ_Element)enemy.element))).First();

    private static float Worth(KZ_CharData one, float[] rate)
    {
        KZ_LevelStat stat = KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[one.level];
        return (rate[0] * stat.HP) + (rate[1] * stat.ATK * 3) + (rate[2] * stat.DEF) + (rate[3] * stat.HEL);
    }
}
