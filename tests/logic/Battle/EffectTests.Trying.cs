/*
 * Turns a table of effects into a test: Check takes the effect from the front of each line, Try
 * applies it to a prepared character, and the line is rebuilt from what changed. Values is read
 * before and after the effect, and Change writes the difference as text. Whole lines are compared,
 * so the wording and order made here are the format of the tables.
 */
using System.Globalization;
using System.Reflection;

namespace Lanterns.Tests.Logic;

/// <content>Applies a single effect to a character, and lists everything that has changed afterwards.</content>
public sealed partial class EffectTests
{
    private void Check(string table, string borne = "")
    {
        string[] lines = table.Split('\n');
        Assert.Equal(lines, lines.Select(static line => line.Split(" | ")[0])
            .Select(effect => $"{effect} | {string.Join(", ", Try(effect, borne))}"));
    }

    private IEnumerable<string> Try(string effect, string borne)
    {
        // The two get different attributes, and both are doubled by effects, so a result shows
        // whose value an effect uses and whether it is the base or the present one.
        KZ_BattleCharacterClass source = arena.Character(slot: 7), one = arena.Character(102);
        (source.baseAttr.Atk, source.baseAttr.Hel) = (1500, 300);
        Arena.Apply(source, """{"AttackUP":100,"HealUP":100}""");
        Arena.Apply(one, """
            {"AttackUP":100,"DefenceUP":100,"HealUP":100,"HPUP":100,"PoisonDamageUp":50,"BleedDamageUp":100}
            """);
        if (borne != "")
        {
            // Gives ClearSingleID an effect to find by its number 7.
            Arena.Apply(one, """{"CriticalUp":1}""", "\"singleID\":7,");
            foreach (string state in borne.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            {
                Arena.Apply(one, state);
            }
        }
        (one.HP, one.SP, one.accumulatedPoison, one.curActionTotalDamage) = (1800, 5, 300, 900);
        // Life, points, poison and barrier are set only after the preparing effects, which could
        // otherwise change them. They lie between their limits, so both gains and losses show.
        one.SetBarrier(500);
        one.state = KZ_CharacterState.CHAR_FINISH;

        KZ_Modifier modifier = Assert.Single(Arena.Skill($"{{{effect}}}").Modifiers.All);
        Dictionary<string, object> before = Values(one);
        // Applies the effect directly at level 5, whatever its apply time, so no turn or wave has
        // to pass.
        modifier.Apply(source, one, 5);
        return
        [
            .. modifier.processOrder == KZ_ModifierProcessOrder.NORMAL ? [] : new[] { $"{modifier.processOrder}" },
            .. modifier.applyTime == KZ_ModifierApplyTime.ALWAYS ? [] : new[] { $"{modifier.applyTime}" },
            .. modifier.isSectionExpired ? ["until the next wave"] : Array.Empty<string>(),
            .. Values(one).Where(value => !value.Value.Equals(before[value.Key]))
                .Select(value => $"{value.Key} {Change(before[value.Key], value.Value)}").Order(StringComparer.Ordinal),
            .. States(modifier.stateType),
        ];
    }

    /// <summary>
    /// Finds fields by reflection, so a new public value field shows up in the tables as soon as an
    /// effect changes it. Lists are joined into text, because comparing the same list object before
    /// and after would show no change.
    /// </summary>
    private static Dictionary<string, object> Values(KZ_BattleCharacterClass one)
    {
        Type all = typeof(KZ_BattleCharacterBaseClass);
        var values = all.GetFields().Where(static field => field.FieldType.IsValueType && field.Name != "newHP")
            .Select(field => (field.Name, Value: field.GetValue(one)!))
            .Concat(new[] { "HP", "MaxHP", "SP", "MaxSP" }
                .Select(name => (name, all.GetProperty(name)!.GetValue(one)!)))
            .ToDictionary();
        foreach (FieldInfo field in typeof(KZ_AbilityFactor).GetFields())
        {
            values[field.Name] = field.GetValue(one.abilityFactor)!;
        }
        values["commonEffectIDList"] = string.Join(' ', one.commonEffectIDList);
        values["attackRaceDefOverrideList"] = string.Join(' ', one.attackRaceDefOverrideList.Select(
            static race => FormattableString.Invariant($"{race.conditionValue} keeps {race.overrideValue}")));
        return values;
    }

    /// <summary>
    /// Masks are written as the states gained and lost, other values as they are afterwards.
    /// </summary>
    private static string Change(object before, object after) => (before, after) switch
    {
        (ulong old, ulong now) => string.Concat([
            .. States(now & ~old).Select(static state => "+" + state),
            .. States(old & ~now).Select(static state => "-" + state)]),
        (_, float number) => number.ToString("0.###", CultureInfo.InvariantCulture),
        _ => $"{after}",
    };

    private static IEnumerable<string> States(ulong mask) =>
        KZ_Modifier.buffStateName.Where((_, index) => (mask & (1UL << index)) != 0);
}
