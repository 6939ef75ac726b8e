namespace Lanterns.App;

/// <summary>What every game has to say about itself.</summary>
internal sealed class AboutFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
        [(HomeTarget.OtherSub, new HomeScreen<KZ_OtherInfoClas>())];
}
