/*
 * Holds the values of one owned character and moves them between JSON, memory and other copies.
 * ParseJSONObject refills an existing object through Reset and Fields; Write puts out the same
 * names that Fields reads. Reset relies on Assign, which lists the fields by hand, so a new field
 * belongs in Fields, Assign and Write alike.
 */
namespace Lanterns.Logic;

/// <summary>One character that the player owns: its design's id and everything that grows with this copy.</summary>
public sealed class KZ_CharData
{
    private static readonly JsonFields<KZ_CharData> Fields = new()
    {
        { "UID", static (character, value) => character.UID = value.Int },
        { "ID", static (character, value) => character.ID = value.Int },
        { "level", static (character, value) => character.level = value.Int },
        { "exp", static (character, value) => character.exp = value.Int },
        { "skillLevel", static (character, value) => character.skillLevel = value.Int },
        { "breakMaxSync", static (character, value) => character.breakMaxSync = value.Int },
        { "addHp", static (character, value) => character.addHp = value.Int },
        { "addAtk", static (character, value) => character.addAtk = value.Int },
        { "addDef", static (character, value) => character.addDef = value.Int },
        { "addHel", static (character, value) => character.addHel = value.Int },
        { "addHp2", static (character, value) => character.addHp2 = value.Int },
        { "addAtk2", static (character, value) => character.addAtk2 = value.Int },
        { "addDef2", static (character, value) => character.addDef2 = value.Int },
        { "addHel2", static (character, value) => character.addHel2 = value.Int },
        { "terrainSkillID", static (character, value) => character.terrainSkillID = value.Int },
        { "terrainSkillLevel", static (character, value) => character.terrainSkillLevel = value.Int },
        {
            "weaponSlot", static (character, value) =>
                value.Ints().Take(character.weaponSlot.Length).ToArray().CopyTo(character.weaponSlot, 0)
        },
    };

    public int UID;
    public int ID;
    public int level;
    public int exp;
    public int skillLevel;

    /// <summary>How many sync breaks it has had.</summary>
    public int breakMaxSync;
    public int addHp;
    public int addAtk;
    public int addDef;
    public int addHel;
    public int addHp2;
    public int addAtk2;
    public int addDef2;
    public int addHel2;
    public int terrainSkillID;
    public int terrainSkillLevel;

    /// <summary>The weapons it carries, by their UIDs; 0 is an empty hand.</summary>
    public int[] weaponSlot = new int[KZ_Define.MAX_CHAR_WEAPON_SLOT];

    /// <summary>Everything but the weapons.</summary>
    public void Reset()
    {
        // Assign replaces the array with a new one, so the old array is set aside and put back
        // afterwards. The other fields take the values of a new object.
        int[] weapons = weaponSlot;
        Assign(new());
        weaponSlot = weapons;
    }

    /// <summary>Becomes a copy that shares nothing.</summary>
    public void Assign(KZ_CharData rhs)
    {
        // A field missing from this list would keep its old value, both in copies and after Reset.
        UID = rhs.UID;
        ID = rhs.ID;
        level = rhs.level;
        exp = rhs.exp;
        skillLevel = rhs.skillLevel;
        breakMaxSync = rhs.breakMaxSync;
        addHp = rhs.addHp;
        addAtk = rhs.addAtk;
        addDef = rhs.addDef;
        addHel = rhs.addHel;
        addHp2 = rhs.addHp2;
        addAtk2 = rhs.addAtk2;
        addDef2 = rhs.addDef2;
        addHel2 = rhs.addHel2;
        terrainSkillID = rhs.terrainSkillID;
        terrainSkillLevel = rhs.terrainSkillLevel;
        // The array is cloned, because otherwise a weapon changed in one copy would change in the
        // other too. If the source has no array, this one gets empty slots.
        weaponSlot = (int[]?)rhs.weaponSlot?.Clone() ?? new int[KZ_Define.MAX_CHAR_WEAPON_SLOT];
    }

    /// <summary>Starts from nothing but the weapons, which a reply may leave out.</summary>
    public KZ_CharData ParseJSONObject(Json json)
    {
        // A name missing from the reply therefore means 0, not the old value: a character at level
        // 40 drops to 0 if "level" isn't there.
        Reset();
        // Weapons are copied slot by slot from the start. Surplus entries are ignored, and a
        // shorter list leaves the later slots alone: if 5 and 6 are carried, a list with only 9
        // gives 9 and 6.
        return Fields.Read(json, this);
    }

    /// <summary>
    /// Zeros and empty slots are written too, so reading the result restores every slot instead of
    /// keeping an older weapon.
    /// </summary>
    public void Write(JsonWriter writer) => writer
        .Add("UID", UID).Add("ID", ID).Add("level", level).Add("exp", exp).Add("skillLevel", skillLevel)
        .Add("breakMaxSync", breakMaxSync)
        .Add("addHp", addHp).Add("addAtk", addAtk).Add("addDef", addDef).Add("addHel", addHel)
        .Add("addHp2", addHp2).Add("addAtk2", addAtk2).Add("addDef2", addDef2).Add("addHel2", addHel2)
        .Add("terrainSkillID", terrainSkillID).Add("terrainSkillLevel", terrainSkillLevel)
        .Array("weaponSlot", weaponSlot);
}
