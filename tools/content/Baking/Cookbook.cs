namespace Lanterns.Content;

/// <summary>
/// Recipes that belong together. Every class that derives from this one is found and baked; there is no list to add it to.
/// </summary>
public abstract class Cookbook
{
    /// <summary>
    /// Files and folders below the project's root. When one of them changes, all recipes of this book are baked again.
    /// </summary>
    public abstract IReadOnlyList<string> Sources { get; }

    public virtual IEnumerable<Recipe> Recipes(Larder larder) => [];

    public virtual IEnumerable<PlainFile> PlainFiles(Larder larder) => [];
}
