namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Explore => new(nameof(Explore));
}
