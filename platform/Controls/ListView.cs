namespace Lanterns.Platform;

/// <summary>
/// Shows any number of entries in its scroll area, with only as many cells as fit on the screen. The area's first child
/// is the cell, in the place of the first one; its second child, if there is one, is the heading above each group.
/// </summary>
public sealed partial class ListView : Component
{
    [Child] private readonly ScrollArea area = null!;
    [Child("Empty", Optional = true)] private readonly Node? empty = null;

    private readonly List<(string Path, Action<int> Tapped)> buttons = [];

    private Func<int> count = static () => 0;
    private Action<Cell, int> fill = static (_, _) => { };

    /// <summary>The area that scrolls the cells.</summary>
    public ScrollArea Area => area;

    public int Count { get; private set; }

    /// <summary>Called with the number of the entry when a cell was tapped.</summary>
    public Action<int>? Tapped { get; set; }

    /// <summary>A cell was held, even one that ignores taps. No tap follows.</summary>
    public Action<int>? Held
    {
        get;
        set
        {
            field = value;
            Cells.ToList().ForEach(ListenToHolds);
        }
    }

    /// <summary>The cells that there are, in no order.</summary>
    public IReadOnlyList<Cell> Cells => cells?.All ?? [];

    /// <summary>Shows these entries, scrolled to the first one.</summary>
    /// <param name="fill">shows an entry in a cell, which may have shown any other one before</param>
    /// <param name="stays">
    /// keep the list scrolled to where it is, as some of the entries may be the same as before
    /// </param>
    public void Show<T>(IReadOnlyList<T> entries, Action<Cell, T> fill, bool stays = false)
    {
        (count, this.fill) = (() => entries.Count, (cell, i) => fill(cell, entries[i]));
        if (stays)
        {
            Refresh();
            return;
        }
        (area.Value, area.Arrived, slide) = (0, 1, null);
        Game.Tweens.Stop(this);
        Refresh();
        if (Enters)
        {
            Enter();
        }
    }

    /// <summary>Listens to a button in the cells, such as "Take".</summary>
    /// <param name="tapped">gets the number of the entry</param>
    public void OnTap(string path, Action<int> tapped)
    {
        buttons.Add((path, tapped));
        foreach (Cell cell in Cells)
        {
            Listen(cell, path, tapped);
        }
    }

    /// <summary>
    /// Fills all cells again, because the entries or their looks have changed. The list stays scrolled to where it is.
    /// </summary>
    public void Refresh()
    {
        Count = count();
        empty?.Active = Count == 0;
        Plan();
        Follow();
    }

    /// <summary>Scrolls to an entry, so that it stands in the middle if it can.</summary>
    public void GoTo(int index)
    {
        float middle = (margin + cells!.Along(index) + size / 2) / Thousand;
        area.Stop();
        area.Position = Math.Clamp(middle - area.VisibleLength / 2, 0, area.End);
        Follow();
    }

    protected internal override void OnStart()
    {
        // When a layout is looked at alone, its list is filled with samples.
        if (cells == null && Game.Texts.ShowsSamples)
        {
            Show(new int[24], static (_, _) => { });
        }
        // Until there are entries, the cell in the layout stays hidden.
        area.Content.Active = cells != null;
    }

    protected internal override void OnLateFrame() => Follow();

    private void Fill(Cell cell)
    {
        cell.CanTap = true;
        Place(cell);
        Try(cell, fill);
    }

    /// <summary>A cell that fails is logged; the others are still filled.</summary>
    private void Try(Cell cell, Action<Cell, int> fill)
    {
        try
        {
            fill(cell, cell.Index);
        }
        catch (Exception error)
        {
            Game.Log.Error($"{cell.Node.Path}: {error}");
        }
    }

    private static void Listen(Cell cell, string path, Action<int> tapped) =>
        cell.Part<TouchArea>(path).Clicked += () => tapped(cell.Index);

    private void Listen(Cell cell)
    {
        if (cell.Get<TouchArea>() is { } touch)
        {
            touch.Pressed += () => cell.PressedIndex = cell.Index;
            touch.Clicked += () => Tap(cell);
            ListenToHolds(cell);
        }
        foreach ((string path, Action<int> tapped) in buttons)
        {
            Listen(cell, path, tapped);
        }
    }

    /// <summary>If nobody listens to holds, a hold counts as a tap.</summary>
    private void ListenToHolds(Cell cell)
    {
        if (Held != null)
        {
            cell.Get<TouchArea>()?.Held = () => Held?.Invoke(cell.Index);
        }
    }

    private void Tap(Cell cell)
    {
        if (cell.CanTap && cell.PressedIndex == cell.Index)
        {
            Tapped?.Invoke(cell.Index);
        }
    }
}
