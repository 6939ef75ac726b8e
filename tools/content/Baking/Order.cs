using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>A recipe or plain file, ready to be baked.</summary>
/// <param name="Name">for "--only" and for messages</param>
/// <param name="Files">where the result is written, below the output folder</param>
/// <param name="Origin">a digest of everything it is made from</param>
internal sealed record Order(string Name, IReadOnlyList<string> Files, string Origin, Func<byte[]> Make)
{
    public static Order Of(Recipe recipe, string origin)
    {
        string bundle = recipe.Path + Bundle.Extension;
        return new(recipe.Path, recipe.Ships ? [$"bundles/{bundle}", $"builtin/{bundle}"] : [$"bundles/{bundle}"], origin, () =>
        {
            using var bytes = new MemoryStream();
            using (var writer = new BundleWriter(bytes))
            {
                recipe.Make(writer);
            }
            return bytes.ToArray();
        });
    }

    public static Order Of(PlainFile file, string origin) => new(file.Path, [file.Path], origin, file.Make);
}
