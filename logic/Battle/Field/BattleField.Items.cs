namespace Lanterns.Logic;

/// <content>
/// The items that the party can use. Numbers 0 to 4 are those that the player has packed, the next five come from the leader's
/// abilities.
/// </content>
public partial class BattleField
{
    /// <summary>What is left of the player's items.</summary>
    public KZ_ItemData[] itemCarry { get; } = new KZ_ItemData[KZ_Define.MAX_BATTLE_ITEM_LIST];

    /// <summary>How often each of them was used. The server subtracts this from the player's items.</summary>
    public int[] itemUsed { get; } = new int[KZ_Define.MAX_BATTLE_ITEM_LIST];

    /// <summary>What is left of the leader's items, which are free.</summary>
    public KZ_ItemData[] itemCharCarry { get; } = new KZ_ItemData[KZ_Define.MAX_BATTLE_ITEM_LIST];

    public int[] itemCharUsed { get; } = new int[KZ_Define.MAX_BATTLE_ITEM_LIST];

    public KZ_ItemData ItemAt(int place) => CarriedAt(place);

    /// <summary>Prepares the items at the start of a battle.</summary>
    /// <param name="leader">brings more or better items if the assistant's abilities also bring some</param>
    protected void PackItems(KZ_CharData? leader, KZ_CharData? assist)
    {
        Array.Clear(itemUsed);
        Array.Clear(itemCharUsed);
        Array.Clear(itemCharCarry);
        for (int i = 0; i < itemCarry.Length; i++)
        {
            int id = Player.itemCarryID[i];
            KZ_ItemDefine? define = id > 0 ? KZ_ItemDataDefine.Instance.Find(id) : null;
            itemCarry[i] = define == null ? default : new(id, Math.Min(Player.GetItemData(id).count, define.maxCarry));
        }
        bool isMore = AbilitiesOf(assist).Any(static one =>
            one.item.id > 0 || one.item.count > 0 || one.itemEx.id > 0 || one.itemEx.count > 0);
        int place = 0;
        foreach (KZ_AbilityDefine one in
            AbilitiesOf(leader).Where(static one => one.item is { id: > 0, count: > 0 }).Take(itemCharCarry.Length))
        {
            itemCharCarry[place++] = new(
                isMore && one.itemEx.id > 0 ? one.itemEx.id : one.item.id,
                isMore && one.itemEx.count > 0 ? one.itemEx.count : one.item.count);
        }
    }

    /// <summary>Whether the item would have an effect on this combatant.</summary>
    public bool IsOfUse(int place, KZ_BattleCharacterClass to) => CarriedAt(place) is { count: > 0, itemID: var id } &&
        !to.IsUsingItem(id) && new KZ_ItemInstance(id).ConditionValid(to);

    /// <summary>Uses an item. It is spent even if it has no effect.</summary>
    /// <param name="to">whom the player has chosen; some items help the whole party</param>
    /// <returns>false if there is none left, or the quest doesn't allow items</returns>
    public bool UseItem(int place, KZ_BattleCharacterClass to)
    {
        ref KZ_ItemData item = ref CarriedAt(place);
        if (Quest.noItem || item.count < 1)
        {
            return false;
        }
        item.count--;
        (place < itemUsed.Length ? itemUsed : itemCharUsed)[place % itemUsed.Length]++;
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

    private static IEnumerable<KZ_AbilityDefine> AbilitiesOf(KZ_CharData? one) =>
        (one is { ID: > 0 } ? KZ_CharacterTable.Instance.GetCharDefine(one.ID).abilityList : [])
            .Select(static id => KZ_AbilityTable.Instance.abilityMap.GetValueOrDefault(id)).OfType<KZ_AbilityDefine>();

    private ref KZ_ItemData CarriedAt(int place) =>
        ref (place < itemCarry.Length ? itemCarry : itemCharCarry)[place % itemCarry.Length];
}
