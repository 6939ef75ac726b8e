using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Assigns the crew of the player's ship, and rates its strength.</summary>
internal sealed class Bridge(Session session)
{
    /// <summary>How much the right element adds to the ship's attacks.</summary>
    private const float Element = 0.3f;

    /// <summary>The crew is only moved if that makes the ship this much stronger.</summary>
    private const float Better = 1.05f;

    /// <summary>Combines the ship's attack and how much damage it can take.</summary>
    public static float Strength
    {
        get
        {
            KZ_LevelStat stat = AirshipStrength.OfDevices + AirshipStrength.OfCrews;
            return MathF.Sqrt(stat.ATK * (stat.HP * (1 + (stat.DEF / KZ_AirshipBattleAIClass.DEF_BASE))));
        }
    }

    private static Dictionary<int, List<int>> Crews => KZ_GlobalData.Instance.airshipData.party;

    /// <summary>Finds the best assignment against these enemies.</summary>
    /// <param name="habits">players who ignore elements assign the strongest anywhere</param>
    public void AssignCrew(IReadOnlyList<KZ_AirShipEnemyDefine> enemies, Habits habits)
    {
        KZ_CharData[] people = [.. session.Data.charData.Where(Crew.IsPerson)];
        Dictionary<int, List<int>> before = Crews.ToDictionary(), best = before;
        float most = Worth(enemies) * Better;
        for (int element = 0; element <= (habits.HasFlag(Habits.Elements) ? 5 : 0); element++)
        {
            Dictionary<int, List<int>> posts = CrewPlan.Fill(people, element);
            Take(posts);
            if (Worth(enemies) is var worth && worth > most)
            {
                (best, most) = (posts, worth);
            }
        }
        Take(before);
        // Nobody can work on two devices, so characters leave their old one first.
        foreach ((int device, List<int> crew) in best)
        {
            int[] staying = [.. before.GetValueOrDefault(device, []).Intersect(crew)];
            if (staying.Length < before.GetValueOrDefault(device, []).Count)
            {
                Send(device, staying);
            }
        }
        foreach ((int device, List<int> crew) in best)
        {
            if (crew.Except(Crews.GetValueOrDefault(device, [])).Any())
            {
                Send(device, crew);
            }
        }
    }

    private static void Take(Dictionary<int, List<int>> posts)
    {
        Crews.Clear();
        posts.ToList().ForEach(static post => Crews[post.Key] = post.Value);
    }

    private static float Worth(IReadOnlyList<KZ_AirShipEnemyDefine> enemies) => Strength
        * (AirshipStrength.Element is > 0 and int own && enemies.Count > 0
            ? enemies.Average(enemy => 1 + (Element * (KZ_ElementPower.power((KZ_Element)own, (KZ_Element)enemy.element) - 1))) : 1);

    private void Send(int device, IReadOnlyList<int> crew) => session.Ask<KZ_ClientSetAirshipParty>(request => request.Execute(device, crew));
}
