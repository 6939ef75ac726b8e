namespace Lanterns.App;

/// <summary>The result of a voyage: what was found, and the ship's experience.</summary>
public sealed class KZ_AirshipBattleResultClass : Window<KZ_AirshipBattleResultClass>, IWindow
{
    private const float Wait = 0.75f, LevelsASecond = 2;

    private static readonly Color Dusk = Color.Parse("A8A4D0"), Pale = Color.Parse("B89A80");

    [Child] private readonly KZ_SoundPlayer SoundPlayer = null!;
    [Child("Glory")] private readonly Node glory = null!;
    [Child("Gloom")] private readonly Node gloom = null!;
    [Child("Top/Lamps")] private readonly Node lamps = null!;
    [Child("Top/Name")] private readonly Text QuestName = null!;
    [Child("Top/Ship")] private readonly ShipAbroad ship = null!;
    [Child("Top/Ship/Light")] private readonly Node shine = null!;
    [Child("Top/Paper/Money/Number")] private readonly RunningNumber RewardMoney = null!;
    [Child("Top/Paper/Exp/Number")] private readonly RunningNumber RewardExp = null!;
    [Child("Top/Paper/Exp/Icon")] private readonly JX_SlotIconClass RewardExpIcon = null!;
    [Child("Top/Paper/Char/Number")] private readonly RunningNumber RewardChar = null!;
    [Child("Top/Paper/Item/Number")] private readonly RunningNumber RewardItem = null!;
    [Child("Top/Paper/ExpText")] private readonly Text ExpText = null!;
    [Child("Top/Paper/Exp99")] private readonly Gauge ExpCover = null!;
    [Child("Top/Up/UpEffect")] private readonly KZ_RankUpLabel UpEffect = null!;
    [Child("Top/Advice")] private readonly Text advice = null!;
    [Child("Top/Finds")] private readonly VoyageFinds finds = null!;
    [Child("Foot/CloseButton")] private readonly Node CloseButton = null!;

    public static string Layout => "AirshipBattleResultLayer";

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "";

    /// <param name="money">the money that was already counted on the way</param>
    public void Show(KZ_AirShipQuestDefine? def, bool win, int oldExp, int newExp, int money, int gainExp, IReadOnlyList<KZ_Gift> rewardList)
    {
        Node.Active = true;
        QuestName.Words = def == null ? "" : ST.s(KZ_AirshipQuestListClass.QuestNames + def.nameID);
        RewardExpIcon.SetTicketIcon(KZ_AirShipDefine.Instance.expItemID);
        // After a lost fight the player doesn't keep everything.
        KZ_LoginGiftInfo[] things = win
            ? [.. rewardList.SelectMany(static gift => gift.Things).Where(static thing => thing.type != KZ_LoginGiftType.MONEY)]
            : [];
        ShowOutcome(win);
        finds.Node.Active = things.Length > 0;
        if (things.Length > 0)
        {
            finds.Hide(things);
            SoundPlayer.Play("Gacha_UR");
        }
        StartTask(coEffectSchedule(oldExp, newExp, win ? money : 0, win ? gainExp : 0, things));
    }

    /// <summary>Shows a hint after a lost voyage.</summary>
    public void Advise(string words) => advice.Words = words;

    public void CloseButtonClick() => DestroyUI();

    private void ShowOutcome(bool win)
    {
        (glory.Active, gloom.Active, advice.Node.Active, shine.Active, CloseButton.Active) = (win, !win, !win, win, false);
        foreach (Node lamp in lamps.Children)
        {
            (lamp.Find("Lit")!.Active, lamp.Find("Dark")!.Active) = (win, !win);
        }
        ship.Show(1);
        ship.Play(win ? "Win" : "GetHit");
        if (!win)
        {
            const float Tilt = -5;
            ship.Tint(Dusk);
            ship.Node.Angles = new(0, 0, Tilt);
            foreach (RunningNumber number in new[] { RewardMoney, RewardExp, RewardChar, RewardItem })
            {
                number.Get<Text>()!.Color = Pale;
            }
        }
    }

    private IEnumerator coEffectSchedule(int oldExp, int newExp, int money, int gainExp, KZ_LoginGiftInfo[] things)
    {
        int people = things.Count(static thing => thing.type == KZ_LoginGiftType.CHARACTER);
        (int Level, float Share) before = LevelAt(oldExp);
        ShowLevel(before.Level, before.Share);
        foreach ((RunningNumber number, int sum) in new[] { (RewardMoney, money), (RewardExp, gainExp), (RewardChar, people), (RewardItem, things.Length - people) })
        {
            number.Tick = Game.Assets.Sound("Sound/se_Count_digit");
            number.Show(0);
        }
        yield return Wait;
        RewardMoney.RunTo(money);
        yield return Wait;
        RewardExp.RunTo(gainExp);
        yield return Wait;
        if (people > 0)
        {
            RewardChar.RunTo(people);
            yield return Wait;
        }
        if (things.Length > people)
        {
            RewardItem.RunTo(things.Length - people);
            yield return Wait;
        }
        yield return ShowExperience(before, LevelAt(newExp));
        yield return Wait;
        finds.Open();
        yield return Wait;
        CloseButton.Active = true;
    }

    /// <summary>Fills the bar, and celebrates each new level.</summary>
    private IEnumerator ShowExperience((int Level, float Share) from, (int Level, float Share) to)
    {
        int gained = 0, most = to.Level - from.Level;
        for (float at = from.Share; at < most + to.Share;)
        {
            yield return null;
            at += Delta * LevelsASecond;
            if (Math.Min((int)at, most) > gained)
            {
                UpEffect.Show(from.Level + ++gained + 1);
            }
            ShowLevel(from.Level + gained, Math.Min(1, at - gained));
        }
        ShowLevel(to.Level, to.Share);
    }

    /// <summary>Starts at 0. The share is the progress to the next level; at the highest it is always 1.</summary>
    private static (int Level, float Share) LevelAt(int exp)
    {
        KZ_AirShipDefine define = KZ_AirShipDefine.Instance;
        int level = define.FindAirShipExpDefineIndexByExp(exp);
        return define.FindAirShipExpDefine(level) is { expNext: > 0, expDef: > 0 } row
            ? (level, Math.Clamp((exp - row.exp) / (float)row.expDef, 0, 1))
            : (level, 1);
    }

    private void ShowLevel(int level, float share)
    {
        ExpText.Write($"LV {level + 1}");
        ExpCover.Value = share;
    }
}
