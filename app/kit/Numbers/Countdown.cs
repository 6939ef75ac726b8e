namespace Lanterns.App;

/// <summary>Shows how much time is left, such as "3 days", and hides its object at the end.</summary>
public sealed class Countdown : Component
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    private DateTime end;
    private (int Seconds, string Language) shown;

    /// <summary>On the last day it shows hours, minutes and seconds.</summary>
    public bool IsExact { get; set; }

    /// <summary>The text with the time in it, such as "Waits {0}".</summary>
    public string Around { get; set; } = "{0}";

    /// <summary>Called when the time is up.</summary>
    public Action? Ended { get; set; }

    /// <param name="end">by the server's clock</param>
    public void Until(DateTime end) => For((end - ServerTime.Now).TotalSeconds);

    public void For(double seconds)
    {
        end = Game.Clock.UtcNow.AddSeconds(seconds);
        Node.Active = seconds >= 1;
        Follow();
    }

    protected override void OnFrame()
    {
        Follow();
        if (shown.Seconds <= 0)
        {
            Node.Active = false;
            Ended?.Invoke();
        }
    }

    private void Follow()
    {
        (int, string) now = ((int)(end - Game.Clock.UtcNow).TotalSeconds, Game.Texts.Language);
        if (now != shown)
        {
            shown = now;
            Get<Text>()!.Words = string.Format(Around, Left(shown.Seconds));
        }
    }

    private string Left(int seconds) =>
        seconds >= Day ? In("Days", seconds / Day)
        : IsExact ? $"{seconds / Hour:00}:{seconds / Minute % 60:00}:{seconds % 60:00}"
        : seconds >= Hour ? In("Hours", seconds / Hour)
        : In("Minutes", Math.Max(1, seconds / Minute));

    private string In(string unit, int count) =>
        string.Format(Game.Texts.Labels[$"Countdown/{(count == 1 ? "One" : "")}{unit}"]!.In(shown.Language), count);
}
