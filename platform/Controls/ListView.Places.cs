namespace Lanterns.Platform;

/// <content>Where the entries stand, and which cell shows which. Lengths are in units, counted from the first cell's place.</content>
public sealed partial class ListView
{
    /// <summary>A scroll area counts in thousandths.</summary>
    private const float Thousand = 1000;

    /// <summary>
    /// How far tags and shadows stick out of a cell: it is used again only once they are out of sight, too.
    /// </summary>
    private const float Overhang = 30;

    private CellRing? cells, headings;
    private Cell template = null!;

    /// <summary>A cell's length, and the room before the first one.</summary>
    private float size, margin;
    private float plannedFor, seenAt;

    /// <summary>How many cells are side by side.</summary>
    public int Columns { get; set; } = 1;

    /// <summary>The distance from one cell to the next, in units: across and down.</summary>
    public Vector2 Step { get; set; } = new(200);

    /// <summary>
    /// Whether entries have different lengths: the function that fills the cells then sets <see cref="Cell.Length"/>.
    /// </summary>
    public bool IsUneven { get; set; }

    /// <summary>Additional room after the last row, for things that cover the end of the list.</summary>
    public float End { get; set; }

    /// <summary>How much of its lower end something else covers: the list ends above that.</summary>
    public float Covered
    {
        get;
        set
        {
            area.VisibleLength += (field - value) / Thousand;
            field = value;
        }
    }

    /// <summary>A new group begins where this changes from one entry to the next.</summary>
    public Func<int, int>? GroupOf { get; set; }

    /// <summary>Fills a heading. Gets the number of its group's first entry.</summary>
    public Action<Cell, int>? FillHeading { get; set; }

    /// <summary>Room for a group's heading, and the gap between it and the group before.</summary>
    public float HeadingRoom { get; set; } = 80;

    public float GroupGap { get; set; }

    private float Pitch => area.IsSideways ? Step.X : Step.Y;

    private void Plan()
    {
        if (cells == null)
        {
            Prepare();
        }
        cells!.Clear();
        headings?.Clear();
        float end = 0, line = 0;
        for (int i = 0, lane = 0, group = 0; i < Count; i++)
        {
            int next = GroupOf?.Invoke(i) ?? 0;
            bool begins = GroupOf != null && (i == 0 || next != group);
            if (begins || lane == Columns)
            {
                (end, line, lane) = (end + line, 0, 0);
            }
            if (begins)
            {
                group = next;
                end += i == 0 ? 0 : GroupGap;
                headings?.Add(i, new(0, end));
                end += HeadingRoom;
            }
            cells.Add(i, new(lane++ * (area.IsSideways ? Step.Y : Step.X), end));
            line = Math.Max(line, IsUneven ? Measure(i) : Pitch);
        }
        area.ContentLength = Count == 0 ? 0 : (margin + end + line + size - Pitch + margin + End) / Thousand;
        (plannedFor, seenAt) = (area.VisibleLength, float.NaN);
        cells.Prepare(plannedFor * Thousand + 2 * Overhang);
        headings?.Prepare(plannedFor * Thousand + 2 * Overhang);
    }

    private void Prepare()
    {
        area.Content.Active = true;
        Node first = area.Content.Children[0];
        template = first.GetOrAdd<Cell>();
        Vector4 box = first.Get<TouchArea>()?.Box ?? new(-Step / 2, Step.X / 2, Step.Y / 2);
        (size, margin) = area.IsSideways
            ? (box.Z - box.X, first.X * Thousand + box.X)
            : (box.W - box.Y, -first.Y * Thousand - box.W);
        if (area.Content.Children.Count > 1)
        {
            headings = new(area.Content.Children[1], static _ => { }, Head);
        }
        cells = new(first, Listen, Fill);
    }

    /// <summary>Fills the hidden first cell to see how long it becomes.</summary>
    private float Measure(int index)
    {
        (template.Index, template.Length) = (index, size);
        Try(template, fill);
        return template.Length + Pitch - size;
    }

    private void Follow()
    {
        if (cells == null)
        {
            return;
        }
        if (plannedFor != area.VisibleLength)
        {
            Plan();
        }
        if (seenAt != area.Position)
        {
            seenAt = area.Position;
            cells.Show(seenAt * Thousand - margin - Overhang);
            headings?.Show(seenAt * Thousand - margin - Overhang);
        }
    }

    private void Head(Cell heading)
    {
        Place(heading);
        Try(heading, FillHeading ?? fill);
    }

    private void Place(CellRing? ring)
    {
        foreach (Cell cell in ring?.All ?? [])
        {
            Place(cell);
        }
    }

    private void Place(Cell cell)
    {
        Vector2 place = cell.Place;
        Vector3 way = area.IsSideways ? new(place.Y, -place.X, 0) : new(place.X, -place.Y, 0);
        way.X += AwayAt(place.Y);
        cell.Node.Position = cell.Home + way / Thousand;
    }
}
