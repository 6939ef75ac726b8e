/*
 * Records what enemies drop and credits it to the party. Leave puts each piece on the lying list;
 * GetAllDrop takes pieces off it and starts a timer, and Take credits them when that ends. Money,
 * soul, experience and the counters therefore rise only on arrival, whereas the details of eggs,
 * items and points are recorded as soon as they drop.
 */
namespace Lanterns.Logic;

/// <content>What enemies drop, and who gets it. The battle scene only adds the animations.</content>
public partial class BattleField
{
    /// <summary>The most coins that a battle can bring.</summary>
    public const int DEFAULT_MAX_COIN_DROP = 150;

    /// <summary>How many seconds loot flies to whoever gets it.</summary>
    public const float LootFlight = 0.5f;

    /// <summary>
    /// Loot that nobody has started to collect. A piece leaves the list when its flight begins, so
    /// a second call of GetAllDrop can't take it twice.
    /// </summary>
    private readonly List<Loot> lying = [];

    /// <summary>The money, soul and experience that the party has got so far.</summary>
    public int[] battleReward { get; } = new int[3];

    /// <summary>
    /// Counts coins, not their worth, which goes into battleReward[0]. The limit applies to this
    /// number.
    /// </summary>
    public int coinGet;
    public int eggGet;
    public int exTicketGet;

    /// <summary>The rarity of each lantern with a character in it.</summary>
    public List<int> typeEggGet { get; } = [];

    /// <summary>
    /// Filled when an egg drops, while eggGet and typeEggGet wait until it has been collected.
    /// </summary>
    public List<KZ_EggDrop> eggDropList { get; } = [];

    public List<KZ_ItemData> itemDropList { get; } = [];

    /// <summary>Which of the drops that the server has planned for this quest the party has got.</summary>
    public List<int> overkillSuccessList { get; } = [];

    public List<int> deadDropSuccessList { get; } = [];

    public override void SpawnDrop(int dropType, int dropValue, int dropCount, Vector3 pos)
    {
        // Only coins already collected count here, not those still lying or flying. With 149
        // collected, a drop of ten is still left on the ground, and Take then credits just one of
        // them.
        if (dropType == (int)KZ_DropType.MONEY && coinGet >= DEFAULT_MAX_COIN_DROP)
        {
            KZ_Log.Warning("SpawnDrop money over max limit, skip");
            return;
        }
        Leave((KZ_DropType)dropType, dropValue, dropCount, pos, isOverkill: false);
    }

    /// <summary>
    /// Skips the check for the coin limit, but Take applies it to these coins too.
    /// </summary>
    public override void SpawnOverkillDrop(int dropType, int dropValue, int dropCount, Vector3 pos) =>
        Leave((KZ_DropType)dropType, dropValue, dropCount, pos, isOverkill: true);

    public override void AddDropEgg(int eggID, int eggLevel, int eggSync, Vector3 pos, bool isOverkill)
    {
        eggDropList.Add(new() { eggID = eggID, eggLevel = eggLevel, eggSync = eggSync });
        // Kept within 1 to 5 so that the type below stays between EGG_1 and EGG_5. Rarity 3
        // becomes EGG_1 + 2, and Take turns that back into 3.
        int rare = Math.Clamp(KZ_CharacterTable.Instance.GetCharDefine(eggID).rare, 1, 5);
        Leave(KZ_DropType.EGG_1 + rare - 1, 1, 1, pos, isOverkill);
    }

    public override void AddDropItem(int itemID, int itemCount, Vector3 pos, bool isOverkill)
    {
        // An unknown item leaves neither a record nor loot.
        if (KZ_ItemDataDefine.Instance.Find(itemID) != null)
        {
            // The item is booked here in full, with one entry for the whole count. Take has no
            // case for items, so the pieces on the ground are only for show.
            itemDropList.Add(new() { itemID = itemID, count = itemCount });
            Player.newItemList.Add(new() { itemID = itemID, count = itemCount });
            Leave(KZ_DropType.ITEM, itemID, itemCount, pos, isOverkill);
        }
    }

    public override void AddDropPoint(int point, Vector3 pos, bool isOverkill)
    {
        // Credited at once; Take adds nothing for points.
        Player.PointEventOverKill += point;
        Leave(KZ_DropType.POINT, point, 1, pos, isOverkill);
    }

    public override void AddDropExGachaTicket(int exGachaTicketID, Vector3 pos, bool isOverkill) =>
        Leave(KZ_DropType.EX_TICKET, exGachaTicketID, 1, pos, isOverkill);

    public override void AddOverkillSuccess(int overkillID) => overkillSuccessList.Add(overkillID);

    public override bool AddDeadDropSuccess(int deadDropID)
    {
        // True only the first time an ID is reported, so the caller can tell a repeat.
        // AddOverkillSuccess has no such check.
        bool isNew = !deadDropSuccessList.Contains(deadDropID);
        if (isNew)
        {
            deadDropSuccessList.Add(deadDropID);
        }
        return isNew;
    }

    /// <summary>Collects all loot. Stones stay if nobody can use them.</summary>
    protected void GetAllDrop()
    {
        // Works on a copy, because the loop removes pieces from the list.
        foreach (Loot loot in lying.ToArray())
        {
            bool isStone = loot.Type is KZ_DropType.S_STONE or KZ_DropType.BS_STONE or KZ_DropType.R_STONE or KZ_DropType.BR_STONE;
            if (isStone)
            {
                // Chosen when the flight starts, not on arrival. Several stones can pick the same
                // member, because its SP or HP haven't risen yet.
                loot.Taker = loot.Type is KZ_DropType.S_STONE or KZ_DropType.BS_STONE
                    ? OneOf(static one => !one.IsSPFull())
                    : OneOf(static one => !one.IsHPFull());
            }
            // OneOf falls back on anyone alive, so this happens only when the whole party is dead.
            if (isStone && loot.Taker == null)
            {
                continue;
            }
            lying.Remove(loot);
            float delay = Random.Between(0, 0.3f);
            // The tween changes nothing and serves as a timer. With a delay of up to 0.3 seconds
            // and a flight of 0.5, loot is credited within about 0.8 seconds.
            Game.Tweens.Add(Node, LootFlight, static _ => { }).After(delay).Then(() => Take(loot));
            ShowTaking(loot, delay);
        }
    }

    protected virtual void ShowLoot(Loot loot, Vector3 from)
    {
    }

    /// <summary>Lets it fly to the party after the delay, for <see cref="LootFlight"/> seconds.</summary>
    protected virtual void ShowTaking(Loot loot, float delay)
    {
    }

    /// <summary>Called when it has arrived.</summary>
    protected virtual void ShowTaken(Loot loot)
    {
    }

    private void Leave(KZ_DropType type, int value, int count, Vector3 from, bool isOverkill)
    {
        // Each piece carries the full value: three pieces worth 20 bring 60. A count of 0 or less
        // leaves nothing.
        for (int i = 0; i < count; i++)
        {
            var loot = new Loot(type, value, isOverkill);
            lying.Add(loot);
            ShowLoot(loot, from);
        }
    }

    private void Take(Loot loot)
    {
        switch (loot.Type)
        {
            // A coin over the limit matches no case, so it adds nothing but still reaches
            // ShowTaken.
            case KZ_DropType.MONEY when coinGet < DEFAULT_MAX_COIN_DROP:
                coinGet++;
                battleReward[0] += loot.Value;
                break;
            case KZ_DropType.SOUL:
                battleReward[1] += loot.Value;
                break;
            case KZ_DropType.EXP:
                battleReward[2] += loot.Value;
                break;
            case KZ_DropType.S_STONE or KZ_DropType.BS_STONE:
                loot.Taker?.AddSP(loot.Type == KZ_DropType.S_STONE ? 1 : 2);
                break;
            case KZ_DropType.R_STONE or KZ_DropType.BR_STONE:
                loot.Taker?.AddRecover(loot.Type == KZ_DropType.R_STONE ? 1 : 2);
                break;
            case >= KZ_DropType.EGG_1 and <= KZ_DropType.EGG_5:
                eggGet++;
                typeEggGet.Add(loot.Type - KZ_DropType.EGG_1 + 1);
                break;
            case KZ_DropType.EX_TICKET:
                exTicketGet++;
                break;
        }
        ShowTaken(loot);
    }

    /// <summary>A random member of the party who can use it, or else any who is alive.</summary>
    private KZ_BattleCharacterClass? OneOf(Func<KZ_BattleCharacterClass, bool> canUse)
    {
        KZ_BattleCharacterClass[] living = [.. Living(KZ_Side.PLAYER_SIDE)];
        KZ_BattleCharacterClass[] best = [.. living.Where(canUse)];
        // If nobody meets the condition, the choice is among all the living. The result is null
        // only if there are none.
        best = best.Length > 0 ? best : living;
        return best.Length > 0 ? best[Random.Whole(0, best.Length)] : null;
    }
}
