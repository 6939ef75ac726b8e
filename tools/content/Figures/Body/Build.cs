namespace Lanterns.Content.Figures;

/// <summary>
/// Pictures show people 2.6 heads high; small ones, in battle, are 2.1 heads high, or their faces would be lost.
/// </summary>
public sealed record Build(float Legs, float Head)
{
    public static readonly Build Picture = new(.86f, 1.14f);
    public static readonly Build Small = new(.60f, 1.34f);
}
