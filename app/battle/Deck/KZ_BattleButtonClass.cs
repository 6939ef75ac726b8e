namespace Lanterns.App;

/// <summary>
/// The card by which the player commands one of the party. A tap strikes, a swipe up calls on the skill, a swipe down guards.
/// </summary>
public sealed partial class KZ_BattleButtonClass : BattlePart
{
    /// <summary>How far a swipe goes.</summary>
    public const int SKILL_INPUT_Y = 160;

    public const float DYING_HP = 0.3f, HP_UPDATE_TOTAL_TIME = 0.5f, HP_BAR_SIZE = 292, BARRIER_BAR_X_OFFSET = 1;

    [Child("Touch")] private readonly CardTouch touch = null!;

    public KZ_BattleCharacterClass battleChar { get; private set; } = null!;

    public int slotID { get; private set; }

    /// <summary>It takes orders.</summary>
    public bool actionEnabled { get; private set; } = true;

    public bool skillEnabled { get; private set; } = true;

    public bool moveEnabled { get; set; } = true;

    public void Init(KZ_BattleCharacterClass battleChar, int slot)
    {
        (this.battleChar, slotID) = (battleChar, slot);
        Node.Name = "CharButton_" + slot;
        Dress();
        UpdateHPSP();
        (lastRatio, hpTime) = (nextRatio, HP_UPDATE_TOTAL_TIME);
    }

    public void Enable(bool val)
    {
        actionEnabled = val;
        face.Color = Color.White.Fade(val ? 1 : 0.4f);
        ShowReady();
    }

    public void EnableSkill(bool val)
    {
        skillEnabled = val;
        noSkillIcon.Active = !val;
        ShowReady();
    }

    public bool CanAction() => actionEnabled && battleChar.CanInputAction();

    public bool IsSPFull() => battleChar.MaxSP != 0 && battleChar.SP >= battleChar.MaxSP;

    public bool CanUseSkill() => skillEnabled && !battleChar.HaveAbnormalState(KZ_Modifier.NO_SKILL) &&
        battleChar.charDefine.skill != 0 && battleChar.charDefine.SP > 0 && IsSPFull();

    public void SuperAttack()
    {
        Battle.SuperAttack(battleChar);
        Enable(false);
    }

    /// <summary>A blow at whom the player has chosen, or at the next.</summary>
    public void NormalActtack()
    {
        if (Battle.GetValidEnemyObject() is { } target)
        {
            Battle.CharAttack(slotID, 1, target);
        }
        Enable(false);
    }

    public void Charge()
    {
        battleChar.Charge();
        ShowChargeIcon(true);
        Enable(false);
    }

    protected override void OnCreated() => touch.Released = TouchUp;

    private void TouchUp()
    {
        // Without the finger having left, something else has taken the touch away.
        if (Game.Input.IsDown || !Battle.TakesOrders || !actionEnabled)
        {
            return;
        }
        if (Battle.Deck.Chosen is { } chosen)
        {
            chosen(this);
            return;
        }
        if (!CanAction())
        {
            return;
        }
        if (touch.Way.Y > SKILL_INPUT_Y)
        {
            if (CanUseSkill())
            {
                SuperAttack();
            }
        }
        else if (!Battle.isCutIn)
        {
            ShowChargeIcon(false);
            if (touch.Way.Y < -SKILL_INPUT_Y)
            {
                Charge();
            }
            else
            {
                NormalActtack();
            }
        }
    }
}
