namespace Lanterns.App;

/// <content>The panels of further buttons that rise from behind the lower bar, and the highlight on the current button.</content>
public sealed partial class KZ_MainButtonBarClass
{
    /// <summary>Units a second, as the animator counts them.</summary>
    private const float SubBarSpeed = 3000;

    private const float LowPlace = -530, HiddenPlace = -800, RowStep = 162;

    [Child("SecondButtonBar{0}")] private readonly UIFadeInOut[] subBars = null!;
    [Child("{0:00} BasicButton")] private readonly Node[] buttons = null!;

    /// <summary>One of the panels is open.</summary>
    public bool HasPanel => Array.Exists(subBars, static bar => bar.Node.Active);

    /// <summary>What can be done with characters.</summary>
    public void TeamButtonClick() => Toggle(subBars[0], () =>
    {
        Rise(subBars[0]);
        KZ_TutorialClass.Home(1);
    });

    /// <summary>Options, news and everything else that isn't played.</summary>
    public void OtherButtonClick() => Toggle(subBars[1], () =>
    {
        Rise(subBars[1]);
        KZ_TutorialClass.Home(1);
    });

    /// <summary>Other players.</summary>
    public void CommunicationButtonClick() => Toggle(subBars[2], () =>
    {
        subBars[2].MoveEffectV(LowPlace, 0, SubBarSpeed, false);
        KZ_TutorialClass.CloseAllLayer(); // Its words would lie over the buttons.
    });

    public void BGButtonClick() => HideAllSubBar();

    public void HideAllSubBar()
    {
        foreach (UIFadeInOut bar in subBars)
        {
            if (bar.Node.Active)
            {
                StartTask(HideSubBar(bar));
            }
        }
    }

    /// <summary>Shown buttons fill rows of three. The more rows, the higher the panel rises.</summary>
    private static void Rise(UIFadeInOut bar)
    {
        int count = 0;
        foreach (Node button in bar.Node.GetAll<Button>().Select(static button => button.Node).Where(static button => button.Name != "BG"))
        {
            button.Active = ShownBy.Allows(button);
            if (button.Active)
            {
                button.Position = new(count % 3 * 300 - 300, 620 - count / 3 * RowStep, 0);
                count++;
            }
        }
        float place = ((count + 2) / 3 - 3) * RowStep;
        bar.MoveEffectV(place + LowPlace, place, SubBarSpeed, false);
    }

    private static IEnumerator HideSubBar(UIFadeInOut bar)
    {
        bar.MoveEffectV(HiddenPlace, SubBarSpeed, false);
        while (bar.IsMove && bar.Node.Active)
        {
            yield return null;
        }
        // It may have been opened again meanwhile.
        bar.Node.Active &= bar.Node.Y > HiddenPlace;
    }

    private void Toggle(UIFadeInOut bar, Action open)
    {
        if (bar.Node.Active)
        {
            StartTask(HideSubBar(bar));
            return;
        }
        HideAllSubBar();
        bar.Node.Active = true;
        open();
    }

    private void ShowCurrent(BarButton button)
    {
        for (int i = 0; i < buttons.Length; i++)
        {
            bool isHere = i + 1 == (int)button;
            buttons[i].Find("ButtonGraphic")!.Active = !isHere;
            buttons[i].Find("Current")!.Active = isHere;
        }
    }
}
