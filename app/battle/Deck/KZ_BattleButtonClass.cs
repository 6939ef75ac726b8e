namespace Lanterns.App;

/// <summary>
/// The card that commands one character: tap to attack, swipe up to use the skill, swipe down to guard. After holding it for a
/// while, the player can carry it to another slot.
/// </summary>
public sealed partial class KZ_BattleButtonClass : BattlePart
{
    public const float DYING_HP = 0.3f;

    public KZ_BattleCharacterClass battleChar { get; private set; } = null!;

    public int slotID => battleChar.selfSlotID;

    /// <summary>It takes orders.</summary>
    public bool actionEnabled { get; private set; } = true;

    public bool skillEnabled { get; private set; } = true;

    public bool moveEnabled { get; set; } = true;

    public void Init(KZ_BattleCharacterClass battleChar)
    {
        this.battleChar = battleChar;
        Node.Name = "CharButton_" + slotID;
        Dress();
        UpdateHPSP();
        bars.Arrive();
        Lie();
    }

    public void Enable(bool val)
    {
        actionEnabled = val;
        SetItemArrow(false);
        ShowReady();
    }

    public void EnableSkill(bool val)
    {
        skillEnabled = val;
        noSkillIcon.Active = !val;
        ShowReady();
    }

    public bool CanAction() => actionEnabled && battleChar.CanInputAction();

    /// <summary>Another card may change places with this one.</summary>
    public bool CanBeMoveTarget() => (moveEnabled && actionEnabled) || battleChar.HP < 1;

    public bool IsSPFull() => battleChar.MaxSP != 0 && battleChar.SP >= battleChar.MaxSP;

    public bool CanUseSkill() => skillEnabled && !battleChar.HaveAbnormalState(KZ_Modifier.NO_SKILL) &&
        (KZ_GlobalData.Instance.isDebugSkill || (battleChar.charDefine.skill != 0 && battleChar.charDefine.SP > 0 && IsSPFull()));

    public void SuperAttack()
    {
        ShowChargeIcon(false);
        Battle.SuperAttack(battleChar);
        EndOrder();
    }

    /// <summary>Attacks the chosen target, or else the next enemy.</summary>
    public void NormalActtack()
    {
        ShowChargeIcon(false);
        if (Battle.GetValidEnemyObject() is { } target)
        {
            Battle.CharAttack(slotID, 1, target);
        }
        EndOrder();
    }

    public void Charge()
    {
        ShowChargeIcon(false);
        battleChar.Charge();
        EndOrder();
        StartTask(ShowChargeEffect());
    }

    /// <summary>Shows in the same frame that the order was taken: the card dips and gets dark.</summary>
    private void EndOrder()
    {
        Enable(KZ_GlobalData.Instance.isDebugSkill);
        dipped = 0;
    }
}
