namespace Lanterns.App;

/// <summary>Explains fights in pages: in the tutorial what is new, and as help everything so far.</summary>
public sealed class KZ_BattlePopup : Window<KZ_BattlePopup>, IWindow
{
    /// <summary>How long it takes to open, in seconds.</summary>
    public const float APPEAR_TIME = 0.2f;

    /// <summary>The pages of each step of the tutorial, by the names of their layouts.</summary>
    private static readonly IReadOnlyList<int[]> Steps = [[11, 12, 13, 14], [21, 22, 23], [31], [41], [51], [61]];

    [Child("TutorialPageBar")] private readonly ScrollAreaPage TutorialPageClass = null!;
    [Child("TutorialPageBar/OKButton")] private readonly Node TutorialOkButton = null!;
    [Child("BackButton")] private readonly Node backButton = null!;

    private readonly List<Node> pages = [];

    public static string Layout => "BattleTutorialUI";

    protected override bool KeepsBackKey => true;

    /// <summary>Explains a step of the tutorial. It can be closed only on its last page.</summary>
    public static void ShowTutorial(int step) => CreateUI()?.Show(Steps[step], mayLeave: false);

    /// <summary>Shows the pages of all steps so far.</summary>
    public static void ShowHelp()
    {
        int known = Knows(Lessons.FirstChest) ? 6 : Knows(KZ_Define.TUTORIAL_QUEST_3) ? 5 : Knows(KZ_Define.TUTORIAL_QUEST_2) ? 4 : 3;
        CreateUI()?.Show(Steps.Take(known).SelectMany(static step => step), mayLeave: true);
    }

    /// <summary>The quest was at least opened, perhaps on another device.</summary>
    private static bool Knows(int quest) =>
        !KZ_GlobalData.Instance.CheckQuestNew(quest) || KZ_GlobalData.Instance.CheckQuestClear(quest);

    private void Show(IEnumerable<int> names, bool mayLeave)
    {
        foreach (int name in names)
        {
            pages.Add(new("Page", Node));
            Game.Layouts.Make($"BattleTutorial/{name}", pages[^1]);
            TutorialPageClass.SetObject(pages.Count, pages[^1]);
        }
        TutorialPageClass.ScrollCallBack = TutorialPageScroll;
        TutorialPageScroll();
        backButton.Active = mayLeave;
        Node.Active = true;
        Node.Scale = new(0, 0, 1);
        Game.Tweens.Scale(Node, Vector3.One, APPEAR_TIME);
    }

    /// <summary>
    /// Shows the OK button on the last page. Only visible pages are active, so their animations start when they appear.
    /// </summary>
    private void TutorialPageScroll()
    {
        int current = TutorialPageClass.GetCurPageID();
        TutorialOkButton.Active = current == pages.Count;
        for (int i = 0; i < pages.Count; i++)
        {
            pages[i].Active = Math.Abs(i + 1 - current) <= 1;
        }
    }

    private void Close() => DestroyUI();
}
