namespace Lanterns.Platform;

/// <summary>
/// Shows any number of entries in its scroll area, with as many cells as fit on the screen and two rows. The first thing that
/// stands in the area is the cell, where the first one shall be; a second one is the heading above each group.
/// </summary>
public sealed partial class ListView : Component
{
    [Child] private readonly ScrollArea area = null!;
    [Child("Empty", Optional = true)] private readonly Node? empty = null;

    private Func<int> count = static () => 0;
    private Action<Cell, int> fill = static (_, _) => { };

    public int Count { get; private set; }

    /// <summary>Cells side by side.</summary>
    public int Columns { get; set; } = 1;

    /// <summary>From cell to cell, in units: across and down.</summary>
    public Vector2 Step { get; set; } = new(200);

    /// <summary>Room after the last row, for what lies over the list's end.</summary>
    public float End { get; set; }

    /// <summary>A cell was tapped; gets the entry's number.</summary>
    public Action<int>? Tapped { get; set; }

    /// <summary>A cell was held, also one that takes no taps. No tap follows.</summary>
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
    public IReadOnlyList<Cell> Cells => ring?.Cells ?? [];

    /// <summary>Shows these from the first one on.</summary>
    /// <param name="fill">writes an entry into a cell, which may have shown any other before</param>
    public void Show<T>(IReadOnlyList<T> entries, Action<Cell, T> fill)
    {
        (count, this.fill) = (() => entries.Count, (cell, i) => fill(cell, entries[i]));
        area.Value = 0;
        Refresh();
    }

    /// <summary>The entries have changed, or how they look: fills all cells anew and stays at its place.</summary>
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
        float middle = (ring!.Places[index].Y + Pitch / 2) / Thousand - area.VisibleLength / 2;
        area.Stop();
        area.Position = Math.Clamp(middle, 0, area.End);
        Follow();
    }

    protected internal override void OnStart()
    {
        // Looked at alone, a layout shows what its list will be like.
        if (ring == null && Game.Texts.ShowsSamples)
        {
            Show(new int[24], static (_, _) => { });
        }
    }

    protected internal override void OnLateFrame() => Follow();
}
