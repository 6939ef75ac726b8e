namespace Lanterns.Platform;

/// <summary>
/// A few cells that take turns in showing many entries: entry i belongs to cell i modulo their number. So scrolling
/// never has to search, hide or create any.
/// </summary>
/// <param name="template">the first cell, which stays hidden</param>
/// <param name="made">called with each new cell</param>
/// <param name="fill">called with each cell that is to show another entry</param>
internal sealed class CellRing(Node template, Action<Cell> made, Action<Cell> fill)
{
    private readonly List<Cell> cells = [];
    private readonly List<(int Index, Vector2 Place)> entries = [];
    private int count;

    public IReadOnlyList<Cell> All => cells;

    /// <param name="place">across the list and along it, counted from the template</param>
    public void Add(int index, Vector2 place) => entries.Add((index, place));

    public void Clear() => entries.Clear();

    public float Along(int entry) => entries[entry].Place.Y;

    /// <summary>Makes as many cells as can be in view at once, and forgets what they show.</summary>
    public void Prepare(float window)
    {
        template.Active = false;
        count = MostInView(window);
        while (cells.Count < count)
        {
            Cell cell = template.Copy(template.Parent).GetOrAdd<Cell>();
            cell.Home = template.Position;
            cells.Add(cell);
            made(cell);
        }
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Index = -1;
            cells[i].Node.Active = i < count;
        }
    }

    /// <param name="from">where the visible part begins</param>
    public void Show(float from)
    {
        int first = Math.Min(LineAt(from), entries.Count - count);
        for (int i = first; i < first + count; i++)
        {
            Cell cell = cells[i % count];
            if (cell.Index != entries[i].Index)
            {
                (cell.Index, cell.Place) = entries[i];
                fill(cell);
            }
        }
    }

    /// <summary>The first entry of the line at this place.</summary>
    private int LineAt(float along)
    {
        int low = 0, high = entries.Count;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            (low, high) = Along(middle) <= along ? (middle, high) : (low, middle);
        }
        while (low > 0 && Along(low - 1) == Along(low))
        {
            low--;
        }
        return low;
    }

    /// <summary>The largest number of entries that a window of this length can show, wherever it stands.</summary>
    private int MostInView(float window)
    {
        int most = 0;
        for (int first = 0, next = 0, after = 0; first < entries.Count; first = next)
        {
            while (next < entries.Count && Along(next) == Along(first))
            {
                next++;
            }
            // The window may begin just before the next line.
            float end = Along(Math.Min(next, entries.Count - 1)) + window;
            while (after < entries.Count && Along(after) < end)
            {
                after++;
            }
            most = Math.Max(most, after - first);
        }
        return most;
    }
}
