namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Quest => new(nameof(Quest));

    public static HomeTarget BattleMain => new(nameof(BattleMain));

    public static HomeTarget BattleMap => new(nameof(BattleMap));

    public static HomeTarget BattleMap2 => new(nameof(BattleMap2));

    public static HomeTarget BattleStage => new(nameof(BattleStage));
}
