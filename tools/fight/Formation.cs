using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>Which cells the members of a party take, who leads, and which of them is a friend's character.</summary>
internal sealed record Formation(KZ_CharData?[] Places, int Leader, int Assist)
{
    /// <summary>
    /// The value of a cell on which a character's area skill works, compared with the right row for their type.
    /// </summary>
    private const float Special = 1.5f;

    /// <param name="crew">the leader first, the friend's character last</param>
    /// <param name="isThoughtOut">false for random cells</param>
    public static Formation Of(IReadOnlyList<KZ_CharData> crew, bool isAlone, bool isThoughtOut, RandomSource random)
    {
        var places = new KZ_CharData?[BattleField.Slots];
        List<int> free = [.. Enumerable.Range(0, places.Length).OrderBy(_ => random.Between(0, 1))];
        // Characters for the front choose their cells first.
        foreach (KZ_CharData one in isThoughtOut ? crew.OrderByDescending(InFront) : crew.AsEnumerable())
        {
            int place = isThoughtOut ? free.MaxBy(place => Fit(one, place)) : free[0];
            free.Remove(place);
            places[place] = one;
        }
        return new(places, Array.IndexOf(places, crew[0]), isAlone ? -1 : Array.IndexOf(places, crew[^1]));
    }

    private static float Fit(KZ_CharData one, int place) =>
        (InFront(one) * (KZ_Define.FindColBySlot(place) - 1)) + (IsAtWork(one, place) ? Special : 0);

    private static float InFront(KZ_CharData one) => KZ_CharacterTable.Instance.characterTable[one.ID].type1 switch
    {
        KZ_UnitType.TANK => 3,
        KZ_UnitType.BALANCE => 1,
        KZ_UnitType.ASSASSIN => 0.5f,
        KZ_UnitType.RANGER => -0.5f,
        _ => -1.5f,
    };

    private static bool IsAtWork(KZ_CharData one, int place) =>
        KZ_SkillTable.Instance.skillMap.TryGetValue(one.terrainSkillID, out KZ_SkillDefine? skill) &&
        skill.targetCondition.TrueForAll(condition => condition switch
        {
            KZ_PosCondition wish => wish.pos == place + 1,
            KZ_ColCondition wish => wish.col == KZ_Define.FindColBySlot(place) + 1,
            KZ_RowCondition wish => wish.row == KZ_Define.FindRowBySlot(place) + 1,
            _ => true,
        });
}
