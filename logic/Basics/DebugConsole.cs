namespace Lanterns.Logic;

/// <summary>Lines on the screen itself, before everything else: for faults that leave no other trace. Each goes after a while.</summary>
public sealed class DebugConsole : Lasting<DebugConsole>
{
    private const int Layer = 31, MostLines = 8;
    private const float Seconds = 12;

    private readonly Queue<string> lines = new();
    private Text text = null!;

    public static void Log(string message) => Instance.Add(message);

    protected override void OnFirst()
    {
        Node.Add(new Camera { Layers = 1 << Layer, Order = int.MaxValue });
        var corner = new Node("Lines", Node) { Position = new(24, -24, 10) };
        text = new() { Size = 26, Align = Align.Left, Rise = Rise.Top, Wrap = Screen.UnitsWide - 48, Outline = 3 };
        corner.Add(text);
        corner.Add(new Anchor { Edges = "top left" });
        Node.Layer = Layer;
    }

    private void Add(string message)
    {
        lines.Enqueue(message);
        if (lines.Count > MostLines)
        {
            lines.Dequeue();
        }
        Show();
        StopTask(nameof(Forget));
        StartTask(Forget());
    }

    private IEnumerator Forget()
    {
        while (lines.Count > 0)
        {
            yield return Seconds;
            lines.Dequeue();
            Show();
        }
    }

    private void Show() => text.Words = string.Join('\n', lines);
}
