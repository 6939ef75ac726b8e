namespace Lanterns.App;

/// <summary>Terms, credits and help.</summary>
internal sealed class AboutFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
        [(HomeTarget.OtherSub, new HomeScreen<KZ_OtherInfoClas>())];
}
