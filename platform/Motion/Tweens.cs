namespace Lanterns.Platform;

/// <summary>
/// Gradual changes, in game time: <c>game.Tweens.Move(coin, counter, 0.75f).With(Ease.SineInOut).Then(count)</c>.
/// </summary>
public sealed class Tweens
{
    private readonly Game game;
    private readonly List<Tween> running = [];
    private readonly HeldValue<bool> isPaused = new(false);

    internal Tweens(Game game) => this.game = game;

    public bool IsPaused => isPaused.Value;

    /// <summary>Pauses all of them.</summary>
    public Hold Pause(object owner) => isPaused.Set(owner, true);

    /// <summary>To a place, relative to its parent.</summary>
    public Tween Move(Node node, Vector3 to, float seconds)
    {
        Vector3 from = node.Position;
        return Add(node, seconds, done => node.Position = Vector3.Lerp(from, to, done));
    }

    /// <summary>By a distance.</summary>
    public Tween MoveBy(Node node, Vector3 way, float seconds) => Move(node, node.Position + way, seconds);

    /// <summary>Through a point to another one.</summary>
    /// <param name="smooth">in a curve; otherwise in two straight lines</param>
    public Tween MoveThrough(Node node, Vector3 point, Vector3 to, float seconds, bool smooth = true)
    {
        Vector3 from = node.Position;
        float first = Vector3.Distance(from, point), second = Vector3.Distance(point, to);
        float corner = first + second == 0 ? 0.5f : first / (first + second);
        return Add(node, seconds, done =>
        {
            bool before = done < corner;
            float t = before ? done / corner : corner >= 1 ? 1 : (done - corner) / (1 - corner);
            node.Position = smooth
                ? before ? Curve(from, from, point, to, t) : Curve(from, point, to, to, t)
                : before ? Vector3.Lerp(from, point, t) : Vector3.Lerp(point, to, t);
        });
    }

    /// <param name="angles">in degrees; more than half a turn isn't shortened</param>
    public Tween Turn(Node node, Vector3 angles, float seconds)
    {
        Vector3 from = node.Angles;
        return Add(node, seconds, done => node.Angles = Vector3.Lerp(from, angles, done));
    }

    public Tween Scale(Node node, Vector3 to, float seconds)
    {
        Vector3 from = node.Scale;
        return Add(node, seconds, done => node.Scale = Vector3.Lerp(from, to, done));
    }

    public Tween Color(Visual visual, Color to, float seconds)
    {
        Color from = visual.Color;
        return Add(visual, seconds, done => visual.Color = from + (to - from) * done);
    }

    public Tween Fade(Visual visual, float alpha, float seconds) => Color(visual, visual.Color with { A = alpha }, seconds);

    /// <summary>Anything else.</summary>
    /// <param name="owner">the object or component that it changes; when that is destroyed, the tween ends</param>
    /// <param name="show">gets how much is done, from 0 to 1</param>
    public Tween Add(object owner, float seconds, Action<float> show)
    {
        var tween = new Tween(owner, seconds, show);
        running.Add(tween);
        return tween;
    }

    /// <summary>Stops everything that changes this object or component.</summary>
    public void Stop(object owner)
    {
        foreach (Tween tween in running)
        {
            if (tween.Owner == owner)
            {
                tween.Stop();
            }
        }
    }

    /// <summary>Stops everything that changes this object or anything on it.</summary>
    internal void StopBelow(Node node)
    {
        foreach (Tween tween in running)
        {
            if (tween.Node is { } changed && (changed == node || changed.IsBelow(node)))
            {
                tween.Stop();
            }
        }
    }

    internal void Advance()
    {
        if (IsPaused || running.Count == 0)
        {
            return;
        }
        // Tweens that are started from here begin in the next frame.
        for (int i = 0, count = running.Count; i < count; i++)
        {
            try
            {
                running[i].Advance(game.Clock.Delta);
            }
            catch (Exception error)
            {
                running[i].Stop();
                game.Log.Error($"A tween of {running[i].Owner}: {error}");
            }
        }
        running.RemoveAll(static tween => tween.IsDone);
    }

    /// <summary>A Catmull-Rom curve from b to c; a and d are the points before and after them.</summary>
    private static Vector3 Curve(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t) =>
        (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t)) / 2;
}
