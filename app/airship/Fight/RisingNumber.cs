namespace Lanterns.App;

/// <summary>The damage of a hit: a number that pops up, rises and disappears.</summary>
public sealed class RisingNumber : Component
{
    /// <summary>When it is largest, when it has its own size, how long it takes to disappear, and how far it rises.</summary>
    private const float Jumps = 0.12f, Settles = 0.22f, Shrinks = 0.15f, Rise = 60;

    [Child] private readonly NumberClass number = null!;
    [Child("Digits/Comma")] private readonly Text comma = null!;

    private float time, size;
    private Vector3 from;

    public float Seconds { get; set; } = 1.1f;

    /// <param name="size">compared with an ordinary hit</param>
    public void Show(int value, Color color, Color outline, float size, Vector3 place)
    {
        foreach (Text digit in number.NumberObj)
        {
            (digit.Color, digit.OutlineColor) = (color, outline);
        }
        (comma.Color, comma.OutlineColor, comma.Node.Active) = (color, outline, value >= 1000);
        number.SetNumber(value);
        Node.WorldPosition = place;
        (from, time, this.size) = (Node.Position, 0, size);
        OnFrame();
    }

    protected override void OnFrame()
    {
        time += Delta;
        float grown = time < Jumps ? float.Lerp(0.3f, 1.25f, time / Jumps)
            : time < Settles ? float.Lerp(1.25f, 1, (time - Jumps) / (Settles - Jumps))
            : Math.Min(1, 0.9f + (0.1f * (Seconds - time) / Shrinks));
        Node.Scale = new(grown * size);
        Node.Position = from + new Vector3(0, Rise * Ease.SineOut.Of(Math.Min(1, time / Seconds)), 0);
        Node.Active = time < Seconds;
    }
}
