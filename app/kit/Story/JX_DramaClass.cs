namespace Lanterns.App;

/// <summary>
/// Plays a scene whose figures move: the sections of <see cref="JX_DramaTableClass"/>, one after the other. A tap lets everything
/// that still runs be done, the next one goes on.
/// </summary>
public sealed partial class JX_DramaClass : Window<JX_DramaClass>, IWindow
{
    private const float FastFactor = 150, HurryFactor = 10, AtOnce = 100_000;

    /// <summary>Each act that a tap has to complete first, once: one that begins again can't count twice.</summary>
    private readonly HashSet<DramaActType> running = [];

    private Action? Callback;
    private int curDramaIndex = -1;
    private float AutoTimeCount, WaitTimeCount = -1, ContinueTimeCount = -1;
    private bool isStart, isAuto, isFast, isHurried;

    public static string Layout => "DramaLayer";

    /// <summary>Everything is hidden but the picture, and waits.</summary>
    public bool HideUI { get; private set; }

    public int actionCount => running.Count;

    /// <summary>How much faster than usual things move.</summary>
    private float TimeScale => isFast ? FastFactor : isHurried ? HurryFactor : 1;

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static List<JX_DramaSection> Sections => JX_DramaTableClass.Instance.table;

    /// <summary>Plays the script that was loaded.</summary>
    /// <param name="callback">is called once, at the end or when the player skips the rest; without it the scene goes away by itself</param>
    public void ShowDrama(Action? callback)
    {
        Node.Active = true;
        Callback = callback;
        isStart = true;
        NextDrama();
    }

    /// <returns>whether it went on</returns>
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

    /// <summary>Whoever waits for the scene hears of its end once.</summary>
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

    /// <summary>What a tap can complete.</summary>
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
        // What has just begun is not what was tapped away.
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
