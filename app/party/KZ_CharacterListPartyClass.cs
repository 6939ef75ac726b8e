namespace Lanterns.App;

/// <summary>
/// Lets the player choose a character for a cell of the party. The one who stands there comes first, and can be taken out.
/// </summary>
public sealed class KZ_CharacterListPartyClass : KZ_CharacterListBaseClass<KZ_CharacterListPartyClass>, IWindow
{
    /// <summary>The cost that marks characters who can't fight.</summary>
    private const int NeverFights = 999;

    public static string Layout => "CharListParty";

    /// <param name="slot">the cell to fill</param>
    public void Mode(int party, int slot, Action selectCallback)
    {
        int[] members = Data.partyData[party].charUID;
        MemberSelect = members[slot];
        PopUp(selectCallback, Data.charData, entry =>
        {
            int cell = Array.IndexOf(members, entry.UID);
            entry.Party = cell < 0 ? PartyMark.None : cell == slot ? PartyMark.TakeOut : PartyMark.Party;
            // Exploring characters can still fight, so for members the mark of the party is enough.
            entry.Note = cell < 0 ? entry.Note : null;
            entry.CanSelect = cell == slot || (cell < 0 && entry.Design.cost != NeverFights);
        });
    }
}
