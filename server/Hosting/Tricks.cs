namespace Lanterns.Server;

/// <summary>Plays the tricks of <see cref="Mischief"/> on replies that are ready to be sent.</summary>
internal sealed class Tricks(Mischief mischief, Func<DateTimeOffset> now)
{
    private readonly List<DateTimeOffset> held = [];

    /// <summary>How many replies are still being delayed. Those whose time has come count as sent.</summary>
    public int Held
    {
        get
        {
            lock (held)
            {
                return held.Count == 0 ? 0 : held.Count(until => now() < until);
            }
        }
    }

    public Trick? Next(string name) => mischief.Next(name);

    /// <returns>whether the connection was closed, so that nothing can be sent</returns>
    public async Task<bool> Play(HttpContext context, Trick? trick)
    {
        if (trick?.Kind == TrickKind.Delay)
        {
            await Hold(trick.Seconds, context.RequestAborted);
        }
        if (trick?.Kind == TrickKind.Drop)
        {
            context.Abort();
        }
        return trick?.Kind == TrickKind.Drop;
    }

    private async Task Hold(double seconds, CancellationToken end)
    {
        // The clock may be a game's, which moves in leaps, so it has to be checked again and again.
        DateTimeOffset until = now().AddSeconds(seconds);
        lock (held)
        {
            held.Add(until);
        }
        try
        {
            while (now() < until)
            {
                await Task.Delay(1, end);
            }
        }
        finally
        {
            lock (held)
            {
                held.Remove(until);
            }
        }
    }
}
