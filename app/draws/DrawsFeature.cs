namespace Lanterns.App;

/// <summary>Lanterns with somebody in them.</summary>
internal sealed class DrawsFeature : Feature
{
    /// <summary>How many free choices waited at the login, before the lanterns were looked at.</summary>
    private int choices;

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Gacha, new HomeScreen<KZ_GachaMainExClass>
        {
            Room = HomeRoom.Gacha, Music = "BGM/Gacha", HasNews = () => KZ_GlobalData.Instance.GachaProbabilityUp || HasChoice(),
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
