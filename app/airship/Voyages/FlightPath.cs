namespace Lanterns.App;

/// <summary>The route between two stations: lamps that the ship lights as it passes.</summary>
public sealed class FlightPath : Component
{
    /// <summary>Between the lamps; free of lamps at each station; and how far the route bends to the side.</summary>
    private const float Apart = 52, FreeAtEnds = 112, Bend = 18;

    /// <summary>A lamp grows for a moment when it is lit.</summary>
    private const float FlareSeconds = 0.15f, Flare = 1.4f;

    [Child("Lamp")] private readonly Node lamp = null!;

    private readonly List<(Node Lamp, float Along)> lamps = [];

    private int lit;

    /// <param name="way">to the next station</param>
    public void Lay(Vector2 way)
    {
        float length = way.Length();
        Vector2 ahead = way / Math.Max(1, length), aside = new(-ahead.Y, ahead.X);
        int count = 1 + Math.Max(0, (int)((length - 2 * FreeAtEnds) / Apart));
        for (int i = 0; i < count; i++)
        {
            float at = (length - (count - 1) * Apart) / 2 + i * Apart, along = at / length;
            Node copy = lamp.Copy(Node);
            copy.Position += new Vector3(ahead * at + aside * (Bend * MathF.Sin(along * MathF.PI)), 0);
            copy.Active = true;
            lamps.Add((copy, along));
        }
    }

    /// <param name="flown">from 0 to 1</param>
    public void Light(float flown)
    {
        for (; lit < lamps.Count && lamps[lit].Along <= flown; lit++)
        {
            Node light = lamps[lit].Lamp;
            light.Find("Dark")!.Active = false;
            light.Find("Lit")!.Active = true;
            light.Scale = new(Flare, Flare, 1);
            Game.Tweens.Scale(light, Vector3.One, FlareSeconds);
        }
    }
}
