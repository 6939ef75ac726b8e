namespace Lanterns.App;

/// <summary>The player's side of the window: a card for each of the party, in nine places as those on the field.</summary>
public sealed partial class Deck : BattlePart
{
    private const float ColumnStep = 352, RailHigh = 112, LowerEdge = 4, Gap = 12;

    /// <summary>What a place gives to whoever stands there.</summary>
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

    /// <summary>Null where nobody stands.</summary>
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

    /// <summary>Who wants to know which card is touched; null while touches are orders.</summary>
    public Action<KZ_BattleButtonClass>? Chosen { get; private set; }

    /// <summary>A touch means somebody, and not an order.</summary>
    public bool IsChoosing => Chosen != null;

    /// <summary>The card under the player's finger.</summary>
    public KZ_BattleButtonClass? charButtonSelected { get; private set; }

    /// <summary>The player's hand is on it, or two change places.</summary>
    public bool IsHeld => charButtonSelected != null || charButtonMoving;

    /// <summary>It is the party's turn, or is going to be: while both sides run in, the cards are bright already.</summary>
    public bool IsAwake => Battle.IsPlayersTurn || Battle.battleState is KZ_BattleState.BATTLE_FIRST_FIGHTING_INIT
        or KZ_BattleState.BATTLE_FIRST_MEET or KZ_BattleState.BATTLE_NEW_SECTION;

    public Vector2 CardSize => new(344, step - Gap + 2);

    public static string GiftOf(int slot) => Gifts[KZ_Define.FindColBySlot(slot)];

    /// <summary>Makes the cards again.</summary>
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

    /// <summary>A touch on a card means that one instead of an order, until <see cref="EndChoice"/>.</summary>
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

    /// <summary>The rules say who can act. While the player chooses somebody, that doesn't matter.</summary>
    public void EnablePlayerButton(int slot, bool isEnable)
    {
        if (!IsChoosing)
        {
            this[slot]?.Enable(isEnable && IsAwake);
        }
    }

    /// <summary>Lets all answer, or none.</summary>
    public void EnablePlayerInput(bool isEnable) => cards.ForEach(card => card.Enable(isEnable));

    /// <summary>Lets those answer who may act.</summary>
    public void RestorePlayerInput() => cards.ForEach(card => card.Enable(IsAwake && card.battleChar.CanInputAction()));

    /// <summary>The player's turn: whoever has their skill ready since the last one shows it.</summary>
    public void BeginTurn()
    {
        RestorePlayerInput();
        cards.ForEach(static card => card.AnnounceSkill());
    }

    /// <summary>What a place gives; nobody is led to where somebody is about to strike.</summary>
    public void ShowGift(int slot, bool on) => charButtonBase[slot].Node.Find("Gift")!.Active = on;

    /// <summary>Who is strong against the enemy that the player has chosen, and who is weak.</summary>
    public void UpdateButtonElementArrow(KZ_BattleCharacterClass? target) =>
        cards.ForEach(card => card.SetElementArrow(target == null ? 1 : card.battleChar.GetElementPower(target)));

    /// <summary>The finger came down on this card.</summary>
    public void Select(KZ_BattleButtonClass card, CardTouch finger)
    {
        charButtonSelected = card;
        if (card.CanAction())
        {
            hint.Show(PlaceOf(card.slotID), step - Gap, card.CanUseSkill(), finger);
        }
    }

    /// <summary>The finger has left, or doesn't count any more.</summary>
    public void ClearSelectedButton()
    {
        charButtonSelected?.ClearSelected();
        charButtonSelected = null;
        hint.Hide();
        Aim(-1);
        Battle.Info.HideQuickInfo();
    }

    /// <summary>The middle of a place.</summary>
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

    /// <summary>A short window has lower cards.</summary>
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
