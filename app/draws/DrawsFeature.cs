namespace Lanterns.App;

/// <summary>The gacha: the player lights lanterns and gets the characters in them.</summary>
internal sealed class DrawsFeature : Feature
{
    /// <summary>The free choices that the login told of; used until the list of lanterns is there.</summary>
    private int choices;

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Gacha, new HomeScreen<KZ_GachaMainExClass>
        {
            Button = BarButton.Gacha, Music = "BGM/Gacha", HasNews = () => KZ_GlobalData.Instance.GachaProbabilityUp || HasChoice(),
        }),
    ];

    public override void ReadLogin(Json reply)
    {
        choices = reply["choicesLeft"].Int;
        KZ_GachaList.Instance.Reset();
    }

    private bool HasChoice() => KZ_GachaList.Instance.infoList is { Count: > 0 } list
        ? list.Exists(static info => info.ChoicesLeft > 0)
        : choices > 0;
}
