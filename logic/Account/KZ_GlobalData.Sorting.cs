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
        Func<KZ_CharData, long>? order = type switch
        {
            KZ_Define.SORT_ID => static character => character.ID,
            KZ_Define.SORT_RARE => static character => Key(-DesignOf(character).rare, character),
            KZ_Define.SORT_COST => static character => Key(-DesignOf(character).cost, character),
            KZ_Define.SORT_LV => static character => -character.level,
            KZ_Define.SORT_ELE => static character => Key((int)DesignOf(character).element1, character),
            KZ_Define.SORT_HP => static character => -StatOf(character).HP,
            KZ_Define.SORT_ATK => static character => -StatOf(character).ATK,
            KZ_Define.SORT_DEF => static character => -StatOf(character).DEF,
            KZ_Define.SORT_HEL => static character => -StatOf(character).HEL,
            KZ_Define.SORT_TYPE => static character => KindKey((int)DesignOf(character).type1, character),
            KZ_Define.SORT_RACE => static character => KindKey(DesignOf(character).race, character),
            _ => null,
        };
        KeySort.Sort(list, order ?? (static character => character.UID));
        return order != null;
    }

    /// <param name="order">that in which the characters stand then</param>
    public void ResetCharSortNFiter(int order = KZ_Define.SORT_ID)
    {
        ShowAllChars();
        CharSorting(order, true);
    }

    /// <summary>The filters keep anybody back.</summary>
    public bool IsCharFiltered =>
        charFilterType.Contains(false) || charFilterElement.Contains(false) || charFilterRace.Contains(false);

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

    private void ShowAllChars()
    {
        Array.Fill(charFilterType, true);
        Array.Fill(charFilterElement, true);
        Array.Fill(charFilterRace, true);
    }

    private bool IsRaceShown(int race) => race >= charFilterRace.Length || charFilterRace[race];

    private static void Replace<T>(List<T> list, IEnumerable<T> sorted)
    {
        T[] items = [.. sorted];
        list.Clear();
        list.AddRange(items);
    }

    /// <summary>Those with the same number stand in the order of their designs.</summary>
    private static long Key(long number, KZ_CharData character) => (number << 32) + character.ID;

    /// <summary>The highest kind first, and in it one element after the other.</summary>
    private static long KindKey(int kind, KZ_CharData character) =>
        Key(-8L * kind + (int)DesignOf(character).element1, character);

    private static KZ_CharacterDefine DesignOf(KZ_CharData character) =>
        KZ_CharacterTable.Instance.GetCharDefine(character.ID);

    private static KZ_LevelStat StatOf(KZ_CharData character) =>
        KZ_LevelTable.Instance.GetLevelTable(character.ID).stat[Math.Clamp(character.level, 0, KZ_Define.MAX_LEVEL)];

    private static int GradeOf(JX_WeaponData weapon) =>
        (weapon.weaponDefine ?? JX_WeaponTable.Instance.Find(weapon.ID))?.grade ?? 0;
}
