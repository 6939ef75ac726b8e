namespace Lanterns.Platform;

/// <content>Where the entries stand, and which cell shows which.</content>
public sealed partial class ListView
{
    /// <summary>A scroll area counts in thousandths.</summary>
    private const float Thousand = 1000;

    /// <summary>Tags and shadows hang over a cell by so much: it goes when they are out of sight.</summary>
    private const float Overhang = 30;

    private CellRing? ring;
    private Node template = null!;
    private float plannedFor;
    private float seenAt = float.NaN;

    private float Pitch => area.IsSideways ? Step.X : Step.Y;

    private float Side => area.IsSideways ? Step.Y : Step.X;

    private void Plan()
    {
        if (ring == null)
        {
            template = area.Content.Children[0];
            template.Active = false;
            ring = new(template, Listen);
        }
        ring.Places.Clear();
        for (int i = 0; i < Count; i++)
        {
            ring.Places.Add(new(i % Columns * Side, i / Columns * Pitch));
        }
        plannedFor = area.VisibleLength;
        seenAt = float.NaN;
        ring.Prepare(plannedFor * Thousand + 2 * Overhang);
        area.ContentLength = Count == 0 ? 0 : LengthTo(ring.Places[^1].Y) / Thousand;
    }

    /// <summary>The last row is followed by as much room as the first one has before it.</summary>
    private float LengthTo(float last)
    {
        Vector4 box = (template.Get<TouchArea>()?.Box ?? new(-Step / 2, Step.X / 2, Step.Y / 2)) * template.Scale.Y * Thousand;
        Vector3 first = template.Position * Thousand;
        return area.IsSideways
            ? last + first.X + box.Z + first.X + box.X + End
            : last - first.Y - box.Y - first.Y - box.W + End;
    }

    private void Follow()
    {
        if (ring == null)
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
            ring.Show(seenAt * Thousand - Overhang, Fill);
        }
    }

    private void Fill(Cell cell)
    {
        cell.CanTap = true;
        Vector2 place = ring!.Places[cell.Index] / Thousand;
        cell.Node.Position = template.Position + (area.IsSideways ? new(place.Y, -place.X, 0) : new Vector3(place.X, -place.Y, 0));
        try
        {
            fill(cell, cell.Index);
        }
        catch (Exception error)
        {
            // It costs this cell and a line in the log, not the list.
            Game.Log.Error($"{cell.Node.Path}: {error}");
        }
    }

    private void Listen(Cell cell)
    {
        if (cell.Get<TouchArea>() is { } touch)
        {
            touch.Pressed += () => cell.PressedIndex = cell.Index;
            touch.Clicked += () => Tap(cell);
            ListenToHolds(cell);
        }
    }

    /// <summary>Where nobody cares for a hold, it is a slow tap.</summary>
    private void ListenToHolds(Cell cell) =>
        cell.Get<TouchArea>()?.Held = Held == null ? null : () => Held?.Invoke(cell.Index);

    private void Tap(Cell cell)
    {
        if (cell.CanTap && cell.PressedIndex == cell.Index)
        {
            Tapped?.Invoke(cell.Index);
        }
    }
}
