using System.Globalization;
using System.Text.Json;
using Lanterns.Platform;

namespace Lanterns.Content.Figures;

/// <summary>
/// Full picture, icon, cut-in and battle figure for every row of the character table. A row that uses another row's art, by an
/// alias, gets no file of its own.
/// </summary>
public sealed class FigureBook : Cookbook
{
    /// <summary>Pixels per unit: full pictures are 512 units high, icons 192, cut-ins 512 wide.</summary>
    private const float FullScale = 2, IconScale = 1.25f, CutInScale = CutIn.Width / 512;

    /// <summary>Of the game's code, only the file formats matter, not how figures are shown.</summary>
    public override IReadOnlyList<string> Sources =>
    [
        "content/art/figures", "tools/content/Figures",
        .. new[] { "Figures/FigureSheet", "Figures/FigurePart", "Figures/FigureClip", "Drawing/Portrait" }
            .Select(static name => $"platform/{name}.cs"),
    ];

    public override IEnumerable<Recipe> Recipes(Larder larder)
    {
        IReadOnlyList<FigureRow> rows = FigureRow.Read(larder);
        HashSet<int> known = [.. rows.Select(row => row.Id)];
        bool Borrows(FigureRow row, string alias) => row.Aliases[alias] != row.Id && known.Contains(row.Aliases[alias]);
        return
            from row in rows
            from made in Recipes(row)
            where !Borrows(row, made.Alias)
            select made.Recipe;
    }

    /// <summary>The middle of the face. In banners of several people the game cuts out the strip around it.</summary>
    internal static float FaceX(FigureRow row) => CutIn.Width / 2 + row.CutInOffset * CutInScale;

    private static IEnumerable<(string Alias, Recipe Recipe)> Recipes(FigureRow row)
    {
        string look = row.Creature ?? row.Person.ToString(), offset = row.CutInOffset.ToString(CultureInfo.InvariantCulture);
        yield return (FigureRow.FullAlias, new($"CharFull/Mon_{row.Id:D4}_n", look, bundle => Full(bundle, row)));
        yield return (FigureRow.IconAlias, new($"CharBox/Box_Mon_{row.Id:D4}", look, bundle => Icon(bundle, row)));
        yield return (FigureRow.CutInAlias,
            new($"CutInNew/Cut-in_Monster{row.Id:D4}", $"{look} {offset}", bundle => Strip(bundle, row)));
        yield return (FigureRow.BattleAlias,
            new($"BattleChar/BattleChar{row.Id:D4}Prefab", $"{look} {row.Speaker}", bundle => Battle(bundle, row)));
    }

    private static void Full(BundleWriter bundle, FigureRow row)
    {
        Figure figure = row.Draw();
        using SKImage picture = figure.Full();
        bundle.Picture(picture, FullScale);
        var places = new Dictionary<string, float[]>();
        foreach (var (name, mood) in new[] { (Portrait.BlinkName, Mood.Blink), (Portrait.SpeakName, Mood.Speaking) })
        {
            using SKImage other = figure.Full(mood);
            if (Patch.Between(picture, other) is { } patch)
            {
                bundle.Picture(name, patch.Picture, FullScale);
                places.Add(name, patch.Place);
            }
        }
        bundle.Add(Portrait.FileName, JsonSerializer.SerializeToUtf8Bytes(places));
        using SKImage shadow = SoftShadow.Of(picture);
        bundle.Picture(Portrait.ShadowName, shadow);
    }

    private static void Icon(BundleWriter bundle, FigureRow row)
    {
        using SKImage picture = Canvases.Draw(
            FaceIcon.Size, FaceIcon.Size, canvas => FaceIcon.Paint(canvas, row.Draw()), IconScale);
        bundle.Picture(picture, IconScale);
    }

    private static void Strip(BundleWriter bundle, FigureRow row)
    {
        using SKImage picture = Canvases.Draw(
            CutIn.Width, CutIn.Height, canvas => CutIn.Paint(canvas, row.Draw(), FaceX(row)));
        bundle.Picture(picture, CutInScale);
    }

    private static void Battle(BundleWriter bundle, FigureRow row)
    {
        (FigureSheet sheet, SKImage picture) = new FigureBaker(row.Draw()).Bake();
        using (picture)
        {
            FigureClip[] clips = [.. sheet.Clips.Select(clip => clip with { Triggers = Cry(row, clip.Name) })];
            bundle.Add(FigureSheet.FileName, (sheet with { Clips = clips }).Write());
            bundle.Picture(FigureSheet.PictureFile, picture);
        }
    }

    /// <summary>The cry at the start of the clips "hit" and "die".</summary>
    private static Trigger[]? Cry(FigureRow row, string clip) => (row.Speaker, clip) switch
    {
        (not null, "hit") => [new(0, $"{row.Speaker}_Hit1")],
        (not null, "die") => [new(0, $"{row.Speaker}_Die1")],
        _ => null,
    };
}
