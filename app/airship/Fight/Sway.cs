namespace Lanterns.App;

/// <summary>Lets a ship bob up and down, and swing back after a push. Several pushes add up.</summary>
public sealed class Sway : Component
{
    /// <summary>How long a tremble takes, and how wide it gets.</summary>
    private const float TrembleSeconds = 0.32f, Widest = 12;

    private readonly List<(Swing Swing, Vector2 Way, float Turn, float Time)> pushes = [];
    private float time;

    /// <summary>How far it rises, how many degrees it tilts, and how long a cycle takes.</summary>
    public float Rise { get; set; } = 10;

    public float Tilt { get; set; } = 1;

    public float Period { get; set; } = 6;

    /// <summary>From 0 to 1.</summary>
    public float Tremble { get; set; }

    /// <param name="turn">in degrees</param>
    /// <param name="since">seconds since the push; negative if it is still to come</param>
    public void Push(Swing swing, Vector2 way, float turn, float since = 0) => pushes.Add((swing, way, turn, since));

    protected override void OnFrame()
    {
        time += Delta;
        float turn = Tilt * MathF.Sin(time / Period * MathF.Tau);
        Vector2 place = new(0, Rise * (1 - MathF.Cos(time / Period * MathF.Tau)) / 2);
        for (int i = 0; i < pushes.Count; i++)
        {
            (Swing swing, Vector2 way, float turned, float since) = pushes[i];
            if ((since += Delta) >= swing.Seconds)
            {
                pushes.RemoveAt(i--);
                continue;
            }
            pushes[i] = (swing, way, turned, since);
            float part = since > 0 ? swing.At(since) : 0;
            (place, turn) = (place + (way * part), turn + (turned * part));
        }
        if (Tremble > 0)
        {
            float shaken = Widest * Tremble * MathF.Sin(time / TrembleSeconds * MathF.Tau);
            place += new Vector2(shaken, shaken * MathF.Sin(time * 5) / 2);
        }
        Node.Position = new(place, Node.Z);
        Node.Angles = new(0, 0, turn);
    }
}
