using System.Numerics;
using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Chooses a player's party: the strongest that their rank allows, with a healer.</summary>
internal sealed class Crew(KZ_GlobalData player)
{
    private const int Most = 5, Known = 14;

    /// <summary>The value of a healer, and of each element after the first, when choosing a party.</summary>
    private const float Healer = 0.9f, Element = 0.12f;

    public float Strength => Choose().Sum(Crews.Strength);

    /// <summary>Whether this is a real character, not one that only serves as food.</summary>
    public static bool IsPerson(KZ_CharData one) => Design(one) is { leaderSkill: > 0, fixedExp: < 1 };

    public static KZ_CharacterDefine Design(KZ_CharData one) => KZ_CharacterTable.Instance.GetCharDefine(one.ID);

    /// <summary>Whether this is a food character who also raises attributes.</summary>
    public static bool IsRelative(KZ_CharData one) => Design(one) is { fixedExp: > 0 } food && food.foodHpAdd2 + food.foodAtkAdd2 > 0;

    public static bool Admits(KZ_QuestCondition? condition, KZ_CharacterDefine one) => condition == null
        || ((condition.maxRare <= 0 || one.rare <= condition.maxRare)
            && (condition.elementOnly is not { Count: > 0 } elements || elements.Contains((int)one.element1)));

    /// <summary>The ways in which a character can evolve.</summary>
    public static IEnumerable<KZ_EvolveDefine> Evolutions(KZ_CharData one) => Enumerable.Range(1, 4)
        .Select(path => KZ_EvolveTable.Instance.dataList.GetValueOrDefault(KZ_EvolveTable.GetKey(one.ID, path)))
        .OfType<KZ_EvolveDefine>();

    /// <summary>The best party, leader first.</summary>
    /// <param name="liking">a factor for the value of each character in this quest</param>
    public List<KZ_CharData> Choose(KZ_QuestCondition? condition = null, Func<KZ_CharData, float>? liking = null) =>
        Choose(condition, static one => one.level, liking);

    /// <summary>The best party if everybody had at least this level.</summary>
    public List<KZ_CharData> Dream(int level) =>
        Choose(null, one => Math.Max(one.level, Math.Min(level, Design(one).maxLevel)));

    private List<KZ_CharData> Choose(KZ_QuestCondition? condition, Func<KZ_CharData, int> levelOf, Func<KZ_CharData, float>? liking = null)
    {
        int most = Math.Min(player.MostPartyCost, condition is { totalCost: > 0 } wish ? wish.totalCost : int.MaxValue);
        List<Candidate> known = [.. player.charData.Where(one => IsPerson(one) && Admits(condition, Design(one)))
            .Select(one => new Candidate(
                one, Design(one), Crews.Strength(new() { ID = one.ID, level = levelOf(one) }) * (liking?.Invoke(one) ?? 1)))
            .OrderByDescending(static one => one.Strength).DistinctBy(static one => one.Design.syncGroup)];
        // Healers and characters with a low cost can be far down the list.
        List<Candidate> there = [.. known.Take(Known).Union(known.Where(static one => one.Heals).Take(2))
            .Union(known.OrderByDescending(static one => one.Strength / one.Design.cost).Take(Most))];
        var crew = new Stack<KZ_CharData>();
        List<KZ_CharData> best = [];
        float bestWorth = 0;
        Add(0, most, 0, 0, false, 0);
        return best;

        void Add(int next, int activity, float strength, float strongest, bool hasHealer, uint elements)
        {
            float worth = strength + (hasHealer ? Healer * strongest : 0) + (Element * BitOperations.PopCount(elements));
            if (worth > bestWorth)
            {
                (best, bestWorth) = ([.. crew.Reverse()], worth);
            }
            for (int i = next; crew.Count < Most && i < there.Count; i++)
            {
                Candidate one = there[i];
                if (one.Design.cost <= activity)
                {
                    crew.Push(one.Person);
                    Add(i + 1, activity - one.Design.cost, strength + one.Strength, Math.Max(strongest, one.Strength),
                        hasHealer || one.Heals, elements | (1u << (int)one.Design.element1));
                    crew.Pop();
                }
            }
        }
    }

    /// <summary>Everybody who can be used up: duplicates, and food that no evolution in the crew needs.</summary>
    public IReadOnlyList<KZ_CharData> Spare()
    {
        List<int> kept = [.. Choose().SelectMany(static one => Evolutions(one).Take(1)).SelectMany(static way => way.stuff)];
        HashSet<int> known = [];
        return [.. player.charData.OrderByDescending(one => player.IsNeeded(one.UID)).ThenByDescending(Crews.Strength)
            .Where(one => IsPerson(one) ? !known.Add(Design(one).syncGroup) : !kept.Remove(one.ID))
            .Where(one => !player.IsNeeded(one.UID) && !IsRelative(one))];
    }

    /// <summary>The IDs of characters that are missing for an evolution.</summary>
    public IReadOnlyList<int> MissingHelp()
    {
        List<int> there = [.. player.charData.Select(static one => one.ID)];
        return [.. Choose().Where(static one => one.level >= Design(one).maxLevel)
            .SelectMany(static one => Evolutions(one).Take(1)).SelectMany(static way => way.stuff).Where(id => id > 0 && !there.Remove(id))];
    }

    private readonly record struct Candidate(KZ_CharData Person, KZ_CharacterDefine Design, float Strength)
    {
        public bool Heals => Design.type1 == KZ_UnitType.HEALER;
    }
}
