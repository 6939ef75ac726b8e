namespace Lanterns.Logic;

/// <summary>One weapon that the player owns.</summary>
public sealed class JX_WeaponData
{
    private static readonly JsonFields<JX_WeaponData> Fields = new()
    {
        { "id", static (weapon, value) => weapon.SetID(value.Int) },
        { "uid", static (weapon, value) => weapon.UID = value.Int },
        { "level", static (weapon, value) => weapon.level = value.Int },
        { "charUID", static (weapon, value) => weapon.equipCharUID = value.Int },
        { "stat", static (weapon, value) => weapon.stat = Rolls(value) ?? weapon.stat },
        { "addStat", static (weapon, value) => weapon.addStat = Rolls(value) ?? weapon.addStat },
    };

    public int ID;
    public int UID;
    public int level;
    public List<JX_WeaponStatData> stat = [];
    public List<JX_WeaponStatData> addStat = [];

    /// <summary>The character who carries it.</summary>
    public int equipCharUID;

    /// <summary>Null until its table is loaded.</summary>
    public JX_WeaponDefine? weaponDefine;

    private KZ_LevelStat? worth;

    /// <summary>Its stats, regardless of who carries it. After a login, the weapons are there before their table.</summary>
    public KZ_LevelStat statForSort
    {
        get
        {
            if (worth == null)
            {
                ValiStatForSorting();
            }
            return worth ?? default;
        }
    }

    public static JX_WeaponData Parse(Json json)
    {
        var weapon = new JX_WeaponData();
        weapon.ParseJSONObject(json);
        return weapon;
    }

    public void ParseJSONObject(Json json)
    {
        Fields.Read(json, this);
        ValiStatForSorting();
    }

    public void Write(JsonWriter writer) => writer
        .Add("id", ID).Add("uid", UID).Add("level", level).Add("charUID", equipCharUID)
        .Array("stat", stat, static (rolls, roll) => rolls.Item(roll.Write))
        .Array("addStat", addStat, static (rolls, roll) => rolls.Item(roll.Write));

    public void ValiStatForSorting()
    {
        if (Define() is { } define)
        {
            worth = Sum(define, static _ => true);
        }
    }

    /// <summary>What it adds to the character that carries it.</summary>
    public KZ_LevelStat GetFinishStat(KZ_CharData charData) =>
        Fits(charData, out JX_WeaponDefine? define, out KZ_CharacterDefine? character)
            ? Sum(define!, slot => slot.condition.isActive(charData, character))
            : default;

    /// <summary>The average of its random values, from 0 to 100, which distinguishes two weapons of the same kind.</summary>
    public int Luck => (int)stat.Concat(addStat).Select(static roll => roll.rate).DefaultIfEmpty().Average();

    /// <summary>One of its values at this level.</summary>
    public int ValueOf(JX_WeaponStatData roll, JX_WeaponStatDefine slot, int atLevel)
    {
        int value = (int)(slot.stat + ((slot.statMax - slot.stat) * roll.rate / 100));
        return (int)((((Define()?.upgrade ?? 0) * atLevel) + 1) * value);
    }

    /// <summary>An ability that it has twice is listed twice.</summary>
    public List<int> GetFinishAbility(KZ_CharData charData) =>
        Fits(charData, out JX_WeaponDefine? define, out KZ_CharacterDefine? character)
            ?
            [
                .. define!.abilityList,
                .. Slots(define).Where(roll => roll.Slot.condition.isActive(charData, character))
                    .SelectMany(static roll => roll.Slot.abilityList),
            ]
            : [];

    public static bool isActive(KZ_CharData charData, KZ_CharacterDefine? charDefine, JX_WeaponCondition condition) =>
        condition.isActive(charData, charDefine);

    private static List<JX_WeaponStatData>? Rolls(Json list) =>
        list.IsArray ? [.. list.Items.Select(JX_WeaponStatData.ParseJSONObject)] : null;

    private void SetID(int id)
    {
        ID = id;
        weaponDefine = JX_WeaponTable.Instance.Find(id);
    }

    private JX_WeaponDefine? Define() => weaponDefine ??= JX_WeaponTable.Instance.Find(ID);

    private bool Fits(KZ_CharData charData, out JX_WeaponDefine? define, out KZ_CharacterDefine? character)
    {
        define = Define();
        character = KZ_CharacterTable.Instance.GetCharDefine(charData.ID);
        return define != null && character.ID != 0 && define.condition.isActive(charData, character);
    }

    private IEnumerable<(JX_WeaponStatData Roll, JX_WeaponStatDefine Slot)> Slots(JX_WeaponDefine define)
    {
        foreach ((List<JX_WeaponStatData> rolls, Dictionary<int, JX_WeaponStatDefine> slots) in
            new[] { (stat, define.baseStat), (addStat, define.addStatPool) })
        {
            foreach (JX_WeaponStatData roll in rolls)
            {
                if (slots.TryGetValue(roll.ID, out JX_WeaponStatDefine? slot))
                {
                    yield return (roll, slot);
                }
            }
        }
    }

    private KZ_LevelStat Sum(JX_WeaponDefine define, Func<JX_WeaponStatDefine, bool> counts)
    {
        KZ_LevelStat sum = default;
        foreach ((JX_WeaponStatData roll, JX_WeaponStatDefine slot) in Slots(define).Where(roll => counts(roll.Slot)))
        {
            int grown = ValueOf(roll, slot, level);
            switch (slot.type)
            {
                case JX_WeaponStatType.HP:
                    sum.HP += grown;
                    break;
                case JX_WeaponStatType.ATK:
                    sum.ATK += grown;
                    break;
                case JX_WeaponStatType.DEF:
                    sum.DEF += grown;
                    break;
                case JX_WeaponStatType.HEl:
                    sum.HEL += grown;
                    break;
            }
        }
        return sum;
    }
}
