namespace Lanterns.App;

/// <summary>Everybody who could stand in a cell of a party. Whoever stands there comes first, to be taken out.</summary>
public sealed class KZ_CharacterListPartyClass : KZ_CharacterListBaseClass<KZ_CharacterListPartyClass>, IWindow
{
    /// <summary>The cost of those who never fight.</summary>
    private const int NeverFights = 999;

    public static string Layout => "CharListParty";

    /// <param name="slot">the cell that the player wants to fill</param>
    public void Mode(int party, int slot, Action selectCallback)
    {
        int[] members = Data.partyData[party].charUID;
        MemberSelect = members[slot];
        PopUp(selectCallback, Data.charData, entry =>
        {
            int cell = Array.IndexOf(members, entry.UID);
            entry.Party = cell < 0 ? PartyMark.None : cell == slot ? PartyMark.TakeOut : PartyMark.Party;
            // Whoever is away fights all the same; here their place in the party comes first.
            entry.Note = cell < 0 ? entry.Note : null;
            entry.CanSelect = cell == slot || (cell < 0 && entry.Design.cost != NeverFights);
        });
    }
}
