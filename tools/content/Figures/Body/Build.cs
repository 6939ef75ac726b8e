namespace Lanterns.Content.Figures;

/// <summary>
/// Proportions. In pictures people are 2.6 heads tall; in battle, where they are small, only 2.1, to keep their faces readable.
/// </summary>
public sealed record Build(float Legs, float Head)
{
    public static readonly Build Picture = new(.86f, 1.14f);
    public static readonly Build Small = new(.60f, 1.34f);
}
