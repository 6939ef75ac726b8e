namespace Lanterns.App;

/// <summary>A dialog's paper that is as high as its rows need. When there are too many, they scroll.</summary>
public sealed class RowPaper : Component
{
    [Child("Panel")] private readonly Sprite panel = null!;
    [Child("Head")] private readonly Node head = null!;
    [Child("Foot")] private readonly Node foot = null!;
    [Child("Foot/Fade")] private readonly Node fade = null!;
    [Child("List")] private readonly ListView list = null!;
    [Child("List")] private readonly ScrollArea area = null!;

    private const float Rim = 9;

    /// <summary>Between the paper's upper edge and the first row, and between the last one and the lower edge.</summary>
    public float Above { get; set; }

    public float Below { get; set; }

    /// <summary>This many fit on a low screen; a part of the next one shows that there are more.</summary>
    public float MostRows { get; set; }

    /// <param name="fill">writes an entry into its row</param>
    public void Show<T>(IReadOnlyList<T> rows, Action<Cell, T> fill)
    {
        float room = MathF.Min(rows.Count, MostRows) * list.Step.Y, half = (Above + room + Below) / 2;
        panel.Size = panel.Size with { Y = 2 * half };
        (head.Y, foot.Y, list.Node.Y) = (half, -half, half - Above);
        fade.Active = rows.Count > MostRows;
        area.VisibleLength = room / 1000;
        // They come from the paper's edge, not from beyond it.
        Mask mask = area.Content.Get<Mask>()!;
        float side = (panel.Size.X / 2 - Rim) / 1000;
        mask.Box = mask.Box with { X = -side, Z = side };
        list.Show(rows, fill);
    }
}
