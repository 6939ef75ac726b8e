namespace Lanterns.App;

/// <summary>The shop: what the player can buy for magic stones, and buttons to the other shops.</summary>
public sealed partial class KZ_ShopClass : FeatureScreen<KZ_ShopClass>, IWindow
{
    /// <summary>
    /// The position of the first row and the distance to the next one, in thousands of units like all scroll areas.
    /// </summary>
    private const float FirstRow = -0.4f, Step = -0.15f, End = 0.09f, BannerRoom = 0.19f;

    private const float Apart = 0.065f, Thousand = 1000;

    [Child("ExpandList/ScrollableArea")] private readonly ScrollArea area = null!;
    [Child("Info")] private readonly Node info = null!;
    [Child("Info/Counts/Text{0}")] private readonly Text[] counts = null!;
    [Child("Banner")] private readonly OfferBanner banner = null!;

    /// <summary>The visible rows, from top to bottom.</summary>
    private UIFadeInOut[] ButtonFadeInOut = [];

    public static string Layout => "ShopLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static float Outside => ScreenCmd.Outside(1100) / Thousand;

    /// <summary>The rows in their order, without those that are switched off.</summary>
    private static IEnumerable<string> Column =>
    [
        "BuyButton",
        .. Data.VIPEnabled ? ["BasicButton_7"] : Nothing,
        .. Data.buyQuestEnabled ? ["BasicButton_5"] : Nothing,
        "BasicButton_1", "BasicButton_2",
        .. Data.shopPartyTeamLimitEnabled ? ["BasicButton_6"] : Nothing,
        "BasicButton_4", "BasicButton_3",
        .. Data.newExploreEnabled ? ["BasicButton_8"] : Nothing,
    ];

    private static string[] Nothing => [];

    public void BuyButtonClick()
    {
        if (SpendingRule.LetsIn())
        {
            KZ_MainButtonBarClass.ToShopGoogle();
        }
    }

    public void InfoButtonClick()
    {
        KZ_SystemItem items = Data.systemItem;
        int[] have = [Data.playerData.totalMagicStone, items.gachaTicket, items.continueTicket, items.staminaTicket];
        for (int i = 0; i < counts.Length; i++)
        {
            counts[i].Write($"{have[i]:#,0}");
        }
        info.Active = true;
        info.Get<UIFadeInOut>()!.ScaleEffect(0.2f, false);
    }

    public void InfoBGButtonClick() => info.Active = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        ButtonFadeInOut = [.. Column.Select(name => area.Content.Find<UIFadeInOut>(name)!)];
        foreach (Node row in area.Content.Children)
        {
            row.Active = false;
        }
        for (int i = 0; i < ButtonFadeInOut.Length; i++)
        {
            Node row = ButtonFadeInOut[i].Node;
            (row.Active, row.X) = (true, Outside);
            row.Y = i == 0 ? row.Y : FirstRow + Step * (i - 1);
        }
        area.ContentLength = End - ButtonFadeInOut[^1].Node.Y;
        capacities =
        [
            new(
                "BasicButton_1", static text => text.Write($"{(int)Data.playerData.stamina} / {Data.playerData.maxStamina}"),
                static () => Data.staminaPrice),
            new("BasicButton_2", static text => text.Write($"{Data.playerData.characterListLimit}")),
            new("BasicButton_3", static text => text.Write($"{FriendRoom}")),
            new("BasicButton_4", static text => text.Write($"{Data.playerData.itemListLimit}")),
            new("BasicButton_6", static text => text.Write($"{Data.partyData.Count}"), static () => PartyPrice),
            new(
                "BasicButton_8", static text => text.Write($"{ExploreMaps.Allowed}"),
                static () => JX_Explore2Table.Instance.TeamLimitPrice),
        ];
    }

    protected override void OnFrame()
    {
        ShowCapacities();
        area.Arrived = 1 - Math.Min(1, ButtonFadeInOut[0].Node.X / Outside);
    }

    protected override void Enter()
    {
        StartTask(Fly(Outside, 0));
        if (KZ_ProjectSetting.Instance.localization != KZ_Localization.Japanese)
        {
            banner.Show(KZ_ShopBannerDefine.Instance.BannerList, () => area.ContentLength += BannerRoom);
        }
    }

    /// <summary>The rows slide out to the side they came from.</summary>
    protected override IEnumerator Leave()
    {
        info.Active = false;
        banner.Hide();
        yield return Fly(0, Outside);
        yield return new Func<bool>(ButtonFadeInOut[^1].IsMoveEnd);
    }

    private IEnumerator Fly(float from, float to)
    {
        foreach (UIFadeInOut row in ButtonFadeInOut)
        {
            row.MoveEffect(from, to, UIFadeInOut.DefSpeed, true);
            yield return Apart / Node.Speed;
        }
    }
}
