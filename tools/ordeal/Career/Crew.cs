using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Whom a player takes along: the strongest whom the ship can carry, with somebody who heals.</summary>
internal sealed class Crew(KZ_GlobalData player)
{
    private const int Most = 5, Known = 14;

    /// <summary>What a healer, and each element beside the first, is worth to whoever chooses.</summary>
    private const float Healer = 0.9f, Element = 0.12f;

    public float Strength => Choose().Sum(Crews.Strength);

    /// <summary>Not one of those who are there to be eaten.</summary>
    public static bool IsPerson(KZ_CharData one) => Design(one) is { leaderSkill: > 0, fixedExp: < 1 };

    public static KZ_CharacterDefine Design(KZ_CharData one) => KZ_CharacterTable.Instance.GetCharDefine(one.ID);

    public static bool Admits(KZ_QuestCondition? condition, KZ_CharacterDefine one) => condition == null
        || ((condition.maxRare <= 0 || one.rare <= condition.maxRare)
            && (condition.elementOnly is not { Count: > 0 } elements || elements.Contains((int)one.element1)));

    /// <summary>How somebody can evolve.</summary>
    public static IEnumerable<KZ_EvolveDefine> Ways(KZ_CharData one) => Enumerable.Range(1, 4)
        .Select(path => KZ_EvolveTable.Instance.dataList.GetValueOrDefault(KZ_EvolveTable.GetKey(one.ID, path)))
        .OfType<KZ_EvolveDefine>();

    /// <summary>The first of them leads.</summary>
    public List<KZ_CharData> Choose(KZ_QuestCondition? condition = null)
    {
        int most = Math.Min(player.MostPartyCost, condition is { totalCost: > 0 } wish ? wish.totalCost : int.MaxValue);
        List<KZ_CharData> known = [.. player.charData.Where(one => IsPerson(one) && Admits(condition, Design(one)))
            .OrderByDescending(Crews.Strength).DistinctBy(static one => Design(one).syncGroup)];
        // Far down the list stand healers and those whom a small ship can carry.
        List<KZ_CharData> there = [.. known.Take(Known).Union(known.Where(IsHealer).Take(2))
            .Union(known.OrderByDescending(static one => Crews.Strength(one) / Design(one).cost).Take(Most))];
        List<KZ_CharData> best = [];
        float bestWorth = 0;
        Add([], 0, 0);
        return best;

        void Add(List<KZ_CharData> crew, int next, int cost)
        {
            if (Worth(crew) is var worth && worth > bestWorth)
            {
                (best, bestWorth) = ([.. crew], worth);
            }
            for (int i = next; crew.Count < Most && i < there.Count; i++)
            {
                if (cost + Design(there[i]).cost <= most)
                {
                    crew.Add(there[i]);
                    Add(crew, i + 1, cost + Design(there[i]).cost);
                    crew.RemoveAt(crew.Count - 1);
                }
            }
        }
    }

    /// <summary>Who isn't needed: what no evolution of the crew asks for, and duplicates.</summary>
    public IReadOnlyList<KZ_CharData> Spare()
    {
        List<int> kept = [.. Choose().SelectMany(static one => Ways(one).Take(1)).SelectMany(static way => way.stuff)];
        HashSet<int> known = [];
        return [.. player.charData.OrderByDescending(one => player.IsNeeded(one.UID)).ThenByDescending(Crews.Strength)
            .Where(one => IsPerson(one) ? !known.Add(Design(one).syncGroup) : !kept.Remove(one.ID))
            .Where(one => !player.IsNeeded(one.UID))];
    }

    /// <summary>For whom somebody who could evolve still waits.</summary>
    public IReadOnlyList<int> MissingHelp()
    {
        List<int> there = [.. player.charData.Select(static one => one.ID)];
        return [.. Choose().Where(static one => one.level >= Design(one).maxLevel)
            .SelectMany(static one => Ways(one).Take(1)).SelectMany(static way => way.stuff).Where(id => id > 0 && !there.Remove(id))];
    }

    private static bool IsHealer(KZ_CharData one) => Design(one).type1 == KZ_UnitType.HEALER;

    private static float Worth(List<KZ_CharData> crew) => crew.Count == 0 ? 0
        : crew.Sum(Crews.Strength) + (crew.Exists(IsHealer) ? Healer * crew.Max(Crews.Strength) : 0)
            + (Element * crew.Select(static one => Design(one).element1).Distinct().Count());
}
