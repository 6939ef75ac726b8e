namespace Lanterns.App;

/// <summary>The first screen of the quests: the worlds and their chapters.</summary>
public sealed class KZ_BattleListClass : QuestScreen<KZ_BattleListClass>, IWindow
{
    [Child("BG")] private readonly PlaceView background = null!;
    [Child("Chapters")] private readonly KZ_BattleListChapterClass chapters = null!;
    [Child("WorldBar")] private readonly Tabs WorldBarLayer = null!;
    [Child("WorldBar/KeyButton/ButtonGraphic/keyText")] private readonly Text tickets = null!;

    public static string Layout => "BattleListLayer";

    public int curWorld { get; private set; }

    public override void Show() => Show(KZ_MainButtonBarClass.Story);

    public void Show(int world)
    {
        base.Show();
        tickets.Words = $"{Data.systemItem.questTicket}";
        // Before the first quest is done, there is no other world to choose.
        bool isFirstQuest = KZ_TutorialClass.Quest();
        WorldBarLayer.Node.Active = !isFirstQuest;
        WorldBarLayer.Choose(world == KZ_MainButtonBarClass.Events ? 1 : 0);
        ShowWorld(isFirstQuest ? KZ_MainButtonBarClass.FirstSteps : world);
        KZ_TutorialClass.Quest(0);
    }

    public override void BackButton() => KZ_MainButtonBarClass.ToHome();

    public void ChapterButtonClick(int chapter) => KZ_MainButtonBarClass.ToBattleMap(curWorld, chapter);

    protected override void OnCreated()
    {
        base.OnCreated();
        WorldBarLayer.Changed = tab => ShowWorld(tab == 1 ? KZ_MainButtonBarClass.Events : KZ_MainButtonBarClass.Story);
    }

    private void ShowWorld(int world)
    {
        curWorld = world;
        Place? sky = Game.Assets.Place($"BattleUI/Quest_Bg{Math.Max(KZ_MainButtonBarClass.Story, world)}");
        if (sky != background.Place)
        {
            GiveWay();
            background.Place = sky;
        }
        chapters.LoadChapter(world);
    }
}
