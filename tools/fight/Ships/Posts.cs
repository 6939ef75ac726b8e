using Lanterns.Logic;

namespace Lanterns.FightTool;

/// <summary>Who works in which of the ship's rooms.</summary>
internal static class Posts
{
    /// <summary>More than half of all rooms: with these for itself, an element is the ship's.</summary>
    private static readonly int[] Own = [1, 2, 4, 7, 8];

    /// <summary>The best first, each where there is room and most use.</summary>
    /// <param name="element">the ship's; 0: whatever comes of it</param>
    /// <returns>their UIDs, by room</returns>
    public static Dictionary<int, List<int>> Fill(IEnumerable<KZ_CharData> people, int element)
    {
        var posts = Enumerable.Range(1, AirshipStrength.Posts).ToDictionary(static device => device, static _ => new List<int>());
        int[] own = element == 0 ? [] : Own;
        KZ_CharData[] best = [.. people.OrderByDescending(static one => Worth(one, [1, 1, 1, 1]))];
        KZ_CharData[] fitting = [.. best.Where(one => (int)KZ_CharacterTable.Instance.GetCharDefine(one.ID).element1 == element)];
        foreach ((int i, KZ_CharData one) in fitting.Take(own.Length * AirshipStrength.Seats).Index())
        {
            posts[own[i % own.Length]].Add(one.UID);
        }
        foreach (KZ_CharData one in best.Where(one => element == 0 || !fitting.Contains(one)))
        {
            int room = posts.Keys.Where(HasRoom).OrderByDescending(device =>
                Worth(one, KZ_AirShipDeviceTable.Instance.FindDevice(device)!.charRate)).FirstOrDefault();
            if (room > 0)
            {
                posts[room].Add(one.UID);
            }
        }
        return posts;

        bool HasRoom(int device)
        {
            int there = posts[device].Count;
            int fit = posts[device].Count(uid => fitting.Any(one => one.UID == uid));
            return there < AirshipStrength.Seats && (!own.Contains(device) || (fit * 2) > there + 1);
        }
    }

    /// <summary>The element that does most to all of them together.</summary>
    public static int StrongAgainst(IReadOnlyCollection<KZ_AirShipEnemyDefine> enemies) => Enumerable.Range(1, 5)
        .OrderByDescending(element => enemies.Sum(enemy => KZ_ElementPower.power((KZ_Element)element, (KZ_Element)enemy.element))).First();

    private static float Worth(KZ_CharData one, float[] rate)
    {
        KZ_LevelStat stat = KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[one.level];
        return (rate[0] * stat.HP) + (rate[1] * stat.ATK * 3) + (rate[2] * stat.DEF) + (rate[3] * stat.HEL);
    }
}
