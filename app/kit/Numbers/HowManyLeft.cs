namespace Lanterns.App;

/// <summary>Shows how often the player can still buy something, such as "Left 1 / 3". The layout is "Shared/Left".</summary>
public sealed class HowManyLeft : Component
{
    private const float Gap = 12;

    private static readonly Color Gone = Color.Parse("D2402E");

    [Child("Word")] private readonly Text word = null!;
    [Child("Count")] private readonly Text count = null!;
    [Child("Most")] private readonly Text most = null!;

    private Color? usual;

    /// <param name="most">0: no limit, so nothing is shown</param>
    public void Show(int left, int most)
    {
        usual ??= count.Color;
        Node.Active = most > 0;
        count.Write($"{left}");
        count.Color = left > 0 ? usual.Value : Gone;
        this.most.Write($"/ {most}");
        count.Node.X = word.Extent.X + Gap;
        this.most.Node.X = count.Node.X + count.Extent.X + Gap;
    }
}
