/*
 * Raises what sparks and hits drop, and what stones do, by changing fields of the combatant that
 * has the effect. KZ_Modifier.Families includes this table, so NewModifierFromJSONObject finds the
 * classes here by their keys. The drop effects add to their fields, so several of them sum, while
 * RStoneEffect multiplies, so several of them compound.
 */
namespace Lanterns.Logic;

/// <summary>Effects on what enemies drop when they are hit, and on what stones do.</summary>
internal static class DropModifiers
{
    /// <summary>
    /// Keys must match the data, because a key that no family knows only logs a warning and gives
    /// no effect. Souls have a rate for sparks here, but none for hits.
    /// </summary>
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "SparkDropMoneyRateUp", static value => new SparkDropMoneyRateUp(value.Float) },
        { "SparkDropSoulRateUp", static value => new SparkDropSoulRateUp(value.Float) },
        { "SparkDropSStoneRateUp", static value => new SparkDropSStoneRateUp(value.Float) },
        { "SparkDropRStoneRateUp", static value => new SparkDropRStoneRateUp(value.Float) },
        { "HitDropMoneyRateUp", static value => new HitDropMoneyRateUp(value.Float) },
        { "HitDropSStoneRateUp", static value => new HitDropSStoneRateUp(value.Float) },
        { "HitDropRStoneRateUp", static value => new HitDropRStoneRateUp(value.Float) },
        { "RStoneEffect", static value => new RStoneEffect(value.Float) },
    };
}

/// <summary>
/// Adds to the field instead of setting it, so amounts of 10 and 20 raise it by 30 in either order.
/// </summary>
public sealed class SparkDropMoneyRateUp(float value)
    : AmountModifier(value, static (_, one, amount) => one.sparkMoneyDropUp += amount);

public sealed class SparkDropSoulRateUp(float value)
    : AmountModifier(value, static (_, one, amount) => one.sparkSoulDropUp += amount);

public sealed class SparkDropSStoneRateUp(float value)
    : AmountModifier(value, static (_, one, amount) => one.sparkSStoneDropUp += amount);

public sealed class SparkDropRStoneRateUp(float value)
    : AmountModifier(value, static (_, one, amount) => one.sparkRStoneDropUp += amount);

public sealed class HitDropMoneyRateUp(float value)
    : AmountModifier(value, static (_, one, amount) => one.hitMoneyDropUp += amount);

public sealed class HitDropSStoneRateUp(float value)
    : AmountModifier(value, static (_, one, amount) => one.hitSStoneDropUp += amount);

public sealed class HitDropRStoneRateUp(float value)
    : AmountModifier(value, static (_, one, amount) => one.hitRStoneDropUp += amount);

/// <summary>Increases the healing by stones.</summary>
public sealed class RStoneEffect(float value)
    : ShareModifier(value, 1, static (_, one, factor) => one.RStoneFactor *= factor);
