/*
 * Splits loot two ways: small kinds go to the one LooseCoins object, while kinds from
 * KZ_DropType.ITEM up and overkill loot get a pooled KZ_BattleDrop each. A piece passes through
 * ShowLoot, ShowTaking and ShowTaken with the same Loot, which is the key for finding it again.
 * OnCreated has to run first, as it makes the pools and the chest's light.
 */
namespace Lanterns.App;

/// <summary>Shows the loot that enemies drop, and how it flies to the party.</summary>
public sealed class LootView : BattlePart
{
    /// <summary>More coins than this aren't shown, though they still count.</summary>
    private const int Most = 40;

    private const float Height = 0.9f;

    /// <summary>Seconds that loot takes to come out of the target's chest.</summary>
    private const float OutOfChest = 1.3f;

    private static readonly Vector3
        ToCoins = new(-6.3f, 11.2f, 0), ToLanterns = new(-2.3f, 11.2f, 0), ToSouls = new(-5.1f, 0, -7.9f), ToExp = new(5.1f, 0, -7.9f);

    [Child("Coins")] private readonly LooseCoins coins = null!;

    private readonly Dictionary<Loot, KZ_BattleDrop> shown = [];
    private Pool dropPool = null!, overkillDropPool = null!;
    private Node chestLight = null!;

    public void ShowLoot(Loot loot, Vector3 from)
    {
        if (IsCoin(loot))
        {
            // Coins in flight count too, until ShowTaken removes them. For a coin left out here,
            // the later Take and Remove find nothing and do nothing.
            if (coins.Count < Most && Game.Layouts.PictureOf(KZ_BattleDrop.SpriteOf(loot.Type)!) is { } picture)
            {
                coins.Drop(loot, picture, from, Beside(from, 3));
            }
            return;
        }
        KZ_BattleDrop drop = (loot.IsOverkill ? overkillDropPool : dropPool).Take().Get<KZ_BattleDrop>()!;
        drop.Show(loot);
        if (loot.IsOverkill)
        {
            LeaveChest(drop);
        }
        else
        {
            Vector3 to = Beside(from, 0.5f);
            drop.Node.WorldPosition = from;
            drop.StartDrop(((from + to) / 2) + new Vector3(0, 3, 0), to, KZ_BattleDrop.dropTime);
        }
        // Stored only after LeaveChest, which counts the overkill pieces in here to choose a
        // place; stored earlier, a piece would count itself.
        shown[loot] = drop;
    }

    /// <summary>Called when overkill damage has opened the target's chest.</summary>
    public void OpenChest()
    {
        // Off and on again, so that it is activated anew even if it is still lit from an earlier
        // opening.
        chestLight.Active = false;
        chestLight.Active = true;
    }

    public void ShowTaking(Loot loot, float delay)
    {
        if (IsCoin(loot))
        {
            coins.Take(loot, GoalOf(loot), delay, BattleField.LootFlight);
        }
        else if (shown.GetValueOrDefault(loot) is { } drop)
        {
            // Overkill loot keeps its x and z and moves only in height.
            drop.StartGet(loot.IsOverkill ? drop.Node.Position with { Y = 20 } : GoalOf(loot), delay, BattleField.LootFlight);
        }
    }

    public void ShowTaken(Loot loot)
    {
        loot.Taker?.SpawnParticleEffect(KZ_BattleMainBaseClass.SP_ADD_EFFECT, new(0, 2, 0));
        coins.Remove(loot);
        if (shown.Remove(loot, out KZ_BattleDrop? drop))
        {
            drop.GetComplete();
        }
    }

    /// <summary>Makes some objects in advance.</summary>
    public void Prepare()
    {
        dropPool.Prepare(2);
        overkillDropPool.Prepare(2);
    }

    /// <summary>Destroys the objects that aren't in use.</summary>
    public void Tidy()
    {
        dropPool.Tidy();
        overkillDropPool.Tidy();
    }

    protected override void OnCreated()
    {
        dropPool = new(Game.Layouts.Make("Battle/Drop")!, Node);
        Node won = Battle.Node.Find("Won")!;
        overkillDropPool = new(Game.Layouts.Make("Battle/OverkillDrop")!, won);
        chestLight = Game.Layouts.Make("Battle/ChestLight", won)!;
    }

    /// <summary>
    /// A taker comes before the type: only loot without one flies to a fixed place.
    /// </summary>
    private static Vector3 GoalOf(Loot loot) => loot switch
    {
        { Taker: { } taker } => taker.Node.WorldPosition + KZ_BattleDefine.CHAR_GET_DROP_OFFSET,
        { Type: KZ_DropType.MONEY } => ToCoins,
        { Type: KZ_DropType.SOUL } => ToSouls,
        { Type: KZ_DropType.EXP } => ToExp,
        _ => ToLanterns,
    };

    /// <summary>
    /// Relies on the order of KZ_DropType. Overkill money isn't a coin here, as it has to leave the
    /// chest.
    /// </summary>
    private static bool IsCoin(Loot loot) => !loot.IsOverkill && loot.Type < KZ_DropType.ITEM;

    /// <summary>A random spot on the ground beside an enemy.</summary>
    private Vector3 Beside(Vector3 from, float spread)
    {
        RandomSource random = Game.RandomForShow;
        // The side is drawn apart from the distance, so loot keeps at least a quarter of the
        // spread away: with 3, it lands 0.75 to 3 to either side.
        float side = random.Between(-1, 1) < 0 ? -1 : 1;
        return from + new Vector3(side * random.Between(spread / 4, spread), Height, random.Between(-0.8f, 0.8f));
    }

    /// <summary>Lets loot fly out of the target's chest into the sky, side by side.</summary>
    private void LeaveChest(KZ_BattleDrop drop)
    {
        int before = shown.Count(static one => one.Key.IsOverkill);
        // Integer division alternates the sides in steps of 130: with 0, 1, 2, 3 or 4 pieces
        // before, x is 0, -130, 130, -260 or 260.
        Vector3 to = new((before % 2 == 0 ? 1 : -1) * ((before + 1) / 2) * 130, -400, 0);
        drop.Node.Position = chestLight.Position;
        drop.StartDrop(new(240, -330, 0), to, OutOfChest);
    }
}
