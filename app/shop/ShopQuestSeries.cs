namespace Lanterns.App;

/// <summary>Lets the player choose one quest of a series. There is room for three; fewer get a shorter paper.</summary>
public sealed class ShopQuestSeries : Window<ShopQuestSeries>, IWindow
{
    private const float Lower = 266;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("BG")] private readonly Sprite paper = null!;
    [Child("Head")] private readonly Node head = null!;
    [Child("Head/Name")] private readonly Text title = null!;
    [Child("Quest{0}")] private readonly KZ_ShopQuestButtonClass[] quests = null!;

    public static string Layout => "ShopQuestSeriesLayer";

    protected override bool KeepsBackKey => true;

    public void Show(KZ_ShopQuestInfo[] series, Action<KZ_ShopQuestInfo> chosen)
    {
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        title.Words = series[0].groupName;
        int first = series.Length < quests.Length ? 1 : 0;
        if (first > 0)
        {
            paper.Size -= new Vector2(0, Lower);
            paper.Node.Y -= Lower / 2;
            head.Y -= Lower;
        }
        for (int i = 0; i < quests.Length; i++)
        {
            KZ_ShopQuestInfo? info = series.ElementAtOrDefault(i - first);
            quests[i].Node.Active = info != null;
            if (info != null)
            {
                quests[i].SetInfo(info);
                quests[i].Get<Button>()!.Clicked += () => Choose(info, chosen);
            }
        }
    }

    public void CloseClick() => DestroyUI();

    private static void Choose(KZ_ShopQuestInfo info, Action<KZ_ShopQuestInfo> chosen)
    {
        if (!info.IsSoldOut)
        {
            DestroyUI();
            chosen(info);
        }
    }
}
