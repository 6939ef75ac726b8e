namespace Lanterns.Logic;

/// <content>The player's parties.</content>
public sealed partial class KZ_GlobalData
{
    public List<KZ_PartyData> partyData = [];

    /// <summary>The one that quests use.</summary>
    public int curParty;
    public int partyUploaded;

    /// <summary>How often the player has changed them since the server last heard of them.</summary>
    public int partyChanges;

    /// <summary>Counts the members. 0 for a party that doesn't exist.</summary>
    public int PartySize(int party) =>
        party >= 0 && party < partyData.Count
            ? partyData[party].charSize = partyData[party].charUID.Count(static uid => uid != 0)
            : 0;

    /// <summary>What its members cost together, as far as they are still there.</summary>
    public int PartyCost(int party) => partyData[party].charUID.Select(FindCharByUID).OfType<KZ_CharData>()
        .Sum(static character => KZ_CharacterTable.Instance.GetCharDefine(character.ID).cost);

    /// <summary>What a party may cost at the player's rank.</summary>
    public int MostPartyCost => KZ_PlayerRankTable.Instance.rankTable[playerData.playerRank].cost;

    /// <summary>Takes out those who are no longer there, and those who are too many; the leader stays, or another one leads.</summary>
    public void PartyVali()
    {
        var owned = charData.Select(static character => character.UID).ToHashSet();
        foreach (KZ_PartyData party in partyData)
        {
            int[] cells = party.charUID;
            int count = 0;
            for (int i = 0; i < cells.Length; i++)
            {
                cells[i] = owned.Contains(cells[i]) ? cells[i] : 0;
                count += cells[i] != 0 ? 1 : 0;
            }
            for (int i = cells.Length - 1; i >= 0 && count > KZ_Define.MAX_PARTY_MEMBER; i--)
            {
                if (cells[i] != 0 && i != party.charLeader)
                {
                    cells[i] = 0;
                    count--;
                }
            }
            party.KeepLeader();
        }
    }

    /// <summary>Chooses the first party with anybody in it, if the chosen one is empty.</summary>
    public void PartyValiTeam()
    {
        if (PartySize(curParty) == 0)
        {
            int filled = partyData.FindIndex(static party => party.charUID.Any(static uid => uid != 0));
            curParty = filled >= 0 ? filled : curParty;
        }
    }

    public int PartyMemberCount() => partyData.Sum(static party => party.charUID.Count(static uid => uid != 0));

    public void SetDefaultParty()
    {
        partyData.ForEach(static party => party.Reset());
        partyData[0].SetDefault();
    }

    public KZ_PartyData ParsePartyJSONObject(Json json, KZ_PartyData party) => party.ParseJSONObject(json);

    /// <summary>Makes as many parties as the player may have and fills them from the save.</summary>
    public void ParsePartyList(Json list)
    {
        SetPartyLimit(playerData.partyTeamLimit);
        FillParties(list);
    }

    /// <summary>Makes this many empty parties. Those of which the server hasn't heard stay.</summary>
    public void SetPartyLimit(int limit)
    {
        playerData.partyTeamLimit = limit;
        if (partyChanges == 0)
        {
            partyData.Clear();
        }
        FillParties();
    }

    /// <summary>Fills the parties from a list, as far as both go.</summary>
    public void FillParties(Json list)
    {
        foreach ((Json json, KZ_PartyData party) in list.Objects.Zip(partyData))
        {
            ParsePartyJSONObject(json, party);
        }
    }

    private void FillParties()
    {
        // A limit from a damaged file must not fill the memory.
        int limit = Math.Clamp(playerData.partyTeamLimit, 1, 1000);
        while (partyData.Count < limit)
        {
            partyData.Add(new());
        }
    }

    private void ResetParties()
    {
        partyChanges = 0;
        FillParties();
        if (partyData.Count > KZ_Define.MAX_PARTY_DEFAULT)
        {
            partyData.RemoveAt(KZ_Define.MAX_PARTY_DEFAULT);
        }
        partyData.ForEach(static party => party.Reset());
    }
}
