namespace Lanterns.Logic;

/// <summary>One hit of an action. Frames count 30 a second.</summary>
public sealed class KZ_HitDefine
{
    private static readonly JsonFields<KZ_HitDefine> Fields = new()
    {
        { "type", static (hit, value) => hit.type = (KZ_HitType)value.Int },
        { "checkTargetExist", static (hit, value) => hit.checkTargetExist = value.Flag },
        { "frame", static (hit, value) => hit.frame = value.Int },
        { "maxDelay", static (hit, value) => hit.maxDelayFrame = value.Int },
        { "startPosX", static (hit, value) => hit.startPosX = value.Float },
        { "startPosY", static (hit, value) => hit.startPosY = value.Float },
        { "startPosZ", static (hit, value) => hit.startPosZ = value.Float },
        { "duration", static (hit, value) => hit.moveFrame = value.Int },
        { "effectType", static (hit, value) => hit.effectType = (KZ_EffectType)value.Int },
        { "effectFileID", static (hit, value) => hit.effectFileID = value.Int },
        { "effect", static (hit, value) => hit.effect = value.Int },
        { "noFlip", static (hit, value) => hit.noFlip = value.Flag },
        { "particleName", static (hit, value) => hit.particleName = value.Word },
        { "shakeID", static (hit, value) => hit.shakeID = value.Int },
        { "soundName", static (hit, value) => hit.soundName = value.Word },
        { "posX", static (hit, value) => hit.posX = value.Float },
        { "posY", static (hit, value) => hit.posY = value.Float },
        { "posZ", static (hit, value) => hit.posZ = value.Float },
        { "range", static (hit, value) => hit.range = value.Float },
        { "ratio", static (hit, value) => hit.ratio = value.Float },
    };

    public KZ_HitType type = KZ_HitType.DIRECT_HIT;
    public bool checkTargetExist;
    public int frame;

    /// <summary>The longest delay that chance may add.</summary>
    public int maxDelayFrame;

    /// <summary>Where a shot starts.</summary>
    public float startPosX;
    public float startPosY;
    public float startPosZ;

    /// <summary>How long a shot flies.</summary>
    public int moveFrame = 10;
    public KZ_EffectType effectType;
    public int effectFileID;

    /// <summary>Below 0: none.</summary>
    public int effect = 1;
    public bool noFlip;
    public string particleName = "";
    public int shakeID;
    public string soundName = "";

    /// <summary>Where it hits, seen from the target.</summary>
    public float posX;
    public float posY;
    public float posZ;

    /// <summary>How far chance may move it.</summary>
    public float range;

    /// <summary>Its share of the action's damage.</summary>
    public float ratio = 100;

    public static KZ_HitDefine ParseJSONObject(Json json) => Fields.Read(json, new());

    public KZ_HitDefine Clone() => (KZ_HitDefine)MemberwiseClone();
}
