namespace Lanterns.App;

/// <summary>What home can show. A new screen is a line here; its buttons wake up by themselves.</summary>
internal static class HomeScreens
{
    private static readonly IReadOnlyDictionary<HomeTarget, HomeScreen> All = new Dictionary<HomeTarget, HomeScreen>
    {
        [HomeTarget.Home] = new HomeScreen<KZ_MainInfoClass>(static screen => KZ_MainButtonBarClass.instance?.ShowHome(screen)),
        [HomeTarget.Internet] = new HomeScreen<KZ_CommunicationClass>(),
        [HomeTarget.Volume] = new HomeScreen<KZ_AudioOptionLayer>(),
    };

    /// <summary>Null for what isn't built yet.</summary>
    public static HomeScreen? Find(HomeTarget target) => All.GetValueOrDefault(target);
}
