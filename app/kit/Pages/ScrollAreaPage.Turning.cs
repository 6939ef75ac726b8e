namespace Lanterns.App;

/// <content>Turns the pages: by finger, by arrow or automatically.</content>
public sealed partial class ScrollAreaPage
{
    [Child("DraggableButton")] private readonly Node DragButton = null!;

    private Vector3 DragOrgPos;
    private bool DragDown;
    private float AutoTimeCount;

    /// <summary>Turns the page automatically after <see cref="AutoTime"/> idle seconds.</summary>
    public bool AutoScroll { get; set; }

    public float AutoTime { get; set; } = 5;

    public float Speed { get; set; } = 3000;

    /// <summary>A swipe of this length turns the page.</summary>
    public float AutoRange { get; set; } = 150;

    public float ClickRange { get; set; } = 12.5f;

    /// <summary>Disables swiping; pages change at once.</summary>
    public bool LockScroll { get; set; }

    /// <summary>Runs when the page is tapped.</summary>
    public Action? ButtonCallBack { get; set; }

    /// <summary>Runs when the page has changed.</summary>
    public Action? ScrollCallBack { get; set; }

    public void LastButton() => Turn(-1);

    public void NextButton()
    {
        if (!LockScroll || MathF.Abs(DragButton.X) <= ClickRange)
        {
            Turn(1);
        }
    }

    public void DragButtonDown() => DragDown = !LockScroll && !FadeInOut.IsMove;

    public void DragButtonRelease()
    {
        DragDown = false;
        DragButton.Position = DragOrgPos;
    }

    public void ButtonClick()
    {
        if (MathF.Abs(DragButton.X) <= ClickRange)
        {
            ButtonCallBack?.Invoke();
        }
    }

    protected override void OnCreated() => DragOrgPos = DragButton.Position;

    protected override void OnFrame()
    {
        if (DragDown)
        {
            Content.X = DragButton.X - Width * curPage;
            float swipe = DragButton.X - DragOrgPos.X;
            if (MathF.Abs(swipe) > AutoRange)
            {
                DragDown = false;
                Turn(-MathF.Sign(swipe));
            }
        }
        else if (!FadeInOut.IsMove && Content.X != -Width * curPage)
        {
            Settle();
        }
        UpdateScale();
        TurnByItself();
    }

    /// <summary>Goes back to the page after a short swipe, or from a copy to the page itself.</summary>
    private void Settle()
    {
        float place = -Width * curPage;
        if (LoopScroll)
        {
            Content.X = place;
        }
        else
        {
            FadeInOut.MoveEffect(Content.X, place, Speed, false);
        }
    }

    private void TurnByItself()
    {
        bool isIdle = AutoScroll && !DragDown && pages.Count > 1 && !FadeInOut.IsMove;
        AutoTimeCount = isIdle ? AutoTimeCount + Delta : 0;
        if (AutoTimeCount > AutoTime)
        {
            AutoTimeCount = 0;
            NextButton();
        }
    }

    private void Turn(int way)
    {
        int page = curPage + way, count = pages.Count;
        if (FadeInOut.IsMove || count == 0 || (!LoopScroll && (page < 0 || page >= count)))
        {
            return;
        }
        curPage = (page + count) % count;
        if (LockScroll)
        {
            Content.X = -Width * curPage;
        }
        else
        {
            // From the last page it goes on to the copy behind it.
            FadeInOut.MoveEffect(Content.X, -Width * page, Speed, false);
        }
        ShowPage();
        ScrollCallBack?.Invoke();
    }
}
