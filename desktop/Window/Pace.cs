namespace Lanterns.Desktop;

/// <summary>Keeps the window at the frame rate that the game wants.</summary>
internal sealed class Pace
{
    private long next;

    public void Wait(int framesPerSecond)
    {
        long now = TimeProvider.System.GetTimestamp(), second = TimeProvider.System.TimestampFrequency;
        long frame = second / framesPerSecond;
        // A screen that shows 60 frames a second sets the pace itself; waiting as well would skip some of them.
        long rest = next - now - frame / 16;
        if (rest > 0)
        {
            Thread.Sleep((int)(rest * 1000 / second));
            now = TimeProvider.System.GetTimestamp();
        }
        next = Math.Max(next + frame, now);
    }
}
