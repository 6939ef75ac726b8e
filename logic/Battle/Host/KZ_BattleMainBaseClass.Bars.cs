namespace Lanterns.Logic;

/// <content>The player's buttons, the HP bars, and loot.</content>
public abstract partial class KZ_BattleMainBaseClass
{
    public virtual void EnablePlayerButton(int iSlot, bool isEnable)
    {
    }

    public virtual void EnablePlayerButtonSkill(int iSlot, bool isEnable)
    {
    }

    public virtual void EnablePlayerButtonMove(int iSlot, bool isEnable)
    {
    }

    public virtual void EnablePlayerButtonPressure(int iSlot, bool isEnable)
    {
    }

    public virtual void ShakeButton(int iSlot)
    {
    }

    public virtual void SetTargetHPBar(
        KZ_BattleCharacterClass battleChar, int targetSlot, int lastHP, int HP, int maxHP, int barrier, KZ_Element element,
        int lastOverkill, int curOverkill, int maxOverkill)
    {
    }

    public virtual void SetAllyHP(int slot, int HP, int MaxHP, int barrier)
    {
    }

    public virtual void SetAllySP(int slot, int SP, int MaxSP)
    {
    }

    public virtual void SetButtonSPFull(int iSlot)
    {
    }

    public virtual void EnableAuto()
    {
    }

    public virtual void AddDropEgg(int eggID, int eggLevel, int eggSync, Vector3 pos, bool isOverkill)
    {
    }

    public virtual void AddDropItem(int itemID, int itemCount, Vector3 pos, bool isOverkill)
    {
    }

    public virtual void AddDropPoint(int point, Vector3 pos, bool isOverkill)
    {
    }

    public virtual void AddDropExGachaTicket(int exGachaTicketID, Vector3 pos, bool isOverkill)
    {
    }

    public virtual void AddOverkillSuccess(int overkillID)
    {
    }

    /// <summary>False if the party has already got this drop, because the enemy was revived and died again.</summary>
    public virtual bool AddDeadDropSuccess(int deadDropID) => true;

    public virtual void SpawnDrop(int dropType, int dropValue, int dropCount, Vector3 pos)
    {
    }

    public virtual void SpawnOverkillDrop(int dropType, int dropValue, int dropCount, Vector3 pos)
    {
    }
}
