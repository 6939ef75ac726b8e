namespace Lanterns.App;

/// <summary>Makes a new account: a name, one of three companions, the opening story.</summary>
public sealed partial class KZ_NewGameMainClass : Component
{
    private const int Title = 710, SecondTitle = 715, Explanation = 711, FirstName = 716;
    private const int OpeningStory = 5001;

    /// <summary>Units a second, as the animator counts them.</summary>
    private const float SlideSpeed = 3500;

    [Child("NameEdit")] private readonly UIFadeInOut NameLayerFadeInOut = null!;
    [Child("NameEdit/InputName")] private readonly TextField InputName = null!;
    [Child("NameEdit/TestCodeEdit")] private readonly Node TestCodeEditLayer = null!;
    [Child("NameEdit/TestCodeEdit/InputTestCode")] private readonly TextField TestCodeName = null!;
    [Child("CharChoose")] private readonly Node CharChooseLayer = null!;
    [Child("CharConfirm")] private readonly Node CharConfirmLayer = null!;

    private Node StoryLayer = null!;

    /// <summary>For writers of the opening story: plays only that.</summary>
    public bool DebugAVG { get; set; }

    private Node NameEditLayer => NameLayerFadeInOut.Node;

    public void NameOKButtonClick()
    {
        if (InputName.Words.Trim().Length > 0)
        {
            InputName.HasFocus = false;
            Game.Stage.ShrinkOut(NameEditLayer);
            NameEditLayer.Active = false;
            ShowCards();
        }
    }

    public void BackButtonClick()
    {
        Hide(CharChooseLayer);
        NameEditLayer.Active = true;
        NameLayerFadeInOut.MoveEffect(1100, 0, SlideSpeed, false);
    }

    public void OKButtonClick() => StartTask(SendClientNewGame());

    public void goNextScene()
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "4_TutorialDramaEnded");
        KZ_GlobalData.Instance.nextScene = KZ_NextScene.ENTER_GAME;
        Game.World.LoadScene(Scenes.Loading);
    }

    protected override void OnStart()
    {
        StoryLayer = Game.Layouts.Make("UIPrefabs/Story", Node, active: false)!;
        CharChooseLayer.Active = CharConfirmLayer.Active = false;
        TestCodeEditLayer.Active = KZ_Define.NEED_CLOSE_BETA_CODE;
        string second = ST.sys(SecondTitle);
        NameEditLayer.Find<Text>("TitleName")!.Words = ST.sys(Title) + (second.Length > 0 ? "\n" + second : "");
        NameEditLayer.Find<Text>("Text")!.Words = ST.sys(Explanation);
        InputName.Words = ST.sys(FirstName);
        InputName.Pressed = ClearFirstName;
        LoadCards();
        JX_BGMClass.instance?.Play("BGM/Title");
        if (DebugAVG)
        {
            NameEditLayer.Active = false;
            TellStory(null);
        }
    }

    private static void Hide(Node page)
    {
        Game.Current.Stage.FadeOut(page);
        page.Active = false;
    }

    /// <summary>Players who touch the suggested name want another one.</summary>
    private void ClearFirstName()
    {
        if (InputName.Words == ST.sys(FirstName))
        {
            InputName.Words = "";
        }
    }

    private void TellStory(Action? then)
    {
        StoryLayer.Active = true;
        StoryLayer.FindDeep("DramaMain")!.Get<KZ_Drama>()!.StartDrama(OpeningStory, then);
    }

    private IEnumerator SendClientNewGame()
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "3_NewCharacterSelected");
        string name = InputName.Words.Trim();
        var ask = new Ask<KZ_ClientNewPlayer>(request => request.Execute(name, SelectChar, TestCodeName.Words))
        {
            At = new(0, 0, -620),
            Cancelled = CancelButtonClick,
            Refused = request => KZ_MessageDialogClass.Show(request.promptMsg, null, CancelButtonClick),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Hide(CharConfirmLayer);
            TellStory(goNextScene);
        }
    }
}
