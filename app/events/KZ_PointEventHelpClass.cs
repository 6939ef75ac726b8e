namespace Lanterns.App;

/// <summary>Pages that explain an event. The player turns them with arrows or swipes; after the last comes the first.</summary>
public sealed class KZ_PointEventHelpClass : EventPage
{
    private const float Outside = 1100, Swipe = 125, FadeSeconds = 0.3f;

    [Child("Help")] private readonly UIFadeInOut slide = null!;
    [Child("Help")] private readonly EventPicture MeshHelp = null!;
    [Child("Count")] private readonly Text count = null!;
    [Child("DraggableButton")] private readonly Node DragButton = null!;
    [Child("Arrows")] private readonly Node arrows = null!;

    private IReadOnlyList<string> HelpList = [];
    private Vector3 DragOrgPos;
    private int CurrHelp;
    private bool WaitFade, DragDown;

    /// <param name="helplist">names of pictures; if there are none, it calls back at once</param>
    public void Show(IReadOnlyList<string> helplist, Action callback)
    {
        if (helplist.Count == 0)
        {
            callback();
            return;
        }
        (HelpList, CurrHelp, WaitFade) = (helplist, 0, false);
        Open(callback);
        arrows.Active = helplist.Count > 1;
        // If it was closed while a page was turning, it would carry on from there.
        slide.MoveEffect(0, 0, UIFadeInOut.DefSpeed, false);
        ShowPage();
    }

    public void ButtonNext() => Turn(1);

    public void ButtonLast() => Turn(-1);

    public void DragButtonDown() => DragDown = true;

    public void DragButtonRelease()
    {
        DragDown = false;
        DragButton.Position = DragOrgPos;
    }

    protected override void OnCreated() => DragOrgPos = DragButton.Position;

    protected override void OnFrame()
    {
        float way = DragButton.X - DragOrgPos.X;
        if (DragDown && !WaitFade && MathF.Abs(way) > Swipe)
        {
            DragButtonRelease();
            Turn(way > 0 ? -1 : 1);
        }
    }

    private void Turn(int step)
    {
        if (!WaitFade)
        {
            CurrHelp = (CurrHelp + step + HelpList.Count) % HelpList.Count;
            StartTask(Change(-step * Outside));
        }
    }

    private IEnumerator Change(float way)
    {
        WaitFade = true;
        slide.MoveEffect(0, way, UIFadeInOut.DefSpeed, false);
        yield return new Func<bool>(slide.IsMoveEnd);
        ShowPage();
        slide.MoveEffect(-way, 0, UIFadeInOut.DefSpeed, false);
        yield return new Func<bool>(slide.IsMoveEnd);
        WaitFade = false;
    }

    private void ShowPage()
    {
        count.Words = $"{CurrHelp + 1} / {HelpList.Count}";
        MeshHelp.Show(HelpList[CurrHelp]);
        TextureQuad page = MeshHelp.Get<TextureQuad>()!;
        page.Color = page.Color with { A = 0 };
        Game.Tweens.Fade(page, 1, FadeSeconds);
    }
}
