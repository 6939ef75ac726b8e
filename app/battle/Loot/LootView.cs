namespace Lanterns.App;

/// <summary>Shows what enemies leave, and how it flies to the party.</summary>
public sealed class LootView : BattlePart
{
    /// <summary>No more lie there to be seen; they count all the same.</summary>
    private const int Most = 40;

    private const float Height = 0.9f;

    /// <summary>Seconds in which what the target's chest held comes out of it.</summary>
    private const float OutOfChest = 1.3f;

    private static readonly Vector3
        ToCoins = new(-6.3f, 11.2f, 0), ToLanterns = new(-2.3f, 11.2f, 0), ToSouls = new(-5.1f, 0, -7.9f), ToExp = new(5.1f, 0, -7.9f);

    private readonly Dictionary<Loot, KZ_BattleDrop> shown = [];
    private Pool dropPool = null!, overkillDropPool = null!;
    private Node chestLight = null!;

    public void ShowLoot(Loot loot, Vector3 from)
    {
        if (shown.Count >= Most && loot.Type < KZ_DropType.ITEM)
        {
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
            Fall(drop, from, loot.Type < KZ_DropType.ITEM ? 3 : 0.5f);
        }
        shown[loot] = drop;
    }

    /// <summary>More damage than was needed has opened the target's chest.</summary>
    public void OpenChest()
    {
        chestLight.Active = false;
        chestLight.Active = true;
    }

    public void ShowTaking(Loot loot, float delay)
    {
        if (shown.GetValueOrDefault(loot) is { } drop)
        {
            drop.StartGet(loot.IsOverkill ? drop.Node.Position with { Y = 20 } : GoalOf(loot), delay, BattleField.LootFlight);
        }
    }

    public void ShowTaken(Loot loot)
    {
        loot.Taker?.SpawnParticleEffect(KZ_BattleMainBaseClass.SP_ADD_EFFECT, new(0, 2, 0));
        if (shown.Remove(loot, out KZ_BattleDrop? drop))
        {
            drop.GetComplete();
        }
    }

    /// <summary>Makes so many beforehand.</summary>
    public void Prepare(int count)
    {
        dropPool.Prepare(Math.Min(count, Most));
        overkillDropPool.Prepare(2);
    }

    /// <summary>Lets go of those that nobody sees.</summary>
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

    private static Vector3 GoalOf(Loot loot) => loot switch
    {
        { Taker: { } taker } => taker.Node.WorldPosition + KZ_BattleDefine.CHAR_GET_DROP_OFFSET,
        { Type: KZ_DropType.MONEY } => ToCoins,
        { Type: KZ_DropType.SOUL } => ToSouls,
        { Type: KZ_DropType.EXP } => ToExp,
        _ => ToLanterns,
    };

    private void Fall(KZ_BattleDrop drop, Vector3 from, float spread)
    {
        RandomSource random = Game.RandomForShow;
        float side = random.Between(-1, 1) < 0 ? -1 : 1;
        Vector3 to = from + new Vector3(side * random.Between(spread / 4, spread), Height, random.Between(-0.8f, 0.8f));
        drop.Node.WorldPosition = from;
        drop.StartDrop(((from + to) / 2) + new Vector3(0, 3, 0), to, KZ_BattleDrop.dropTime);
    }

    /// <summary>Out of the target's chest into the sky, side by side.</summary>
    private void LeaveChest(KZ_BattleDrop drop)
    {
        int before = shown.Count(static one => one.Key.IsOverkill);
        Vector3 to = new((before % 2 == 0 ? 1 : -1) * ((before + 1) / 2) * 130, -400, 0);
        drop.Node.Position = chestLight.Position;
        drop.StartDrop(new(240, -330, 0), to, OutOfChest);
    }
}
