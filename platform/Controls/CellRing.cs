namespace Lanterns.Platform;

/// <summary>
/// A few cells that take turns in showing many entries: entry i belongs to cell i modulo their number. So while they scroll,
/// nothing is looked for, switched or made.
/// </summary>
/// <param name="template">the first cell, which stays hidden</param>
/// <param name="made">hears of each new cell</param>
internal sealed class CellRing(Node template, Action<Cell> made)
{
    private readonly List<Cell> cells = [];
    private int count;

    /// <summary>Where the entries stand, counted from the template: across the list and along it.</summary>
    public List<Vector2> Places { get; } = [];

    public IReadOnlyList<Cell> Cells => cells;

    /// <summary>Makes as many cells as the fullest window of this length needs, and lets all be filled anew.</summary>
    public void Prepare(float window)
    {
        int most = 0;
        for (int first = 0, next = 0, after = 0; first < Places.Count; first = next)
        {
            while (next < Places.Count && Places[next].Y == Places[first].Y)
            {
                next++;
            }
            // The window may begin just before the next line.
            float end = (next < Places.Count ? Places[next].Y : Places[first].Y) + window;
            while (after < Places.Count && Places[after].Y < end)
            {
                after++;
            }
            most = Math.Max(most, after - first);
        }
        count = most;
        while (cells.Count < count)
        {
            Node copy = template.Copy(template.Parent);
            Cell cell = copy.GetOrAdd<Cell>();
            cells.Add(cell);
            made(cell);
        }
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Index = -1;
            cells[i].Node.Active = i < count;
        }
    }

    /// <param name="from">the first line that is seen lies there, or has begun before</param>
    /// <param name="fill">is called for each cell that gets another entry</param>
    public void Show(float from, Action<Cell> fill)
    {
        int first = Math.Min(LineAt(from), Places.Count - count);
        for (int i = first; i < first + count; i++)
        {
            Cell cell = cells[i % count];
            if (cell.Index != i)
            {
                cell.Index = i;
                fill(cell);
            }
        }
    }

    /// <summary>The first entry of the line that lies there.</summary>
    private int LineAt(float along)
    {
        int low = 0, high = Places.Count;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            (low, high) = Places[middle].Y <= along ? (middle, high) : (low, middle);
        }
        while (low > 0 && Places[low - 1].Y == Places[low].Y)
        {
            low--;
        }
        return low;
    }
}
