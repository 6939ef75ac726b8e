namespace Lanterns.Logic;

/// <content>Stones that enemies leave feed the party.</content>
public sealed partial class Fight
{
    private readonly List<(KZ_DropType Type, int Value)> drops = [];

    public override void SpawnDrop(int dropType, int dropValue, int dropCount, Vector3 pos)
    {
        for (int i = 0; i < dropCount; i++)
        {
            drops.Add(((KZ_DropType)dropType, dropValue));
        }
    }

    protected override void GetAllDrop()
    {
        foreach ((KZ_DropType type, int value) in drops)
        {
            switch (type)
            {
                case KZ_DropType.MONEY or KZ_DropType.SOUL:
                    battleReward[type - KZ_DropType.MONEY] += value;
                    break;
                case KZ_DropType.S_STONE or KZ_DropType.BS_STONE:
                    OneOf(static one => !one.IsSPFull())?.AddSP(type == KZ_DropType.S_STONE ? 1 : 2);
                    break;
                case KZ_DropType.R_STONE or KZ_DropType.BR_STONE:
                    OneOf(static one => !one.IsHPFull())?.AddRecover(type == KZ_DropType.R_STONE ? 1 : 2);
                    break;
            }
        }
        drops.Clear();
    }

    /// <summary>Whoever can use it, else anybody.</summary>
    private KZ_BattleCharacterClass? OneOf(Func<KZ_BattleCharacterClass, bool> canUse)
    {
        KZ_BattleCharacterClass[] living = [.. Living(KZ_Side.PLAYER_SIDE)];
        KZ_BattleCharacterClass[] best = [.. living.Where(canUse)];
        best = best.Length > 0 ? best : living;
        return best.Length > 0 ? best[Random.Whole(0, best.Length)] : null;
    }
}
