namespace Lanterns.App;

/// <summary>Friends who aren't needed go ashore on far islands, and write.</summary>
internal sealed class ExploreFeature : Feature
{
    private const int Tilly = 66, MayWeGo = 1320104, PostHasCome = 20105;

    /// <summary>The maps that post has come from.</summary>
    private readonly Told told = new();

    public override string Switch => "newExploreEnabled";

    public override (int Character, int Text) Opening => (Tilly, MayWeGo);

    public override IEnumerable<IGameTable> Tables =>
        [JX_Explore2Table.Instance, JX_Explore2ItemPoolTable.Instance, JX_ExploreSkillTable.Instance];

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Explore, new HomeScreen<JX_Explore2Class>
        {
            Room = HomeRoom.Characters, KeepsIcons = true, Account = "ashore", Music = "BGM/Postcards",
            HasNews = static () => HasPost() || KZ_GlobalData.Instance.exploreMap.Count == 0,
            Way = static () => KZ_MainButtonBarClass.instance?.ExploreButtonClick(),
        }),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
        [new LoginStep<JX_ClientExplore2ListGet>(LoginTurn.Characters, static request => request.Execute()) { IsOptional = true }];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Rooms, TellPost)];

    private static bool HasPost() => KZ_GlobalData.Instance.exploreMap.Values.Any(ExploreMaps.Waits);

    private IEnumerator TellPost()
    {
        if (told.HasMore(KZ_GlobalData.Instance.exploreMap.Values.Where(ExploreMaps.Waits).Select(static map => map.map)))
        {
            KZ_MessageClass.ShowSys(PostHasCome, "postcard");
        }
        yield break;
    }
}
