using Lanterns.Content.Figures;
using Lanterns.Content.Lanterns;

namespace Lanterns.Content.Painting;

/// <summary>The large pictures above the lanterns, which show who can appear.</summary>
public sealed class DrawBook : Cookbook
{
    public override IReadOnlyList<string> Sources =>
    [
        "tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places", "content/art/lanterns",
        "content/art/figures", "tools/content/Figures",
    ];

    /// <summary>The fallback for pictures that the event server doesn't have.</summary>
    public override IEnumerable<Recipe> Recipes(Larder larder)
    {
        Dictionary<int, FigureRow> everybody = Everybody(larder);
        return
        [
            new("Gacha/bannerC_01", "", bundle => Make(everybody, "festival", "9 5 1", "", "").Bake(bundle)) { Ships = true },
        ];
    }

    public override IEnumerable<PlainFile> PlainFiles(Larder larder)
    {
        Dictionary<int, FigureRow> everybody = Everybody(larder);
        return larder.Rows("event/draws.tsv").SelectMany(row => EventImage.InEachLanguage(row, 3,
            (cells, title, line) => Make(everybody, cells[1], cells[2], title, line)));
    }

    private static Dictionary<int, FigureRow> Everybody(Larder larder) => FigureRow.Read(larder).ToDictionary(row => row.Id);

    private static FlatPicture Make(Dictionary<int, FigureRow> everybody, string place, string crew, string title, string line) =>
        new("", CrewBanners.Width, CrewBanners.Height, p =>
            p.CrewBanner(place, [.. crew.Split(' ').Select(id => everybody[int.Parse(id)].Draw().Full())], title, line));
}
