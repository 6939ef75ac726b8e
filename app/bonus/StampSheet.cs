using System.Globalization;

namespace Lanterns.App;

/// <summary>
/// A sheet with a present for each day. Past days are stamped, and today's stamp comes down when the sheet opens.
/// </summary>
public abstract class StampSheet<TSelf> : Window<TSelf>
    where TSelf : StampSheet<TSelf>, IWindow
{
    /// <summary>The text that says that a character waits in the present box.</summary>
    private const int InTheBox = 1303207;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child] private readonly KZ_SoundPlayer sound = null!;
    [Child("OKButton")] private readonly Node Button = null!;
    [Child("Stamp/Dummy")] private readonly Node DummySlot = null!;
    [Child("NPC/Text")] private readonly Text speech = null!;
    [Child("StampEffect")] private readonly Particles effect = null!;

    private readonly List<Node> StampList = [];

    public int Columns { get; set; }

    /// <summary>The distance between two slots.</summary>
    public float Step { get; set; }

    protected override bool KeepsBackKey => true;

    protected abstract KZ_LoginGift Gifts { get; }

    /// <summary>The number of stamps that the player has seen.</summary>
    protected abstract ref int Seen { get; }

    /// <summary>The number of stamps including today's.</summary>
    protected abstract int Reached { get; }

    public void Show()
    {
        (int seen, int reached) = (Seen, Reached);
        // Counts as seen even if the game is killed before the stamp comes down.
        Seen = reached;
        KZ_GlobalData.Instance.Save();
        Node.Active = true;
        Button.Active = false;
        for (int day = 1; day <= Gifts.totalDay; day++)
        {
            AddSlot(day, reached);
        }
        Node? today = seen == reached ? null : StampList.ElementAtOrDefault(reached - 1);
        if (today != null)
        {
            Press(today, false);
        }
        popIn.ScaleEffect(0.3f, 1.1f, 4, true);
        StartTask(StartEffect(today, reached));
    }

    public void OkButtonClick()
    {
        if (Button.Active)
        {
            DestroyUI();
        }
    }

    private static string Name(KZ_LoginGiftInfo gift)
    {
        string words = gift.type switch
        {
            KZ_LoginGiftType.MONEY => Written.Coins(gift.number),
            KZ_LoginGiftType.FRIEND_POINT => Filled(1204, gift.number),
            KZ_LoginGiftType.MAGIC_STONE => ST.Count(1205, gift.number),
            KZ_LoginGiftType.CHARACTER =>
                string.Format(CultureInfo.InvariantCulture, ST.s(InTheBox), KZ_PresentDialogClass.CountedNameOf(gift)),
            KZ_LoginGiftType.ITEM => Filled(1207, ST.s(ST.ITEM_NAME + gift.number), gift.count),
            KZ_LoginGiftType.GACHA_TICKET => ST.Count(1014, gift.number),
            KZ_LoginGiftType.STAMINA_TICKET => ST.Count(1012, gift.number),
            KZ_LoginGiftType.CONTINUE_TICKET => ST.Count(1013, gift.number),
            KZ_LoginGiftType.GACHA_TICKET_EX => $"{ST.s(ST.EXTICKET + gift.number)} x{gift.count}",
            KZ_LoginGiftType.QUEST_TICKET => ST.Count(1030, gift.number),
            _ => "",
        };
        return words.Length > 0 ? ST.sys(1203) + "\n" + words : ST.sys(gift.type == KZ_LoginGiftType.INVALID ? 1202 : 1201);
    }

    private static string Filled(int text, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, ST.sys(text), values);

    private void AddSlot(int day, int reached)
    {
        Node slot = DummySlot.Copy();
        DummySlot.Parent!.Add(slot);
        slot.Active = true;
        // A single row is placed one row lower.
        int row = (day - 1) / Columns + (Gifts.totalDay <= Columns ? 1 : 0);
        slot.Position += new Vector3((day - 1) % Columns * Step, row * -Step, 0);
        slot.Find<Text>("Number")!.Words = day.ToString(CultureInfo.InvariantCulture);
        if (Gifts.gift[day] is { } gift)
        {
            slot.Find<RewardIcon>("Reward")!.Show(gift);
        }
        Press(slot, day <= reached);
        StampList.Add(slot);
    }

    /// <summary>Shows the stamp in place of the reward, parts of which would be visible around it.</summary>
    private static Node Press(Node slot, bool isPressed = true)
    {
        Node stamp = slot.Find("Stamp")!;
        (stamp.Active, slot.Find("Reward")!.Active) = (isPressed, !isPressed);
        return stamp;
    }

    private IEnumerator StartEffect(Node? today, int day)
    {
        using (Game.Input.Lock(this))
        {
            while (popIn.IsScale)
            {
                yield return null;
            }
        }
        if (today != null)
        {
            yield return 1f;
            Node stamp = Press(today);
            stamp.Scale = new(8, 8, 1);
            yield return Game.Tweens.Scale(stamp, Vector3.One, 0.32f).With(Ease.Even);
            effect.Node.SetParent(stamp.Parent!);
            (effect.Node.Position, effect.Node.Active) = (new(0, 0, -3), true);
            sound.Play("StampEffect");
            yield return 0.75f;
        }
        if (day <= Gifts.totalDay && Gifts.gift[day] is { } gift)
        {
            speech.Words = Name(gift);
        }
        Button.Active = true;
    }
}
