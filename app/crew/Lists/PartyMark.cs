namespace Lanterns.App;

/// <summary>What a character's cell tells of their place: in some party, chosen already, or here to be taken out.</summary>
public enum PartyMark
{
    None, Party, Chosen, TakeOut,
}
