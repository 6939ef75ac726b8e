namespace Lanterns.Content.Tables;

/// <summary>
/// The scripts of the episodes. They are also shipped with the program, so that a scene never waits for a download.
/// </summary>
public sealed class EpisodeBook : Cookbook
{
    public override IReadOnlyList<string> Sources => [];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        from file in larder.Files("drama", "*.json")
        let text = larder.Text(file)
        select new Recipe("Drama/" + Path.GetFileNameWithoutExtension(file), text, bundle => bundle.Text(text)) { Ships = true };
}
