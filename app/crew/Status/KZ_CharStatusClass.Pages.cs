namespace Lanterns.App;

/// <content>The pages lie side by side. The player turns them with an arrow or a swipe.</content>
public sealed partial class KZ_CharStatusClass
{
    private const float Seconds = 1000 / StatusLeaf.Speed;

    /// <summary>A finger that has moved this far turns the page.</summary>
    private const float Pull = 100;

    [Child("DragArea/DraggableButton")] private readonly Button handle = null!;
    [Child("DragArea/Arrows")] private readonly Node arrows = null!;
    [Child("DragArea/Arrows/LastButton")] private readonly Node lastArrow = null!;
    [Child("DragArea/Arrows/NextButton")] private readonly Node nextArrow = null!;

    private StatusLeaf[] leaves = [];
    private bool DragDown;

    public int curPage { get; private set; }

    public int MaxPage => leaves.Length - 1;

    public void NextButton() => Turn(1);

    public void LastButton() => Turn(-1);

    public void DragButtonDown() => DragDown = true;

    public void Dragged()
    {
        if (DragDown && MathF.Abs(handle.Node.X) > Pull)
        {
            DragDown = false;
            Turn(handle.Node.X > 0 ? -1 : 1);
        }
    }

    public void DragButtonRelease()
    {
        DragDown = false;
        handle.Node.X = 0;
    }

    /// <param name="growth">the middle page, if there is one</param>
    private void LayOut(KZ_CharStatusSyncClass? growth)
    {
        leaves = [.. new Component?[] { status, growth, story }.OfType<Component>().Select(static page => page.Get<StatusLeaf>()!)];
        curPage = 0;
        foreach (Component page in new Component[] { status, DesSync, DesSync2, story })
        {
            (page.Node.Active, page.Node.X) = (page == status, 0);
        }
        MakeWay(0);
    }

    private void Turn(int by)
    {
        int page = curPage + by;
        if (page < 0 || page > MaxPage || leaves.Any(static leaf => leaf.IsMoving))
        {
            return;
        }
        leaves[curPage].Move(-by, comes: false);
        leaves[page].Move(by, comes: true);
        curPage = page;
        MakeWay(Seconds);
    }

    /// <summary>Moves the arrows, the figure and the skills to where the open page leaves room.</summary>
    private void MakeWay(float seconds)
    {
        StatusLeaf leaf = leaves[curPage];
        (lastArrow.Active, nextArrow.Active) = (curPage > 0, curPage < MaxPage);
        Game.Tweens.Move(arrows, arrows.Position with { Y = leaf.Arrows }, seconds);
        picture.Rise(leaf.Rise, seconds);
        skills.MakeWay(leaf.IsLong, seconds);
    }
}
