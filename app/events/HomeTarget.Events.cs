namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Event => new(nameof(Event));

    public static HomeTarget RaidBoss => new(nameof(RaidBoss));
}
