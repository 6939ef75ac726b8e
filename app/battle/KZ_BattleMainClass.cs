namespace Lanterns.App;

/// <summary>
/// The battle scene. It inherits the rules from <see cref="BattleField"/>, and passes what they want to show to its parts. The
/// parts use it to reach the fight and each other.
/// </summary>
public sealed partial class KZ_BattleMainClass : BattleField, IMemoryHolder
{
    [Child("Field")] private readonly FieldView view = null!;
    [Child("Field/Aim")] private readonly KZ_TargetMark targetMark = null!;
    [Child("Loot")] private readonly LootView loot = null!;
    [Child("Effects")] private readonly EffectPool effects = null!;
    [Child("Effects")] private readonly Blows blows = null!;
    [Child("Effects")] private readonly LastLights lastLights = null!;
    [Child("Effects")] private readonly Rehearsal rehearsal = null!;
    [Child("Numbers")] private readonly HitNumbers numbers = null!;
    [Child("TopBar")] private readonly TopBar topBar = null!;
    [Child("TargetBar")] private readonly TargetBar targetBar = null!;
    [Child("Deck")] private readonly Deck deck = null!;
    [Child("CutIns")] private readonly CutIns cutIns = null!;
    [Child("Banners")] private readonly Banners banners = null!;
    [Child("Danger")] private readonly KZ_BossPanel danger = null!;
    [Child("SpeechBubble")] private readonly SpeechBubble speechBubble = null!;
    [Child("Sounds")] private readonly BattleSounds sounds = null!;
    [Child("Items")] private readonly ItemsPanel items = null!;
    [Child("InfoMode")] private readonly InfoMode info = null!;
    [Child("Outcome")] private readonly Outcome outcome = null!;
    [Child("LoadingUI")] private readonly Node loadingUI = null!;

    public bool IsPlayersTurn => isInit && battleState == KZ_BattleState.BATTLE_FIGHTING && curSide == KZ_Side.PLAYER_SIDE;

    /// <summary>The player can give orders now.</summary>
    public bool TakesOrders => IsPlayersTurn && !isAuto;

    public FieldView View => view;

    public EffectPool Effects => effects;

    public HitNumbers Numbers => numbers;

    public LootView Loot => loot;

    public TargetBar TargetBar => targetBar;

    public Deck Deck => deck;

    public CutIns CutIns => cutIns;

    public BattleSounds Sounds => sounds;

    public ItemsPanel Items => items;

    public InfoMode Info => info;

    public Outcome Outcome => outcome;

    /// <summary>Called when the player touches an enemy: makes it the target, or drops it if it is the target already.</summary>
    public void PickEnemy(KZ_BattleCharacterClass enemy)
    {
        if (info.isInfoMode)
        {
            info.ShowDetailCharInfo(enemy);
            return;
        }
        if (battleState != KZ_BattleState.BATTLE_FIGHTING || !enemy.NotDead())
        {
            return;
        }
        if (targetSelected == enemy.selfSlotID)
        {
            ClearTargetSelected();
            targetBar.SetHPBarDirectly(null);
            return;
        }
        targetSelected = enemy.selfSlotID;
        targetMark.Show(MarkOf(enemy), enemy.look is FighterLook { IsLarge: true });
        targetBar.SetHPBarDirectly(enemy);
        deck.UpdateButtonElementArrow(enemy);
    }

    public override void ClearTargetSelected()
    {
        base.ClearTargetSelected();
        targetMark.Hide();
        deck.UpdateButtonElementArrow(null);
    }

    /// <summary>Turns automatic fighting on or off.</summary>
    public override void EnableAuto()
    {
        if (items.isItemPanelOpened || info.isInfoMode || deck.charButtonSelected != null)
        {
            return;
        }
        isAuto = !isAuto;
        charAITime = 0;
    }

    /// <summary>The player may open menus: it is their turn, and no action is under way.</summary>
    public bool CanOpenMenu() => TakesOrders && !isTimeStop && Player.tutorialState != 1 && !deck.IsHeld &&
        IsNoPlayerAction() && Anybody(KZ_Side.ENEMY_SIDE, static one => one.NotDead());

    public void MenuButton()
    {
        if (CanOpenMenu() && KZ_BattleMenuClass.CreateUI() is { } menu)
        {
            isTimeStop = true;
            menu.BattleMain = this;
            menu.SetName(Quest.ID);
            menu.SetStage(curBattleSectionIndex + 1, Quest.maxSection);
            menu.Show();
        }
    }

    public void MemoryWarningClear()
    {
        effects.Tidy();
        numbers.Tidy();
        loot.Tidy();
    }

    /// <summary>For designers of effects: reads all effects and sounds from their files again.</summary>
    public void EditorClearEffect()
    {
        effects.Forget();
        sounds.Forget();
        Game.Assets.ReleaseUnused(all: true);
    }

    /// <param name="share">0 for the feet, 1 for the top of the head</param>
    internal static Vector3 HeightOf(KZ_BattleCharacterClass one, float share) =>
        one.Node.WorldPosition + new Vector3(0, one.look is FighterLook look ? look.Height * share : 0, 0);

    /// <summary>The position of the target's ring: round the middle of the body, or at the feet of a large enemy.</summary>
    private static Vector3 MarkOf(KZ_BattleCharacterClass one) => one.look is not FighterLook look ? one.Node.WorldPosition
        : look.IsLarge ? look.Feet
        : look.Feet + new Vector3(0, look.Lift + (look.Height / 2), 0);
}
