using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Who works where on the player's ship, and what she is worth with them.</summary>
internal sealed class Bridge(Berth berth)
{
    /// <summary>What the right element adds to a ship's blows.</summary>
    private const float Element = 0.3f;

    /// <summary>People change rooms only when that makes the ship this much stronger.</summary>
    private const float Better = 1.05f;

    /// <summary>How hard she strikes, times how much she bears.</summary>
    public static float Strength
    {
        get
        {
            KZ_LevelStat stat = AirshipStrength.OfDevices + AirshipStrength.OfCrews;
            return MathF.Sqrt(stat.ATK * (stat.HP * (1 + (stat.DEF / KZ_AirshipBattleAIClass.DEF_BASE))));
        }
    }

    private static Dictionary<int, List<int>> Crews => KZ_GlobalData.Instance.airshipData.party;

    /// <summary>Mans her as she does best against them.</summary>
    /// <param name="minds">without a thought for elements, whoever is strong works anywhere</param>
    public void Board(IReadOnlyList<KZ_AirShipEnemyDefine> enemies, Minds minds)
    {
        KZ_CharData[] people = [.. berth.Data.charData.Where(Crew.IsPerson)];
        Dictionary<int, List<int>> before = Crews.ToDictionary(), best = before;
        float most = Worth(enemies) * Better;
        for (int element = 0; element <= (minds.HasFlag(Minds.Elements) ? 5 : 0); element++)
        {
            Dictionary<int, List<int>> posts = Posts.Fill(people, element);
            Take(posts);
            if (Worth(enemies) is var worth && worth > most)
            {
                (best, most) = (posts, worth);
            }
        }
        Take(before);
        // Nobody works in two rooms: whoever moves leaves first.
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

    private void Send(int device, IReadOnlyList<int> crew) => berth.Ask<KZ_ClientSetAirshipParty>(request => request.Execute(device, crew));
}
