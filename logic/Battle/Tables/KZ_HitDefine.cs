/*
 * Reads the hits of an action from a JSON array, one object per hit, straight from the
 * Utf8JsonReader. Members that are missing in the data leave the field's initial value, so the
 * initializers below are also the defaults of the file format.
 */
using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>A hit of an action. There are 30 frames per second.</summary>
public sealed class KZ_HitDefine
{
    /// <summary>
    /// Some names in the data differ from the fields: "duration" fills moveFrame and "maxDelay"
    /// fills maxDelayFrame. The lambdas take the reader by reference because reading a value moves
    /// it forward.
    /// </summary>
    private static readonly JsonRows<KZ_HitDefine> Fields = new()
    {
        { "type", static (hit, ref value) => hit.type = (KZ_HitType)value.Int() },
        { "checkTargetExist", static (hit, ref value) => hit.checkTargetExist = value.Flag() },
        { "frame", static (hit, ref value) => hit.frame = value.Int() },
        { "maxDelay", static (hit, ref value) => hit.maxDelayFrame = value.Int() },
        { "startPosX", static (hit, ref value) => hit.startPosX = value.Float() },
        { "startPosY", static (hit, ref value) => hit.startPosY = value.Float() },
        { "startPosZ", static (hit, ref value) => hit.startPosZ = value.Float() },
        { "duration", static (hit, ref value) => hit.moveFrame = value.Int() },
        { "effectType", static (hit, ref value) => hit.effectType = (KZ_EffectType)value.Int() },
        { "effectFileID", static (hit, ref value) => hit.effectFileID = value.Int() },
        { "effect", static (hit, ref value) => hit.effect = value.Int() },
        { "noFlip", static (hit, ref value) => hit.noFlip = value.Flag() },
        { "particleName", static (hit, ref value) => hit.particleName = value.Word() },
        { "shakeID", static (hit, ref value) => hit.shakeID = value.Int() },
        { "soundName", static (hit, ref value) => hit.soundName = value.Word() },
        { "posX", static (hit, ref value) => hit.posX = value.Float() },
        { "posY", static (hit, ref value) => hit.posY = value.Float() },
        { "posZ", static (hit, ref value) => hit.posZ = value.Float() },
        { "range", static (hit, ref value) => hit.range = value.Float() },
        { "ratio", static (hit, ref value) => hit.ratio = value.Float() },
    };

    /// <summary>
    /// A hit without a "type" counts as a direct hit. Changing this or another initializer changes
    /// the meaning of all data that omits the member.
    /// </summary>
    public KZ_HitType type = KZ_HitType.DIRECT_HIT;
    public bool checkTargetExist;
    /// <summary>
    /// Counted in frames, as are the delay and the flight: 45 is 1.5 seconds, and the default
    /// flight of 10 is a third of a second.
    /// </summary>
    public int frame;

    /// <summary>The maximal random delay.</summary>
    public int maxDelayFrame;

    /// <summary>Where a shot starts.</summary>
    public float startPosX;
    public float startPosY;
    public float startPosZ;

    /// <summary>How many frames a shot flies.</summary>
    public int moveFrame = 10;
    /// <summary>
    /// The enum's value 0 unless the data gives one, while effect starts at 1. A hit that shall
    /// have no effect therefore needs a negative "effect" in the data; leaving it out isn't enough.
    /// </summary>
    public KZ_EffectType effectType;
    public int effectFileID;

    /// <summary>Below 0: none.</summary>
    public int effect = 1;
    public bool noFlip;
    public string particleName = "";
    public int shakeID;
    public string soundName = "";

    /// <summary>Where it hits, relative to the target.</summary>
    public float posX;
    public float posY;
    public float posZ;

    /// <summary>The maximal random distance from there.</summary>
    public float range;

    /// <summary>Its share of the action's damage.</summary>
    public float ratio = 100;

    /// <summary>
    /// The factory makes a new object for each element. A reused one would put the same hit in the
    /// array several times and carry values over from one element to the next.
    /// </summary>
    public static KZ_HitDefine[] ParseJSONArray(ref Utf8JsonReader list) => [.. Fields.ReadAll(ref list, static () => new())];

    /// <summary>
    /// A shallow copy is enough, as the fields are numbers, flags, enums and strings, which can't
    /// be changed in place. A field with a list or another mutable object would be shared between
    /// both copies.
    /// </summary>
    public KZ_HitDefine Clone() => (KZ_HitDefine)MemberwiseClone();
}
