namespace Lanterns.Logic;

/// <content>What the party carries into the fight, and what it does.</content>
public partial class BattleField
{
    /// <summary>What is left in each place of the bag.</summary>
    public KZ_ItemData[] itemCarry { get; } = new KZ_ItemData[KZ_Define.MAX_BATTLE_ITEM_LIST];

    public int[] itemUsed { get; } = new int[KZ_Define.MAX_BATTLE_ITEM_LIST];

    /// <summary>Fills the bag: of each thing as many as a place takes.</summary>
    protected void PackItems()
    {
        for (int i = 0; i < itemCarry.Length; i++)
        {
            int id = Player.itemCarryID[i];
            KZ_ItemDefine? define = id > 0 ? KZ_ItemDataDefine.Instance.Find(id) : null;
            itemCarry[i] = define == null ? default : new(id, Math.Min(Player.GetItemData(id).count, define.maxCarry));
            itemUsed[i] = 0;
        }
    }

    /// <summary>It would help, and isn't at work already.</summary>
    public bool IsOfUse(int place, KZ_BattleCharacterClass to) => itemCarry[place] is { count: > 0, itemID: var id } &&
        !to.IsUsingItem(id) && new KZ_ItemInstance(id).ConditionValid(to);

    /// <summary>It is spent even where it has no effect.</summary>
    /// <param name="to">whoever the player chose; what is for all helps all</param>
    /// <returns>false when there is none left, or the quest allows none</returns>
    public bool UseItem(int place, KZ_BattleCharacterClass to)
    {
        ref KZ_ItemData item = ref itemCarry[place];
        if (Quest.noItem || item.count < 1)
        {
            return false;
        }
        item.count--;
        itemUsed[place]++;
        var help = new KZ_ItemInstance(item.itemID);
        if (help.GetApplyType() != KZ_SkillApplyType.ONCE)
        {
            AddSuperSkillInstance(KZ_Side.PLAYER_SIDE, help);
        }
        foreach (KZ_BattleCharacterClass one in
            help.itemDefine.targetType == KZ_SkillTargetType.TEAM ? All(KZ_Side.PLAYER_SIDE).ToArray() : [to])
        {
            if (one.AddAndApplySupportInstance(help))
            {
                one.SpawnParticleEffect(HEALING_EFFECT, Vector3.Zero);
                UpdateBuffIcon(one);
            }
        }
        return true;
    }
}
