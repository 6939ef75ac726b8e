/*
 * Twelve kinds of being, numbered from Human, which is the default value.
 */
namespace Lanterns.Content.Figures;

public enum Race
{
    Human,
    Elf,
    Beast,
    Dragon,
    Spirit,
    Machine,
    Undead,
    Mer,
    Bird,
    Giant,
    Fairy,
    Slime,
}
