namespace Lanterns.Logic;

/// <summary>What enemies leave when somebody strikes them, and what it is good for.</summary>
internal static class DropModifiers
{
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

public sealed class SparkDropMoneyRateUp(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.sparkMoneyDropUp += modifyValue + addPower;
}

public sealed class SparkDropSoulRateUp(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.sparkSoulDropUp += modifyValue + addPower;
}

public sealed class SparkDropSStoneRateUp(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.sparkSStoneDropUp += modifyValue + addPower;
}

public sealed class SparkDropRStoneRateUp(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.sparkRStoneDropUp += modifyValue + addPower;
}

public sealed class HitDropMoneyRateUp(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.hitMoneyDropUp += modifyValue + addPower;
}

public sealed class HitDropSStoneRateUp(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.hitSStoneDropUp += modifyValue + addPower;
}

public sealed class HitDropRStoneRateUp(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.hitRStoneDropUp += modifyValue + addPower;
}

/// <summary>Stones heal it better.</summary>
public sealed class RStoneEffect(float value) : KZ_Modifier(value)
{
    private readonly float factor = 1 + (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.RStoneFactor *= factor + (addPower * 0.01f);
}
