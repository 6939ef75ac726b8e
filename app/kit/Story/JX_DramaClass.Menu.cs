/*
 * Turns the menu's buttons into state that the frame loop reads. Each command in the button list
 * closes the list through ShowMenu before it acts. Auto and fast only set flags in Run, which
 * CheckContinue and TimeScale then use; hiding sets HideUI, which stops OnLateFrame until a tap on
 * the background clears it. The back key closes an open log or option window before it touches the
 * menu.
 */
namespace Lanterns.App;

/// <content>The menu: options, back-log, auto, fast, skip.</content>
public sealed partial class JX_DramaClass
{
    [Child("MenuLayout")] private readonly Node MenuLayout = null!;
    [Child("MenuLayout/ButtonList")] private readonly Node ButtonList = null!;
    [Child("MenuLayout/MenuButton")] private readonly Button menuButton = null!;
    [Child("MenuLayout/MenuButton/ButtonGraphic/Sign")] private readonly Sprite menuSign = null!;
    [Child("LogLayout")] private readonly Node LogLayout = null!;
    [Child("LogLayout/Panel/List")] private readonly ListView log = null!;
    [Child("OptionLayout")] private readonly JX_OptionDramaClass OptionLayout = null!;

    public void MenuButtonClick()
    {
        if (!isChooseButtonEnable)
        {
            ShowMenu(!ButtonList.Active);
        }
    }

    public void AutoButtonClick() => Run(auto: true, fast: false);

    public void FastButtonClick() => Run(auto: true, fast: true);

    public void SkipButtonClick()
    {
        ShowMenu(false);
        if (!IsAsking)
        {
            End();
        }
    }

    public void HideButtonClick()
    {
        ShowMenu(false);
        HideUI = true;
        MenuLayout.Active = false;
        Refresh();
    }

    public void LogButtonClick()
    {
        ShowMenu(false);
        LogLayout.Active = true;
        log.Show(said, (cell, entry) =>
        {
            cell.Write("Name", entry.Name);
            cell.Part<Text>("Name").Color = entry.Name == Data.playerData.playerName ? new(0.66f, 0.4f, 0.1f) : new(0.16f, 0.52f, 0.47f);
            Text words = cell.Part<Text>("Content");
            words.Words = entry.Words;
            // The cell grows with its text: words 100 high give a paper of 192 and a cell of 212.
            // Shorter text counts as 60.
            float high = 92 + Math.Max(60, words.Extent.Y);
            cell.Part<Sprite>("Paper").Size = new(880, high);
            cell.Length = high + 20;
            JX_DramaLogButtonClass button = cell.Get<JX_DramaLogButtonClass>()!;
            (button.voice, button.VoicePlayer) = (entry.Voice, voices);
            cell.Show("VoiceButton", entry.Voice.Length > 0);
        });
        log.Area.Value = 1;
    }

    public void LogCloseButtonClick()
    {
        Game.Stage.FadeOut(LogLayout);
        LogLayout.Active = false;
    }

    public void OptionButtonClick()
    {
        ShowMenu(false);
        OptionLayout.Node.Active = true;
        OptionLayout.Node.Find<UIFadeInOut>("Panel")!.ScaleEffect(0.2f, false);
    }

    private void OnBackButtonClick()
    {
        // It needn't ask which of the two is open, because the option window's method does nothing
        // while its node is inactive.
        if (LogLayout.Active || OptionLayout.Node.Active)
        {
            LogLayout.Active = false;
            OptionLayout.OnBackButtonClick();
        }
        else if (MenuLayout.Active)
        {
            MenuButtonClick();
        }
    }

    /// <summary>
    /// Fast needs auto as well: isFast only speeds up time, while isAuto lets CheckContinue go on
    /// without a tap. The count starts at 0, so the present line gets its full pause.
    /// </summary>
    private void Run(bool auto, bool fast)
    {
        ShowMenu(false);
        if (!IsAsking)
        {
            (isAuto, isFast, AutoTimeCount) = (auto, fast, 0);
            Refresh();
        }
    }

    /// <summary>Shows the six buttons, which slide in from the right one after another, or hides them.</summary>
    private void ShowMenu(bool shown)
    {
        // Commands also call this with the list closed, which must not fade it out again.
        if (ButtonList.Active == shown)
        {
            return;
        }
        if (!shown)
        {
            Game.Stage.FadeOut(ButtonList);
        }
        ButtonList.Active = shown;
        menuSign.Picture = Game.Layouts.PictureOf(shown ? "close" : "menu");
        float delay = 0;
        foreach (Button button in shown ? ButtonList.GetAll<Button>() : [])
        {
            // The delay grows before it is used: 0.025, 0.05 and so on, so the sixth button
            // arrives after about 0.32 seconds.
            SlideIn(button, delay += 0.025f);
        }
    }

    private void SlideIn(Button button, float delay)
    {
        Node face = button.Graphic!;
        // Set at once, so the graphic waits outside during the delay.
        face.X = 500;
        Game.Tweens.Move(face, default, 0.17f).After(delay);
    }
}
