namespace Lanterns.Logic;

/// <summary>For one more expedition at the same time.</summary>
public sealed class KZ_ClientAddExploreLimit()
    : CapacityClient("add_explore_limit", "exploreLimit", static limit => Data.playerData.exploreLimit = limit);
