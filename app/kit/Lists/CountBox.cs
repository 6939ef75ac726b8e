namespace Lanterns.App;

/// <summary>Shows how many there are and how many fit, such as "60/120"; in red when there are too many.</summary>
public sealed class CountBox : Component
{
    [Child("TextCount")] private readonly Text count = null!;

    public void Show(int shown, int limit, bool isOver = false)
    {
        count.Words = $"{shown}/{limit}";
        count.Color = isOver || shown > limit ? new(1, 0, 0) : Color.White;
    }
}
