namespace Lanterns.App;

/// <summary>A number on its way from one value to another. While it moves, its act runs.</summary>
internal sealed class Glide(DramaActType act, HashSet<DramaActType> running)
{
    private Vector3 way;
    private float done = 1;

    public float Value { get; private set; }

    /// <param name="way">from, to, and how many times the way takes a second; without a speed it is there at once</param>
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
