/*
 * Describes one speech of an enemy, with its bubble, timing, animation and particles.
 * KZ_ActionRate reads one for before an action and one for after it, each through the setters in
 * Fields.
 */
namespace Lanterns.Logic;

/// <summary>Something that an enemy says.</summary>
public sealed class KZ_BattleSpeech
{
    private static readonly JsonFields<KZ_BattleSpeech> Fields = new()
    {
        { "id", static (speech, value) => speech.id = value.Int },
        { "bubble", static (speech, value) => speech.bubbleType = value.Int },
        { "timeWait", static (speech, value) => speech.timeWait = value.Float },
        { "aniName", static (speech, value) => speech.aniName = value.Word },
        { "particleName", static (speech, value) => speech.particleName = value.Word },
        { "particleOffset", static (speech, value) => speech.particleOffset = value.Vector() ?? speech.particleOffset },
    };

    /// <summary>See <see cref="ST.battleSpeech"/>.</summary>
    public int id;
    public int bubbleType;

    /// <summary>How many seconds each page stays.</summary>
    public float timeWait = 2;
    public string aniName = "";
    public string particleName = "";
    /// <summary>
    /// Stays as it was if Vector() gives null for the JSON value, so the field itself never needs a
    /// null check.
    /// </summary>
    public Vector3 particleOffset;

    public static KZ_BattleSpeech ParseJSONObject(Json json) => Fields.Read(json, new());
}
