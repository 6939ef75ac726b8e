namespace Lanterns.App;

/// <summary>
/// A screen on which somebody grows. First a list asks who; then panels fly in from both sides, and a second list asks who is used
/// up for it. In the end a scene of its own shows what has come of it.
/// </summary>
public abstract class GrowthScreen<TSelf> : FeatureScreen<TSelf>
    where TSelf : GrowthScreen<TSelf>, IWindow
{
    [Child("Panels")] private readonly Node panels = null!;

    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Those that come from the left and leave to it, and those on the other side.</summary>
    protected abstract (UIFadeInOut[] Left, UIFadeInOut[] Right) Sides { get; }

    private static float Outside => ScreenCmd.Outside(1100);

    /// <summary>The player chooses again who is to grow.</summary>
    public void BackButton()
    {
        panels.Active = false;
        KZ_BackBarClass.Show(TitleLayer!);
        Data.CharUIDSelect = 0;
        Array.Clear(Data.CharUIDsSelect);
        AskWho();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        panels.Active = false;
    }

    protected override void Enter() => BackButton();

    /// <summary>Opens the list of those who can grow.</summary>
    protected abstract void AskWho();

    /// <summary>Nobody may be filtered out whom the guide is about to point at.</summary>
    protected static void ShowPupils(bool isLesson)
    {
        if (isLesson)
        {
            Data.ResetCharSortNFiter(KZ_Define.SORT_DEFAULT);
        }
    }

    /// <summary>The list that is open flies out; null when none is.</summary>
    protected abstract IEnumerator? ListLeaves();

    protected void ShowPanels()
    {
        panels.Active = true;
        Slide(Sides.Left, -1, comes: true);
        Slide(Sides.Right, 1, comes: true);
        KZ_BackBarClass.Show(BackButton, TitleLayer!);
    }

    /// <summary>A list takes the room.</summary>
    /// <param name="back">its way back</param>
    protected void HidePanels(Action back)
    {
        // They slide out while the list loads its first pictures.
        Game.Stage.SlideOut(panels, new(-Outside, 0));
        panels.Active = false;
        KZ_BackBarClass.Show(back, TitleLayer!);
    }

    /// <summary>A scene takes the whole screen.</summary>
    protected void HidePanels()
    {
        // They fade out over the scene's first moments.
        Game.Stage.FadeOut(panels);
        panels.Active = false;
        KZ_BackBarClass.HideImmid();
    }

    /// <param name="side">where they leave to: -1 left, 1 right</param>
    protected void SlideOut(int side = -1)
    {
        Slide(Sides.Left, side, comes: false);
        Slide(Sides.Right, -side, comes: false);
    }

    protected override IEnumerator Leave()
    {
        if (ListLeaves() is { } list)
        {
            yield return list;
            yield break;
        }
        SlideOut();
        yield return new Func<bool>(() => !panels.Active || Sides.Left[0].IsMoveEnd());
    }

    /// <summary>The server's words pass by: the player can try otherwise at once.</summary>
    protected static void Refuse(KZ_Client reply)
    {
        if (reply.backTitle)
        {
            KZ_MessageDialogClass.ShowServerError(reply.promptMsg, backTitle: true);
        }
        else
        {
            Chime.Play("Error");
            KZ_MessageClass.Show(reply.promptMsg);
        }
    }

    private static void Slide(UIFadeInOut[] panels, int side, bool comes)
    {
        float away = side * Outside;
        Array.ForEach(panels, panel => panel.MoveEffect(comes ? away : 0, comes ? 0 : away, UIFadeInOut.DefSpeed, comes));
    }
}
