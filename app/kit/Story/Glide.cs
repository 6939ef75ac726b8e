namespace Lanterns.App;

/// <summary>A number that moves from one value to another. Its act counts as running meanwhile.</summary>
internal sealed class Glide(DramaActType act, HashSet<DramaActType> running)
{
    private Vector3 way;
    private float done = 1;

    public float Value { get; private set; }

    /// <param name="way">from, to, and the speed in ways a second; with speed 0 it jumps to the end</param>
    public void Start(Vector3 way)
    {
        bool moves = way.Z > 0;
        (this.way, done, Value) = (way, moves ? 0 : 1, moves ? way.X : way.Y);
        if (moves)
        {
            running.Add(act);
        }
        else
        {
            running.Remove(act);
        }
    }

    public void Step(float seconds)
    {
        if (done >= 1)
        {
            return;
        }
        done += way.Z * seconds;
        Value = done >= 1 ? way.Y : way.X + (way.Y - way.X) * (2 * done - done * done);
        if (done >= 1)
        {
            running.Remove(act);
        }
    }
}
