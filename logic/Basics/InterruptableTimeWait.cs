namespace Lanterns.Logic;

/// <summary>A wait that can be cut short, such as the time that a speech bubble stays.</summary>
public sealed class InterruptableTimeWait
{
    private bool signal;

    public void Interrupt() => signal = true;

    public IEnumerator WaitForSeconds(float timeToWait)
    {
        Clock clock = Game.Current.Clock;
        for (float elapsed = 0; !signal && elapsed < timeToWait; elapsed += clock.Delta)
        {
            yield return null;
        }
        signal = false;
    }
}
