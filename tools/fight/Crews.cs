using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>Crews as players have them when they come to a quest, and the friend who helps.</summary>
internal static class Crews
{
    /// <summary>Who comes with a new account. The first one leads.</summary>
    private static readonly int[][] Starters = [[3, 5, 9, 22], [7, 1, 9, 22], [11, 1, 5, 22]];

    /// <summary>Up to this level nobody has found others.</summary>
    private const int Settled = 8;

    /// <summary>Without whoever helps.</summary>
    private const int Crew = 5;

    /// <summary>Somebody with the right element is worth as much as one who costs so much more.</summary>
    private const int Fitting = 5;

    public static Formation For(QuestPlan quest, Minds minds)
    {
        RandomSource random = Game.Current.Random;
        int level = quest.Level;
        int[] starters = Starters[random.Whole(0, Starters.Length)];
        var party = new List<KZ_CharData>();
        if (level <= Settled && !quest.IsChoosy)
        {
            party.AddRange(starters.Select(id => NewMember(id, level)));
        }
        else
        {
            KZ_CharacterDefine[] there = [.. People().Where(one => one.maxLevel >= level * 0.85 && quest.Admits(one))];
            KZ_Element[] strong = minds.HasFlag(Minds.Elements) ? quest.WeakTo : [];
            party.AddRange(DrawCrew(random, there, quest.IsChoosy ? 0 : starters[0], quest.Cost, strong)
                .Select(one => NewMember(one.ID, level)));
        }
        if (!quest.IsAlone)
        {
            KZ_CharacterDefine[] friends = [.. People().Where(one => one.rare is 4 or 5 && quest.Admits(one))];
            party.Add(NewMember(friends[random.Whole(0, friends.Length)].ID, level + 3));
        }
        return Formation.Of(party, quest.IsAlone, minds.HasFlag(Minds.Places), random);
    }

    /// <summary>
    /// A leader, a healer and whoever else the ship can carry: the dearest of some random crews, and those who are strong there.
    /// </summary>
    private static KZ_CharacterDefine[] DrawCrew(
        RandomSource random, KZ_CharacterDefine[] there, int leader, int cost, KZ_Element[] strong)
    {
        return Enumerable.Range(0, 20).Select(_ => Draw())
            .MaxBy(crew => crew.Sum(one => one.cost + (strong.Contains(one.element1) ? Fitting : 0)))!;

        KZ_CharacterDefine[] Draw()
        {
            int left = cost;
            KZ_CharacterDefine[] healers = [.. there.Where(static one => one.type1 == KZ_UnitType.HEALER)];
            KZ_CharacterDefine healer = healers[random.Whole(0, healers.Length)];
            return [.. there
                .OrderBy(one => one.ID == leader ? -2 : one == healer ? -1 : random.Between(0, 1))
                .DistinctBy(static one => one.syncGroup)
                .Where(one => one.cost <= left && (left -= one.cost) >= 0)
                .Take(Crew)];
        }
    }

    private static KZ_CharData NewMember(int id, int level)
    {
        KZ_CharacterDefine define = KZ_CharacterTable.Instance.characterTable[id];
        return FightHall.NewMember(define, Math.Min(level, define.maxLevel));
    }

    private static IEnumerable<KZ_CharacterDefine> People() =>
        KZ_CharacterTable.Instance.characterTable.Values.Where(static one => one.ID <= 50 && one.leaderSkill > 0);
}
