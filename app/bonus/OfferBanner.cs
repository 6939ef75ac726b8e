namespace Lanterns.App;

/// <summary>An offer as a picture at the foot of a screen. It slides in when it is loaded; a tap opens the offer.</summary>
public sealed class OfferBanner : Component
{
    private const float Below = -560, Speed = 2000;

    [Child("Strip")] private readonly UIFadeInOut strip = null!;
    [Child("Strip/ButtonGraphic/Picture")] private readonly TextureQuad picture = null!;

    private KZ_BannerDefine? CurBanner;

    /// <summary>The picture to show if there is no offer; empty for none.</summary>
    public string Usual { get; set; } = "";

    /// <summary>Shows the first of these offers that is on now.</summary>
    /// <param name="shown">runs when a picture appears and needs room</param>
    public void Show(List<KZ_BannerDefine> offers, Action? shown = null) =>
        Show(offers.Find(static offer => Announced.IsOn(offer.startTime, offer.endTime)), shown);

    /// <summary>Shows this offer, whatever its time.</summary>
    public void Show(KZ_BannerDefine? offer, Action? shown = null)
    {
        CurBanner = offer;
        StartTask(LoadBanner(shown));
    }

    public void Hide()
    {
        StopTask(nameof(LoadBanner));
        if (strip.Node.Active)
        {
            strip.MoveEffectV(Below, Speed, false);
        }
    }

    public void BannerButton()
    {
        if (CurBanner is { } offer)
        {
            KZ_BannerCommandClass.Cmd(offer.Type, offer.value, offer.valueStr);
        }
    }

    protected override void OnCreated() => strip.Node.Active = false;

    private IEnumerator LoadBanner(Action? shown)
    {
        var loader = new KZ_ImageLoader();
        yield return loader.Load(CurBanner?.name ?? Usual);
        if (loader.texture is { } texture)
        {
            picture.Texture = texture;
            picture.Size = picture.Size with { Y = picture.Size.X * texture.Height / texture.Width };
            strip.Node.Active = true;
            strip.MoveEffectV(Below, 0, Speed, false);
            shown?.Invoke();
        }
    }
}
