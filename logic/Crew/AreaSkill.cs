using System.Globalization;

namespace Lanterns.Logic;

/// <summary>A character's area skill: what it is called, what it does, and where in the party's grid it works.</summary>
public sealed class AreaSkill
{
    private const int NameText = 800000, DescriptionText = 900000, HighestLevel = 5;

    /// <summary>What the skill's level adds is told in green.</summary>
    private const string Added = "<color=#3E8F3AFF>", Usual = "</color>";

    private readonly int id, level;
    private readonly KZ_SkillDefine design;

    /// <param name="id">0 for somebody without one</param>
    /// <param name="level">0 to 5</param>
    public AreaSkill(int id, int level)
    {
        (this.id, this.level) = (id, level);
        design = id > 0 ? KZ_SkillTable.Instance.GetSkillDefine(id) : new();
        foreach (KZ_SkillCondition condition in design.sourceCondition)
        {
            Mark(Source, condition);
        }
        foreach (KZ_SkillCondition condition in design.targetCondition)
        {
            if (condition is KZ_HPUnderCondition or KZ_HPOverCondition or KZ_UnitTypeCondition)
            {
                Array.Fill(Target, true);
            }
            Mark(Target, condition);
        }
    }

    /// <summary>Where its owner has to stand, by cells; nowhere marked, it doesn't matter.</summary>
    public bool[] Source { get; } = new bool[KZ_Define.MAX_PARTY_SLOT];

    /// <summary>Whom it reaches, by cells.</summary>
    public bool[] Target { get; } = new bool[KZ_Define.MAX_PARTY_SLOT];

    public string Title => ST.s(NameText + id);

    /// <summary>With its level.</summary>
    public string Name => Title + (level < 1 ? "" : level < HighestLevel ? $" Lv.{level}" : " Lv.Max");

    public string Description
    {
        get
        {
            string value = (design.displayValue + level).ToString(CultureInfo.InvariantCulture);
            return ST.s(DescriptionText + id).Replace("{0}", level > 0 ? Added + value + Usual : value);
        }
    }

    /// <summary>Whether its owner has something of it in this cell.</summary>
    public bool WorksAt(int slot) => (design.sourceCondition.Count > 0 ? Source : Target)[slot];

    private static void Mark(bool[] cells, KZ_SkillCondition condition)
    {
        for (int slot = 0; slot < cells.Length; slot++)
        {
            cells[slot] |= condition switch
            {
                KZ_PosCondition place => slot + 1 == place.pos,
                KZ_ColCondition column => KZ_Define.FindColBySlot(slot) + 1 == column.col,
                KZ_RowCondition row => KZ_Define.FindRowBySlot(slot) + 1 == row.row,
                _ => false,
            };
        }
    }
}
