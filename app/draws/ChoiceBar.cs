namespace Lanterns.App;

/// <summary>Shows how many more lanterns earn a free choice of a character, and how many choices are left.</summary>
public sealed class ChoiceBar : Component
{
    [Child("Count")] private readonly Text count = null!;
    [Child("Way")] private readonly Gauge way = null!;
    [Child("GetCount")] private readonly Text earned = null!;
    [Child("GachaExchangeButton/ButtonGraphic/Badge")] private readonly Node badge = null!;
    [Child("GachaExchangeButton/ButtonGraphic/Badge/Count")] private readonly Text left = null!;

    /// <param name="banner">the banner in sight; the bar only belongs to the first</param>
    public void Show(KZ_GachaInfo info, int banner)
    {
        int need = info.selectableGiftGachaNeed, lit = need > 0 ? info.selectableGiftGachaCount % need : 0;
        bool isOpen = need > 0 && info.selectableGiftGet < info.selectableGiftMax;
        count.Words = isOpen ? $"{lit}/{need}" : "-/-";
        way.Value = isOpen ? (float)lit / need : 1;
        earned.Words = $"{info.selectableGiftGet}/{info.selectableGiftMax}";
        left.Words = $"{Math.Max(0, info.ChoicesLeft)}";
        badge.Active = info.ChoicesLeft > 0;
        Node.Active = banner == 0 && info.selectableGiftMax > 0 && info.selectableGiftReceived < info.selectableGiftMax;
    }
}
