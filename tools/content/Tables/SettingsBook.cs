namespace Lanterns.Content.Tables;

/// <summary>The keys and addresses that client and server share.</summary>
public sealed class SettingsBook : Cookbook
{
    private const string Name = "settings.json";

    public override IReadOnlyList<string> Sources => [];

    public override IEnumerable<Recipe> Recipes(Larder larder) => [];

    public override IEnumerable<PlainFile> PlainFiles(Larder larder) =>
        [new("data/" + Name, larder.Text(Name), () => File.ReadAllBytes(larder.PathOf(Name)))];
}
