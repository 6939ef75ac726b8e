namespace Lanterns.App;

/// <summary>The chapters of a world, as islands to page through.</summary>
public sealed class KZ_BattleListChapterClass : Component
{
    [Child("Chapter")] private readonly ScrollAreaPage ChapterClass = null!;
    [Child("Chapter/Dummy")] private readonly Node ChapterDummy = null!;
    [Child("Kami{0}")] private readonly Node[] signs = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void LoadChapter(int world)
    {
        bool isEvent = world == KZ_MainButtonBarClass.Events;
        ChapterClass.ClearObject();
        int[] chapters = [.. ChaptersOf(world)];
        foreach (int chapter in chapters)
        {
            Node page = ChapterDummy.Copy();
            (page.Name, page.Active) = ($"{chapter}", true);
            // The world of the first quests has no chapters, but shows the name of the first one.
            string name = $"World_{world:D2}_{Math.Max(1, chapter):D3}";
            page.Get<ChapterIsland>()!
                .Show(Islands.PictureOf(world, chapter), Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/{name}"));
            ChapterClass.SetObject(chapter, page);
        }
        if (chapters.Length > 0 && !isEvent)
        {
            ChapterClass.ForceSetTarget(chapters.Length - 1);
        }
        (signs[0].Active, signs[1].Active) = (!isEvent, isEvent);
    }

    protected override void OnCreated() => ChapterClass.ButtonCallBack = ChapterButtonClick;

    private static IEnumerable<int> ChaptersOf(int world) => world switch
    {
        KZ_MainButtonBarClass.Story => KZ_QuestInfoTable.Instance.questMap.Values
            .Select(static quest => quest.chapter).Distinct().Order()
            .Where(static chapter => chapter >= 1 && chapter <= Data.openMainChapter && Data.QuestChapterState(chapter)),
        // Chapter 1 is for all events without a chapter of their own.
        KZ_MainButtonBarClass.Events => Data.eventList
            .Where(static quest => Data.newQuestListEnabled ? !quest.Group : quest.chapter >= KZ_GlobalData.FirstOwnChapter)
            .Select(static quest => quest.chapter).Prepend(1).Distinct(),
        _ => [0],
    };

    private void ChapterButtonClick()
    {
        if (ChapterClass.GetObjectSize() > 0)
        {
            KZ_BattleListClass.instance?.ChapterButtonClick(ChapterClass.GetCurPageID());
        }
    }
}
