namespace Lanterns.Content.Figures;

/// <summary>An entry of the <see cref="Bestiary"/>.</summary>
public sealed record Species(string Title, Element Element, Func<Ink, Creature> Create, bool IsBoss = false)
{
    public const float Pen = 4;

    /// <summary>The name on the command line and of files: "reef-turtle".</summary>
    public string Name => Title.ToLowerInvariant().Replace(' ', '-');
}
