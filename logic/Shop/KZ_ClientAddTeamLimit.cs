namespace Lanterns.Logic;

/// <summary>For one more party.</summary>
public sealed class KZ_ClientAddTeamLimit() : CapacityClient("add_team_limit", "teamLimit", Grow)
{
    private static void Grow(int limit)
    {
        Data.playerData.partyTeamLimit = limit;
        while (Data.partyData.Count < limit)
        {
            Data.partyData.Add(new());
        }
    }
}
