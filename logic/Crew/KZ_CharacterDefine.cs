namespace Lanterns.Logic;

public enum KZ_UnitType
{
    NONE = 0,
    BALANCE = 1,
    ASSASSIN = 2,
    TANK = 3,
    RANGER = 4,
    MAGE = 5,
    HEALER = 6,
}

public enum KZ_Element
{
    ELE_NONE = 0,
    ELE_FIRE = 1,
    ELE_WATER = 2,
    ELE_WOOD = 3,
    ELE_LIGHT = 4,
    ELE_DARK = 5,
}

/// <summary>The design of a character: what every copy of it has in common.</summary>
public sealed partial class KZ_CharacterDefine
{
    public const int MAX_EFFECT_FILE = 3;

    public int ID;
    public int rare;
    public string name = "";
    public int sex;
    public KZ_UnitType type1;
    public int race;
    public int race2;
    public KZ_Element element1;
    public int size;

    /// <summary>What it takes of the room that the player's rank gives a party.</summary>
    public int cost;
    public int maxLevel;

    /// <summary>The characters whose art of each kind it uses; usually itself.</summary>
    public int iconAlias;
    public int fullPicAlias;
    public int battleCharAlias;
    public int actionAlias;
    public int cutInAlias;

    public int maxSyncBase = 70;

    /// <summary>What it does for the party that it leads.</summary>
    public int leaderSkill;
    public int skill;

    /// <summary>Whoever eats one of the same group learns their skill better.</summary>
    public int skillUpGroup;

    /// <summary>What has to be gathered until its skill is ready.</summary>
    public int SP;
    public int maxSkillLevel;

    /// <summary>Its experience curve, 0 to 6.</summary>
    public int expTableID;

    /// <summary>The area skills from which it can teach one.</summary>
    public int terrainSkillPool;

    /// <summary>Above 0: what it brings when it leaves, and as food, whatever its level is.</summary>
    public int fixedPrice;
    public int fixedExp;

    /// <summary>Lanterns announce it by their best light.</summary>
    public bool UltraFlag;
    public bool AlbumFlag = true;
    public string[] effectFile = ["Effect01Prefab", "", ""];
    public float cutInOffsetX;
    public float barrierOffsetX;
    public float barrierOffsetY;
    public KZ_CharacterVoiceDefine Voice = new();
    public List<int> abilityList = [];
    public List<int> syncAbilityList = [];

    /// <summary>Characters of one group share sync boosts.</summary>
    public int syncGroup;

    /// <summary>1: as material it passes its boosts whatever the group.</summary>
    public int keepFoodAdd;
    public int foodHpAdd;
    public int foodAtkAdd;
    public int foodDefAdd;
    public int foodHelAdd;
    public int foodHpAdd2;
    public int foodAtkAdd2;
    public int foodDefAdd2;
    public int foodHelAdd2;

    /// <summary>Not 0: beaten, it is knocked down instead of dead.</summary>
    public int downType;

    /// <summary>Not 0: it is there to be eaten, and has a frame that says so.</summary>
    public int spCard;
    public int recyclePoint;

    /// <summary>What it is good at ashore.</summary>
    public int exploreSkill;

    public string GetEffectFile(int i) => effectFile[i];

    public void SetEffectFile(int i, string file) => effectFile[i] = file;
}
