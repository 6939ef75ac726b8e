namespace Lanterns.App;

/// <summary>A world's chapters, each an island, side by side; and above them the sign of the world.</summary>
public sealed class KZ_BattleListChapterClass : Component
{
    private const float SignSeconds = 0.4f;

    [Child("Chapter")] private readonly ScrollAreaPage ChapterClass = null!;
    [Child("Chapter/Dummy")] private readonly Node ChapterDummy = null!;
    [Child("Kami{0}")] private readonly Node[] signs = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void LoadChapter(int world)
    {
        bool isEvent = world == KZ_MainButtonBarClass.Events;
        Game.Stage.FadeOut(ChapterClass.Node);
        ChapterClass.ClearObject();
        int[] chapters = [.. ChaptersOf(world)];
        foreach (int chapter in chapters)
        {
            Node page = ChapterDummy.Copy();
            (page.Name, page.Active) = ($"{chapter}", true);
            // The first steps have no chapters; the name is that of the first one all the same.
            string name = $"World_{world:D2}_{Math.Max(1, chapter):D3}";
            page.Get<ChapterIsland>()!
                .Show(Islands.PictureOf(world, chapter), Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/{name}"));
            ChapterClass.SetObject(chapter, page);
        }
        if (chapters.Length > 0 && !isEvent)
        {
            ChapterClass.ForceSetTarget(chapters.Length - 1);
        }
        ShowSign(isEvent ? 1 : 0);
    }

    protected override void OnCreated() => ChapterClass.ButtonCallBack = ChapterButtonClick;

    private static IEnumerable<int> ChaptersOf(int world) => world switch
    {
        KZ_MainButtonBarClass.Story => KZ_QuestInfoTable.Instance.questMap.Values
            .Select(static quest => quest.chapter).Distinct().Order()
            .Where(static chapter => chapter >= 1 && chapter <= Data.openMainChapter && Data.QuestChapterState(chapter)),
        // The first one is for all who have none of their own.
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

    private void ShowSign(int sign)
    {
        if (signs[sign].Active)
        {
            return;
        }
        Node? other = signs.FirstOrDefault(static other => other.Active);
        signs[sign].Active = true;
        // The first one comes with the whole screen.
        if (other == null)
        {
            return;
        }
        Game.Stage.FadeOut(other);
        other.Active = false;
        foreach (Visual part in signs[sign].GetAll<Visual>())
        {
            part.Color = part.Color with { A = 0 };
            Game.Tweens.Fade(part, 1, SignSeconds);
        }
    }
}
