namespace Lanterns.Logic;

/// <content>The orders of characters and weapons.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>Sorts the player's characters, unless they are in this order already.</summary>
    public void CharSorting(int type, bool force)
    {
        if (force || type != charSortType)
        {
            charSortType = CharSorting(charData, type) ? type : KZ_Define.SORT_DEFAULT;
        }
    }

    /// <summary>False for an unknown order; the list is then in the order of its UIDs.</summary>
    public bool CharSorting(List<KZ_CharData> list, int type)
    {
        IOrderedEnumerable<KZ_CharData>? sorted = type switch
        {
            KZ_Define.SORT_ID => list.OrderBy(static character => character.ID),
            KZ_Define.SORT_RARE => list.OrderByDescending(static character => DesignOf(character).rare).ThenBy(IDOf),
            KZ_Define.SORT_COST => list.OrderByDescending(static character => DesignOf(character).cost).ThenBy(IDOf),
            KZ_Define.SORT_LV => list.OrderByDescending(static character => character.level),
            KZ_Define.SORT_ELE => list.OrderBy(ElementOf).ThenBy(IDOf),
            KZ_Define.SORT_HP => list.OrderByDescending(static character => StatOf(character).HP),
            KZ_Define.SORT_ATK => list.OrderByDescending(static character => StatOf(character).ATK),
            KZ_Define.SORT_DEF => list.OrderByDescending(static character => StatOf(character).DEF),
            KZ_Define.SORT_HEL => list.OrderByDescending(static character => StatOf(character).HEL),
            KZ_Define.SORT_TYPE =>
                list.OrderByDescending(static character => DesignOf(character).type1).ThenBy(ElementOf).ThenBy(IDOf),
            KZ_Define.SORT_RACE =>
                list.OrderByDescending(static character => DesignOf(character).race).ThenBy(ElementOf).ThenBy(IDOf),
            _ => null,
        };
        Replace(list, sorted ?? list.OrderBy(static character => character.UID));
        return sorted != null;
    }

    public void ResetCharSortNFiter()
    {
        Array.Fill(charFilterType, true);
        Array.Fill(charFilterElement, true);
        Array.Fill(charFilterRace, true);
        CharSorting(KZ_Define.SORT_ID, true);
    }

    /// <summary>Whether the filters let characters of this design through. A race without a switch always passes.</summary>
    public bool IsCharShown(KZ_CharacterDefine design) =>
        charFilterType[(int)design.type1] && charFilterElement[(int)design.element1] &&
        (IsRaceShown(design.race) || (design.race2 > 0 && IsRaceShown(design.race2)));

    public void WeaponSorting(int type, bool force = false)
    {
        if (!force && type == weaponSortType)
        {
            return;
        }
        weaponSortType = type;
        IEnumerable<JX_WeaponData> sorted = type switch
        {
            KZ_Define.SORT_DEFAULT => weaponData.OrderBy(static weapon => weapon.UID),
            KZ_Define.SORT_ID => weaponData.OrderByDescending(GradeOf).ThenBy(static weapon => weapon.ID),
            KZ_Define.SORT_LV => weaponData.OrderByDescending(GradeOf).ThenByDescending(static weapon => weapon.level),
            KZ_Define.SORT_GRADE or KZ_Define.SORT_RARE => weaponData.OrderByDescending(GradeOf),
            KZ_Define.SORT_HP => weaponData.OrderByDescending(static weapon => weapon.statForSort.HP),
            KZ_Define.SORT_ATK => weaponData.OrderByDescending(static weapon => weapon.statForSort.ATK),
            KZ_Define.SORT_DEF => weaponData.OrderByDescending(static weapon => weapon.statForSort.DEF),
            KZ_Define.SORT_HEL => weaponData.OrderByDescending(static weapon => weapon.statForSort.HEL),
            _ => weaponData,
        };
        Replace(weaponData, sorted);
    }

    private bool IsRaceShown(int race) => race >= charFilterRace.Length || charFilterRace[race];

    private static void Replace<T>(List<T> list, IEnumerable<T> sorted)
    {
        T[] items = [.. sorted];
        list.Clear();
        list.AddRange(items);
    }

    private static int IDOf(KZ_CharData character) => character.ID;

    private static KZ_Element ElementOf(KZ_CharData character) => DesignOf(character).element1;

    private static KZ_CharacterDefine DesignOf(KZ_CharData character) =>
        KZ_CharacterTable.Instance.GetCharDefine(character.ID);

    private static KZ_LevelStat StatOf(KZ_CharData character) =>
        KZ_LevelTable.Instance.GetLevelTable(character.ID).stat[Math.Clamp(character.level, 0, KZ_Define.MAX_LEVEL)];

    private static int GradeOf(JX_WeaponData weapon) =>
        (weapon.weaponDefine ?? JX_WeaponTable.Instance.Find(weapon.ID))?.grade ?? 0;
}
