namespace Lanterns.App;

/// <summary>An achievement in the list: what to do, how far the player has come, and what it pays.</summary>
public sealed class KZ_AchievementButtonClass : Component
{
    private const int Day = 24 * 3600, Week = 7;

    /// <summary>Nobody waits for the end of something that lasts longer than this.</summary>
    private const int LongestDays = 366;

    /// <summary>Where the time ends, and how much lower it pushes the button and the words beside it.</summary>
    private const float TimeEnd = 484, LowerButton = 14, LowerWords = 8;

    /// <summary>How far words stand above the middle where the bar lies below them.</summary>
    private const float AboveBar = 29;

    private const float LeaveSeconds = 0.25f, RiseSeconds = 0.25f;

    [Child("Row")] private readonly Node row = null!;
    [Child("Row/Wrapped")] private readonly Wrapped wrapped = null!;
    [Child("Row/CountBG/Count")] private readonly Text count = null!;
    [Child("Row/Condition")] private readonly Text condition = null!;
    [Child("Row/UnderWay/Bar")] private readonly Gauge bar = null!;
    [Child("Row/UnderWay/Value")] private readonly Text value = null!;
    [Child("Row/Take")] private readonly Node take = null!;
    [Child("Row/Time")] private readonly Countdown time = null!;
    [Child("Row/New")] private readonly Node isNew = null!;
    [Child("Row/Stamina")] private readonly Node stamina = null!;

    private float takeY, newX;

    public Wrapped Wrapped => wrapped;

    public void SetData(KZ_AchievementDefine data, bool showTime)
    {
        bool isClaimable = data is { IsReached: true, gain: false };
        Game.Tweens.Stop(row);
        row.Position = Vector3.Zero;
        ShowReward(data);
        wrapped.Show(isClaimable);
        SetTime(showTime && !data.gain ? SecondsLeft(data) : 0, data.IsReached);
        bool hasTime = time.Node.Active;

        (Part("BGT").Active, Part("BGT2").Active) = (isClaimable, !isClaimable);
        (take.Active, Part("Stamp").Active, Part("UnderWay").Active) = (isClaimable, data.gain, !data.IsReached);
        take.Y = takeY - (hasTime ? LowerButton : 0);
        Write(data.text);
        condition.Node.Y = !data.IsReached ? AboveBar : hasTime ? -LowerWords : 0;
        bar.Value = (float)data.curCount / Math.Max(1, data.cdCount);
        value.Write($"{data.curCount:#,0} / {data.cdCount:#,0}");
        isNew.Active = data.curCount == 0;
        // The time stands where it usually hangs.
        isNew.X = hasTime ? stamina.X : newX;
        stamina.Active = data.stamina > 0;
        stamina.Find<Text>("Count")!.Write($"+{data.stamina}");
    }

    /// <summary>It is done with.</summary>
    public Tween Leave() => Game.Tweens.Move(row, new(-ScreenCmd.Outside(1100), 0, 0), LeaveSeconds).With(Ease.SineIn);

    /// <summary>Closes up to where another one has left.</summary>
    public void RiseFrom(float y)
    {
        row.Y = y;
        Game.Tweens.Move(row, Vector3.Zero, RiseSeconds);
    }

    protected override void OnCreated() => (takeY, newX) = (take.Y, isNew.X);

    /// <summary>Two lines have room; what needs more is written smaller.</summary>
    private void Write(string text)
    {
        const float Usual = 42, Small = 33;
        (condition.Size, condition.Words) = (Usual, text);
        condition.Size = condition.Lines > 2 ? Small : Usual;
    }

    private Node Part(string name) => row.Find(name)!;

    private void ShowReward(KZ_AchievementDefine data)
    {
        KZ_LoginGiftInfo gift = data.gift;
        string words = "";
        if (data.freeGacha > 0 || data.playerTitle > 0)
        {
            wrapped.Thing.Show(data.freeGacha > 0 ? "gacha" : "crown");
        }
        else
        {
            wrapped.Thing.Show(gift);
            words = gift.type switch
            {
                KZ_LoginGiftType.MONEY or KZ_LoginGiftType.FRIEND_POINT => $"{gift.number:#,0}",
                KZ_LoginGiftType.CHARACTER when gift.count <= 1 => "",
                KZ_LoginGiftType.CHARACTER or KZ_LoginGiftType.ITEM or KZ_LoginGiftType.GACHA_TICKET_EX => $"x {gift.count}",
                _ => $"x {gift.number}",
            };
        }
        count.Words = words;
        Part("CountBG").Active = words.Length > 0;
    }

    private void SetTime(double second, bool complete)
    {
        time.Around = Game.Texts.Labels[complete ? "Achievement/text_timeleft2" : "Achievement/text_timeleft"]!.In(Game.Texts.Language);
        time.For(second < LongestDays * (double)Day ? second : 0);
        time.Node.X = TimeEnd - time.Get<Text>()!.Extent.X;
    }

    /// <summary>Missions end with their day or, on Sunday, with their week. What an event owes is kept for a while longer.</summary>
    private static double SecondsLeft(KZ_AchievementDefine data)
    {
        DateTime now = ServerTime.Now;
        return data.week switch
        {
            Week => (now.Date.AddDays((Week - (int)now.DayOfWeek) % Week + 1) - now).TotalSeconds,
            >= 0 => (now.Date.AddDays(1) - now).TotalSeconds,
            _ => (data.end - now).TotalSeconds + (data.IsReached ? AchievementPages.TIMEOUT_DAY * (double)Day : 0),
        };
    }
}
