/*
 * Builds the scene's helpers and lays its parts out for a wide or an upright window. OnCreated
 * gives the helpers the shared set of running acts, which decides whether a tap completes the
 * section or goes on. FitWindow runs in every frame, so a turned or resized window is followed at
 * once, and it also applies the shaking. Refresh copies the state of line, frames and reading mode
 * to the papers, after each late frame and after commands that change it.
 */
namespace Lanterns.App;

/// <content>The parts of the scene, and how they fit into the window.</content>
public sealed partial class JX_DramaClass
{
    /// <summary>The size of the stage, and its scale in an upright window, where the text is below it.</summary>
    private const float StageWide = 1920, StageHigh = 1080, Upright = 0.7407407f, ShakeSeconds = 0.075f;

    [Child("Sky")] private readonly Node Sky = null!;
    [Child("Stage")] private readonly Node dramaAnchor = null!;
    [Child("Stage/BGLoader")] private readonly JX_DramaBGClass BGLoader = null!;
    [Child("Stage/Figures")] private readonly Node figureLayer = null!;
    [Child("Stage/ScrollLayer")] private readonly Node contentSRW = null!;
    [Child("Stage/ShakeCamFrame")] private readonly Node ShakeCamFrame = null!;
    [Child("Stage/TitleLayer")] private readonly Node TitleLayer = null!;
    [Child("Portrait")] private readonly Node Portrait = null!;
    [Child("Portrait/Cloth")] private readonly Node cloth = null!;
    [Child("Portrait/Paper")] private readonly DramaPaper paperP = null!;
    [Child("LandScape")] private readonly DramaPaper paper = null!;
    [Child("Windows")] private readonly Node windows = null!;
    [Child("Windows/MiniDramaLayer")] private readonly Node MiniDramaLayer = null!;
    [Child("Windows/MiniDramaLayer/Window/Icon")] private readonly JX_SlotIconClass MiniIcon = null!;
    [Child("Windows/MiniDramaLayer/Window/NameBar/Name")] private readonly Text MiniTalkName = null!;
    [Child("Windows/MiniDramaLayer/Window/Content")] private readonly Text MiniContent = null!;
    [Child("Windows/SystemDramaLayer")] private readonly Node SystemDramaLayer = null!;
    [Child("Windows/SystemDramaLayer/Window/Content")] private readonly Text SystemContent = null!;
    [Child("ChooseLayer")] private readonly Node ChooseLayer = null!;
    [Child("ChooseLayer/ChooseButton/ButtonGraphic/ChooseText")] private readonly Text ChooseText = null!;
    [Child("Pointer")] private readonly AreaPointer pointer = null!;
    [Child] private readonly KZ_BackButtonClass backKey = null!;
    [Child] private readonly KZ_SoundPlayer sounds = null!;
    [Child] private readonly KZ_VoicePlayer voices = null!;

    private SceneFigures figures = null!;
    private SceneTitle title = null!;
    private SceneScroll scroll = null!;
    private Unfolding frame = null!, frame2 = null!;
    private bool shakesStage;
    private float untilShake;
    /// <summary>
    /// The present displacement of the stage. FitWindow adds it to a freshly computed position, so
    /// the shaking can't add up.
    /// </summary>
    private Vector3 shaken;

    protected override void OnCreated()
    {
        base.OnCreated();
        figures = new(figureLayer, running);
        title = new(TitleLayer, running);
        // Gets no set of running acts: NextDrama and the tap ask scroll.IsRunning instead.
        scroll = new(contentSRW);
        frame = new(DramaActType.POPUP_FRAME, running);
        frame2 = new(DramaActType.POPUP_FRAME2, running);
        (pointer.Running, pointer.Done) = (running, () => NextDrama());
        // The counterpart is PlayOld in End, which brings the music back.
        JX_BGMClass.instance?.SaveOldBG();
        Game.StaysAwake.Set(this, true);
        FitWindow();
        // Must come after the frames are made, because it reads how far they are open.
        Refresh();
        SlideIn(menuButton, 0);
    }

    /// <summary>In a wide window the text lies over the stage, in an upright one below it.</summary>
    private void FitWindow()
    {
        Screen screen = Game.Screen;
        // A square window counts as upright.
        bool isWide = screen.Width > screen.Height;
        // A wide window fits the whole stage: 2400 by 1080 units give min(1.25, 1) = 1. Upright,
        // the scale is fixed and the stage is 1080 * 0.7407407 = 800 units high.
        float high = screen.UnitsHigh, scale = isWide ? Math.Min(screen.Width / screen.Scale / StageWide, high / StageHigh) : Upright;
        Portrait.Active = !isWide;
        paper.Node.Active = isWide;
        // Comes before the positions, which use its result.
        Shake();
        // In an upright window 1920 units high, the stage is at 960 - 410 = 550, the menu at -370
        // and the choices at 265.
        dramaAnchor.Position = new Vector3(0, isWide ? 0 : high / 2 - 410, 0) + shaken;
        dramaAnchor.Scale = paper.Node.Scale = new(scale, scale, 1);
        // Copies the stage's position, so the small windows shake with it, but keeps their own
        // depth.
        windows.Position = dramaAnchor.Position with { Z = windows.Z };
        windows.Scale = new(isWide ? scale : 1, isWide ? scale : 1, 1);
        MenuLayout.Position = new(isWide ? 820 * scale : 400, isWide ? 0 : high / 2 - 1330, MenuLayout.Z);
        MenuLayout.Scale = new(isWide ? scale : 1, isWide ? scale : 1, 1);
        // At the lower end of the stage, unless the text is there.
        ChooseLayer.Y = isWide ? 0 : high / 2 - 695;
        // The layer stays where it is and only its Window child is shifted: a layer at X 600 with
        // room 480 gets its window at -120. As the layer doesn't change, repeating this in every
        // frame gives the same result.
        KeepInside(MiniDramaLayer, isWide ? 480 : 100);
        KeepInside(SystemDramaLayer, isWide ? 480 : 150);
    }

    /// <summary>Moves a small window inwards, where the edge of an upright window would cut it off.</summary>
    private static void KeepInside(Node layer, float room) =>
        layer.Find("Window")!.Position = new(Math.Clamp(layer.X, -room, room) - layer.X, Math.Clamp(layer.Y, -200, 200) - layer.Y, 0);

    private void Shake()
    {
        // Counts real time, so fast reading doesn't speed up the shaking.
        untilShake -= Delta;
        ShakeCamFrame.Active = shakesStage;
        if (!shakesStage)
        {
            shaken = default;
        }
        else if (untilShake <= 0)
        {
            // X changes sides each time, starting with -8 from rest, while the side of Y is
            // random.
            shaken = new(shaken.X < 0 ? 8 : -8, Game.RandomForShow.Between(-1, 1) > 0 ? 8 : -8, 0);
            untilShake = ShakeSeconds;
        }
    }

    private void Refresh()
    {
        bool isMini = MiniDramaLayer.Active || SystemDramaLayer.Active;
        Sky.Active = cloth.Active = BGLoader.IsShown;
        // Both papers are written, also the inactive one, so the text is right as soon as the
        // window is turned.
        foreach (DramaPaper page in (DramaPaper[])[paper, paperP])
        {
            page.Open(HideUI ? 0 : frame.Open, frame2.Open);
            // Words wait until one of the frames is almost fully open, and give way to a mini or
            // system window.
            page.ShowWords(!HideUI && !isMini && (frame.Open > 0.99f || frame2.Open > 0.99f));
            page.Write(talker, line);
            // Fast reading sets isAuto too, so the auto mark has to exclude it. The first mark
            // appears only where a tap is needed to go on.
            page.Mark(line.IsWhole && !isAuto && !IsAsking && line.Words.Length > 0, isAuto && !isFast, isFast);
            page.Fade(Data.dramaAlpha);
        }
        (MiniContent.Words, MiniContent.Shown) = (line.Words, line.IsWhole ? int.MaxValue : line.Shown);
    }
}
