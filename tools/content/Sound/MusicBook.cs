using System.Text.RegularExpressions;

namespace Lanterns.Content.Sound;

/// <summary>One piece of music for every score in content/art/scores.</summary>
internal sealed partial class MusicBook : SoundBook
{
    /// <summary>What the game plays when a piece is missing. It asks for it with a space in the name.</summary>
    private static readonly (string Score, string Name) Fallback = ("WindElement", "Wind Element");

    private const string Title = "Title";

    public override IReadOnlyList<string> Sources => [Machinery];

    public override IEnumerable<Piece> Pieces(Larder larder)
    {
        foreach (string file in larder.Files("art/scores", "*.txt"))
        {
            string name = Path.GetFileNameWithoutExtension(file), text = Written(larder, file);
            Piece piece = new($"BGM/{name}", text, () => Studio.Record(Score.Read(name, text)))
            {
                Key = () => Score.Read(name, text).Text("key"),
                Ships = name == Title,
            };
            yield return piece;
            if (name == Fallback.Score)
            {
                yield return piece with { Path = $"BGM/{Fallback.Name}", Ships = true };
            }
        }
    }

    /// <summary>A piece that is "like" another one can use all that stands there.</summary>
    private static string Written(Larder larder, string file)
    {
        string text = larder.Text(file);
        Match like = Like().Match(text);
        return like.Success ? $"{Written(larder, $"art/scores/{like.Groups[1].Value}.txt")}\n{text}" : text;
    }

    [GeneratedRegex(@"^like (\w+)", RegexOptions.Multiline)]
    private static partial Regex Like();
}
