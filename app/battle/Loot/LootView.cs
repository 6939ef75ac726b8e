namespace Lanterns.App;

/// <summary>Shows what enemies leave on the grass, and how it flies to the party.</summary>
public sealed class LootView : BattlePart
{
    private static readonly Vector3
        ToCoins = new(-6.3f, 11.2f, 0), ToLanterns = new(-2.3f, 11.2f, 0), ToSouls = new(-5.1f, 0, -7.9f), ToExp = new(5.1f, 0, -7.9f);

    private readonly List<KZ_BattleDrop> dropPool = [];
    private readonly Dictionary<Loot, KZ_BattleDrop> shown = [];

    public void ShowLoot(Loot loot, Vector3 from)
    {
        KZ_BattleDrop? drop = dropPool.Find(static one => !one.isActive);
        if (drop == null)
        {
            dropPool.Add(drop = Game.Layouts.Make("Battle/Drop", Node)!.Get<KZ_BattleDrop>()!);
        }
        drop.StartDrop(SpriteOf(loot), from, loot.Type < KZ_DropType.ITEM ? 3 : 1);
        shown[loot] = drop;
    }

    public void ShowTaking(Loot loot, float delay) => shown.GetValueOrDefault(loot)?.StartGet(GoalOf(loot), delay, BattleField.LootFlight);

    public void ShowTaken(Loot loot)
    {
        if (shown.Remove(loot, out KZ_BattleDrop? drop))
        {
            drop.GetComplete();
        }
    }

    private static Vector3 GoalOf(Loot loot) => loot switch
    {
        { Taker: { } taker } => taker.Node.WorldPosition + KZ_BattleDefine.CHAR_GET_DROP_OFFSET,
        { Type: KZ_DropType.MONEY } => ToCoins,
        { Type: KZ_DropType.SOUL } => ToSouls,
        { Type: KZ_DropType.EXP } => ToExp,
        _ => ToLanterns,
    };

    private static string SpriteOf(Loot loot) => loot.Type switch
    {
        KZ_DropType.MONEY => "money",
        KZ_DropType.SOUL => "soul-bright",
        KZ_DropType.S_STONE or KZ_DropType.BS_STONE => "energy",
        KZ_DropType.R_STONE or KZ_DropType.BR_STONE => "heart",
        KZ_DropType.EXP => "star",
        KZ_DropType.POINT => "comet",
        KZ_DropType.EX_TICKET => "ticket",
        >= KZ_DropType.EGG_1 and <= KZ_DropType.EGG_5 => $"lantern-{loot.Type - KZ_DropType.EGG_1 + 1}",
        _ => "bag",
    };
}
