namespace Lanterns.Server;

/// <summary>Plays the tricks of <see cref="Mischief"/> on replies that are ready to go.</summary>
internal sealed class Tricks(Mischief mischief, Func<DateTimeOffset> now)
{
    private readonly List<DateTimeOffset> held = [];

    /// <summary>How many replies wait for their time to come. When it has come, they are as good as sent.</summary>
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

    /// <returns>whether nothing is to be sent any more</returns>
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
        // The clock may be a game's, which moves in leaps: nobody can tell when to look again but by looking.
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
