namespace Lanterns.App;

/// <summary>Lanterns with somebody in them.</summary>
internal sealed class DrawsFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Gacha, new HomeScreen<KZ_GachaMainExClass>
        {
            Room = HomeRoom.Gacha, Music = "BGM/Gacha", HasNews = static () => KZ_GlobalData.Instance.GachaProbabilityUp,
        }),
    ];
}
