namespace Lanterns.Logic;

/// <summary>An item that was used in battle.</summary>
public sealed class KZ_ItemInstance : KZ_SupportInstance
{
    public KZ_ItemInstance(int itemID)
        : this(itemID, KZ_ItemDataDefine.Instance.Find(itemID) ?? KZ_ItemDefine.dummy)
    {
        if (itemID < 1)
        {
            KZ_Log.Error("ERROR: new KZ_ItemInstance:  itemID: " + itemID);
        }
    }

    private KZ_ItemInstance(int itemID, KZ_ItemDefine itemDefine)
        : base(KZ_SupportInstanceType.KZ_ITEM_INSTANCE, itemID, itemDefine) => this.itemDefine = itemDefine;

    public KZ_ItemDefine itemDefine { get; }

    public override bool ConditionValid(KZ_BattleCharacterBaseClass targetChar) =>
        itemDefine.CheckTargetOrCondition(targetChar) &&
        itemDefine.targetCondition.TrueForAll(one => one.IsValid(targetChar) || IsAboutItself(one, targetChar));

    public override int GetSingleID() => ID;

    public override int GetSingleIDMaxCount() => 1;

    /// <summary>Items have the condition that no other of their kind is active. An active item must not count itself.</summary>
    private bool IsAboutItself(KZ_SkillCondition condition, KZ_BattleCharacterBaseClass targetChar) =>
        condition is KZ_SingleItemCondition single && single.itemID == ID &&
        targetChar is KZ_BattleCharacterClass one && one.superSkillInstanceList.Contains(this);
}
