namespace Lanterns.App;

/// <summary>
/// Shows one of several pages. The player turns them by a swipe or an arrow; they may also turn automatically, and start over
/// after the last. To fill it, call <see cref="ClearObject"/>, then <see cref="SetObject"/> for each page, then
/// <see cref="ValiLoop"/>. The layout "Shared/Pages" has the parts that it needs.
/// </summary>
public sealed partial class ScrollAreaPage : Component
{
    private const float DotStep = 55;

    [Child("Content")] private readonly UIFadeInOut FadeInOut = null!;
    [Child("Button/LastButton")] private readonly Node ArrowL = null!;
    [Child("Button/NextButton")] private readonly Node ArrowR = null!;
    [Child("Dot")] private readonly Node DotLayer = null!;
    [Child("Dot/Dummy")] private readonly Node DotDummy = null!;

    private readonly List<int> ButtonID = [];
    private readonly List<Node> pages = [];
    private readonly List<Node> Dot = [];

    /// <summary>A copy of the last page before the first one, and a copy of the first page after the last.</summary>
    private Node? HeadLoopObject, EndLoopObject;

    /// <summary>The distance from page to page.</summary>
    public float Width { get; set; } = 540;

    /// <summary>After the last page comes the first one again.</summary>
    public bool LoopScroll { get; set; }

    /// <summary>Shrinks pages away from the middle, down to <see cref="ScaleLimit"/>.</summary>
    public bool WithScale { get; set; }

    public float ScaleLimit { get; set; }

    public int curPage { get; private set; }

    private Node Content => FadeInOut.Node;

    /// <param name="pageID">a number by which the screen knows the page again</param>
    public void SetObject(int pageID, Node page)
    {
        Content.Add(page);
        page.X = Width * pages.Count;
        pages.Add(page);
        ButtonID.Add(pageID);
        AddDot();
        ShowPage();
        UpdateScale();
    }

    /// <summary>Call it after the last page.</summary>
    public void ValiLoop()
    {
        HeadLoopObject?.Destroy();
        EndLoopObject?.Destroy();
        if (LoopScroll && pages.Count > 0)
        {
            HeadLoopObject = Copy(pages[^1], -Width);
            EndLoopObject = Copy(pages[0], Width * pages.Count);
            UpdateScale();
        }
    }

    public void ClearObject()
    {
        foreach (Node node in Content.Children.Concat(Dot).ToArray())
        {
            node.Destroy();
        }
        (curPage, HeadLoopObject, EndLoopObject, Content.X, DotLayer.X) = (0, null, null, 0, 0);
        pages.Clear();
        ButtonID.Clear();
        Dot.Clear();
    }

    public int GetObjectSize() => pages.Count;

    public int GetCurPageID() => ButtonID[curPage];

    /// <summary>Shows a page at once.</summary>
    public void ForceSetTarget(int index)
    {
        curPage = index;
        Content.X = -Width * index;
        ShowPage();
        UpdateScale();
    }

    public void ForceSetTargetByID(int id)
    {
        if (ButtonID.IndexOf(id) is >= 0 and int index)
        {
            ForceSetTarget(index);
        }
    }

    public void UpdateScale()
    {
        if (!WithScale)
        {
            return;
        }
        foreach (Node page in Content.Children)
        {
            float away = MathF.Abs(page.X + Content.X) / Width;
            float size = away <= 1 ? Math.Max(ScaleLimit, 1 - away) : 0;
            page.Scale = new(size, size, 1);
        }
    }

    private Node Copy(Node page, float x)
    {
        Node copy = page.Copy();
        copy.X = x;
        Content.Add(copy);
        return copy;
    }

    private void AddDot()
    {
        Node dot = DotDummy.Copy();
        (dot.Active, dot.X) = (true, DotStep * Dot.Count);
        DotLayer.Add(dot);
        Dot.Add(dot);
        DotLayer.X = (Dot.Count - 1) * -DotStep / 2;
    }

    /// <summary>Updates the arrows and dots.</summary>
    private void ShowPage()
    {
        (ArrowL.Active, ArrowR.Active) = (curPage > 0, curPage + 1 < pages.Count);
        for (int i = 0; i < Dot.Count; i++)
        {
            (Dot[i].Find("On")!.Active, Dot[i].Find("Off")!.Active) = (i == curPage, i != curPage);
        }
    }
}
