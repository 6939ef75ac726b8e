namespace Lanterns.App;

/// <summary>The player's side of the window: a card for each of the party, in nine places that stand as those on the field do.</summary>
public sealed class Deck : BattlePart
{
    private const float ColumnStep = 352, Rail = 112, LowerEdge = 4, Gap = 12;

    /// <summary>What a free place gives to whoever stands there.</summary>
    private static readonly IReadOnlyList<string> Gifts = ["defence-rises", "healing-rises", "attack-rises"];

    [Child("CharButtonBase{0}")] private readonly Sprite[] charButtonBase = null!;
    [Child("Buttons")] private readonly Node buttons = null!;
    [Child("Rail/Soul")] private readonly Counter soul = null!;
    [Child("Rail/Exp")] private readonly Counter exp = null!;
    [Child("Rail/Auto/ButtonGraphic")] private readonly Sprite auto = null!;
    [Child("Rail/Info/ButtonGraphic")] private readonly Sprite info = null!;

    private readonly KZ_BattleButtonClass?[] charButton = new KZ_BattleButtonClass?[BattleField.Slots];

    /// <summary>Null where nobody stands.</summary>
    public KZ_BattleButtonClass? this[int slot] => charButton[slot];

    /// <summary>Who wants to know which card is tapped; null while taps are orders.</summary>
    public Action<KZ_BattleButtonClass>? Chosen { get; private set; }

    public Counter Soul => soul;

    public Counter Exp => exp;

    public IEnumerable<KZ_BattleButtonClass> All => charButton.OfType<KZ_BattleButtonClass>();

    /// <summary>Makes the cards anew.</summary>
    public void InitPlayerButton()
    {
        for (int slot = 0; slot < BattleField.Slots; slot++)
        {
            charButton[slot]?.Node.Destroy();
            charButton[slot] = Battle.At(KZ_Side.PLAYER_SIDE, slot) is { } one ? NewPlayerButton(slot, one) : null;
        }
        Fit();
    }

    /// <summary>The party strikes by itself, or waits for the player.</summary>
    public void ShowAuto(bool on) => auto.Picture = Game.Layouts.PictureOf(on ? "round-gold" : "round-teal");

    public void ShowInfo(bool on) => info.Picture = Game.Layouts.PictureOf(on ? "round-gold" : "round-indigo");

    /// <summary>A tap on a card means that one instead of an order, until <see cref="EndChoice"/>.</summary>
    public void LetChoose(Predicate<KZ_BattleButtonClass> mayBe, Action<KZ_BattleButtonClass> chosen)
    {
        Chosen = chosen;
        foreach (KZ_BattleButtonClass card in All)
        {
            bool may = mayBe(card);
            card.Enable(may);
            card.SetItemArrow(may);
        }
    }

    public void EndChoice()
    {
        Chosen = null;
        foreach (KZ_BattleButtonClass card in All)
        {
            card.SetItemArrow(false);
        }
        RestorePlayerInput();
    }

    /// <summary>Lets all answer, or none.</summary>
    public void EnablePlayerInput(bool isEnable)
    {
        foreach (KZ_BattleButtonClass card in All)
        {
            card.Enable(isEnable);
        }
    }

    /// <summary>Lets those answer who may act.</summary>
    public void RestorePlayerInput()
    {
        foreach (KZ_BattleButtonClass card in All)
        {
            card.Enable(Battle.IsPlayersTurn && card.battleChar.CanInputAction());
        }
    }

    /// <summary>Who is strong against whom the player has chosen, and who is weak.</summary>
    public void UpdateButtonElementArrow(KZ_BattleCharacterClass? target)
    {
        foreach (KZ_BattleButtonClass card in All)
        {
            card.SetElementArrow(target == null ? 1 : card.battleChar.GetElementPower(target));
        }
    }

    protected override void OnCreated()
    {
        for (int slot = 0; slot < charButtonBase.Length; slot++)
        {
            charButtonBase[slot].Node.Find<Sprite>("Gift")!.Picture =
                Game.Layouts.PictureOf(Gifts[KZ_Define.FindColBySlot(slot)]);
        }
        Fit();
    }

    protected override void OnFrame() => Fit();

    private void EnableAuto() => Battle.EnableAuto();

    private void OnClickItemPanel() => Battle.Items.OnClickItemPanel();

    private void OnClickInfoModeButton() => Battle.Info.OnClickInfoModeButton();

    private KZ_BattleButtonClass NewPlayerButton(int slot, KZ_BattleCharacterClass one)
    {
        KZ_BattleButtonClass card = Game.Layouts.Make("Battle/CharButton", buttons)!.Get<KZ_BattleButtonClass>()!;
        card.Init(one, slot);
        card.SetLeaderIcon(one.isLeader || one.isAssist);
        card.ShowChargeIcon(one.isCharge);
        card.Enable(false);
        return card;
    }

    /// <summary>A short window has lower cards.</summary>
    private void Fit()
    {
        float step = ((Game.Screen.UnitsHigh / 2) - Rail - LowerEdge) / 3;
        for (int slot = 0; slot < charButtonBase.Length; slot++)
        {
            var place = new Vector2(
                (KZ_Define.FindColBySlot(slot) - 1) * ColumnStep, -Rail - (step * (KZ_Define.FindRowBySlot(slot) + 0.5f)));
            charButtonBase[slot].Node.Position = new(place, 0);
            charButtonBase[slot].Size = new(336, step - Gap - 6);
            if (charButton[slot] is { } card)
            {
                card.Home = place;
                card.Fit(step - Gap);
            }
        }
    }
}
