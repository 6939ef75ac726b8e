namespace Lanterns.Content;

/// <summary>
/// Packs rectangles into a strip of fixed width, starting from the top. Each goes to the highest place that is wide enough.
/// </summary>
internal sealed class Skyline(int width)
{
    /// <summary>The lower edge of what is packed so far. Each step reaches to the left end of the next one.</summary>
    private readonly List<(int X, int Y)> steps = [(0, 0)];

    public int Width => width;

    public int Height { get; private set; }

    public (int X, int Y) Place(int w, int h)
    {
        int at = -1, x = 0, y = int.MaxValue;
        for (int i = 0; i < steps.Count && steps[i].X + w <= width; i++)
        {
            int deepest = steps.Skip(i).TakeWhile(step => step.X < steps[i].X + w).Max(step => step.Y);
            if (deepest < y)
            {
                (at, x, y) = (i, steps[i].X, deepest);
            }
        }
        Raise(at, x, x + w, y + h);
        Height = Math.Max(Height, y + h);
        return (x, y);
    }

    private void Raise(int at, int left, int right, int y)
    {
        int end = at, before = 0;
        while (end < steps.Count && steps[end].X < right)
        {
            before = steps[end++].Y;
        }
        bool covered = right == width || end < steps.Count && steps[end].X == right;
        steps.RemoveRange(at, end - at);
        if (!covered)
        {
            steps.Insert(at, (right, before));
        }
        steps.Insert(at, (left, y));
    }
}
