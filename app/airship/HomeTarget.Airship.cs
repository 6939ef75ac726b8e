namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Airship => new(nameof(Airship));

    public static HomeTarget AirshipMap => new(nameof(AirshipMap));

    public static HomeTarget AirshipWorldBossAttack => new(nameof(AirshipWorldBossAttack));
}
