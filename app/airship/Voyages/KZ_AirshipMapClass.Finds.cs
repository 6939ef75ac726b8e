namespace Lanterns.App;

/// <content>Rewards at stations, which fly into the hold.</content>
public sealed partial class KZ_AirshipMapClass
{
    /// <summary>A sum flies into the hold in this many parts.</summary>
    private const int FewestParts = 5, MostParts = 9;

    /// <summary>Seconds: the parts don't start, and don't sound, all at once.</summary>
    private const float LatestSound = 0.2f, ShortestWait = 0.075f, LongestWait = 0.1f, GlowSeconds = 0.4f;

    [Child("Flights")] private readonly Flights flights = null!;
    [Child("BottomBar/RewardMoney")] private readonly Node RewardMoneyLayer = null!;
    [Child("BottomBar/RewardExp")] private readonly Node RewardExpLayer = null!;
    [Child("BottomBar/RewardExp/Icon")] private readonly JX_SlotIconClass RewardExpIcon = null!;
    [Child("BottomBar/RewardChar")] private readonly Node RewardCharLayer = null!;
    [Child("BottomBar/RewardItem")] private readonly Node RewardItemLayer = null!;

    private int CountMoney, CountExp, CountChar, CountItem;
    private int onTheWay;

    private static int ExpItem => KZ_AirShipDefine.Instance.expItemID;

    public void AddMoney(int money) => Launch(flights.Take().Shows("money"), RewardMoneyLayer, ["Gacha_stone04"], "coindrop", () => CountMoney += money);

    public void AddExp(int exp) => Launch(flights.Take().ShowsTicket(ExpItem), RewardExpLayer, ["se_pickup"], "se_open_box", () => CountExp += exp);

    public void AddChar() => Launch(flights.Take().Shows("lantern-4"), RewardCharLayer, ["se_pickup", "se_pickup"], "se098", () => ++CountChar);

    public void AddItem() => Launch(flights.Take().Shows("chest"), RewardItemLayer, ["se_pickup"], "se098", () => ++CountItem);

    protected override void OnStart()
    {
        RewardExpIcon.SetTicketIcon(ExpItem);
        ShowHold();
    }

    private void ShowHold()
    {
        foreach ((Node counter, int count) in new[]
            { (RewardMoneyLayer, CountMoney), (RewardExpLayer, CountExp), (RewardCharLayer, CountChar), (RewardItemLayer, CountItem) })
        {
            counter.Find<Text>("Number")!.Write($"{count:#,0}");
        }
    }

    /// <summary>Adds what was found before an interrupted voyage, without animation.</summary>
    private void Remember(VoyageStop stop)
    {
        CountExp += stop.Exp;
        CountMoney += stop.Gift?.money ?? 0;
        int people = stop.Gift?.Things.Count(static thing => thing.type == KZ_LoginGiftType.CHARACTER) ?? 0;
        CountChar += people;
        CountItem += (stop.Gift?.Things.Count(static thing => thing.type != KZ_LoginGiftType.MONEY) ?? 0) - people;
    }

    private IEnumerator TakeFinds(VoyageStop stop)
    {
        if (stop.Exp > 0)
        {
            yield return Scatter(stop.Exp, stop.Exp > MostParts ? SomeParts() : stop.Exp, AddExp);
        }
        if (stop.Gift is not { } gift)
        {
            yield break;
        }
        if (gift.money > 0)
        {
            yield return Scatter(gift.money, SomeParts(), AddMoney);
        }
        foreach (KZ_LoginGiftInfo thing in gift.Things.Where(static thing => thing.type != KZ_LoginGiftType.MONEY))
        {
            ((Action)(thing.type == KZ_LoginGiftType.CHARACTER ? AddChar : AddItem))();
        }
    }

    private int SomeParts() => Game.RandomForShow.Whole(FewestParts, MostParts + 1);

    /// <summary>Adds a sum in several equal parts, then the remainder.</summary>
    private IEnumerator Scatter(int sum, int parts, Action<int> add)
    {
        for (int i = 0; i < parts; i++)
        {
            add(sum / parts);
            yield return Game.RandomForShow.Between(ShortestWait, LongestWait);
        }
        if (sum % parts > 0)
        {
            add(sum % parts);
        }
    }

    /// <param name="arrived">counts it, and returns the new total</param>
    private void Launch(Flight thing, Node counter, string[] sounds, string arrival, Func<int> arrived)
    {
        onTheWay++;
        thing.Go(AirshipBody, counter.Find("Place")!, () =>
        {
            onTheWay--;
            SoundPlayer.Play(arrival);
            counter.Find<Text>("Number")!.Write($"{arrived():#,0}");
            counter.Get<UIFadeInOut>()!.ScaleEffect(0.9f, 1.3f, 5);
            Sprite glow = counter.Find<Sprite>("Glow")!;
            glow.Color = glow.Color with { A = 1 };
            Game.Tweens.Stop(glow);
            Game.Tweens.Fade(glow, 0, GlowSeconds);
        });
        foreach (string sound in sounds)
        {
            StartTask(PlayLater(sound));
        }
    }

    private IEnumerator PlayLater(string sound)
    {
        yield return Game.RandomForShow.Between(0, LatestSound);
        SoundPlayer.Play(sound);
    }
}
