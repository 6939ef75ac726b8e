using System.Globalization;

namespace Lanterns.App;

/// <summary>The rewards of a great beast: for taking part, and for defeating it.</summary>
public sealed class KZ_AirshipWorldBossRewardClass : Window<KZ_AirshipWorldBossRewardClass>, IWindow
{
    private const int Columns = 4;

    private static readonly KZ_LoginGiftType[] Order =
    [
        KZ_LoginGiftType.MONEY, KZ_LoginGiftType.FRIEND_POINT, KZ_LoginGiftType.CHARACTER, KZ_LoginGiftType.MAGIC_STONE,
        KZ_LoginGiftType.ITEM, KZ_LoginGiftType.CONTINUE_TICKET, KZ_LoginGiftType.GACHA_TICKET, KZ_LoginGiftType.STAMINA_TICKET,
        KZ_LoginGiftType.GACHA_TICKET_EX, KZ_LoginGiftType.ENERGY_TICKET, KZ_LoginGiftType.QUEST_TICKET,
    ];

    /// <summary>The distance between cells.</summary>
    private const float Step = 200;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("NormalText")] private readonly Node NormalText = null!;
    [Child("CompleteText")] private readonly Node CompleteText = null!;
    [Child("Things/DummyButton")] private readonly Node DummyButton = null!;
    [Child("Foot")] private readonly Node foot = null!;
    [Child("Foot/Beast")] private readonly TextureQuad beast = null!;

    public static string Layout => "AirshipWorldBossRewardLayer";

    protected override bool KeepsBackKey => true;

    public void Show(int bossID)
    {
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        if (KZ_AirShipWorldBossTable.Instance.Find(bossID) is { } def)
        {
            BuildList(def);
            beast.Texture = Game.Assets.Texture(Path.ChangeExtension(def.bodyName, null));
        }
    }

    public void OnBackButtonClick() => DestroyUI();

    /// <summary>The second group starts a new row, below its heading.</summary>
    private void BuildList(KZ_AirShipWorldBossDefine def)
    {
        int next = Add(def.participateGift, 0);
        NormalText.Active = next > 0;
        CompleteText.Active = def.completeGifttList.Count > 0;
        if (next > 0)
        {
            next += 8 - (next % Columns);
            CompleteText.Y -= next / Columns * Step;
        }
        foreach (KZ_Gift gift in def.completeGifttList)
        {
            next = Add(gift, next);
        }
        foot.Active = next <= 5 * Columns;
    }

    /// <returns>the next free place</returns>
    private int Add(KZ_Gift gift, int place)
    {
        foreach (KZ_LoginGiftInfo thing in gift.Things.OrderBy(static thing => Array.IndexOf(Order, thing.type)))
        {
            Node cell = DummyButton.Copy();
            DummyButton.Parent!.Add(cell);
            cell.Active = true;
            cell.Position += new Vector3(place % Columns * Step, -(place / Columns) * Step, 0);
            cell.Find<RewardIcon>("Thing")!.Show(thing);
            cell.Find<Text>("Count")!.Words = CountOf(thing);
            place++;
        }
        return place;
    }

    private static string CountOf(KZ_LoginGiftInfo thing) => string.Format(CultureInfo.InvariantCulture, thing.type switch
    {
        KZ_LoginGiftType.MONEY => Written.Coins(thing.number),
        KZ_LoginGiftType.FRIEND_POINT => "{0:#,0} PT",
        KZ_LoginGiftType.CHARACTER or KZ_LoginGiftType.ITEM or KZ_LoginGiftType.GACHA_TICKET_EX => "{1}",
        _ => "{0}",
    }, thing.number, thing.count);
}
