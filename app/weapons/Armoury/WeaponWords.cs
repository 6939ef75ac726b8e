using System.Text;

namespace Lanterns.App;

/// <summary>A weapon's description: who can use it, its values and abilities.</summary>
/// <param name="start">the first number of the texts</param>
/// <param name="reader">the character who may get it; conditions that they don't meet are red</param>
internal sealed class WeaponWords(int start, KZ_CharData? reader)
{
    private const int Level = 78, BeforeFigures = 79, OnlyFor = 86, ForWhom = 88;

    private const int UnitTypes = 105, Elements = 340;

    private const string Red = "<color=#FF0606FF>", Better = "<color=#3E8F3A>", Ability = "<color=#A8661A>", Quiet = "<color=#8A6A58>", End = "</color>";

    private readonly KZ_CharacterDefine? design = reader == null ? null : KZ_CharacterTable.Instance.GetCharDefine(reader.ID);

    /// <param name="atLevel">the chosen level; if it is higher than the current one, new values are green</param>
    public string About(JX_WeaponData weapon, JX_WeaponDefine define, int atLevel)
    {
        var text = new StringBuilder();
        if (Condition(define.condition) is { Length: > 0 } condition)
        {
            text.Append(string.Format(ST.s(start + ForWhom), condition)).Append('\n');
        }
        text.Append(ST.s(start + Level)).Append(atLevel < 1 ? "-" : $"{atLevel}").Append('\n');
        (JX_WeaponStatData Roll, JX_WeaponStatDefine Slot)[] own = [.. Slots(weapon.stat, define.baseStat)],
            added = [.. Slots(weapon.addStat.Take(define.addStatCount), define.addStatPool)];
        // Both can have the same figure, so they stand apart.
        foreach ((JX_WeaponStatData Roll, JX_WeaponStatDefine Slot)[] figures in new[] { own, added })
        {
            string lines = string.Concat(figures.Where(static figure => figure.Slot.type != JX_WeaponStatType.NONE)
                .Select(figure => LineOf(weapon, figure.Roll, figure.Slot, atLevel)));
            text.Append(lines).Append(lines.Length > 0 ? "\n" : "");
        }
        foreach (int ability in define.abilityList.Take(1))
        {
            Tell(text, ability, "");
        }
        foreach ((_, JX_WeaponStatDefine slot) in own.Concat(added).Where(static figure => figure.Slot.abilityList.Count > 0))
        {
            Tell(text, slot.abilityList[0], Limit(slot.condition));
        }
        return text.Append('\n').Append(Quiet).Append(ST.s(ST.WEAPON_DESC + weapon.ID)).Append(End).ToString();
    }

    /// <summary>An ability has a coloured line of its own.</summary>
    private static void Tell(StringBuilder text, int ability, string limit) => text.Append(Ability).Append(ST.s(ST.ABILITY_NAME + ability)).Append(End)
        .Append(limit).Append('\n').Append(ST.s(ST.ABILITY_DESC + ability)).Append('\n');

    private static IEnumerable<(JX_WeaponStatData Roll, JX_WeaponStatDefine Slot)> Slots(
        IEnumerable<JX_WeaponStatData> rolls, Dictionary<int, JX_WeaponStatDefine> slots) =>
        rolls.Where(roll => slots.ContainsKey(roll.ID)).Select(roll => (roll, slots[roll.ID]));

    private string LineOf(JX_WeaponData weapon, JX_WeaponStatData roll, JX_WeaponStatDefine slot, int atLevel)
    {
        string value = $"+{weapon.ValueOf(roll, slot, atLevel)}";
        return ST.s(start + BeforeFigures + (int)slot.type) + (atLevel > weapon.level ? Better + value + End : value) + Limit(slot.condition) + '\n';
    }

    private string Limit(JX_WeaponCondition condition) =>
        Condition(condition) is { Length: > 0 } words ? $"   ( {string.Format(ST.s(start + OnlyFor), words)} )" : "";

    private string Condition(JX_WeaponCondition condition)
    {
        var words = new List<string>();
        Add(condition.unitChar.Count > 0, () => ST.s(ST.CHAR_NAME + condition.unitChar[0]), one => condition.unitChar.Contains(one.ID));
        Add(condition.unitLevel > 0, () => $"Lv.{condition.unitLevel}", one => one.level >= condition.unitLevel);
        Add(condition.unitType != KZ_UnitType.NONE, () => ST.sys((int)condition.unitType + UnitTypes), _ => design?.type1 == condition.unitType);
        Add(condition.unitRace > 0, () => ST.s(ST.RACE + condition.unitRace),
            _ => design?.race == condition.unitRace || design?.race2 == condition.unitRace);
        Add(condition.unitElement != KZ_Element.ELE_NONE, () => ST.sys((int)condition.unitElement + Elements),
            _ => design?.element1 == condition.unitElement);
        return string.Join(", ", words);

        void Add(bool isAsked, Func<string> word, Predicate<KZ_CharData> isMet)
        {
            if (isAsked)
            {
                words.Add(reader == null || isMet(reader) ? word() : Red + word() + End);
            }
        }
    }
}
