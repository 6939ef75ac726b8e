namespace Lanterns.Content;

/// <summary>Numbered as in the character table.</summary>
public enum Race
{
    Human = 1,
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
