namespace Lanterns.App;

/// <summary>Shore leave: characters explore islands, and send postcards with what they find.</summary>
internal sealed class ExploreFeature : Feature
{
    private const int Tilly = 66, MayWeGo = 1320104, PostHasCome = 20105;

    /// <summary>The chapters whose post the player has been told about.</summary>
    private readonly SeenNews seen = new();

    public override string Switch => "newExploreEnabled";

    public override (int Character, int Text) Opening => (Tilly, MayWeGo);

    public override IEnumerable<IGameTable> Tables =>
        [JX_Explore2Table.Instance, JX_Explore2ItemPoolTable.Instance, JX_ExploreSkillTable.Instance];

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Explore, new HomeScreen<JX_Explore2Class>
        {
            Button = BarButton.Characters, KeepsIcons = true, Account = "ashore", Music = "BGM/Postcards",
            HasNews = static () => HasPost() || KZ_GlobalData.Instance.exploreMap.Count == 0,
            Opener = static () => KZ_MainButtonBarClass.instance?.ExploreButtonClick(),
        }),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
        [new LoginStep<JX_ClientExplore2ListGet>(LoginTurn.Characters, static request => request.Execute()) { IsOptional = true }];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Features, TellPost)];

    private static bool HasPost() => KZ_GlobalData.Instance.exploreMap.Values.Any(ExploreMaps.Waits);

    private IEnumerator TellPost()
    {
        if (seen.HasMore(KZ_GlobalData.Instance.exploreMap.Values.Where(ExploreMaps.Waits).Select(static map => map.map)))
        {
            KZ_MessageClass.ShowSys(PostHasCome, "postcard");
        }
        yield break;
    }
}
