namespace Lanterns.App;

/// <summary>The opening or closing of a frame, in a quarter of a second.</summary>
internal sealed class Unfolding(DramaActType act, HashSet<DramaActType> running)
{
    private float time;
    private int way;

    /// <summary>How far the frame is open, from 0 to 1.</summary>
    public float Open => 2 * time - time * time;

    public void Start(bool open)
    {
        (time, way) = (open ? 0 : 1, open ? 1 : -1);
        running.Add(act);
    }

    public void Hide()
    {
        (time, way) = (0, 0);
        running.Remove(act);
    }

    /// <returns>whether it has just ended</returns>
    public bool Step(float seconds)
    {
        if (way == 0)
        {
            return false;
        }
        time = Math.Clamp(time + way * seconds * 4, 0, 1);
        if (way > 0 ? time < 1 : time > 0)
        {
            return false;
        }
        way = 0;
        running.Remove(act);
        return true;
    }
}
