namespace Lanterns.Content.Posters;

/// <summary>The texts of a banner. "^C" and eight hexadecimal digits set the colour of what follows.</summary>
/// <param name="Element">decides the colours of the sky</param>
/// <param name="Colours">two for the title's letters, and one for their outline</param>
internal sealed record BannerData(
    string Element, (SKColor First, SKColor Second, SKColor Rim) Colours, string Title, string Subtitle, string[] Dates,
    IReadOnlyList<Offer> Offers);

/// <summary>A line of the price list: what comes with this many cubes.</summary>
internal sealed record Offer(string Title, string Content, string Icon, int Count);
