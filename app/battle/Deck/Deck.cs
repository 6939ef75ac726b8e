namespace Lanterns.App;

/// <summary>The lower half of the window: a card for each member of the party, in nine slots like those on the field.</summary>
public sealed partial class Deck : BattlePart
{
    private const float ColumnStep = 352, RailHigh = 112, LowerEdge = 4, Gap = 12;

    /// <summary>Icons for the bonus of each column.</summary>
    private static readonly IReadOnlyList<string> Gifts = ["defence-rises", "healing-rises", "attack-rises"];

    [Child("CharButtonBase{0}")] private readonly Sprite[] charButtonBase = null!;
    [Child("Buttons")] private readonly Node buttons = null!;
    [Child("Rail")] private readonly Rail rail = null!;
    [Child("ActionHint")] private readonly KZ_ActionHint hint = null!;
    [Child("Hand")] private readonly GuidingHand hand = null!;
    [Child("Aimed")] private readonly Sprite aimed = null!;
    [Child("Landing")] private readonly Node landing = null!;

    private readonly List<KZ_BattleButtonClass> cards = [];

    private float step;

    /// <summary>The card in a slot; null if it is empty.</summary>
    public KZ_BattleButtonClass? this[int slot]
    {
        get
        {
            foreach (KZ_BattleButtonClass card in cards)
            {
                if (card.slotID == slot)
                {
                    return card;
                }
            }
            return null;
        }
    }

    public IEnumerable<KZ_BattleButtonClass> All => cards;

    public Counter Soul => rail.Soul;

    public Counter Exp => rail.Exp;

    public KZ_ActionHint Hint => hint;

    /// <inheritdoc cref="Rail.Invite" />
    public void Invite(float seconds) => rail.Invite(seconds);

    public GuidingHand Hand => hand;

    /// <summary>
    /// Called with each card that is touched, while the player chooses a character; null while touches are orders.
    /// </summary>
    public Action<KZ_BattleButtonClass>? Chosen { get; private set; }

    /// <summary>The player is choosing a character, for an item or for information.</summary>
    public bool IsChoosing => Chosen != null;

    /// <summary>The card under the player's finger.</summary>
    public KZ_BattleButtonClass? charButtonSelected { get; private set; }

    /// <summary>The player is touching a card, or two are changing places.</summary>
    public bool IsHeld => charButtonSelected != null || charButtonMoving;

    /// <summary>The cards look active: in the party's turn, and also while both sides run in before it.</summary>
    public bool IsAwake => Battle.IsPlayersTurn || Battle.battleState is KZ_BattleState.BATTLE_FIRST_FIGHTING_INIT
        or KZ_BattleState.BATTLE_FIRST_MEET or KZ_BattleState.BATTLE_NEW_SECTION;

    public Vector2 CardSize => new(344, step - Gap + 2);

    public static string GiftOf(int slot) => Gifts[KZ_Define.FindColBySlot(slot)];

    /// <summary>Makes the cards for the current party.</summary>
    public void InitPlayerButton()
    {
        cards.ForEach(static card => card.Node.Destroy());
        cards.Clear();
        foreach (KZ_BattleCharacterClass one in Battle.All(KZ_Side.PLAYER_SIDE))
        {
            KZ_BattleButtonClass card = Game.Layouts.Make("Battle/CharButton", buttons)!.Get<KZ_BattleButtonClass>()!;
            cards.Add(card);
            card.Fit(step - Gap);
            card.Init(one);
            card.SetLeaderIcon(one.isLeader || one.isAssist);
            card.ShowChargeIcon(one.isCharge);
            card.ShowTerrainEffect();
            one.ReportOrders();
        }
    }

    /// <summary>Lets the player choose a character, until <see cref="EndChoice"/>. Meanwhile touches aren't orders.</summary>
    public void LetChoose(Predicate<KZ_BattleButtonClass> mayBe, Action<KZ_BattleButtonClass> chosen)
    {
        Chosen = chosen;
        foreach (KZ_BattleButtonClass card in cards)
        {
            bool may = mayBe(card);
            card.Enable(may);
            card.SetItemArrow(may);
        }
    }

    public void EndChoice()
    {
        Chosen = null;
        RestorePlayerInput();
    }

    /// <summary>
    /// The rules call this when a character becomes able or unable to act. It is ignored while the player chooses a character.
    /// </summary>
    public void EnablePlayerButton(int slot, bool isEnable)
    {
        if (!IsChoosing)
        {
            this[slot]?.Enable(isEnable && IsAwake);
        }
    }

    /// <summary>Turns all cards on or off.</summary>
    public void EnablePlayerInput(bool isEnable) => cards.ForEach(card => card.Enable(isEnable));

    /// <summary>Turns on the cards of those who can act.</summary>
    public void RestorePlayerInput() => cards.ForEach(card => card.Enable(IsAwake && card.battleChar.CanInputAction()));

    /// <summary>Begins the player's turn. Characters whose skill has become ready show it.</summary>
    public void BeginTurn()
    {
        RestorePlayerInput();
        cards.ForEach(static card => card.AnnounceSkill());
    }

    /// <summary>
    /// Shows or hides a slot's bonus. It is hidden where an attack is announced, so as not to invite anybody there.
    /// </summary>
    public void ShowGift(int slot, bool on) => charButtonBase[slot].Node.Find("Gift")!.Active = on;

    /// <summary>Marks who is strong and who is weak against the chosen target.</summary>
    public void UpdateButtonElementArrow(KZ_BattleCharacterClass? target) =>
        cards.ForEach(card => card.SetElementArrow(target == null ? 1 : card.battleChar.GetElementPower(target)));

    /// <summary>Called when a finger comes down on a card.</summary>
    public void Select(KZ_BattleButtonClass card, CardTouch finger)
    {
        charButtonSelected = card;
        if (card.CanAction())
        {
            hint.Show(PlaceOf(card.slotID), step - Gap, card.CanUseSkill(), finger);
        }
    }

    /// <summary>Called when the finger has left, or no longer counts.</summary>
    public void ClearSelectedButton()
    {
        charButtonSelected?.ClearSelected();
        charButtonSelected = null;
        hint.Hide();
        Aim(-1);
        Battle.Info.HideQuickInfo();
    }

    /// <summary>The middle of a slot.</summary>
    public Vector2 PlaceOf(int slot) =>
        new((KZ_Define.FindColBySlot(slot) - 1) * ColumnStep, -RailHigh - (step * (KZ_Define.FindRowBySlot(slot) + 0.5f)));

    protected override void OnCreated()
    {
        for (int slot = 0; slot < charButtonBase.Length; slot++)
        {
            charButtonBase[slot].Node.Find<Sprite>("Gift")!.Picture = Game.Layouts.PictureOf(GiftOf(slot));
        }
        Fit();
    }

    protected override void OnFrame() => Fit();

    /// <summary>Fits the cards to the height of the window.</summary>
    private void Fit()
    {
        float high = ((Game.Screen.UnitsHigh / 2) - RailHigh - LowerEdge) / 3;
        if (step == high)
        {
            return;
        }
        step = high;
        for (int slot = 0; slot < charButtonBase.Length; slot++)
        {
            charButtonBase[slot].Node.Position = new(PlaceOf(slot), 0);
            charButtonBase[slot].Size = new(336, step - Gap - 6);
        }
        aimed.Size = CardSize;
        cards.ForEach(card => card.Fit(step - Gap));
    }
}
