/*
 * Lets the player set reading speed, pause and transparency while a sample line shows the effect.
 * OnEnabled loads the sliders from the global data, and each change goes straight back there
 * through Change, but is saved only when the window closes. OnFrame types the sample line with the
 * sliders' values, waits for the chosen pause and starts again.
 */
namespace Lanterns.App;

/// <summary>The options for reading: sliders for speed, pause and transparency, with a preview.</summary>
public sealed class JX_OptionDramaClass : Component
{
    [Child("Panel/SpeedSlider")] private readonly Slider SpeedSlider = null!;
    [Child("Panel/AutoTimeSlider")] private readonly Slider AutoTimeSlider = null!;
    [Child("Panel/AlphaSlider")] private readonly Slider AlphaSlider = null!;
    [Child("Panel/TextSpeed")] private readonly Text TextSpeed = null!;
    [Child("Panel/TextAutoTime")] private readonly Text TextAutoTime = null!;
    [Child("Panel/TextAlpha")] private readonly Text TextAlpha = null!;
    [Child("Panel/DramaFrame")] private readonly Sprite DramaFrame = null!;
    [Child("Panel/NameBar")] private readonly Sprite NameBar = null!;
    [Child("Panel/TextDummy")] private readonly Text TextDummy = null!;

    private readonly DramaLine line = new();
    private float AutoTime;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void changeSpeed() => Change();

    public void changeAutoTime() => Change();

    public void changeAlpha() => Change();

    public void OnBackButtonClick()
    {
        // The scene's back key calls this even if only the log is open, so a closed window must
        // neither fade nor save.
        if (Node.Active)
        {
            Game.Stage.FadeOut(Node);
            Node.Active = false;
            Data.Save();
        }
    }

    protected override void OnEnabled()
    {
        (SpeedSlider.Value, AutoTimeSlider.Value, AlphaSlider.Value) = (Data.dramaTextSpeed, Data.dramaAutoTime, Data.dramaAlpha);
        line.Begin(TextDummy.Words);
        Write();
    }

    protected override void OnFrame()
    {
        line.Step(Delta, KZ_Define.DRAMA_TEXT_SPEED * SpeedSlider.Value);
        TextDummy.Shown = line.Shown;
        // Stays 0 while the line is being typed, so the pause counts from its last letter. This
        // also resets it after a restart.
        AutoTime = line.IsWhole ? AutoTime + Delta : 0;
        if (AutoTime > KZ_Define.DRAMA_AUTO_TIME * AutoTimeSlider.Value + 0.2f)
        {
            line.Begin(TextDummy.Words);
        }
    }

    private void Change()
    {
        (Data.dramaTextSpeed, Data.dramaAutoTime, Data.dramaAlpha) = (SpeedSlider.Value, AutoTimeSlider.Value, AlphaSlider.Value);
        Write();
    }

    private void Write()
    {
        // The factor 10 is only for display; typing uses the product without it.
        TextSpeed.Write($"{KZ_Define.DRAMA_TEXT_SPEED * SpeedSlider.Value * 10:0.0}");
        TextAutoTime.Write($"{KZ_Define.DRAMA_AUTO_TIME * AutoTimeSlider.Value:0.0}");
        TextAlpha.Write($"{AlphaSlider.Value:0.0}");
        // Only the alpha changes, so the preview shows the transparency without tinting the
        // sprites.
        DramaFrame.Color = NameBar.Color = Color.White with { A = AlphaSlider.Value };
    }
}
