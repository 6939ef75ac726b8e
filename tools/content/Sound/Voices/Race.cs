namespace Lanterns.Content.Sound;

/// <summary>The races, numbered as in the character table.</summary>
internal enum Race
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
