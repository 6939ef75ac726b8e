using Lanterns.Content.Lanterns;
using Lanterns.Content.Places;

namespace Lanterns.Content.Painting;

/// <summary>What the event server hands out: its lists as they are written, banners in each language, and pictures without words.</summary>
public sealed class NewsBook : Cookbook
{
    private const float BannerScale = 2;

    /// <summary>By the columns of their words. The second one's pictures are for all who have none of their own.</summary>
    private static readonly (Language Language, string Ending)[] Editions =
        [(Language.English, "-en"), (Language.TraditionalChinese, ""), (Language.Japanese, "-jp")];

    public override IReadOnlyList<string> Sources =>
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places", "content/art/lanterns"];

    public override IEnumerable<PlainFile> PlainFiles(Larder larder) =>
    [
        .. larder.Files("event", "*.json").Select(file => new PlainFile(
            "event/Data/" + Path.GetFileName(file), larder.Text(file), () => File.ReadAllBytes(larder.PathOf(file)))),
        .. larder.Text("event/banners.tsv").Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1)
            .SelectMany(row => Banners(row.TrimEnd('\r'))),
        .. LanternBook.Tabs.Concat(RouteCharts.All).Select(picture => Image(picture, "")),
    ];

    /// <param name="row">file, art, size, and a title and a line for each edition</param>
    private static IEnumerable<PlainFile> Banners(string row)
    {
        string[] cells = row.Split('\t');
        float[] size = [.. cells[2].Split('x').Select(float.Parse)];
        return Editions.Select((edition, i) => Image(new(cells[0] + edition.Ending, size[0], size[1],
            p => p.Banner(size[0], size[1], cells[1], cells[3 + 2 * i], cells[4 + 2 * i]), BannerScale)
        { Language = edition.Language }, row));
    }

    private static PlainFile Image(FlatPicture picture, string ingredients) => new($"event/Image/{picture.Name}.png", ingredients, () =>
    {
        using SKImage image = Picture.Draw(picture.Width, picture.Height, picture.Draw, picture.Scale, picture.Language);
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    });
}
