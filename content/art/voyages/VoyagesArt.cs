using Lanterns.Content.Painting;
using Lanterns.Content.Places;

namespace Lanterns.Content.Voyages;

/// <summary>
/// Charts, their stations and the lamps along the route. Each exists in colour, and in ink for players who haven't been there.
/// </summary>
internal sealed class VoyagesArt() : FeatureArt("voyages")
{
    public override IEnumerable<Part> Parts =>
    [
        new("voyages-lamp", 100, 100, default, static (p, box) => Lamp(p, box)),
        new("voyages-lamp-ink", 100, 100, default, static (p, box) => p.InkDrawing(box, () => Lamp(p, box))),
    ];

    public override IEnumerable<FlatPicture> Pictures =>
    [
        .. SkyStations.Sights, .. SkyStations.Shops, .. SkyStations.Enemies, .. SkyStations.Windows, .. SkyStations.Weather,
        new("Airship/Route/Rose", 460, 460, static p => SkyChart.Rose(p, 230, 230, 190, 1)),
        .. SkyChart.All.Select(static chart => new FlatPicture(chart.Name, SkyChart.Width, SkyChart.Height, chart.Draw, .75f)),
    ];

    private static void Lamp(Painter p, Box box) => p.HangingLantern(box.MidX, box.MidY, 72, shine: .1f);
}
