namespace Lanterns.Content.Posters;

/// <summary>What a banner says. "^C" and eight digits colour what follows.</summary>
/// <param name="Element">whose sky it is</param>
/// <param name="Colours">two of the title's letters, and the one around them</param>
internal sealed record BannerData(
    string Element, (SKColor First, SKColor Second, SKColor Rim) Colours, string Title, string Subtitle, string[] Dates,
    IReadOnlyList<Offer> Offers);

/// <summary>What comes with this many cubes.</summary>
internal sealed record Offer(string Title, string Content, string Icon, int Count);
