namespace Lanterns.Logic;

/// <summary>A skill of a ship.</summary>
public sealed class KZ_AirShipSkillDefine
{
    /// <summary>Slots 1 to 3 are the ship's own skills, this one is the captain's, and higher ones work automatically.</summary>
    public const int CaptainSlot = 4;

    private static readonly JsonFields<KZ_AirShipSkillDefine> Fields = new()
    {
        { "id", static (skill, value) => skill.id = value.Int },
        { "icon", static (skill, value) => (skill.icon, skill.iconName) = (value.Int, value.Word) },
        { "charIcon", static (skill, value) => skill.charIcon = value.Int },
        { "charList", static (skill, value) => skill.charList = value.Ints(orOne: true) },
        { "battleIcon", static (skill, value) => skill.battleIcon = value.Word },
        { "attackAni", static (skill, value) => skill.attackAni = value.Int },
        { "bodyAni", static (skill, value) => skill.ReadBodies(value) },
        { "attackEffect", static (skill, value) => skill.attackEffect = In("BattleEffect/", value.Word) },
        { "attackEffectAni", static (skill, value) => skill.attackEffectAni = value.Word },
        { "attackSound", static (skill, value) => skill.attackSound = In("Sound/", value.Word) },
        { "attackPos", static (skill, value) => skill.attackPos = value.Vector() ?? skill.attackPos },
        { "hitEffect", static (skill, value) => skill.hitEffect = In("BattleEffect/", value.Word) },
        { "hitEffectAni", static (skill, value) => skill.hitEffectAni = value.Word },
        { "hitSound", static (skill, value) => skill.hitSound = In("Sound/", value.Word) },
        { "hitPos", static (skill, value) => skill.hitPos = value.Vector() ?? skill.hitPos },
        { "hitMove", static (skill, value) => skill.hitMove = (AIRSHIP_SKILL_HIT_TYPE)value.Int },
        { "hitMoveTime", static (skill, value) => skill.hitMoveTime = value.Float },
        { "pauseTime", static (skill, value) => skill.pauseTime = value.Float },
        { "ignoreDefense", static (skill, value) => skill.isIgnoreDefense = value.Number > 0 },
        { "delayTime", static (skill, value) => skill.delayTime = value.Float },
        { "time", static (skill, value) => skill.time = value.Float },
        { "coolDown", static (skill, value) => skill.coolDown = value.Float },
        { "energy", static (skill, value) => skill.energy = value.Int },
        { "breakCharge", static (skill, value) => skill.breakCharge = value.Flag },
        { "isCharge", static (skill, value) => skill.isCharge = value.Flag },
        { "chargeSkill", static (skill, value) => skill.chargeSkill = value.Int },
        { "slot", static (skill, value) => skill.slot = value.Int },
        { "element", static (skill, value) => skill.element = KZ_Define.ParseElement(value.Word) },
        { "hit", static (skill, value) => skill.hit = value.Int },
        { "hitTime", static (skill, value) => skill.hitTime = value.Float },
        { "target", static (skill, value) => skill.target = KZ_Define.ParseSkillTarget(value.Word) },
        { "type", static (skill, value) => skill.type = TypeOf(value.Word) },
        { "modifier", static (skill, value) => skill.modifier.ParseJSONObject(value) },
        { "level", static (skill, value) => skill.rate = [.. value.Objects.Select(KZ_AirShipSkillStatRate.Parse)] },
    };

    public int id;

    /// <summary>Either a number or a name.</summary>
    public int icon;
    public string iconName = "";
    public int charIcon;

    /// <summary>The characters who have this skill as the ship's captain.</summary>
    public List<int> charList = [];
    public string battleIcon = "";
    public int attackAni;
    public string attackEffect = "";
    public string attackEffectAni = "";
    public string attackSound = "";
    public Vector3 attackPos;
    public string hitEffect = "";
    public string hitEffectAni = "";
    public string hitSound = "";
    public Vector3 hitPos;
    public AIRSHIP_SKILL_HIT_TYPE hitMove;
    public float hitMoveTime;
    public float pauseTime;
    public bool isIgnoreDefense;
    public float delayTime;

    /// <summary>How long its effect lasts.</summary>
    public float time;
    public float coolDown;
    public int energy;

    /// <summary>Interrupts a target that is charging.</summary>
    public bool breakCharge;
    public bool isCharge;
    public int chargeSkill;

    /// <summary>4 is the captain's.</summary>
    public int slot;
    public int element;
    public int hit;
    public float hitTime;
    public KZ_SkillTargetType target;
    public AIRSHIP_SKILL_TYPE type;

    /// <summary>By level.</summary>
    public List<KZ_AirShipSkillStatRate> rate = [];

    public Dictionary<int, string> BodyAniList { get; } = [];

    public KZ_AirShipSkillModifier modifier { get; } = new();

    public static KZ_AirShipSkillDefine Parse(Json json) => Fields.Read(json, new());

    public void ParseJSONObject(Json json) => Fields.Read(json, this);

    /// <summary>A name without a folder is in the usual one.</summary>
    private static string In(string folder, string name) => name.Length > 0 && !name.Contains('/') ? folder + name : name;

    private static AIRSHIP_SKILL_TYPE TypeOf(string word) => word.ToLowerInvariant() switch
    {
        "attack" => AIRSHIP_SKILL_TYPE.ATTACK,
        "heal" => AIRSHIP_SKILL_TYPE.HEAL,
        "buf" => AIRSHIP_SKILL_TYPE.BUFF,
        "barrier" => AIRSHIP_SKILL_TYPE.BARRIER,
        "charge" => AIRSHIP_SKILL_TYPE.CHARGE,
        _ => AIRSHIP_SKILL_TYPE.NONE,
    };

    private void ReadBodies(Json json)
    {
        foreach ((int body, Json animation) in json.ByNumber)
        {
            BodyAniList[body] = animation.Word;
        }
    }
}
