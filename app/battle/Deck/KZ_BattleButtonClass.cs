namespace Lanterns.App;

/// <summary>
/// The card by which the player commands one of the party. A tap strikes, a swipe up calls on the skill, a swipe down guards, and
/// held for a while it is lifted and can be carried to another place.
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

    /// <summary>Another may take its place, and send it to theirs.</summary>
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

    /// <summary>A blow at whom the player has chosen, or at the next.</summary>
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

    /// <summary>It dips and dims in the frame in which it was touched.</summary>
    private void EndOrder()
    {
        Enable(KZ_GlobalData.Instance.isDebugSkill);
        dipped = 0;
    }
}
