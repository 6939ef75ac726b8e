/*
 * Turns a lasting effect of a running battle into JSON and back. Write takes the live effect and
 * records its user by side and slot; ParseJSONObject fills a snapshot through the setters in
 * Fields, IsSound checks its numbers, and NewInstance builds the effect again. NewInstance doesn't
 * use targetSlot: attaching the new effect to the characters in those slots is left to the caller.
 */
namespace Lanterns.Logic;

/// <summary>A lasting effect in a saved battle, with the slots of all on whom it acts.</summary>
public sealed class KZ_SkillSnapshot
{
    private static readonly JsonFields<KZ_SkillSnapshot> Fields = new()
    {
        { "type", static (skill, value) => skill.type = value.Int },
        { "ID", static (skill, value) => skill.ID = value.Int },
        { "curTurn", static (skill, value) => skill.curTurn = value.Int },
        { "maxTurn", static (skill, value) => skill.maxTurn = value.Int },
        { "sourceSide", static (skill, value) => skill.sourceSide = value.Int },
        { "sourceSlot", static (skill, value) => skill.sourceSlot = value.Int },
        { "sourceCharID", static (skill, value) => skill.sourceCharID = value.Int },
        { "sourceAtk", static (skill, value) => skill.sourceAtk = value.Int },
        { "sourceHel", static (skill, value) => skill.sourceHel = value.Int },
        { "targetSlot", static (skill, value) => skill.targetSlot = value.Ints() },
    };

    public int type;
    public int ID;
    public int curTurn;
    public int maxTurn;

    /// <summary>-1 if its user is no longer in the battle.</summary>
    public int sourceSide = -1;
    public int sourceSlot = -1;

    /// <summary>The user, if it is no longer in the battle. Its values still decide how much poison hurts.</summary>
    public int sourceCharID;
    public int sourceAtk;
    public int sourceHel;
    public List<int> targetSlot = [];

    /// <summary>
    /// An effect without targets passes, as TrueForAll is true for an empty list. A sourceSide of
    /// -1 passes too, since Write uses it for a user that has left.
    /// </summary>
    internal bool IsSound =>
        (KZ_SupportInstanceType)type is >= KZ_SupportInstanceType.KZ_SKILL_INSTANCE
            and <= KZ_SupportInstanceType.KZ_ITEM_INSTANCE &&
        sourceSide is >= -1 and <= (int)KZ_Side.ENEMY_SIDE && targetSlot.TrueForAll(KZ_BattleSnapshot.IsSlot);

    public static KZ_SkillSnapshot ParseJSONObject(Json json) => Fields.Read(json, new());

    public static void Write(JsonWriter writer, KZ_SupportInstance effect, KZ_Side side, BattleField field)
    {
        // Searches the field rather than using effect.sourceChar directly, because the effect
        // keeps its reference after the user has left. Null here makes both side and slot -1.
        KZ_BattleCharacterBaseClass? source = field.Everybody.FirstOrDefault(one => one == effect.sourceChar);
        writer
            .Add("type", (int)effect.supportType).Add("ID", effect.ID)
            .Add("curTurn", effect.curTurn).Add("maxTurn", effect.maxTurn)
            .Add("sourceSide", source == null ? -1 : (int)source.selfSide).Add("sourceSlot", source?.selfSlotID ?? -1);
        // Written only for a user that has left. Otherwise sourceCharID stays 0 when read, which
        // is how NewInstance knows to look for the user in the field.
        if (source == null && effect.sourceChar is { } gone)
        {
            writer.Add("sourceCharID", gone.charID).Add("sourceAtk", gone.baseAttr.Atk).Add("sourceHel", gone.baseAttr.Hel);
        }
        // An effect doesn't list its targets here; they are found as the characters on the given
        // side whose superSkillInstanceList contains it.
        writer.Array(
            "targetSlot",
            field.All(side).Where(one => one.superSkillInstanceList.Contains(effect)).Select(static one => one.selfSlotID));
    }

    public KZ_SupportInstance NewInstance(BattleField field)
    {
        var kind = (KZ_SupportInstanceType)type;
        if (kind == KZ_SupportInstanceType.KZ_ITEM_INSTANCE)
        {
            return new KZ_ItemInstance(ID) { curTurn = curTurn, maxTurn = maxTurn };
        }
        KZ_SkillDefine define = KZ_SkillTable.Instance.GetSkillDefine(ID);
        // A pre or post skill runs the function nested in its skill, or the skill itself if it has
        // none. ID below remains that of the outer skill, so that saving again writes a number
        // this lookup understands.
        define = kind switch
        {
            KZ_SupportInstanceType.KZ_PRE_SKILL_INSTANCE => define.preFunction ?? define,
            KZ_SupportInstanceType.KZ_POST_SKILL_INSTANCE => define.postFunction ?? define,
            _ => define,
        };
        return new KZ_SkillInstance(sourceCharID > 0 ? Gone(field) : field.At((KZ_Side)sourceSide, sourceSlot), define)
        {
            supportType = kind,
            ID = ID,
            curTurn = curTurn,
            maxTurn = maxTurn,
        };
    }

    /// <summary>
    /// Creates a substitute for a user that is no longer in the battle. This only happens to enemies. It has no slot.
    /// </summary>
    private KZ_BattleCharacterClass Gone(BattleField field)
    {
        var one = new KZ_BattleCharacterClass { state = KZ_CharacterState.CHAR_DEAD };
        one.Init(KZ_CharacterTable.Instance.GetCharDefine(sourceCharID), field, (int)KZ_Side.ENEMY_SIDE, slot: 0);
        // Must follow Init, which only gets the table's definition and not the saved values. Write
        // reads baseAttr, so setting it too keeps the numbers the same over repeated saves.
        one.baseAttr.Atk = one.Atk = sourceAtk;
        one.baseAttr.Hel = one.Hel = sourceHel;
        return one;
    }
}
