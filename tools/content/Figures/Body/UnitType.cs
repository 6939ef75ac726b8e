/*
 * Six unit types; Balance is 0 and so the default value.
 */
namespace Lanterns.Content.Figures;

public enum UnitType
{
    Balance,
    Assassin,
    Tank,
    Ranger,
    Mage,
    Healer,
}
