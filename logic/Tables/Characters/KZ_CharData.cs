namespace Lanterns.Logic;

/// <summary>One character that the player owns: its design's id and everything that grows with this copy.</summary>
public sealed class KZ_CharData
{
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
        int[] weapons = weaponSlot;
        Assign(new());
        weaponSlot = weapons;
    }

    /// <summary>Becomes a copy that shares nothing.</summary>
    public void Assign(KZ_CharData rhs)
    {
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
        weaponSlot = (int[]?)rhs.weaponSlot?.Clone() ?? new int[KZ_Define.MAX_CHAR_WEAPON_SLOT];
    }
}
