/*
 * Chooses the weapon set from the unit type in the record; a type without an arm of its own gets
 * HealerArms.
 */
namespace Lanterns.Content.Figures;

/// <summary>What each unit type fights with.</summary>
public static class Armoury
{
    public static Arms Of(Subject subject) => subject.Look.Record.Type switch
    {
        UnitType.Balance => new BalanceArms(subject),
        UnitType.Assassin => new AssassinArms(subject),
        UnitType.Tank => new TankArms(subject),
        UnitType.Ranger => new RangerArms(subject),
        UnitType.Mage => new MageArms(subject),
        _ => new HealerArms(subject),
    };
}
