namespace Lanterns.App;

/// <summary>
/// Plays a scene with animated figures: the sections of <see cref="JX_DramaTableClass"/>, one after another. A tap completes
/// everything that still moves, the next tap goes on.
/// </summary>
public sealed partial class JX_DramaClass : Window<JX_DramaClass>, IWindow
{
    private const float FastFactor = 150, HurryFactor = 10, AtOnce = 100_000;

    /// <summary>The acts that a tap has to complete before the scene can go on. An act that starts again counts once.</summary>
    private readonly HashSet<DramaActType> running = [];

    private Action? Callback;
    private int curDramaIndex = -1;
    private float AutoTimeCount, WaitTimeCount = -1, ContinueTimeCount = -1;
    private bool isStart, isAuto, isFast, isHurried;

    public static string Layout => "DramaLayer";

    /// <summary>The player has hidden text and menu. The scene is paused.</summary>
    public bool HideUI { get; private set; }

    public int actionCount => running.Count;

    /// <summary>How much faster than usual the scene runs.</summary>
    private float TimeScale => isFast ? FastFactor : isHurried ? HurryFactor : 1;

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static List<JX_DramaSection> Sections => JX_DramaTableClass.Instance.table;

    /// <summary>Plays the loaded script.</summary>
    /// <param name="callback">called once, at the end or when the player skips the rest; if null, the scene just closes</param>
    public void ShowDrama(Action? callback)
    {
        Node.Active = true;
        Callback = callback;
        isStart = true;
        NextDrama();
    }

    /// <returns>false if the scene can't go on yet</returns>
    public bool NextDrama()
    {
        if (!isStart || scroll.IsRunning)
        {
            return false;
        }
        voices.Stop();
        (AutoTimeCount, curDramaIndex) = (0, curDramaIndex + 1);
        if (curDramaIndex >= Sections.Count)
        {
            End();
            return true;
        }
        Enter(Sections[curDramaIndex]);
        return true;
    }

    public void OnBGButtonClick()
    {
        if (HideUI)
        {
            HideUI = false;
            MenuLayout.Active = true;
            Refresh();
            return;
        }
        if (isChooseButtonEnable || !isStart)
        {
            return;
        }
        if (pointer.IsPending)
        {
            Type(AtOnce);
            return;
        }
        if (scroll.IsRunning)
        {
            isHurried = true;
            return;
        }
        isAuto = isFast = false;
        if (actionCount == 0)
        {
            NextDrama();
        }
        else
        {
            Complete();
        }
        Refresh();
    }

    public void OnBGButtonUp() => isHurried = false;

    protected override void OnFrame()
    {
        if (backKey.IsBackButtonClick(true))
        {
            OnBackButtonClick();
        }
        FitWindow();
    }

    protected override void OnLateFrame()
    {
        if (HideUI)
        {
            return;
        }
        float seconds = Delta * TimeScale;
        if (!isStart)
        {
            figures.Step(seconds);
            return;
        }
        title.Step(seconds);
        if (scroll.Step(seconds))
        {
            NextDrama();
        }
        Step(seconds);
        CheckContinue(seconds);
        Refresh();
    }

    /// <summary>Ends the scene and calls back, but only once.</summary>
    private void End()
    {
        if (!isStart)
        {
            return;
        }
        isStart = false;
        StopTasks();
        voices.Stop();
        JX_BGMClass.instance?.PlayOld();
        (Callback ?? DestroyUI)();
    }

    /// <summary>Moves everything on that a tap can complete.</summary>
    private void Step(float seconds)
    {
        int section = curDramaIndex;
        if ((frame.Step(seconds) | frame2.Step(seconds)) && NextDrama() && section != curDramaIndex)
        {
            return;
        }
        Type(seconds);
        figures.Step(seconds);
    }

    private void Complete()
    {
        int section = curDramaIndex;
        Step(AtOnce);
        // The tap was meant for the last section, not for the one that has just begun.
        if (section == curDramaIndex)
        {
            CheckContinue(AtOnce);
        }
    }

    private void CheckContinue(float seconds)
    {
        if (!isStart)
        {
            return;
        }
        if (WaitTimeCount > 0)
        {
            WaitTimeCount -= Delta;
            if (WaitTimeCount <= 0)
            {
                WaitTimeCount = -1;
                running.Remove(DramaActType.WAIT);
                NextDrama();
            }
        }
        else if (ContinueTimeCount > 0)
        {
            if (actionCount == 0 && line.IsWhole)
            {
                ContinueTimeCount -= seconds;
                if (ContinueTimeCount <= 0)
                {
                    ContinueTimeCount = -1;
                    NextDrama();
                }
            }
        }
        else if (isAuto && line.IsWhole && !IsAsking)
        {
            AutoTimeCount += seconds;
            if (AutoTimeCount > KZ_Define.DRAMA_AUTO_TIME * Data.dramaAutoTime)
            {
                AutoTimeCount = 0;
                NextDrama();
            }
        }
    }

    private void Type(float seconds)
    {
        if (!line.Step(seconds, KZ_Define.DRAMA_TEXT_SPEED * Data.dramaTextSpeed))
        {
            return;
        }
        if (seconds < 1 && !isFast)
        {
            sounds.Play("KZ_se_Count_digit");
        }
        if (line.IsWhole)
        {
            running.Remove(DramaActType.CONTENT);
            AutoTimeCount = 0;
        }
    }
}
