/*
 * Holds one row of a character's body effects: the mode, the animation or particles to show, and a
 * position. Each setter in Fields takes its value from the shared reader by ref.
 * KZ_BattleBodyEffectList collects the rows in order, and its GetData returns the first with the
 * wanted mode, so a later row for the same mode isn't found.
 */
using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>An effect that is visible on a character's body.</summary>
public sealed class KZ_BattleBodyEffect
{
    private static readonly JsonRows<KZ_BattleBodyEffect> Fields = new()
    {
        { "mode", static (effect, ref value) => effect.mode = value.Int() },
        { "effectType", static (effect, ref value) => effect.effectType = (KZ_EffectType)value.Int() },
        { "effectFileID", static (effect, ref value) => effect.effectFileID = value.Int() },
        { "effect", static (effect, ref value) => effect.effect = value.Int() },
        { "particleName", static (effect, ref value) => effect.particleName = value.Word() },
        { "posX", static (effect, ref value) => effect.posX = value.Float() },
        { "posY", static (effect, ref value) => effect.posY = value.Float() },
        { "posZ", static (effect, ref value) => effect.posZ = value.Float() },
    };

    /// <summary>The mode of the character in which it is visible.</summary>
    public int mode;
    /// <summary>
    /// A row without this key stays at ANIMATION, whose value is 0.
    /// </summary>
    public KZ_EffectType effectType;
    public int effectFileID;

    /// <summary>Below 0: none.</summary>
    public int effect;
    public string particleName = "";
    public float posX;
    public float posY;
    public float posZ;

    public static List<KZ_BattleBodyEffect> ParseJSONArray(ref Utf8JsonReader list) =>
        Fields.ReadAll(ref list, static () => new());
}
