using Lanterns.Content.Lanterns;
using Lanterns.Content.Places;

namespace Lanterns.Content.Painting;

/// <summary>What the event server delivers: its data files, banners in each language, and pictures without text.</summary>
public sealed class NewsBook : Cookbook
{
    private const float BannerScale = 2;

    public override IReadOnlyList<string> Sources =>
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places", "content/art/lanterns", "content/art/events"];

    public override IEnumerable<PlainFile> PlainFiles(Larder larder) =>
    [
        .. larder.Files("event", "*.json").Select(file => new PlainFile(
            "event/Data/" + Path.GetFileName(file), larder.Text(file), () => File.ReadAllBytes(larder.PathOf(file)))),
        .. larder.Rows("event/banners.tsv").SelectMany(row => EventImage.InEachLanguage(row, 3, Banner)),
        // The game adds the words. It asks for the second picture in all languages but Japanese.
        .. new[] { "", "-2" }.Select(static ending =>
            EventImage.Make(new("banner-o_friendscode" + ending, 984, 206, static p => p.TwoShips(984, 206), BannerScale))),
        .. LanternBook.Tabs.Concat(RouteCharts.All).Append(Banners.WithoutOffer).Select(picture => EventImage.Make(picture)),
    ];

    private static FlatPicture Banner(string[] cells, string title, string line)
    {
        float[] size = [.. cells[2].Split('x').Select(float.Parse)];
        return new("", size[0], size[1], p => p.Banner(size[0], size[1], cells[1], title, line), BannerScale);
    }
}
