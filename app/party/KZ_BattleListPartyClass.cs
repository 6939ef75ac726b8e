namespace Lanterns.App;

/// <summary>The last screen before a quest, with the helper, the party and its items.</summary>
public sealed partial class KZ_BattleListPartyClass : QuestScreen<KZ_BattleListPartyClass>, IWindow
{
    /// <summary>Seconds before the papers slide in, in which only the background is visible.</summary>
    private const float SecondsBefore = 0.1f;

    [Child("Assist")] private readonly UIFadeInOut AssistFadeInOut = null!;
    [Child("Assist")] private readonly AssistPaper assist = null!;
    [Child("Team")] private readonly UIFadeInOut PartyFadeInOut = null!;
    [Child("Item")] private readonly UIFadeInOut ItemFadeInOut = null!;
    [Child("Item/Bag/Slot{0}")] private readonly Node[] items = null!;
    [Child("PlayerStatus")] private readonly UIFadeInOut PlayerFadeInOut = null!;

    /// <summary>Null for a quest that is neither in the story nor in the events.</summary>
    private KZ_QuestInfo? questInfo;
    private PartyCheck check = null!;

    public static string Layout => "BattleListParty";

    public override void Show()
    {
        Data.PartyVali();
        questInfo = ChosenQuest;
        check = new(questInfo);
        base.Show();
        assist.Show(Data.curAssist, Data.AssistCharacter, check.ConditionAssist, IsFriendSupportAllowed());
        ValiTeam();
        for (int slot = 0; slot < items.Length; slot++)
        {
            LoadItemSlot(slot);
        }
        KZ_TutorialClass.Quest(4);
    }

    public bool IsFriendSupportAllowed() => questInfo?.IsFriendSupportAllowed() != false;

    /// <summary>Lets the player choose another helper.</summary>
    public void AssistClick() => ToAssist(fromParty: true);

    public override void BackButton()
    {
        if (IsFriendSupportAllowed())
        {
            ToAssist(fromParty: false);
        }
        else
        {
            KZ_MainButtonBarClass.ToBattleEntrance();
        }
    }

    protected override void Enter()
    {
        (AssistFadeInOut.Node.X, PartyFadeInOut.Node.X, ItemFadeInOut.Node.Y) = (-Away, Away, -1100);
        PlayerFadeInOut.MoveEffect(Away, 0, UIFadeInOut.DefSpeed, false);
        StartTask(ComeIn());
    }

    protected override IEnumerator Leave()
    {
        yield return SlideOut(-1000);
        yield return base.Leave();
    }

    private static void ToAssist(bool fromParty)
    {
        KZ_AssistsClass.FromParty = fromParty;
        KZ_MainButtonBarClass.ToAssist();
    }

    private IEnumerator ComeIn()
    {
        yield return SecondsBefore;
        AssistFadeInOut.MoveEffect(-Away, 0, false);
        PartyFadeInOut.MoveEffect(Away, 0, false);
        ItemFadeInOut.MoveEffectV(-1000, 0, UIFadeInOut.DefSpeed, false);
    }

    private IEnumerator SlideOut(float low)
    {
        StopTask(nameof(ComeIn));
        AssistFadeInOut.MoveEffect(Away, false);
        PartyFadeInOut.MoveEffect(-Away, false);
        ItemFadeInOut.MoveEffectV(low, UIFadeInOut.DefSpeed, false);
        PlayerFadeInOut.MoveEffect(Away, false);
        yield return new Func<bool>(AssistFadeInOut.IsMoveEnd);
    }

    private void LoadItemSlot(int slot)
    {
        int id = Data.itemCarryID[slot];
        KZ_ItemDefine? item = id > 0 ? KZ_ItemDataDefine.Instance.Find(id) : null;
        int count = item == null ? 0 : Math.Min(Data.GetItemData(id).count, item.maxCarry);
        (items[slot].Find("Empty")!.Active, items[slot].Find("Thing")!.Active) = (count == 0, count > 0);
        if (count > 0)
        {
            items[slot].Find<ThingCell>("Thing")!.ShowItem(id, count);
        }
    }
}
