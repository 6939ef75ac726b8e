namespace Lanterns.App;

/// <summary>The mark on a character's cell: they are in a party, already chosen, or can be taken out of this place.</summary>
public enum PartyMark
{
    None, Party, Chosen, TakeOut,
}
