namespace Lanterns.App;

/// <summary>Money and lanterns gathered so far, and the remaining time if there is a limit.</summary>
public sealed class TopBar : BattlePart
{
    [Child("Money")] private readonly Counter money = null!;
    [Child("Egg")] private readonly Counter egg = null!;
    [Child("Time")] private readonly Counter time = null!;

    public Counter Money => money;

    public Counter Egg => egg;

    private void MenuButton() => Battle.MenuButton();

    /// <param name="seconds">the remaining time; null if there is no limit</param>
    public void ShowTime(float? seconds)
    {
        time.Node.Active = seconds != null;
        if (seconds is { } left)
        {
            time.SetTime((int)left);
        }
    }
}
