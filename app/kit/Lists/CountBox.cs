namespace Lanterns.App;

/// <summary>How many there are, and how many fit: "60/120". Red when there are too many.</summary>
public sealed class CountBox : Component
{
    [Child("TextCount")] private readonly Text count = null!;

    public void Show(int shown, int limit, bool isOver = false)
    {
        count.Words = $"{shown}/{limit}";
        count.Color = isOver || shown > limit ? new(1, 0, 0) : Color.White;
    }
}
